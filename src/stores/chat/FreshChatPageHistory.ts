import { DateTime } from 'luxon';
import { Actioner, keyDefs } from '../../base/Actioner';
import { localStorageService as storage } from '../../client/localStorageService';
import { ordinal } from '../../models/formatters/ordinal';
import * as chat from '../../native/chat';
import { platform } from '../../native/device';
import * as push from '../../native/push';

const LONGEST = 6;

/** Such as "2:05:09 pm, Mar 3rd". */
const formatVisit = (time: DateTime) =>
  `${time.toFormat('h:mm:ss')} ${time.toFormat('a').toLowerCase()}, ${time.toFormat('MMM')} ${ordinal(time.day)}`;

/** On iOS the chat service takes another kind of token, which comes once the customer allows notifications. */
async function registerPushToken() {
  if (platform === 'ios') return;
  const token = await push.getToken().catch(() => null);
  if (token) chat.setPushRegistrationToken(token);
}

/** Remembers the customer's last pages, and shows them to support when a conversation opens. */
export const FreshChatPageHistory = {
  pages: [] as { page: string; ts: DateTime }[],

  start() {
    void registerPushToken();
    Actioner.addListener(keyDefs.NAVIGATE, ({ routeName }) => {
      const visit = { page: routeName, ts: DateTime.now() };
      FreshChatPageHistory.pages = [...FreshChatPageHistory.pages, visit].slice(-LONGEST);
    });
    Actioner.addListener(keyDefs.PUSH_NOTIFICATIONS_ACCEPTED, ({ token }) => {
      if (token) chat.setPushRegistrationToken(token);
    });
    Actioner.addListener(keyDefs.MESSAGE_RECEIVED, async ({ message }) => {
      if (!(await chat.isChatNotification(message))) return;
      // The kit would show it over the PIN. iPhones show the notification by themselves, Android leaves that to the kit.
      if (platform === 'ios' && (await storage.getIsLocked())) return;
      chat.handlePushNotification(message);
    });
    Actioner.addListener(keyDefs.LOGOUT, chat.resetUser);
    Actioner.addListener(keyDefs.APP_RESET, chat.resetUser);
  },

  /** Sends the visits, oldest first, and forgets them. */
  send() {
    const { pages } = FreshChatPageHistory;
    FreshChatPageHistory.pages = [];
    for (const { page, ts } of pages) chat.trackEvent('PageHistory', { page, time: formatVisit(ts) });
  },
};
