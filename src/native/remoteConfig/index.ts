/*
 * Wraps Firebase's remote config so that defaults of any shape go in and only texts come out.
 * Fetched values show up in getAll after they are activated.
 */
import * as Remote from '@react-native-firebase/remote-config';
import type { RemoteConfig } from './types';

const config = Remote.getRemoteConfig;
/**
 * Objects and lists become JSON, so { a: 1 } is kept as '{"a":1}', while 5 stays 5.
 */
const asValue = (value: unknown) => (typeof value === 'object' ? JSON.stringify(value) : (value as string | number));

const remoteConfig = {
  async setMinimumFetchInterval(milliseconds) {
    config().settings = { ...config().settings, minimumFetchIntervalMillis: milliseconds };
  },
  async setDefaults(defaults) {
    const values = Object.entries(defaults).map(([key, value]) => [key, asValue(value)]);
    config().defaultConfig = Object.fromEntries(values);
  },
  /** Values younger than the given time are taken from the phone. */
  async fetch(cacheExpirationSeconds) {
    // The age limit is a setting, not an argument of the fetch, so it is swapped for this one
    // call: 60 seconds become 60000. The old settings return even when the fetch fails.
    const { settings } = config();
    config().settings = { ...settings, minimumFetchIntervalMillis: cacheExpirationSeconds * 1000 };
    await Remote.fetchConfig(config()).finally(() => {
      config().settings = settings;
    });
  },
  fetchAndActivate: () => Remote.fetchAndActivate(config()),
  activate: () => Remote.activate(config()),
  getAll() {
    const values = Object.entries(Remote.getAll(config()));
    return Object.fromEntries(values.map(([key, value]) => [key, value.asString()]));
  },
} satisfies RemoteConfig;

export const { setMinimumFetchInterval, setDefaults, fetch, fetchAndActivate, activate, getAll } = remoteConfig;
