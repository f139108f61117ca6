import { DateTime } from 'luxon';

/** The operator's clock. */
export const now = () => DateTime.now().setZone('Australia/Sydney');
export const inDays = (days: number) => now().plus({ days }).toISO()!;
export const dayFromNow = (days: number) => now().plus({ days }).toISODate()!;
/** The back end writes porting times without a zone. */
export const wallClock = () => now().toFormat("yyyy-MM-dd'T'HH:mm:ss");
