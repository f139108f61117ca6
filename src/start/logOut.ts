import { currentClient } from '../client/currentClient';
import { resetAppState } from './resetAppState';

const PATIENCE = 2000;

/** Ends the session at the back end, which knows it by the client's tokens. Whatever comes of it, the customer leaves. */
export async function endSession() {
  let patience: ReturnType<typeof setTimeout> | undefined;
  const tooLong = new Promise((resolve) => {
    patience = setTimeout(resolve, PATIENCE);
  });
  await Promise.race([currentClient().logout(), tooLong]);
  clearTimeout(patience);
}

export async function logOut() {
  await endSession();
  await resetAppState();
}
