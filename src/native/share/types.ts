export type Share = {
  /** Opens the phone's share sheet. Whoever closes it without sharing anything has done nothing wrong. */
  shareText(text: string, title?: string): Promise<void>;
};
