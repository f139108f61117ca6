import type { Outcome } from '../Outcome';

export type PaymentOperations = {
  /** The client token with which every step of the payment gateway begins. */
  getPaymentToken(): Outcome<string>;
};
