/**
 * Declares the part of the chat SDK that this app calls; nothing here runs. The SDK answers
 * through callbacks, which the chat module turns into promises. The compiler goes by these
 * declarations and can't compare them with the SDK, so a wrong name shows only when the app runs.
 */
declare module 'react-native-freshchat-sdk' {
  type OnFailure = (error: unknown) => void;

  export class FreshchatConfig {
    constructor(appId: string, appKey: string);
    domain: string | null;
    cameraCaptureEnabled: boolean;
  }
  // Made empty; its fields are set afterwards.
  export class FaqOptions {
    tags: string[] | null;
    filteredViewTitle: string | null;
    filterType: string | null;
  }
  export const Freshchat: {
    EVENT_UNREAD_MESSAGE_COUNT_CHANGED: string;
    EVENT_USER_INTERACTED: string;
    init(config: FreshchatConfig): void;
    getFreshchatUserId(callback: (id: string) => void): void;
    /**
     * Only a failure is reported; nothing tells of success.
     */
    setUserWithIdToken(token: string, onFailure: OnFailure): void;
    restoreUserWithIdToken(token: string, onFailure: OnFailure): void;
    getUserIdTokenStatus(callback: (answer: { user_id_token_status: string }) => void): void;
    setUserProperties(properties: Record<string, string>, onFailure: OnFailure): void;
    resetUser(): void;
    showConversations(): void;
    dismissFreshchatViews(): void;
    showFAQs(options?: FaqOptions): void;
    getUnreadCountAsync(callback: (answer: { count: number; status: boolean }) => void): void;
    /**
     * Gives back nothing to remove the listener with. The listener gets no data either, so a new
     * count has to be asked for.
     */
    addEventListener(event: string, listener: () => void): void;
    trackEvent(name: string, properties: Record<string, string>): void;
    setPushRegistrationToken(token: string): void;
    /** Android answers 0 or 1. */
    isFreshchatNotification(message: object, callback: (isChat: boolean | number) => void): void;
    handlePushNotification(message: object): void;
  };
}
