/*
 * Checks the two lookups behind the payment card: where its footer leads, and which title, date
 * and amount its header names. Both tables include an undefined plan state, which must give the
 * same result as an active plan.
 */
import { PlanStateEnum } from '../../../models/SDKModels';
import { billingFooter, billingHeader } from './billing';

const { PAYMENT_HOLIDAY, ACTIVE } = PlanStateEnum;
/**
 * Expected whenever an active plan's card has expired or stands without a header.
 */
const change = ['Change payment method', 'ChangePaymentMethodStack'];

test.each<[PlanStateEnum | undefined, string, string[]]>([
  [PAYMENT_HOLIDAY, 'with a header', ['Review and pay now', 'BillingInfoPage']],
  [PAYMENT_HOLIDAY, 'with a header, expired', ['Review and pay now', 'BillingInfoPage']],
  [PAYMENT_HOLIDAY, 'alone', ['Update and retry payment', 'ChangePaymentMethodStack']],
  [ACTIVE, 'with a header', ['Billing info', 'BillingInfoPage']],
  [ACTIVE, 'with a header, expired', change],
  [ACTIVE, 'alone', change],
  [undefined, 'with a header', ['Billing info', 'BillingInfoPage']],
])('the payment method in the state %s, %s, leads on', (planState, card, expected) => {
  // The wording of a row is input as well as test name: 'with a header, expired' sets both flags,
  // 'alone' sets neither.
  const options = { planState, showHeader: card.includes('header'), isExpired: card.includes('expired') };
  const { label, route } = billingFooter(options);
  expect([label, route]).toEqual(expected);
});

/**
 * Headers of stopped plans have a title only, hence a single value.
 */
const paused = ['Your subscription has been paused'];
const suspended = ['Your subscription has been suspended'];

test.each<[PlanStateEnum | undefined, string[]]>([
  [undefined, ['Next automatic payment:', 'renewal', 'next']],
  [ACTIVE, ['Next automatic payment:', 'renewal', 'next']],
  [PAYMENT_HOLIDAY, ['Payment failed on:', 'failure', 'debt']],
  [PlanStateEnum.SCHEDULED_PAUSE, ['Your subscription will be paused on:', 'renewal', 'next']],
  [PlanStateEnum.SCHEDULED_SUSPEND, ['Your subscription will be cancelled on:', 'end', 'next']],
  [PlanStateEnum.SCHEDULED_PAUSE_PAYMENT_HOLIDAY, ['Your subscription will be paused on:', 'today', 'debt']],
  [PlanStateEnum.SUSPENDED_PAUSE, paused],
  [PlanStateEnum.SUSPENDED, suspended],
  [PlanStateEnum.SUSPENDED_PAYMENT, suspended],
])('the payments of a plan in the state %s', (planState, expected) => {
  // Object.values follows the order of the keys, so each header must keep title, date, amount.
  // Spreading the default header and overriding its title or date keeps that order.
  expect(Object.values(billingHeader(planState))).toEqual(expected);
});
