export type BackButton = {
  /** The newest handler is asked first; one that returns true has handled the press. */
  onBackButton(handler: () => boolean): { remove(): void };
};
