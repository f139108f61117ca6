/*
 * Checks how rows become bars, how high their scale reaches and which bars get a label.
 */
import { DateTime } from 'luxon';
import type { UsageHistoryRecord } from '../../../models/UsageRecord';
import { highestOf, labelledBars, makeBars } from './usageBars';

/**
 * Takes gigabytes and stores kilobytes, so that 0.5 becomes 524288. A time without an offset is
 * read in the local zone, so 23:59 and 00:00 fall on different days wherever the test runs.
 */
const row = (time: string, gigabytes: number) =>
  ({ usageTstamp: DateTime.fromISO(time).toISO(), usageDuration: gigabytes * 1048576 }) as UsageHistoryRecord;

test.each([
  [
    'days add up, whatever order their rows come in',
    [row('2026-06-06T00:00', 0.2), row('2026-06-05T23:59', 1), row('2026-06-05T00:00', 0.5)],
    ['05 Jun 1.5', '06 Jun 0.2'],
    2,
  ],
  ['the year turns', [row('2027-01-01T08:00', 12), row('2026-12-31T08:00', 9.5)], ['31 Dec 9.5', '01 Jan 12.0'], 12],
  ['hardly any data still has a scale', [row('2026-06-05T08:00', 0.04)], ['05 Jun 0.0'], 1],
  ['nothing', [], [], 1],
])('%s', (_, rows, expected, highest) => {
  const bars = makeBars(rows);
  expect(bars.map(({ day, value }) => `${day} ${value}`)).toEqual(expected);
  expect(highestOf(bars)).toBe(highest);
});

// A label for the last bar starts at 7 bars and one for the middle at 18, where half of the count
// gives index 9.
test.each([
  [0, true, []],
  [6, true, [0]],
  [7, true, [0, 6]],
  [7, false, [0]],
  [18, true, [0, 9, 17]],
  [18, false, [0, 9]],
])('of %i bars (last one too: %s) those at %j have a label', (count, isLastLabelled, expected) => {
  expect(labelledBars(count, isLastLabelled)).toEqual(expected);
});
