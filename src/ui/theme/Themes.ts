/*
 * Defines the colour themes and resolves a name, with an optional inversion, to three colours.
 * `fromType` builds a `Theme` and throws on an unknown name, while `knownTheme` turns any value
 * into a valid name first. Both rely on the keys of one table.
 */
import { Colors } from './Colors';

type ThemeColors = { background: string; secondary: string; foreground: string };

/**
 * `satisfies` checks each entry but keeps the keys literal, so `ThemeName` follows the table: a
 * new entry here is at once a valid name.
 */
export const THEMES = {
  blue: { background: Colors.BLACK, secondary: Colors.BLUE_DARK, foreground: Colors.WHITE },
  red: { background: Colors.RED, secondary: Colors.BLACK, foreground: Colors.WHITE },
  grey: { background: Colors.GREY, secondary: Colors.WHITE, foreground: Colors.BLACK },
  salmon: { background: Colors.PINK, secondary: Colors.SALMON, foreground: Colors.WHITE },
  green: { background: Colors.GREEN, secondary: Colors.GREEN_DARK, foreground: Colors.BLACK },
  green_dark: { background: Colors.GREEN_DARK, secondary: Colors.GREEN, foreground: Colors.BLACK },
  white: { background: Colors.WHITE, secondary: Colors.GREY, foreground: Colors.BLACK },
  black: { background: Colors.BLACK, secondary: Colors.BLACK, foreground: Colors.WHITE },
  pink: { background: Colors.PINK, secondary: Colors.PINK_DARKER, foreground: Colors.BLACK },
} satisfies Record<string, ThemeColors>;

export type ThemeName = keyof typeof THEMES;

export const availableThemes = Object.keys(THEMES) as ThemeName[];

export class Theme {
  readonly theme: ThemeColors;
  readonly invert: boolean;

  /**
   * The default stands in for undefined only; null fails the check below.
   */
  constructor(name: ThemeName = 'blue', invert = false) {
    if (!availableThemes.includes(name)) throw new Error(`Invalid theme: ${name}`);
    this.theme = THEMES[name];
    this.invert = invert;
  }

  /**
   * Inverting trades background and foreground and leaves the secondary colour alone: inverted
   * black has a background of #FFFFFF and a foreground of #121252.
   */
  get backgroundColor() {
    return this.invert ? this.theme.foreground : this.theme.background;
  }

  get secondaryColor() {
    return this.theme.secondary;
  }

  get foregroundColor() {
    return this.invert ? this.theme.background : this.theme.foreground;
  }
}

export const fromType = (name?: ThemeName, invert?: boolean) => new Theme(name, invert);

/** For names that come from a remote record: one that the app doesn't know is no reason to fail the page. */
export const knownTheme = (name: unknown, fallback: ThemeName = 'blue') =>
  availableThemes.find((known) => known === name) ?? fallback;
