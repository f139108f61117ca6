import { CommonActions } from '@react-navigation/native';
import { Actioner, keyDefs } from '../base/Actioner';
import { makeRouteNameMap, NavigationService } from '../base/NavigationService';
import { localStorageService as storage } from '../client/localStorageService';
import { currentAppState, onAppStateChange } from '../native/appState';
import { FreshContext } from '../stores/chat/FreshContext';
import { appStart } from './appStart';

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

/** Whether somebody may have typed a password that anybody could send now. */
const isLogInOpen = () => makeRouteNameMap(NavigationService.getState() ?? {}).has('LoginPage');

/** The chat service opens its screens by itself, too, such as for a pressed notification. None may lie over a lock. */
export async function closeChatIfLocked() {
  await lockIfDue();
  if (await storage.getIsLocked()) FreshContext.getState().closeChat();
}

/**
 * After too long away the app does what it would do if the phone had ended it meanwhile: its pages go, and it starts anew.
 * The start finds the lock.
 */
export async function lockIfDue() {
  const isSameStart = appStart.untilStartedAgain();
  const [isDue, isSignedIn] = await Promise.all([getIsAuthTimedOut(), storage.getHALMAuthToken()]);
  if (!isDue || !isSameStart()) return;
  // The new start reads both. The store knows a value as soon as it is set, before the phone has saved it.
  void storage.setAppStateTstampBG(Date.now());
  if (isSignedIn) void storage.setIsLocked(true);
  else if (!isLogInOpen()) return;
  FreshContext.getState().closeChat(); // it lies above all pages
  appStart.startAgain();
  NavigationService.dispatch(CommonActions.reset({ routes: [{ name: 'SwitchNavigator' }] }));
}
