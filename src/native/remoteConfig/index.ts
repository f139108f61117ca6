import * as Remote from '@react-native-firebase/remote-config';
import type { RemoteConfig } from './types';

const asText = (value: unknown) => (typeof value === 'object' ? JSON.stringify(value) : (value as string | number));

const remoteConfig = {
  async setMinimumFetchInterval(minimumFetchIntervalMillis) {
    await Remote.setConfigSettings(Remote.getRemoteConfig(), { minimumFetchIntervalMillis });
  },
  async setDefaults(defaults) {
    const texts = Object.entries(defaults).map(([key, value]) => [key, asText(value)]);
    await Remote.setDefaults(Remote.getRemoteConfig(), Object.fromEntries(texts));
  },
  fetch: (cacheExpirationSeconds) => Remote.fetch(Remote.getRemoteConfig(), cacheExpirationSeconds),
  fetchAndActivate: () => Remote.fetchAndActivate(Remote.getRemoteConfig()),
  activate: () => Remote.activate(Remote.getRemoteConfig()),
  getAll() {
    const values = Object.entries(Remote.getAll(Remote.getRemoteConfig()));
    return Object.fromEntries(values.map(([key, value]) => [key, value.asString()]));
  },
} satisfies RemoteConfig;

export const { setMinimumFetchInterval, setDefaults, fetch, fetchAndActivate, activate, getAll } = remoteConfig;
