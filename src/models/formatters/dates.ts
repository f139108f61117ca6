import { DateTime, Settings } from 'luxon';

// "en-AU" abbreviates September to four letters. Of two-digit years, 68 is 2068 and 69 is 1969.
Settings.defaultLocale = 'en-US';
Settings.twoDigitCutoffYear = 68;

/** Reads an ISO date, or a text of the given form. An unreadable text gives an invalid date, never an error. */
export const parseDate = (text: string, format?: string, zone?: string) =>
  format ? DateTime.fromFormat(text, format, { zone }) : DateTime.fromISO(text, { zone });

export const formatDate = (date: DateTime, format: string) => date.toFormat(format);

/** Whole calendar days from today until the day of the date; negative for a day that has passed. */
export const daysUntil = (date: DateTime, now: DateTime = DateTime.now()) =>
  Math.round(date.startOf('day').diff(now.setZone(date.zone).startOf('day'), 'days').days);
