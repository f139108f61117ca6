export type RemoteConfig = {
  setMinimumFetchInterval(milliseconds: number): Promise<void>;
  setDefaults(defaults: Record<string, unknown>): Promise<void>;
  fetch(cacheExpirationSeconds: number): Promise<void>;
  /** Resolves whether there were new values. */
  fetchAndActivate(): Promise<boolean>;
  /** Activates what an earlier run has fetched. */
  activate(): Promise<boolean>;
  getAll(): Record<string, string>;
};
