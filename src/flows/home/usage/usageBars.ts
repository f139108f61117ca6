import { convertKbToGb } from '../../../models/formatters/convertKbToGb';
import { formatDate, parseDate } from '../../../models/formatters/dates';
import type { UsageHistoryRecord } from '../../../models/UsageRecord';

/** The data of a day. */
export type UsageBar = {
  day: string;
  /** Gigabytes with one decimal. */
  value: string;
};

/** One bar for each day with usage, in the phone's time zone, the oldest first. */
export function makeBars(rows: UsageHistoryRecord[]): UsageBar[] {
  const days = new Map<string, number>();
  for (const { usageTstamp, usageDuration } of rows) {
    const day = formatDate(parseDate(usageTstamp), 'yyyy-MM-dd');
    days.set(day, (days.get(day) ?? 0) + usageDuration);
  }
  return [...days]
    .sort(([a], [b]) => (a < b ? -1 : 1))
    .map(([day, kilobytes]) => ({ day: formatDate(parseDate(day), 'dd MMM'), value: convertKbToGb(kilobytes) }));
}

/** The top of the scale: whole gigabytes, and never none. */
export const highestOf = (bars: UsageBar[]) => Math.max(1, ...bars.map(({ value }) => Math.ceil(Number(value))));

/** The bars that have their day under them. */
export function labelledBars(count: number, isLastLabelled: boolean) {
  const places = count > 0 ? [0] : [];
  if (count > 17) places.push(Math.floor(count / 2));
  if (count > 6 && isLastLabelled) places.push(count - 1);
  return places;
}
