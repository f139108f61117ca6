import * as Amplitude from '@amplitude/analytics-react-native';
import type { ProductAnalytics } from './types';

const analytics: ProductAnalytics = {
  async start(key) {
    if (key) await Amplitude.init(key, undefined, { useBatch: true, minIdLength: 1 }).promise;
  },
  setUserId: async (id) => void Amplitude.setUserId(id),
  logEvent: async (name, properties) => void Amplitude.track(name, properties),
};

export const { start, setUserId, logEvent } = analytics;
