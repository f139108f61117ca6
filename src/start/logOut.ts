import { withTimeout } from '../base/wait';
import { currentClient } from '../client/currentClient';
import { resetAppState } from './resetAppState';

const TIMEOUT = 2000;

/** Ends the session at the back end, then signs the app out in any case. */
export async function logOut() {
  await withTimeout(currentClient().logout(), TIMEOUT).catch(() => {});
  await resetAppState();
}
