export type AppAnalytics = {
  setUserId(id: string): Promise<void>;
  setUserProperty(name: string, value: string): Promise<void>;
  /** Also the service's own events, such as "screen_view" and "purchase", under their names. */
  logEvent(name: string, parameters?: object): Promise<void>;
};
