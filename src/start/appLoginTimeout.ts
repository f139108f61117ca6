import { Actioner, keyDefs } from '../base/Actioner';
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

export const clearIsAuthedTimedOut = () => storage.clearAppStateTstampBG();
