import type { DateTime } from 'luxon';
import { ordinal } from '../../../models/formatters/ordinal';
import { PlanStateEnum } from '../../../models/SDKModels';
import type { PlanFacts } from './PlanFacts';

function dayOf(date: DateTime) {
  const local = date.toLocal();
  return `${ordinal(local.day)} of ${local.toFormat('MMM')}`;
}

/** Why the plan was not renewed. What stands between <b> and </b> is bold. */
export function paymentFailureNote({ planState, service, paymentMethod }: PlanFacts) {
  const date = service.lastScheduledPaymentFailureDate;
  const onDate = date ? ` on the ${dayOf(date)}` : '';
  const isPayPal = paymentMethod.paymentType === 'PAYPAL_ACCOUNT';
  const { last4Digits } = paymentMethod;
  const card = last4Digits ? `on your card ending in ${last4Digits}` : 'on your card';
  if (planState === PlanStateEnum.PAYMENT_HOLIDAY) {
    const payment = isPayPal ? 'your payment with PayPal' : `a payment ${card}`;
    return `Your plan couldn't be renewed${onDate} because we couldn't process ${payment}.`;
  }
  if (planState === PlanStateEnum.SUSPENDED_PAYMENT) {
    const reason = isPayPal ? "because we couldn't process your payment with PayPal" : card;
    return `Your plan renewal payment failed${onDate} ${reason}. Please <b>Reactivate your plan</b> to keep using your tarvel service and data.`;
  }
  return null;
}
