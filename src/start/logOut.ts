import { withTimeout } from '../base/wait';
import { currentClient } from '../client/currentClient';
import { localStorageService as storage } from '../client/localStorageService';
import { resetAppState } from './resetAppState';

const TIMEOUT = 2000;

/** Ends the session at the back end, then signs the app out in any case: also if it is closed during the request. */
export async function logOut() {
  await storage.clearHALMAuthCredentials();
  await withTimeout(currentClient().logout(), TIMEOUT).catch(() => {});
  await resetAppState();
}
