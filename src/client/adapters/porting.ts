import { ErrorResponseFactory } from '../../models/SDKModels';
import { attemptReported, done } from '../attempt';
import type { HttpClient } from '../http';
import type { Outcome } from '../Outcome';

export type PortingOperations = {
  /** Succeeds when the number can be brought along from another provider. */
  verifyPhoneNumber(portNumber: string): Outcome<true>;
};

export const createHALMPortingAdapter = (http: HttpClient): PortingOperations => ({
  verifyPhoneNumber: (portNumber) =>
    attemptReported(
      () => http.get('/portin/check', { params: { portNumber } }).then(done),
      ErrorResponseFactory.ErrorVerifyPhoneNumber,
    ),
});
