import type { DateTime } from 'luxon';
import { daysUntil } from './dates';

/** Such as "in 3 days", to end a sentence with. */
export function getDaysLeft(date: DateTime, now?: DateTime) {
  const days = daysUntil(date, now);
  if (days <= 0) return 'today';
  return days === 1 ? 'in 1 day' : `in ${days} days`;
}
