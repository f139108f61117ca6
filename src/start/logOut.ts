import { within } from '../base/wait';
import { currentClient } from '../client/currentClient';
import { resetAppState } from './resetAppState';

const PATIENCE = 2000;

/** Ends the session at the back end, which knows it by the client's tokens. Whatever comes of it, the customer leaves. */
export async function logOut() {
  await within(currentClient().logout(), PATIENCE).catch(() => {});
  await resetAppState();
}
