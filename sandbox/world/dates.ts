import { DateTime } from 'luxon';

/** The operator's clock. */
export const now = () => DateTime.now().setZone('Australia/Sydney');
/** Days of 24 hours, as `letPass` takes them back: a day of the calendar has 23 or 25 when the clocks change. */
export const inDays = (days: number) =>
  now()
    .plus({ hours: 24 * days })
    .toISO()!;
/** The expiry of a card. */
export const inMonths = (months: number) => now().plus({ months }).toFormat('MM/yy');
export const dayFromNow = (days: number) => now().plus({ days }).toISODate()!;
/** The back end writes porting times without a zone. */
export const wallClock = (days = 0) => now().plus({ days }).toFormat("yyyy-MM-dd'T'HH:mm:ss");
