/*
 * Puts the chat SDK behind the `Chat` type. Most calls go straight through, while answers that
 * come by callback are wrapped in promises. `configure` starts the SDK, so it belongs before the
 * other calls.
 */
import { Platform } from 'react-native';
import { FaqOptions, Freshchat, FreshchatConfig } from 'react-native-freshchat-sdk';
import type { Chat } from './types';

const chat = {
  configure({ appId, appKey, domain }) {
    const config = new FreshchatConfig(appId, appKey);
    // Set before `init`, which is handed the finished config.
    config.domain = domain;
    config.cameraCaptureEnabled = false; // it would need a file provider of its own
    Freshchat.init(config);
  },
  // Like the other wrapped calls, this has no way to reject: if the SDK doesn't call back, the
  // promise stays open.
  getUserId: () => new Promise((resolve) => Freshchat.getFreshchatUserId(resolve)),
  setUser: (token, onFailure) => Freshchat.setUserWithIdToken(token, onFailure),
  restoreUser: (token, onFailure) => Freshchat.restoreUserWithIdToken(token, onFailure),
  getUserTokenStatus: () =>
    new Promise((resolve) => Freshchat.getUserIdTokenStatus((answer) => resolve(answer.user_id_token_status))),
  // A failure is dropped here, so callers don't learn of it.
  setUserProperties: (properties) => Freshchat.setUserProperties(properties, () => {}),
  resetUser: () => Freshchat.resetUser(),
  showConversations: () => Freshchat.showConversations(),
  showFAQs(filter) {
    const options = new FaqOptions();
    // The SDK has its own names for the title and the type. Without a filter the options stay
    // empty.
    if (filter) Object.assign(options, { tags: filter.tags, filteredViewTitle: filter.title, filterType: filter.type });
    Freshchat.showFAQs(options);
  },
  close: () => Freshchat.dismissFreshchatViews(),
  onUseElsewhere(listener) {
    // On iPhones the listener isn't registered, so it is never called there.
    if (Platform.OS === 'android') Freshchat.addEventListener(Freshchat.EVENT_USER_INTERACTED, listener);
  },
  getUnreadCount: () => new Promise((resolve) => Freshchat.getUnreadCountAsync(resolve)),
  // The listener is called without the count; `getUnreadCount` has it.
  onUnreadCountChange: (listener) =>
    Freshchat.addEventListener(Freshchat.EVENT_UNREAD_MESSAGE_COUNT_CHANGED, () => listener()),
  trackEvent: (name, properties) => Freshchat.trackEvent(name, properties),
  setPushRegistrationToken: (token) => Freshchat.setPushRegistrationToken(token),
  // `Boolean` turns Android's 1 into true and 0 into false, so callers can compare with either.
  isChatNotification: (message) =>
    new Promise((resolve) => Freshchat.isFreshchatNotification(message, (answer) => resolve(Boolean(answer)))),
  handlePushNotification: (message) => Freshchat.handlePushNotification(message),
} satisfies Chat;

export const {
  configure,
  getUserId,
  setUser,
  restoreUser,
  getUserTokenStatus,
  setUserProperties,
  resetUser,
  showConversations,
  showFAQs,
  close,
  onUseElsewhere,
  getUnreadCount,
  onUnreadCountChange,
  trackEvent,
  setPushRegistrationToken,
  isChatNotification,
  handlePushNotification,
} = chat;
