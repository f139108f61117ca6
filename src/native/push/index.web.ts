import type { Push } from './types';

/** The browser preview gets a token, so that registering works, and no messages. */
const push: Push = {
  getToken: async () => 'browser-preview',
  getAPNSToken: async () => null,
  onTokenRefresh: () => () => {},
  setBackgroundHandler: () => {},
  onMessage: () => () => {},
  onNotificationOpened: () => () => {},
  getInitialNotification: async () => null,
};

export const {
  getToken,
  getAPNSToken,
  onTokenRefresh,
  setBackgroundHandler,
  onMessage,
  onNotificationOpened,
  getInitialNotification,
} = push;
