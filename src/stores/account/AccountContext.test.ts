/*
 * Checks that AccountContext shows and writes the right account data when requests overlap, fail
 * or are answered late. Each test starts with ada signed in and a known set of consents, and most
 * compare what the back end holds with what the store shows. The two differ for a while when
 * consentTime delays a written consent, and the store has to bridge that gap without undoing a
 * change made elsewhere.
 */
import { sandboxForTests } from '../../../sandbox/forTests';
import { createClient } from '../../client/Client';
import { SDKContext } from '../../client/SDKContext';
import { AccountContext } from './AccountContext';

const sandbox = sandboxForTests();
const store = () => AccountContext.getState();
const consents = (email: boolean, push: boolean, sms: boolean) => ({
  email: { isEnabled: email },
  push: { isEnabled: push },
  sms: { isEnabled: sms },
});
const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

beforeEach(async () => {
  await sandbox.signIn('ada');
  sandbox.customer('ada').marketing = consents(true, false, true);
});
afterEach(() => store().resetState());

it('keeps an account that was read while a later request for it fails', async () => {
  // Only the limited read fails, which starts last; the full one, though overtaken, must still
  // fill in the name.
  sandbox.goWrong('GET account/limited');
  await Promise.all([store().getAccount(true), store().getAccount(false)]);
  expect(store().account.firstName).toBe('Ada');
});

it('changes marketing consents together without losing one, and none when refused', async () => {
  // The second write waits for the first and merges into a fresh read plus the unconfirmed
  // consents, so email stays false when push is written.
  await Promise.all([store().changeMarketingChannel('email', false), store().changeMarketingChannel('push', true)]);
  expect(sandbox.customer('ada').marketing).toEqual(consents(false, true, true));
  sandbox.goWrong('POST account/marketing/subscribe');
  expect((await store().changeMarketingChannel('sms', false)).isOk()).toBe(false);
  expect(store().marketingPreferences).toEqual(consents(false, true, true));
});

it.each([
  ['counts although its answer got lost', 'lost', undefined],
  ['is called no refusal while nobody knows', 'late', expect.stringContaining('We don’t know yet')],
] as const)('a withdrawn consent %s', async (_, mishap, message) => {
  const { clientRef } = SDKContext.getState();
  clientRef.current = createClient({ ...clientRef.current.config, requestTimeout: 300 });
  // A lost answer is settled by reading the consents back: email reads false as wished, so no
  // failure remains.
  sandbox.goWrong('POST account/marketing/subscribe', mishap, { times: 1 });
  expect((await store().changeMarketingChannel('email', false)).getFailure()?.message).toEqual(message);
});

it('gives no consent again that was withdrawn elsewhere before it ever showed', async () => {
  sandbox.customer('ada').marketing = consents(false, false, false);
  sandbox.world.switches.consentTime = 100_000; // the sandbox never gets to it
  await store().changeMarketingChannel('email', true);
  // Past the 60,000 ms that a written consent may take to show, the store drops the enabled email
  // instead of sending it along with sms.
  const now = Date.now() + 61_000;
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now);
  sandbox.world.switches.consentTime = 0;
  await store().changeMarketingChannel('sms', true);
  clock.mockRestore();
  expect(sandbox.customer('ada').marketing).toEqual(consents(false, false, true));
  expect(store().marketingPreferences).toEqual(consents(false, false, true));
});

it('keeps a withdrawn consent withdrawn while the back end still shows the old one', async () => {
  sandbox.world.switches.consentTime = 150;
  await store().changeMarketingChannel('email', false);
  await store().getMarketingPreferences();
  expect(store().marketingPreferences).toEqual(consents(false, false, true));
  await store().changeMarketingChannel('sms', false);
  // Longer than the consentTime of 150 ms, so the back end holds the written consents by now.
  await pause(200);
  expect(sandbox.customer('ada').marketing).toEqual(consents(false, false, false));

  // Once a read has shown it, what the customer chooses elsewhere counts again.
  await store().getMarketingPreferences();
  sandbox.customer('ada').marketing = consents(true, false, false);
  await store().changeMarketingChannel('push', true);
  await pause(200);
  expect(sandbox.customer('ada').marketing).toEqual(consents(true, true, false));
});
