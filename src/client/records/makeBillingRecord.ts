import type { DateTime } from 'luxon';

/** One payment as the billing history shows it; its amounts carry their sign. */
export type BillingRecord = {
  paymentId: string | number;
  /** "PAYPAL_ACCOUNT" for PayPal. */
  paymentType: string;
  timestamp: DateTime;
  value: string;
  subitems: { title: string; value: string }[];
};
