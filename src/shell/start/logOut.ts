import { currentClient } from '../../stores/currentClient';
import { wait } from '../../stores/wait';
import { resetAppState } from './resetAppState';

const PATIENCE = 2000;

/** Ends the session at the back end, which knows it by the client's tokens. Whatever comes of it, the customer leaves. */
export const endSession = () => Promise.race([currentClient().logout(), wait(PATIENCE)]);

export async function logOut() {
  await endSession();
  await resetAppState();
}
