/**
 * Each call resolves without a value, so callers learn nothing of the delivery.
 */
export type ProductAnalytics = {
  start(key: string): Promise<void>;
  setUserId(id: string): Promise<void>;
  logEvent(name: string, properties?: object): Promise<void>;
};
