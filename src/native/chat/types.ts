type OnFailure = (error: unknown) => void;

/** Support, through the chat service's own screens. */
export type Chat = {
  configure(options: { appId: string; appKey: string; domain: string }): void;
  /** The service's id for the user of this installation. */
  getUserId(): Promise<string>;
  /** Introduces a new user by a signed token. */
  setUser(token: string, onFailure: OnFailure): void;
  /** Brings back the conversations of a signed-in customer. */
  restoreUser(token: string, onFailure: OnFailure): void;
  getUserTokenStatus(): Promise<string>;
  setUserProperties(properties: Record<string, string>): void;
  resetUser(): void;
  showConversations(): void;
  showFAQs(filter?: { tags: string[]; title: string; type: string } | null): void;
  /** Closes the service's screens, if one is open. */
  close(): void;
  /** Android takes those screens for another app, and doesn't tell when the customer comes back to one. This does. */
  onUseElsewhere(listener: () => void): void;
  getUnreadCount(): Promise<{ count: number; status: boolean }>;
  onUnreadCountChange(listener: () => void): void;
  trackEvent(name: string, properties: Record<string, string>): void;
  setPushRegistrationToken(token: string): void;
  isChatNotification(message: object): Promise<boolean>;
  handlePushNotification(message: object): void;
};
