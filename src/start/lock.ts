import { CommonActions } from '@react-navigation/native';
import { Actioner, keyDefs } from '../base/Actioner';
import { makeRouteNameMap, NavigationService } from '../base/NavigationService';
import { localStorageService as storage } from '../client/localStorageService';
import { currentAppState, onAppStateChange } from '../native/appState';
import { FreshContext } from '../stores/chat/FreshContext';
import { appStart } from './appStart';

/** Notes when the app leaves the foreground. Returns a function to stop. */
export function attachOnBackgroundedHandler() {
  let last = currentAppState(); // nobody listened before there was a screen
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

/** Forgets when the customer left the app, unless they have left again. */
export async function clearIsAuthedTimedOut() {
  if (currentAppState() === 'active') await storage.clearAppStateTstampBG();
}

/** Whether a typed password may still stand in a login form. */
const isLogInOpen = () => makeRouteNameMap(NavigationService.getState() ?? {}).has('LoginPage');

/** The chat service also opens screens by itself, such as for a pressed notification. None may cover a lock. */
export async function closeChatIfLocked() {
  await lockIfDue();
  if (await storage.getIsLocked()) FreshContext.getState().closeChat();
}

/**
 * After too long away the app behaves as if the phone had ended it: its pages go, and it starts anew. The start finds the
 * lock.
 */
export async function lockIfDue() {
  const isSameStart = appStart.makeSameStartCheck();
  const [isDue, isSignedIn] = await Promise.all([getIsAuthTimedOut(), storage.getHALMAuthToken()]);
  if (!isDue || !isSameStart()) return;
  // The new start reads both. The store knows a value as soon as it is set, before the phone has saved it. The lock comes
  // first: if the phone ends the app before it has saved both, the new time alone would open it to anybody.
  if (isSignedIn) void storage.setIsLocked(true);
  void storage.setAppStateTstampBG(Date.now());
  if (!isSignedIn && !isLogInOpen()) return;
  FreshContext.getState().closeChat(); // it lies above all pages
  appStart.startAgain();
  NavigationService.dispatch(CommonActions.reset({ routes: [{ name: 'SwitchNavigator' }] }));
}
