import { NavigationService } from '../../../base/NavigationService';
import { isLeftSoon, untilInFront } from '../../../base/untilInFront';
import { localStorageService as storage } from '../../../client/localStorageService';
import { platform } from '../../../native/device';
import { checkPermission } from '../../../native/permissions';
import { makeSameSignInCheck } from '../../../start/appAuthentication';
import { appStart } from '../../../start/appStart';
import { accountPreferences } from '../../../stores/account/accountStorageService';

/** Phones with an older Android let everybody send notifications, and there is nothing to ask. */
const needsNoQuestion = async () => platform === 'android' && (await checkPermission('notifications')) === 'granted';

/**
 * Asks each customer once for notifications, over whatever page is open after the delay. If they leave the app meanwhile,
 * the delay begins anew with their return: a link may have led them back, and its page would cover the question.
 */
export async function offerPush(delay: number) {
  const isSameCustomer = makeSameSignInCheck();
  const isSameStart = appStart.makeSameStartCheck();
  if ((await accountPreferences.getHasSeenPushPermission()) || (await needsNoQuestion())) return;
  while (await isLeftSoon(delay)) await untilInFront();
  // If the customer has signed out, or the app was locked meanwhile, the next home asks.
  if (!isSameCustomer() || !isSameStart() || (await storage.getIsLocked())) return;
  void accountPreferences.setHasSeenPushPermission(true);
  NavigationService.navigate('PushNotificationPage');
}
