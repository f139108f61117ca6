import { DateTime } from 'luxon';
import { TIMEZONE } from '../base/constants';
import { parseDate } from '../models/formatters/dates';

/** A date-time, or the text "YYYY-MM-DD". */
export type Day = DateTime | string;

const DAY = 'yyyy-MM-dd';

/** A day as the back end reads it. */
export const dayText = (day: Day) => (typeof day === 'string' ? parseDate(day) : day).toFormat(DAY);

/**
 * The last day of a period. One that ends today must include what has just happened, and for customers overseas the
 * operator's day may already be tomorrow.
 */
export function lastDayText(day: Day, now: DateTime = DateTime.now()) {
  const text = dayText(day);
  const today = now.setZone(TIMEZONE).toFormat(DAY);
  return text === dayText(now) && today > text ? today : text;
}
