export type Links = {
  /** Whether the phone has an app for the address. */
  canOpen(address: string): Promise<boolean>;
  /** Opens the address outside the app. */
  open(address: string): Promise<void>;
  /** Opens the app's page in the phone's app store. Apple's has a number that only the caller can know. */
  openStorePage(appleAddress: string): Promise<void>;
  /** Opens the app's page in the phone's settings. */
  openSettings(): Promise<void>;
};
