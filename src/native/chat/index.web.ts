/*
 * Plays the chat in a browser: a sheet takes the place of the SDK's screens, and many of the other
 * calls go to `report`. `open` and `close` share `opened`, which belongs to the newest sheet.
 * Calls about push messages do nothing.
 */
import { choiceOf, report } from '../reports/index.web';
import { showSheet } from '../reports/showSheet';
import type { Chat } from './types';

/**
 * Makes a method that reports its arguments as one list, so an event's name and properties arrive
 * together.
 */
const tell =
  (call: string) =>
  (...data: unknown[]) =>
    report('chat', call, data);

/**
 * There from the start, so that `close` also works before anything was opened.
 */
let opened = new AbortController();

const open = (title: string) => {
  report('chat', 'open', title);
  // A controller can't be used again once aborted: with the old one, a sheet opened after `close`
  // would get a signal that has already fired.
  opened = new AbortController();
  const text = 'On a phone, the chat service’s own screen opens here.';
  void showSheet({ title, text, buttons: ['Close'], closing: opened.signal });
};

const chat: Chat = {
  configure: () => {},
  getUserId: async () => 'browser-preview',
  // Neither the token nor `onFailure` is used, so these two never report a failure to the caller.
  setUser: () => report('chat', 'set user'),
  restoreUser: () => report('chat', 'restore user'),
  getUserTokenStatus: async () => ((await choiceOf('chat')) === 'failure' ? 'TOKEN_INVALID' : 'TOKEN_VALID'),
  setUserProperties: tell('user properties'),
  resetUser: tell('reset user'),
  showConversations: () => open('Support chat'),
  showFAQs: (filter) => open(filter ? `Questions and answers: ${filter.title}` : 'Questions and answers'),
  close: () => opened.abort(),
  onUseElsewhere: () => {},
  // The count stays 0, which is why the listener for changes is never called.
  getUnreadCount: async () => ({ count: 0, status: true }),
  onUnreadCountChange: () => {},
  trackEvent: tell('event'),
  setPushRegistrationToken: () => {},
  isChatNotification: async () => false,
  handlePushNotification: () => {},
};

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
