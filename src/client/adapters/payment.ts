import { ErrorResponseFactory } from '../../models/SDKModels';
import { attemptReported, payload } from '../attempt';
import type { HttpClient } from '../http';
import type { Outcome } from '../Outcome';

export const createHALMPaymentAdapter = (http: HttpClient) => ({
  /** The client token with which every step of the payment gateway begins. */
  getPaymentToken: (): Outcome<string> =>
    attemptReported(
      async () => payload(await http.get('/payment/token')).clientToken,
      ErrorResponseFactory.ErrorGetPaymentToken,
    ),
});
