import { Actioner, keyDefs } from '../../../base/Actioner';
import { currentClient } from '../../../client/currentClient';
import { localStorageService as storage } from '../../../client/localStorageService';
import { platform } from '../../../native/device';
import * as errorReporter from '../../../native/errorReporter';
import * as permissions from '../../../native/permissions';
import * as push from '../../../native/push';
import { makeSameSignInCheck } from '../../../start/appAuthentication';

async function register(token: string) {
  await storage.setFCMToken(token);
  void currentClient().registerPush(token);
}

/** Tells everybody who sends messages how to reach this phone, if its customer allows them. */
export async function getToken() {
  const isSameCustomer = makeSameSignInCheck();
  if ((await permissions.checkPermission('notifications')) !== 'granted') return;
  const [token, appleToken] = await Promise.all([push.getToken(), push.getAPNSToken()]);
  if (!token || !isSameCustomer()) return;
  Actioner.trigger(keyDefs.PUSH_NOTIFICATIONS_ACCEPTED, {
    token: platform === 'ios' ? (appleToken ?? token) : token,
  });
  await register(token);
}

/** Asks for the permission, and resolves whether it was given. */
export async function requestPermission() {
  const status = await permissions.requestPermission('notifications');
  await getToken();
  return status === 'granted';
}

/** The same as `getToken` for pages that don't wait for it: a failure is reported, and the next visit tries again. */
export const keepPushRegistered = () => getToken().catch(errorReporter.captureException);

/** The messaging service may replace its token at any time. Returns the way to stop. */
export function followTokens() {
  try {
    return push.onTokenRefresh((token) => void register(token));
  } catch {
    return () => {};
  }
}
