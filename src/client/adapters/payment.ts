import type { AxiosInstance } from 'axios';
import { ErrorResponseFactory } from '../../models/SDKModels';
import { attemptReported, payload } from '../attempt';
import type { Outcome } from '../Outcome';

export type PaymentOperations = {
  /** The client token with which every step of the payment gateway begins. */
  getPaymentToken(): Outcome<string>;
};

export const createHALMPaymentAdapter = (http: AxiosInstance): PaymentOperations => ({
  getPaymentToken: () =>
    attemptReported(
      async () => payload(await http.get('/payment/token')).clientToken,
      ErrorResponseFactory.ErrorGetPaymentToken,
    ),
});
