export type Share = {
  /** Opens the phone's share sheet. Resolves whether something was shared. */
  shareText(text: string): Promise<boolean>;
  shareFile(path: string): Promise<boolean>;
};
