import { ErrorResponseFactory } from '../../models/SDKModels';
import { attemptReported, done } from '../attempt';
import type { HttpClient } from '../http';

export const createHALMPortingAdapter = (http: HttpClient) => ({
  /** Succeeds when the number can be brought along from another provider. */
  verifyPhoneNumber: (portNumber: string) =>
    attemptReported(
      () => http.get('/portin/check', { params: { portNumber } }).then(done),
      ErrorResponseFactory.ErrorVerifyPhoneNumber,
    ),
});
