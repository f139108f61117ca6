import { DateTime } from 'luxon';
import { countdown } from './countdown';

afterEach(() => jest.useRealTimers());

// In the tests' time zone clocks change on 8 March 2026.
test.each([
  ['2026-03-07T23:50', '2026-03-08T00:10', 1, '1 day left'],
  ['2026-03-07T12:00', '2026-03-12T01:00', 5, '5 days left'],
  ['2026-03-09T00:10', '2026-03-07T23:50', -2, '2 days ago'],
  ['2026-03-09T23:00', '2026-03-08T01:00', -1, '1 day ago'],
  ['2026-03-09T23:00', '2026-03-09T01:00', 0, 'today'],
  // Already the next day in Sydney.
  ['2026-03-09T12:00', '2026-03-10T10:00+11:00', 0, 'today'],
])('at %s, %s is %i days away: %s', (now, date, days, words) => {
  jest.useFakeTimers({ now: new Date(now) });
  expect(countdown(DateTime.fromISO(date, { setZone: true }))).toEqual({ days, words });
});
