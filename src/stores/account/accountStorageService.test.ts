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
  expect(await accountPreferences.getIsFirstLogin()).toBe(false);
  expect(await accountPreferences.getHasSeenPushPermission()).toBe(true);
});

it('keeps the time of a SIM order to the second, with its offset', async () => {
  await sandbox.signIn('ada');
  const time = DateTime.fromISO('2026-03-03T14:05:09.123', { zone: 'Australia/Sydney' });
  await accountPreferences.setSIMOrderedTstamp(time);
  expect(sandbox.customer('ada').preferences.simOrderedTstamp).toBe('2026-03-03T14:05:09+11:00');
  expect((await accountPreferences.getSIMOrderedTstamp())?.toMillis()).toBe(time.startOf('second').toMillis());
});

it('takes a PIN that an older version stored as typed, and replaces it', async () => {
  await sandbox.signIn('ada');
  sandbox.customer('ada').preferences.PINCode = '2580';
  expect((await accountPreferences.checkPINCode('2580')).getSuccess()).toBe(true);
  const isPlain = () => sandbox.customer('ada').preferences.PINCode === '2580';
  while (isPlain()) await new Promise((resolve) => setTimeout(resolve, 10));
  expect(sandbox.customer('ada').preferences.PINCode).toMatch(/^pbkdf2/);
});
