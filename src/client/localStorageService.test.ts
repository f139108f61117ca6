/*
 * Runs the typed getters and setters of localStorageService against secureStore and checks both
 * what comes back and what the phone really holds. Some tests write through secureStore directly
 * to plant text that the setters would not produce; others replace its functions with refusing
 * ones for a while. A shared listener on Actioner's error keys shows which troubles are reported,
 * and it is cleared before each test.
 */
import { Actioner } from '../base/Actioner';
import * as secureStore from '../native/secureStore';
import { localStorageService } from './localStorageService';

const reported = jest.fn();
// Registered once for the whole file, so the calls have to be cleared between tests, or the counts
// below would include those of earlier ones.
Actioner.addListenerToErrorKeys(reported);
beforeEach(() => reported.mockClear());

test('what is written comes back as it was', async () => {
  await localStorageService.setAppStateTstampBG(1767225600123);
  await localStorageService.set('TEST_currentNumber', { number: '0400111222' });
  expect(await localStorageService.getAppStateTstampBG()).toBe(1767225600123);
  expect(await localStorageService.get('TEST_currentNumber')).toEqual({ number: '0400111222' });
});

test('a customer is signed in with both tokens or not at all', async () => {
  const credentials = { token: 'access', refreshToken: 'refresh' };
  await localStorageService.setHALMAuthCredentials(credentials);
  expect((await localStorageService.getHALMAuthCredentials()).getSuccess()).toEqual(credentials);
  await localStorageService.clearHALMAuthToken();
  expect((await localStorageService.getHALMAuthCredentials()).isOk()).toBe(false);
  expect(reported).not.toHaveBeenCalled(); // a missing entry is no fault
});

test.each([
  ['nothing', '', false],
  ['false', 'false', false],
  ['true', 'true', true],
  ['half a text', '"tr', true],
])('the app counts as locked when the phone kept %s: %j gives %s', async (_, text, isLocked) => {
  // Written past the service, since setIsLocked only produces the JSON texts true and false. The
  // half text is never parsed: anything present other than the exact text false counts as locked.
  await secureStore.write('isLocked', text);
  expect(await localStorageService.getIsLocked()).toBe(isLocked);
});

test('an unreadable store locks the app, is reported, and stops nobody', async () => {
  const read = jest.spyOn(secureStore, 'read').mockRejectedValue(new Error('The store is closed'));
  expect(await localStorageService.getIsLocked()).toBe(true);
  expect(await localStorageService.getHasLoggedIn()).toBe(false);
  // One report for each getter, as each asks for its entry once.
  expect(reported).toHaveBeenCalledTimes(2);
  read.mockRestore();
});

test.each([
  ['an update of a version that noted no installation', null, 'ada'],
  ['the same installation', '2026-01-01T00:00:00.000Z', 'ada'],
  ['a new installation after the app was deleted', '2025-05-05T00:00:00.000Z', null],
])('what the phone kept, after %s', async (_, noted, token) => {
  await localStorageService.setHALMAuthToken('ada');
  // The inner store takes the text as it is. The outer set would add JSON quotes, and the
  // comparison with the plain ISO time would then fail even for the same installation.
  await localStorageService.localStorageService.set('installedAt', noted ?? '');
  // A date without a time is read as midnight UTC, so toISOString gives 2026-01-01T00:00:00.000Z
  // on any machine, equal to the second row.
  await localStorageService.clearLeftovers(new Date('2026-01-01'));
  expect(await localStorageService.getHALMAuthToken()).toBe(token);
  expect(await secureStore.read('installedAt')).toBe('2026-01-01T00:00:00.000Z');
});

test('what was written holds until the app is closed, also when the store refuses', async () => {
  const refuse = (way: keyof typeof secureStore) =>
    jest.spyOn(secureStore, way).mockRejectedValue(new Error('Refused'));
  const refusals = [refuse('read'), refuse('write'), refuse('remove')];
  // With read refused as well, the values can't come from the phone. The second round shows that a
  // later write replaces the one that is held.
  for (const isLocked of [true, false]) {
    await localStorageService.setIsLocked(isLocked);
    expect(await localStorageService.getIsLocked()).toBe(isLocked);
  }
  await localStorageService.setHALMAuthToken('ada');
  expect(await localStorageService.getHALMAuthToken()).toBe('ada');
  await localStorageService.clearHALMAuthToken();
  expect(await localStorageService.getHALMAuthToken()).toBeNull();
  for (const refusal of refusals) refusal.mockRestore();
});

test('a store that refuses for a moment is asked again, and keeps what was written last', async () => {
  // The real function returns while the calls below are still pending, so they succeed only if the
  // service tries again after the 300 ms.
  const refuseFor = (way: keyof typeof secureStore, time: number) => {
    const refusal = jest.spyOn(secureStore, way).mockRejectedValue(new Error('Not now'));
    setTimeout(() => refusal.mockRestore(), time);
  };
  await secureStore.write('TEST_kept', 'first');
  refuseFor('read', 300);
  expect(await localStorageService.get('TEST_kept')).toBe('first');
  refuseFor('write', 300);
  // Both writes start while the store refuses. The 3 was set last, so it must win whatever the
  // order of the retries.
  await Promise.all([2, 3].map((value) => localStorageService.set('TEST_kept', value)));
  expect(await secureStore.read('TEST_kept')).toBe('3');
  expect(reported).not.toHaveBeenCalled();
});

test('what the store refused for good is saved after the next entry that it takes, unless it was removed', async () => {
  const refusal = jest.spyOn(secureStore, 'write').mockRejectedValue(new Error('No room'));
  await localStorageService.setHALMAuthCredentials({ token: 'access', refreshToken: 'refresh' });
  // Removed while its write is still outstanding: the later save must bring back the refresh token
  // but not this one.
  await localStorageService.clearHALMAuthToken();
  refusal.mockRestore();
  await localStorageService.setHasLoggedIn(true);
  // The outstanding entries may still be on their way when setHasLoggedIn settles, so one turn of
  // the timers passes before the phone is read.
  await new Promise((resolve) => setTimeout(resolve));
  expect(await secureStore.read('halmRefreshToken')).toBe('refresh');
  expect(await secureStore.read('halmAuthToken')).toBeNull();
});

test('an unreadable choice counts as none, and production builds have no choice', async () => {
  await secureStore.write('lockTimeoutDuration', '1{');
  expect(await localStorageService.getLockTimeoutDuration()).toBe(86400);
  await localStorageService.setLockTimeoutDuration(10);
  // The setters store a choice in production builds too, but the getters there return the fixed
  // value without reading it, so neither 10 nor MODEL comes back.
  await localStorageService.setEnvironment('MODEL');
  // Tests run as a production build.
  expect(await localStorageService.getLockTimeoutDuration()).toBe(86400);
  expect(await localStorageService.getEnvironment()).toBe('PRODUCTION');
  expect(await localStorageService.getNetworkHeader()).toBe('PRODUCTION');
});
