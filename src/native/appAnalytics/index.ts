/*
 * Forwards user and event data to Firebase Analytics, fetching the instance at each call.
 */
import * as Analytics from '@react-native-firebase/analytics';
import type { AppAnalytics } from './types';

const analytics: AppAnalytics = {
  setUserId: (id) => Analytics.setUserId(Analytics.getAnalytics(), id),
  setUserProperty: (name, value) => Analytics.setUserProperties(Analytics.getAnalytics(), { [name]: value }),
  // The casts only satisfy the typings; the event keeps its real name.
  logEvent: async (name, parameters) =>
    Analytics.logEvent(Analytics.getAnalytics(), name as 'custom', parameters as Record<string, unknown>),
};

export const { setUserId, setUserProperty, logEvent } = analytics;
