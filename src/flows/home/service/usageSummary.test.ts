/*
 * Pins down the arithmetic of the usage comparison: the change of each kind, the average over
 * them, and the two periods that are compared. `totals` builds the lists that `compareUsage`
 * takes, in the order data, calls, messages.
 */
import { DateTime } from 'luxon';
import { UsageTotal } from '../../../models/SDKModels';
import { averageChange, comparedPeriods, compareUsage } from './usageSummary';

const totals = (data: number, calls: number, messages: number) =>
  UsageTotal.ConstructList(
    Object.entries({ data, calls, messages }).map(([type, value]) => ({ type, unit: '', value })),
  );

// In the second case 225 against 200 is +12.5, expected as 13, and 175 against 200 is -12.5,
// expected as -12. The average is (13 - 12 - 100) / 3 = -33. In the third, the new kind is left
// out: (50 + 0) / 2 = 25.
test.each([
  ['up, down and the same', [150, 100, 50], [100, 200, 50], [50, -50, 0], 0],
  ['halves go up', [225, 175, 0], [200, 200, 10], [13, -12, -100], -33],
  ['a kind that is new', [150, 100, 50], [100, 0, 50], [50, 'new', 0], 25],
  ['a first month', [150, 100, 50], [0, 0, 0], ['new', 'new', 'new'], 0],
])('%s', (_, now, before, changes, average) => {
  const [current, previous] = [now, before].map(([data, calls, texts]) => totals(data, calls, texts));
  const items = compareUsage(current, previous);
  expect(items.map(({ percentage, isEmpty }) => (isEmpty ? 'new' : percentage))).toEqual(changes);
  expect(averageChange(items)).toBe(average);
  expect(items.map(({ label }) => label)).toEqual(['Data', 'Calls', 'Text']);
});

// February has no 31st, so a month before 31 March is 28 February. That is 31 days, and 31 days
// before 27 February is 27 January.
test.each([
  ['2026-01-15', '2025-12-15', '2025-12-14', '2025-11-13'],
  ['2026-03-31', '2026-02-28', '2026-02-27', '2026-01-27'],
])('the month up to %s is compared with as many days before it', (today, ...days) => {
  const { current, previous } = comparedPeriods(DateTime.fromISO(today));
  expect([current.startDate, previous.endDate, previous.startDate].map((day) => day.toISODate())).toEqual(days);
});
