/*
 * Ties Firebase's messaging functions to the app's messaging instance, so that callers deal only
 * with tokens, messages and listeners.
 */
import * as Messaging from '@react-native-firebase/messaging';
import type { Push } from './types';

/**
 * Kept as a function: the instance is fetched at each call, not while this module loads.
 */
const messaging = Messaging.getMessaging;

const push = {
  // An empty token becomes null too, leaving one value for "none".
  getToken: async () => (await Messaging.getToken(messaging())) || null,
  getAPNSToken: () => Messaging.getAPNSToken(messaging()),
  onTokenRefresh: (listener) => Messaging.onTokenRefresh(messaging(), listener),
  setBackgroundHandler: (handler) => Messaging.setBackgroundMessageHandler(messaging(), handler),
  onMessage: (listener) => Messaging.onMessage(messaging(), listener),
  onNotificationOpened: (listener) => Messaging.onNotificationOpenedApp(messaging(), listener),
  getInitialNotification: () => Messaging.getInitialNotification(messaging()),
} satisfies Push;

export const {
  getToken,
  getAPNSToken,
  onTokenRefresh,
  setBackgroundHandler,
  onMessage,
  onNotificationOpened,
  getInitialNotification,
} = push;
