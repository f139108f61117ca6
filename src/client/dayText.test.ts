/*
 * Checks which last day is asked for when the phone's day and the operator's differ.
 */
import { DateTime } from 'luxon';
import { lastDayText } from './dayText';

// The tests run in Los Angeles.
test.each([
  ['a period until now, while it is tomorrow in Sydney', '2026-03-20T10:30', '2026-03-20', '2026-03-21'],
  ['a period until now, on the same day as in Sydney', '2026-03-20T02:30', '2026-03-20', '2026-03-20'],
  ['an earlier period', '2026-03-20T10:30', '2026-03-19', '2026-03-19'],
])('asks for %s', (_, now, end, asked) => {
  // 10:30 in Los Angeles is 04:30 on the 21st in Sydney; 02:30 is 20:30 on the same day.
  expect(lastDayText(DateTime.fromISO(end), DateTime.fromISO(now))).toBe(asked);
});
