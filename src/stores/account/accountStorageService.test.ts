/*
 * Checks how accountPreferences keeps a customer's preferences in the sandbox back end: the PIN as
 * a verifier, the order time as text with an offset. A failed read must not pass for a wrong PIN
 * or an unanswered offer. A PIN in an older form is accepted and then replaced by a write that
 * checkPINCode starts but doesn't await.
 */
import { DateTime } from 'luxon';
import { sandboxForTests } from '../../../sandbox/forTests';
import { accountPreferences } from './accountStorageService';

const sandbox = sandboxForTests();

it('knows the right PIN, stores none in the clear, and calls no PIN wrong and nothing unanswered when it can’t ask', async () => {
  await sandbox.signIn('ada');
  expect((await accountPreferences.setPINCode('2580')).isOk()).toBe(true);
  expect(JSON.stringify(sandbox.customer('ada').preferences)).not.toContain('2580');
  expect((await accountPreferences.checkPINCode('2580')).getSuccess()).toBe(true);
  expect((await accountPreferences.checkPINCode('2581')).getSuccess()).toBe(false);

  sandbox.goWrong('GET account/preferences');
  expect((await accountPreferences.checkPINCode('2580')).isOk()).toBe(false);
  expect((await accountPreferences.setPINCode('1111')).isOk()).toBe(false);
  // Both getters return their value for an unreadable map here; for a map that merely lacks the
  // key they would return true and false.
  expect(await accountPreferences.getIsFirstLogin()).toBe(false);
  expect(await accountPreferences.getHasSeenPushPermission()).toBe(true);
});

it('keeps the time of a SIM order to the second, with its offset', async () => {
  await sandbox.signIn('ada');
  const time = DateTime.fromISO('2026-03-03T14:05:09.123', { zone: 'Australia/Sydney' });
  await accountPreferences.setSIMOrderedTstamp(time);
  // The .123 is cut off, so the time read back equals the start of that second.
  expect(sandbox.customer('ada').preferences.simOrderedTstamp).toBe('2026-03-03T14:05:09+11:00');
  expect((await accountPreferences.getSIMOrderedTstamp())?.toMillis()).toBe(time.startOf('second').toMillis());
});

describe('a PIN that an older version stored', () => {
  // Its 20000 rounds differ from today's 1000, so it is matched with its own rounds and then
  // replaced.
  const verifier = 'pbkdf2-sha256$20000$AAAAAAAAAAAAAAAAAAAAAA==$ZRNC2neBXmAS4NSTeHLb+y26N//VZ8EN9BlKv3AEgEc=';
  const stored = () => sandbox.customer('ada').preferences.PINCode;
  const writes = () => sandbox.world.log.filter(({ request }) => request === 'POST account/preferences').length;

  it.each([
    ['as typed', '2580'],
    ['with rounds that take slow phones seconds', verifier],
  ])('%s is taken and replaced, by one request', async (_, old) => {
    await sandbox.signIn('ada');
    sandbox.customer('ada').preferences.PINCode = old;
    sandbox.goWrong('POST account/preferences', 'refused');
    expect((await accountPreferences.checkPINCode('2580')).getSuccess()).toBe(true);
    // The rewrite runs on after the check has returned; the wait gives a repeated request time to
    // show up in the count.
    await new Promise((resolve) => setTimeout(resolve, 500));
    expect([stored(), writes()]).toEqual([old, 1]);
    sandbox.goRight();
    await accountPreferences.checkPINCode('2580');
    while (stored() === old) await new Promise((resolve) => setTimeout(resolve, 10));
    expect(stored()).toMatch(/^pbkdf2-sha256\$1000\$/);
    expect((await accountPreferences.checkPINCode('2580')).getSuccess()).toBe(true);
  });
});
