import type { RemoteConfig } from './types';

let values: Record<string, string> = {};

/** The browser has no such service: the defaults are all there is. */
const remoteConfig = {
  setMinimumFetchInterval: async () => {},
  async setDefaults(defaults) {
    values = Object.fromEntries(Object.entries(defaults).map(([key, value]) => [key, JSON.stringify(value)]));
  },
  fetch: async () => {},
  fetchAndActivate: async () => false,
  activate: async () => false,
  getAll: () => values,
} satisfies RemoteConfig;

export const { setMinimumFetchInterval, setDefaults, fetch, fetchAndActivate, activate, getAll } = remoteConfig;
