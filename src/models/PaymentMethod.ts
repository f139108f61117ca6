import { parseDate } from './formatters/dates';

export type PaymentMethodRecord = {
  /** The card number with all but its last digits hidden, or the PayPal account. */
  mask?: string;
  name?: string;
  /** "MM/YY" */
  expiry?: string;
  cc_type?: string;
  /** "CREDIT_CARD" or "PAYPAL_ACCOUNT". */
  paymentType?: string;
  /** The same, perhaps in other words. The back end fills one of the two fields, or both. */
  payment_type?: string;
};

/** How the customer pays. */
export class PaymentMethod {
  private constructor(readonly responseData: PaymentMethodRecord) {}

  static Construct(record: PaymentMethodRecord) {
    return new PaymentMethod(record);
  }

  static ConstructEmpty() {
    return new PaymentMethod({ mask: '', name: '', expiry: '', cc_type: '', payment_type: '' });
  }

  get mask() {
    return this.responseData.mask || null;
  }

  get name() {
    return this.responseData.name;
  }

  get expiry() {
    return this.responseData.expiry || null;
  }

  get ccType() {
    return this.responseData.cc_type;
  }

  get paymentType() {
    return this.responseData.paymentType || this.responseData.payment_type;
  }

  get last4Digits() {
    return this.mask?.slice(-4) ?? null;
  }

  /** A card is good to the end of its expiry month. */
  get isExpired() {
    if (!this.expiry) return false;
    return Date.now() > parseDate(this.expiry, 'MM/yy').endOf('month').toMillis();
  }
}
