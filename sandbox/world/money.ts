import { DateTime } from 'luxon';
import type { Credit, Customer } from './Customer';
import { inDays } from './dates';

export type Item = { name: string; price: number };

export const cents = (price: number) => Math.round(price * 100) / 100;
/** As customers read it: "$5", "$4.50". */
export const dollars = (price: number) => `$${price.toFixed(Number.isInteger(cents(price)) ? 0 : 2)}`;
export const total = (items: Item[]) => cents(items.reduce((sum, { price }) => sum + price, 0));

export function addPayment(customer: Customer, items: Item[], paymentId: number, credit = 0) {
  customer.payments.unshift({
    paymentId,
    paymentType: customer.payment.paymentType!,
    totalPrice: cents(total(items) - credit),
    cashWalletContribution: credit,
    tstamp: inDays(0),
    items: items.map(({ name, price }) => ({ productName: name, discountPrice: price })),
  });
}

/** Puts money into the customer's wallet, or takes it out. */
export function addCredit({ wallet, service }: Customer, amount: number, description: string) {
  const entryType = amount < 0 ? 'debit' : 'credit';
  wallet.unshift({ tstamp: new Date().toISOString(), description, amount: Math.abs(amount), entryType });
  if (service) service.walletBalance = cents((service.walletBalance ?? 0) + amount);
}

/** A friend whose code was used earns as much as the customer. */
export function giveCredit(customer: Customer, { amount, reason, friend }: Credit) {
  addCredit(customer, amount, reason);
  if (friend) addCredit(friend, amount, reason);
}

/** A card is good to the end of its expiry month. */
const isExpired = ({ payment: { expiry } }: Customer) =>
  Boolean(expiry) && DateTime.fromFormat(expiry!, 'MM/yy').endOf('month') < DateTime.now();

export const canCharge = (customer: Customer, { refusesCharges }: { refusesCharges: boolean }) =>
  !refusesCharges && !isExpired(customer);

/** What of a price the wallet pays. */
export const fromWallet = ({ service }: Customer, price: number) => Math.min(service?.walletBalance ?? 0, price);

/** Charges the customer. What is in the wallet goes first. */
export function pay(customer: Customer, items: Item[], paymentId: number) {
  const credit = fromWallet(customer, total(items));
  if (credit) addCredit(customer, -credit, 'Used for a payment');
  addPayment(customer, items, paymentId, credit);
}
