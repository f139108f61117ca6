import type { DateTime } from 'luxon';
import { formatDate } from './dates';
import { fillText } from './fillText';

/** The place of the date, with the word that leads to it and what sets it apart. */
const datePhrase = /,?( on| from)? (<b>)?\{{2,3}date\}{2,3}(<\/b>)?,?/;

/** Fills a text that names a day. One that isn't known is left out, and the text stays a sentence. */
export function fillDated(text: string, date: DateTime | null, format: string, values: object = {}) {
  if (!date) return fillText(text.replace(datePhrase, ''), values);
  return fillText(text, { ...values, date: formatDate(date.toLocal(), format) });
}
