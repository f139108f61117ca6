/** What the version check is told about this build. */
export type AppInfo = {
  appId: string | null;
  appName: string | null;
  appVersion: string | null;
  buildNumber: string | null;
  os: 'android';
  environment: string;
};
