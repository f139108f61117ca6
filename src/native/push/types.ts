export type PushMessage = { messageId?: string; data?: Record<string, unknown> };
type Listener = (message: PushMessage) => void;

export type Push = {
  /** The token under which the messaging service reaches this phone, which registers itself at start; null when there is none. */
  getToken(): Promise<string | null>;
  /** Apple's own token; null on other phones. */
  getAPNSToken(): Promise<string | null>;
  /** The messaging service may replace its token at any time. */
  onTokenRefresh(listener: (token: string) => void): () => void;
  /** Called for messages that arrive while the app has no screen. Set before the app is drawn. */
  setBackgroundHandler(handler: (message: PushMessage) => Promise<void>): void;
  /** While the app is in front. */
  onMessage(listener: Listener): () => void;
  /** The customer pressed a notification while the app was in the background. */
  onNotificationOpened(listener: Listener): () => void;
  /** The notification that started the app. */
  getInitialNotification(): Promise<PushMessage | null>;
};
