export type Share = {
  /** Opens the phone's share sheet. Resolves whether something was shared. */
  shareText(text: string, title?: string): Promise<boolean>;
};
