/*
 * Checks that the gate opens by expiry alone: a status with `isAuthed` true is still blocked once
 * its expiry has passed or is missing.
 */
import { DateTime } from 'luxon';
import { OTPAuthenticator } from './OTPAuthenticator';

const now = DateTime.fromISO('2026-03-01T10:00:00.000Z');
const later = now.plus({ minutes: 5 });

// The frozen clock keeps "this moment" exact; real time could move past `now` before the check.
beforeEach(() => jest.useFakeTimers({ now: now.toMillis() }));
afterEach(() => jest.useRealTimers());

test.each([
  ['an expiry to come', { otpExpiry: later, isAuthed: false }, false],
  ['an expiry of this moment', { otpExpiry: now, isAuthed: true }, false],
  ['an expiry a millisecond ago', { otpExpiry: now.minus(1), isAuthed: true }, true],
  ['no expiry', { isAuthed: true }, true],
])('guards its pages by %s', (_, status, isBlocked) => {
  const gate = OTPAuthenticator.Construct(status, ['ProfilePage']);
  expect(gate.shouldBlock('ProfilePage')).toBe(isBlocked);
  expect(gate.isNavigationStateAllowed('ProfilePage')).toBe(!isBlocked);
  // Route names match by exact case, and unlisted routes pass even with an expired code.
  expect([gate.shouldBlock('profilePage'), gate.shouldBlock('HelpPage')]).toEqual([false, false]);
});

test('closes when the back end asks for a code, and when cleared', () => {
  const gate = OTPAuthenticator.Construct({ otpExpiry: later, isAuthed: true }, ['ProfilePage']);
  // `set` replaces the whole status, so the earlier expiry goes too.
  gate.set({ isAuthed: false });
  expect(gate.isAuthenticated()).toBe(false);
  gate.set({ otpExpiry: later, isAuthed: true });
  gate.clear();
  expect([gate.isAuthenticated(), gate.shouldBlock('ProfilePage')]).toEqual([false, true]);
});
