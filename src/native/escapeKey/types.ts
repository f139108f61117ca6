/** Hears the Escape key. The newest handler is asked first; one that returns true has dealt with it. */
export type OnEscape = (handler: () => boolean) => { remove(): void };
