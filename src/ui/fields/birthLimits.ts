import type { DateTime } from 'luxon';

/** Between which days of birth a customer may buy a subscription. */
export const birthLimits = (now: DateTime) => ({
  minimumDate: now.minus({ years: 120 }),
  maximumDate: now.minus({ years: 13 }),
});
