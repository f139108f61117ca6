import { DateTime } from 'luxon';
import { currency } from '../../models/formatters/currency';
import { isoText } from '../../models/formatters/dates';

/** A payment as the back end sends it. */
export type PaymentRow = {
  paymentId: string | number;
  /** "PAYPAL_ACCOUNT" for PayPal. */
  paymentType: string;
  totalPrice: number;
  /** What the wallet paid of it. */
  cashWalletContribution: number;
  tstamp: string;
  items: { productName: string; discountPrice: number }[];
};

/** A payment as the billing history shows it; its amounts carry their sign. */
export type BillingRecord = {
  paymentId: string | number;
  paymentType: string;
  timestamp: DateTime;
  value: string;
  subitems: { title: string; value: string }[];
};

const signed = (amount: number) => (amount < 0 ? '-' : '') + currency(amount);

export function makeBillingRecord(row: PaymentRow): BillingRecord {
  const subitems = row.items.map(({ productName, discountPrice }) => ({
    title: productName,
    value: signed(discountPrice),
  }));
  const credit = row.cashWalletContribution;
  return {
    paymentId: row.paymentId,
    paymentType: row.paymentType,
    timestamp: DateTime.fromISO(isoText(row.tstamp), { setZone: true }),
    value: signed(row.totalPrice),
    // What the wallet paid counts against the total.
    subitems: credit ? [...subitems, { title: 'Credit', value: signed(-credit) }] : subitems,
  };
}
