import type { AxiosInstance } from 'axios';
import { ErrorResponseFactory } from '../../models/SDKModels';
import { attemptReported, done } from '../attempt';
import type { Outcome } from '../Outcome';

export type PortingOperations = {
  /** Succeeds when the number can be brought along from another provider. */
  verifyPhoneNumber(portNumber: string): Outcome<true>;
};

export const createHALMPortingAdapter = (http: AxiosInstance): PortingOperations => ({
  verifyPhoneNumber: (portNumber) =>
    attemptReported(
      () => http.get('/portin/check', { params: { portNumber } }).then(done),
      ErrorResponseFactory.ErrorVerifyPhoneNumber,
    ),
});
