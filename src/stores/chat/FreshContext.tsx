import { Actioner, keyDefs } from '../../base/Actioner';
import { makeStore } from '../../base/makeStore';
import { NavigationService } from '../../base/NavigationService';
import { untilReset } from '../../base/untilReset';
import { wait } from '../../base/wait';
import { currentClient } from '../../client/currentClient';
import { localStorageService as storage } from '../../client/localStorageService';
import * as chat from '../../native/chat';
import * as errorReporter from '../../native/errorReporter';
import { untilAppReset } from '../untilAppReset';
import { FreshChatPageHistory } from './FreshChatPageHistory';

export const CHAT_LOADING = 0;
export const CHAT_AVAILABLE = 1;
export const CHAT_ERROR = 2;
export const TOKEN_NOT_SET = 'TOKEN_NOT_SET';
export const TOKEN_VALID = 'TOKEN_VALID';

const RECHECKS = 5;
/** The chat service's screens need a moment after the user was set. */
const OPENS_AFTER = 400;

export type FaqFilter = { tags: string[]; title: string; type: string };

/** Cancels pending screens once the chat or the help was closed. */
const screens = untilReset();

const log = (message: string, data?: object) =>
  errorReporter.breadcrumb({ category: 'freshchat', message, data, level: 'info' });

const isSignedIn = async () => {
  const tokens = await Promise.all([storage.getHALMAuthToken(), storage.getHALMRefreshToken()]);
  return tokens.every(Boolean);
};

const store = makeStore({
  name: 'FreshContext',
  property: 'freshContext',
  initial: { isLoading: false, tokenStatus: TOKEN_NOT_SET, unreadCount: 0, showChatModal: false },
  operations(set) {
    async function getUnreadCount() {
      const isSame = untilAppReset.begin();
      const { count, status } = await chat.getUnreadCount();
      if (isSame()) set({ unreadCount: status ? count : 0 });
    }

    async function getTokenStatus(isSame: () => boolean) {
      const tokenStatus = await chat.getUserTokenStatus();
      log(`Token status: ${tokenStatus}`);
      if (isSame()) set({ tokenStatus, isLoading: tokenStatus !== TOKEN_VALID });
      return tokenStatus;
    }

    /** The chat service takes a moment to accept a token. */
    async function recheck(isSame: () => boolean) {
      for (let i = 0; i < RECHECKS && isSame(); i += 1) {
        await wait(1000);
        if ((await getTokenStatus(isSame)) === TOKEN_VALID) return;
      }
      if (isSame()) set({ isLoading: false });
    }

    /** Tells the chat service who the customer is. Resolves false when the back end gave no token for it. */
    async function setUserWithIdToken() {
      const isSame = untilAppReset.begin();
      set({ isLoading: true });
      try {
        void getUnreadCount();
        log('Setting user token');
        const result = await currentClient().getFreshchatToken(await chat.getUserId());
        if (!result.isOk()) {
          Actioner.trigger(keyDefs.ERROR, result.getFailure());
          set({ isLoading: false });
          return false;
        }
        if (!isSame()) return false; // the chat service must not learn of a customer who has left
        const { token } = result.getSuccess();
        if (await isSignedIn()) chat.restoreUser(token, (error) => log('Error restoring token', { error }));
        else chat.setUser(token, (error) => log('Error setting token', { error }));
        if ((await getTokenStatus(isSame)) !== TOKEN_VALID) void recheck(isSame);
        return true;
      } catch (error) {
        set({ isLoading: false });
        throw error;
      }
    }

    /** Also cancels each “Need help?” that still waits for a token: without one it would open the help again. */
    function hideChatModal() {
      screens.reset();
      set({ showChatModal: false });
    }

    /** Closes the help and the chat service's own screens: they lie above all pages, with the customer's messages. */
    function closeChat() {
      hideChatModal();
      chat.close();
    }

    return {
      closeChat,
      setUserWithIdToken,
      getUnreadCount,
      startFreshchatUnreadCountListener: () => chat.onUnreadCountChange(getUnreadCount),

      async showConversations(withIdentification = true) {
        const isWanted = screens.begin();
        const page = NavigationService.getActiveRoute()?.key;
        if (await storage.getIsLocked()) return; // a notice over the PIN page offers it, too
        if (withIdentification && !(await setUserWithIdToken())) {
          // The help says that there is no chat, and has questions and answers.
          if (isWanted() && NavigationService.getActiveRoute()?.key === page) set({ showChatModal: true });
          return;
        }
        chat.setUserProperties({ isUserAuthenticated: String(await isSignedIn()) });
        log('Opening Conversations');
        FreshChatPageHistory.send();
        await wait(OPENS_AFTER);
        if (isWanted()) chat.showConversations();
      },

      async showFaq(withIdentification = true, filter: FaqFilter | null = null) {
        const isWanted = screens.begin();
        log('Opening FAQs');
        if (withIdentification && !(await setUserWithIdToken())) return;
        await wait(OPENS_AFTER);
        if (isWanted()) chat.showFAQs(filter);
      },

      openChatModal: () => set({ showChatModal: true }),
      hideChatModal,

      resetState() {
        FreshChatPageHistory.pages = [];
        set({ unreadCount: 0, tokenStatus: TOKEN_NOT_SET, isLoading: false });
        chat.resetUser();
        closeChat();
      },
    };
  },
  derive: ({ isLoading, tokenStatus }) => ({
    chatStatus: isLoading ? CHAT_LOADING : tokenStatus === TOKEN_VALID ? CHAT_AVAILABLE : CHAT_ERROR,
  }),
});

export const FreshContext = store.context;
export const FreshContextProvider = store.Provider;
export const withFreshContextProvider = store.withProvider;
export const withFreshContextConsumer = store.withConsumer;
export const useFreshContext = store.useValue;
