/*
 * Checks when the offer of notifications still opens its page after a delay, here 300 ms. Each
 * case starts `offerPush` without awaiting it, lets something happen during the delay, and then
 * compares the pages that were opened. The offer has to be started first, because it takes its
 * marks of the customer and of the app's start at its very beginning.
 */
import { sandboxForTests } from '../../../../sandbox/forTests';
import { localStorageService as storage } from '../../../client/localStorageService';
import { openedPages } from '../../../start/forTests';
import { lockIfDue } from '../../../start/lock';
import { resetAppState } from '../../../start/resetAppState';
import { loginFlow } from '../../../start/startFlows';
import { offerPush } from './offerPush';

const sandbox = sandboxForTests();
const pages = openedPages();

beforeEach(async () => {
  sandbox.customer('polly').preferences.PINCode = '2580';
  await sandbox.signIn('polly');
  await storage.setHALMAuthToken('token');
});
afterEach(() => resetAppState());

/** After a day away. The PIN has opened the app again before the offer is due. */
async function lockAndUnlock() {
  await storage.setAppStateTstampBG(Date.now() - 25 * 3600 * 1000);
  await lockIfDue();
  // With the lock flag cleared again, `getIsLocked` can't be what holds the offer back. The case
  // therefore rests on the marks taken when the offer began.
  await Promise.all([storage.clearAppStateTstampBG(), storage.setIsLocked(false)]);
}

test.each<[string, () => unknown, string[]]>([
  ['stays', () => {}, ['PushNotificationPage']],
  ['had to unlock the app, which the next home follows', lockAndUnlock, []],
  ['is asked for the PIN, such as after the link for a new password', () => loginFlow(), ['PINCodePage']],
])('notifications are offered to a customer who %s', async (_, meanwhile, opened) => {
  const offer = offerPush(300);
  await meanwhile();
  await offer;
  expect(pages.names()).toEqual(opened);
});
