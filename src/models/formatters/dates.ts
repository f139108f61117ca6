import { DateTime, Settings } from 'luxon';
import { TIMEZONE } from '../../base/constants';

// "en-AU" abbreviates September to four letters. Of two-digit years, 68 is 2068 and 69 is 1969.
Settings.defaultLocale = 'en-US';
Settings.twoDigitCutoffYear = 68;

/**
 * Phones' engines read the time zone only as the app starts. After a flight it is `Intl` that knows the new one. Dates made
 * before the flight keep the old one: `toLocal()` moves them.
 */
export function followTimeZone() {
  const { timeZone } = new Intl.DateTimeFormat().resolvedOptions();
  const there = DateTime.now().setZone(timeZone);
  const hasMoved = there.isValid && there.offset !== -new Date().getTimezoneOffset();
  Settings.defaultZone = hasMoved ? timeZone : 'system';
}

/** Databases write a blank for the "T" of an ISO date, and before the zone. A missing text makes an invalid date. */
export const isoText = (text: string) =>
  String(text)
    .replace(/^([\d-]+) /, '$1T')
    .replace(' ', '');

/**
 * Reads an ISO date, or a text of the given form, in local time. A time without a zone is the operator's; midnight without
 * one stands for the day. An unreadable text gives an invalid date, never an error.
 */
export function parseDate(text: string, format?: string) {
  if (format) return DateTime.fromFormat(text, format);
  const iso = isoText(text).replace(/T00:00(:00(\.0+)?)?$/, '');
  return DateTime.fromISO(iso, { zone: iso.includes('T') ? TIMEZONE : undefined, setZone: true }).toLocal();
}

export const formatDate = (date: DateTime, format: string) => date.toFormat(format);

/** Whole calendar days from today until the day of the date; negative for a day that has passed. */
export const daysUntil = (date: DateTime, now: DateTime = DateTime.now()) =>
  Math.round(date.startOf('day').diff(now.setZone(date.zone).startOf('day'), 'days').days);
