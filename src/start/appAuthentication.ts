import { untilReset } from '../base/untilReset';
import type { AuthCredentials } from '../client/adapters/auth';
import { localStorageService as storage } from '../client/localStorageService';
import { SDKContext } from '../client/SDKContext';
import * as errorReporter from '../native/errorReporter';

const signIn = untilReset();

/** Returns a check that the same customer is still signed in, to drop stale responses. */
export const makeSameSignInCheck = signIn.begin;

/** Signs the app in: the client, the stored tokens and the lock change together. */
export async function authenticateApp({ token, refreshToken }: AuthCredentials) {
  signIn.reset();
  SDKContext.getState().authenticateHALMAdapter({ token, refreshToken });
  await storage.setHALMAuthCredentials({ token, refreshToken });
  await storage.setIsLocked(false);
}

/** Signs the app out. `logOut` also ends the session at the back end. */
export async function clearAppAuthentication() {
  signIn.reset();
  errorReporter.setUser(null);
  SDKContext.getState().clearHALMAdapterAuthentication();
  await storage.clearHALMAuthCredentials();
  await storage.setIsLocked(false);
}
