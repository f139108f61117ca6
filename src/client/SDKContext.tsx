import type { OTPAuthenticator } from '../models/SDKModels';
import type { AuthCredentials } from './adapters/auth';
import type { Client } from './Client';

export type SDKContextValue = {
  /** The current client. Read it at the moment of each call, never keep it. */
  clientRef: { current: Client };
  /** The gate in front of pages that need a fresh security code; one for the whole run. */
  otpAuthenticatorRef: { readonly current: OTPAuthenticator };
  /** The token pair that the client is signed in with; null while signed out. */
  halmAuthCredentialsRef: { current: AuthCredentials | null };
  /** Signs the client in. It stores nothing: whoever signs in stores the tokens. */
  authenticateHALMAdapter(credentials: AuthCredentials): void;
  clearHALMAdapterAuthentication(): void;
  /** Forgets the security code that was given. */
  resetState(): void;
  /** Address of the test-support API of the chosen environment. */
  helperAPIURL: string | null;
  setHelperAPIURL(url: string): void;
};
