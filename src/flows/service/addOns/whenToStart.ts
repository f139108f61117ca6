import type { DateTime } from 'luxon';
import { daysUntil } from '../../../models/formatters/dates';
import { addPrices } from '../../../models/formatters/money';
import type { PlanSummary } from '../../../models/SDKModels';
import { productLines, reductionLines } from '../purchase/TotalCard';

/** An add-on starts at once, and is paid today, or with the next renewal. */
export type AddOnStart = 'now' | 'later';

const SOON = 5;

/** So close to the renewal it isn't worth paying for the rest of the month. Without a date nothing is charged unasked. */
export const isRenewalNear = (renewal: DateTime | null) => !renewal || daysUntil(renewal.toLocal()) <= SOON;

/** What the customer pays by then, and each month from then on. Credits are spent once, so no month is cheaper for them. */
export function totalsOf(start: AddOnStart, addOn: PlanSummary, renewal: PlanSummary) {
  const monthly = addPrices(renewal.originalPrice, addOn.originalPrice);
  if (start === 'later') return { monthly, total: monthly, lines: [...productLines(renewal), ...productLines(addOn)] };
  return { monthly, total: addOn.totalAmount, lines: [...productLines(addOn), ...reductionLines(addOn)] };
}
