/** What the phone says of itself and of this build. */
export type Device = {
  /** Whose rules the app follows. The browser preview goes by the machine that it is looked at with. */
  platform: 'ios' | 'android';
  appId: string;
  appName: string;
  appVersion: string;
  buildNumber: string;
  brand: string | null;
  manufacturer: string | null;
  model: string | null;
  deviceName: string | null;
  osName: string | null;
  osVersion: string | null;
  isTablet: boolean;
  /** When this app was installed, on phones that keep its secrets after it was deleted; null elsewhere. */
  getInstallationTime(): Promise<Date | null>;
};
