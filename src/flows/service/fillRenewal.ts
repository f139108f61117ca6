import type { DateTime } from 'luxon';
import { formatDate } from '../../models/formatters/dates';
import { fillText } from '../../models/formatters/fillText';

const DATE = /(,| on) <b>\{\{\{date\}\}\}<\/b>/;

/** Fills in the day of the next renewal. While it isn't known, the text says nothing of it. */
export const fillRenewal = (text: string, date: DateTime | null) =>
  date ? fillText(text, { date: formatDate(date.toLocal(), 'dd MMMM yyyy') }) : text.replace(DATE, '');
