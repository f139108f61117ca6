import { Actioner, keyDefs } from '../base/Actioner';
import { untilReset } from '../base/untilReset';
import { localStorageService as storage } from '../client/localStorageService';
import { currentAppState, onAppStateChange } from '../native/appState';

let last = currentAppState();

/** Notes when the app leaves the foreground. Returns the way to stop. */
export function attachOnBackgroundedHandler() {
  const subscription = onAppStateChange((next) => {
    const wasActive = last === 'active';
    const isActive = next === 'active';
    last = next;
    if (wasActive && !isActive) {
      Actioner.trigger(keyDefs.APP_BACKGROUND, {});
      void storage.setAppStateTstampBG(Date.now());
    }
    if (!wasActive && isActive) Actioner.trigger(keyDefs.APP_FOREGROUND, {});
  });
  return () => subscription.remove();
}

/** Whether the customer was away for too long, or the clock was set back to hide it. */
export async function getIsAuthTimedOut() {
  const [token, leftAt] = await Promise.all([storage.getHALMAuthToken(), storage.getAppStateTstampBG()]);
  if (!token || !leftAt) return false;
  const secondsAway = (Date.now() - leftAt) / 1000;
  return secondsAway < 0 || secondsAway >= (await storage.getLockTimeoutDuration());
}

const locks = untilReset();

/** Gives the test whether no lock has fallen due since: what was unlocked before then counts no more. */
export const untilLocked = locks.begin;

/** Stores the lock when the customer was away for too long, and tells whether it did. */
export async function lockIfTimedOut() {
  const isDue = await getIsAuthTimedOut();
  if (isDue) {
    locks.reset();
    await storage.setIsLocked(true);
  }
  return isDue;
}

/** What the app was opened for has begun. Who has left again meanwhile keeps the time of that. */
export async function clearIsAuthedTimedOut() {
  if (currentAppState() === 'active') await storage.clearAppStateTstampBG();
}
