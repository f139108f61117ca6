import { ErrorResponseFactory } from '../../models/SDKModels';
import { attemptReported, payload } from '../attempt';
import type { HttpClient } from '../http';
import type { Outcome } from '../Outcome';

export type PaymentOperations = {
  /** The client token with which every step of the payment gateway begins. */
  getPaymentToken(): Outcome<string>;
};

export const createHALMPaymentAdapter = (http: HttpClient): PaymentOperations => ({
  getPaymentToken: () =>
    attemptReported(
      async () => payload(await http.get('/payment/token')).clientToken,
      ErrorResponseFactory.ErrorGetPaymentToken,
    ),
});
