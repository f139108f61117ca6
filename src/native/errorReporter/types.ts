/**
 * A step that led up to an error, kept so that a later report can show what came before it.
 */
export type Breadcrumb = { category: string; message: string; data?: object; level: 'log' | 'info' | 'error' };

export type ErrorReporter = {
  /**
   * With an empty address the phone's reporter is never initialised. The interval is in
   * milliseconds.
   */
  start(options: { address: string; environment: string; sampleRate: number; sessionTrackingInterval: number }): void;
  breadcrumb(breadcrumb: Breadcrumb): void;
  captureException(error: unknown): void;
  captureMessage(message: string): void;
  /**
   * Null forgets the user.
   */
  setUser(user: { email?: string | null; username?: string } | null): void;
  setTag(name: string, value: string): void;
};
