/*
 * Checks that `orderCard` reports a refusal with its reason for a link that is out of date, and
 * stores no time of an order.
 */
import { sandboxForTests } from '../../../../sandbox/forTests';
import { accountPreferences } from '../../../stores/account/accountStorageService';
import { orderCard } from './orderCard';

const sandbox = sandboxForTests();

test('no card is on its way when a newer e-mail has taken the place of its link', async () => {
  await sandbox.signIn('ada');
  const issueLink = () => sandbox.world.issue('sim', sandbox.customer('ada'));
  const orderToken = issueLink();
  // The second token isn't used: issuing it is what makes the first one invalid.
  issueLink();
  const reason = expect.stringContaining('This link is invalid');
  expect(await orderCard({ orderToken, isChangeOfMind: false })).toEqual({ fate: 'refused', reason });
  expect(await accountPreferences.getSIMOrderedTstamp()).toBeNull(); // else none could be ordered for days
});
