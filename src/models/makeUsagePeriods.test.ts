/*
 * Checks how billing days become labelled periods, with the clock held at one moment so that
 * "today" is known.
 */
import { DateTime } from 'luxon';
import { makeDefaultUsagePeriod, makeUsagePeriod, makeUsagePeriodsFromResponseContent } from './makeUsagePeriods';

// In Sydney it is already the 21st.
const now = DateTime.local(2026, 3, 20, 10, 30);

// Periods without an end read the clock, so it must stand still; the real timers come back after
// each test.
beforeEach(() => jest.useFakeTimers({ now: now.toMillis() }));
afterEach(() => jest.useRealTimers());

test('makes periods from their first days, the newest first', () => {
  // The doubled day counts once. Kept twice, it would add a period from Feb 05 back to Feb 04.
  const periods = makeUsagePeriodsFromResponseContent(['2026-03-05', '2026-02-05', '2026-02-05', '2026-01-05']);
  expect(periods.map(({ label }) => label)).toEqual([
    'Mar 05 2026 - Mar 20 2026',
    'Feb 05 2026 - Mar 04 2026',
    'Jan 05 2026 - Feb 04 2026',
  ]);
  expect(periods[0].startDate.toISO()).toBe('2026-03-05T00:00:00.000-08:00');
  expect(periods[0].value).toBe(periods[0].startDate.toMillis() / 1000);
  // A start on the 21st lies after the local now, so the period ends on its first day instead of
  // running backwards.
  for (const [today, label] of [
    ['2026-03-20', 'Mar 20 2026 - Mar 20 2026'],
    ['2026-03-21', 'Mar 21 2026 - Mar 21 2026'],
  ]) {
    expect(makeUsagePeriodsFromResponseContent([today])[0].label).toBe(label);
  }
  expect(makeUsagePeriodsFromResponseContent([])).toEqual([]);
});

test('lasts until now without an end', () => {
  expect(makeUsagePeriod(['2026-03-05']).endDate.toMillis()).toBe(now.toMillis());
});

test('takes the last day of a shorter month', () => {
  expect(makeDefaultUsagePeriod(DateTime.local(2026, 3, 31)).label).toBe('Feb 28 2026 - Mar 31 2026');
});
