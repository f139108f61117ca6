import { DateTime } from 'luxon';
import { formatDate, parseDate } from './formatters/dates';

export type UsagePeriod = {
  startDate: DateTime;
  endDate: DateTime;
  /** The start in Unix seconds: tells the periods of a picker apart. */
  value: number;
  /** "Mar 05 2026 - Apr 04 2026" */
  label: string;
};

/** A period from two days, each "YYYY-MM-DD"; without an end it lasts until now. */
export function makeUsagePeriod([start, end]: [start: string, end?: string]): UsagePeriod {
  const startDate = parseDate(start);
  const endDate = end ? parseDate(end) : DateTime.now();
  return {
    startDate,
    endDate,
    value: startDate.toUnixInteger(),
    label: [startDate, endDate].map((date) => formatDate(date, 'MMM dd yyyy')).join(' - '),
  };
}

const dayOf = (date: DateTime) => date.toFormat('yyyy-MM-dd');

/** The month up to a date. */
export function makeDefaultUsagePeriod(date: DateTime) {
  return makeUsagePeriod([dayOf(date.minus({ months: 1 })), dayOf(date)]);
}

/** Periods from pairs of days, the last pair first. */
export function makeUsagePeriods(days: [start: string, end?: string][]) {
  return days.map(makeUsagePeriod).reverse();
}

/**
 * Periods from the days on which they start, the newest first. Each ends the day before the next newer one starts, and
 * the newest today: where it isn't the operator's today yet, on its first day. Two that start on one day are one.
 */
export function makeUsagePeriodsFromResponseContent(startDates: string[]) {
  const days = [...new Set(startDates)].map((start, index, starts): [string, string] => {
    const newer = starts[index - 1];
    const end = newer ? parseDate(newer).minus({ days: 1 }) : DateTime.max(parseDate(start), DateTime.now());
    return [start, dayOf(end)];
  });
  return makeUsagePeriods(days.reverse());
}
