/** Lets the space key press what a browser's own boxes, radio buttons and tabs take it for. */
export type SpaceKey = { letSpacePress(): void };
