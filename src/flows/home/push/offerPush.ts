import { NavigationService } from '../../../base/NavigationService';
import { isLeftSoon, untilInFront } from '../../../base/untilInFront';
import { localStorageService as storage } from '../../../client/localStorageService';
import { platform } from '../../../native/device';
import { checkPermission } from '../../../native/permissions';
import { untilSignInChanges } from '../../../start/appAuthentication';
import { appStart } from '../../../start/appStart';
import { accountPreferences } from '../../../stores/account/accountStorageService';

/** Phones with an older Android let everybody send notifications, and there is nothing to ask. */
const needsNoQuestion = async () => platform === 'android' && (await checkPermission('notifications')) === 'granted';

/**
 * Asks each customer once for notifications, whatever page is open then. The delay starts again with each return to the
 * app, since a link that leads customers back may open its page over the question.
 */
export async function offerPush(delay: number) {
  const isSameCustomer = untilSignInChanges();
  const isSameStart = appStart.untilStartedAgain();
  if ((await accountPreferences.getHasSeenPushPermission()) || (await needsNoQuestion())) return;
  while (await isLeftSoon(delay)) await untilInFront();
  // Not over a login page, nor over a lock or what follows it: the next home asks.
  if (!isSameCustomer() || !isSameStart() || (await storage.getIsLocked())) return;
  void accountPreferences.setHasSeenPushPermission(true);
  NavigationService.navigate('PushNotificationPage');
}
