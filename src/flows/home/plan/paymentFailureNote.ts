import type { DateTime } from 'luxon';
import { ordinal } from '../../../models/formatters/ordinal';
import { PlanStateEnum } from '../../../models/SDKModels';
import type { PlanFacts } from './PlanFacts';

function dayOf(date: DateTime) {
  const local = date.toLocal();
  return `${ordinal(local.day)} of ${local.toFormat('MMM')}`;
}

/** What could not be charged, for either sentence. Of a way to pay that isn't known they say nothing. */
function wordsOf(method: PlanFacts['paymentMethod']) {
  if (!method?.paymentType) return { payment: 'your payment', reason: '' };
  if (method.paymentType === 'PAYPAL_ACCOUNT') {
    const payment = 'your payment with PayPal';
    return { payment, reason: ` because we couldn't process ${payment}` };
  }
  const card = method.last4Digits ? `on your card ending in ${method.last4Digits}` : 'on your card';
  return { payment: `a payment ${card}`, reason: ` ${card}` };
}

/** Why the plan was not renewed. What stands between <b> and </b> is bold. */
export function paymentFailureNote({ planState, service, paymentMethod }: PlanFacts) {
  const date = service.lastScheduledPaymentFailureDate;
  const onDate = date ? ` on the ${dayOf(date)}` : '';
  const { payment, reason } = wordsOf(paymentMethod);
  if (planState === PlanStateEnum.PAYMENT_HOLIDAY)
    return `Your plan couldn't be renewed${onDate} because we couldn't process ${payment}.`;
  if (planState === PlanStateEnum.SUSPENDED_PAYMENT)
    return `Your plan renewal payment failed${onDate}${reason}. Please <b>Reactivate your plan</b> to keep using your tarvel service and data.`;
  return null;
}
