import { parseDate } from '../models/formatters/dates';

/** A date that the app shows or goes by. An invalid one fails the operation, or a page would show it. */
export function readDate(text: string) {
  const date = parseDate(text);
  if (!date.isValid) throw new Error('The reply holds no date');
  return date;
}
