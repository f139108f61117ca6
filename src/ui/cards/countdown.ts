import type { DateTime } from 'luxon';
import { daysUntil } from '../../models/formatters/dates';

/** How far away a day is on the phone's own calendar, as a number (negative when it has passed) and in words. */
export function countdown(date: DateTime) {
  const days = daysUntil(date.toLocal());
  const count = `${Math.abs(days)} ${Math.abs(days) === 1 ? 'day' : 'days'}`;
  const words = days === 0 ? 'today' : `${count} ${days < 0 ? 'ago' : 'left'}`;
  return { days, words };
}
