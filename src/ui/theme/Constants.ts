/**
 * Holds the header's height, which `ThemeIndex` exports with the theme.
 */
export const Constants = { HEADER_HEIGHT: 65 };
