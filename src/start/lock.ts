import { Actioner, keyDefs } from '../base/Actioner';
import { localStorageService as storage } from '../client/localStorageService';
import { RootContext } from '../client/RootContext';
import { currentAppState, onAppStateChange } from '../native/appState';
import { FreshContext } from '../stores/chat/FreshContext';

/** Notes when the app leaves the foreground. Returns the way to stop. */
export function attachOnBackgroundedHandler() {
  let last = currentAppState(); // of now: nobody listened while there was no screen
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
async function getIsAuthTimedOut() {
  const leftAt = await storage.getAppStateTstampBG();
  if (!leftAt) return false;
  const secondsAway = (Date.now() - leftAt) / 1000;
  return secondsAway < 0 || secondsAway >= (await storage.getLockTimeoutDuration());
}

/** What the app was opened for has begun. Who has left again meanwhile keeps the time of that. */
export async function clearIsAuthedTimedOut() {
  if (currentAppState() === 'active') await storage.clearAppStateTstampBG();
}

/** Gives the test whether no lock has fallen due since: what was typed before then counts no more. */
export function untilLocked() {
  const { lastLock } = RootContext.getState();
  return () => lastLock === RootContext.getState().lastLock;
}

/** Whether the lock has fallen due and doesn't show yet. */
export const isAppHidden = () => RootContext.getState().isAppHidden;

/** Locks the app when the customer was away for too long. The lock is stored, so that time away has then done its part. */
export async function lockIfDue() {
  if (!(await getIsAuthTimedOut())) return;
  RootContext.setState({ lastLock: RootContext.getState().lastLock + 1 }); // also for who had only typed the password
  if (await storage.getHALMAuthToken()) {
    FreshContext.getState().closeChat(); // it lies above all pages
    RootContext.getState().setHideApp(true);
    await storage.setIsLocked(true);
  }
  await clearIsAuthedTimedOut();
}
