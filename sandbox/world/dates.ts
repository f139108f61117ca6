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
/** The post has its weekends off. */
export function inBusinessDays(days: number) {
  let day = now();
  for (let left = days; left > 0; ) {
    day = day.plus({ days: 1 });
    if (!day.isWeekend) left -= 1;
  }
  return day.toISODate()!;
}
/** The back end writes porting times without a zone. */
export const wallClock = (days = 0) => now().plus({ days }).toFormat("yyyy-MM-dd'T'HH:mm:ss");
