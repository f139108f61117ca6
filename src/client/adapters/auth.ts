/*
 * Signs customers in and out, renews their tokens, and checks or changes names, e-mail addresses,
 * passwords and security codes. A call runs inside `attemptReported`, which gets the request and,
 * for many calls, a function that turns the error into the failure the app shows. `payload` takes
 * the data out of a reply, while `done` serves calls whose success is the whole answer. Replies
 * about security codes pass through `otpPayload` first, so that the back end's time is known
 * before an expiry is compared with it.
 */
import type { DateTime } from 'luxon';
import { setBackEndTime } from '../../models/backEndNow';
import { parseDate } from '../../models/formatters/dates';
import { ErrorResponseFactory } from '../../models/SDKModels';
import * as errorReporter from '../../native/errorReporter';
import type { HttpReply } from '../../native/http';
import { attemptReported, done, payload } from '../attempt';
import type { HttpClient } from '../http';
import type { Outcome } from '../Outcome';
import { readDate } from '../readDate';

/** The token pair of a signed-in customer. */
export type AuthCredentials = { token: string; refreshToken: string };
/**
 * The result of a login. `refreshToken` returns the same shape with a null `accountId`, since it
 * does not read one from its reply.
 */
export type SignIn = AuthCredentials & { accountId: string | number };
export type NameCheck = { blocked?: boolean; action?: unknown };

const {
  ErrorChangePassword,
  ErrorLogin,
  ErrorValidateName,
  ErrorValidatePassword,
  ErrorVerifyEmail,
  ErrorVerifyOTPCode,
} = ErrorResponseFactory;

/** The code in the reply's body after too many attempts, whatever the status. */
const TOO_MANY_ATTEMPTS = 2;

/**
 * Gives too many attempts a status of their own. A 401 with body code 2 reaches `ErrorLogin` as
 * 402, while a 401 with another code goes on unchanged. An error without a response, such as a
 * lost connection, also takes the unchanged path.
 */
function loginFailure(error: any) {
  const { response } = error;
  if (response?.data?.code !== TOO_MANY_ATTEMPTS) return ErrorLogin(error);
  return ErrorLogin({ response: { ...response, status: 402 } });
}

/** A wrong phone clock must not decide when a security code expires. */
function otpPayload(reply: HttpReply) {
  // Comes before `payload`, so the time is taken over even when reading the body throws.
  setBackEndTime(reply.headers.date);
  return payload(reply);
}

export const createHALMAuthAdapter = (http: HttpClient) => ({
  login: (email: string, password: string): Outcome<SignIn> =>
    attemptReported(async () => {
      const reply = await http.post('/auth/login', { username: email, password });
      const { token, refreshToken, accountId } = payload(reply);
      // Reached only once `payload` has returned, so a refused login leaves the reporter's current
      // user as it was.
      errorReporter.setUser({ email });
      errorReporter.breadcrumb({ category: 'auth', message: `Authenticated user: ${email}`, level: 'info' });
      return { token, refreshToken, accountId };
    }, loginFailure),
  logout: () => attemptReported(() => http.delete('/auth/logout').then(done)),
  validateName: (name: { firstName?: string; lastName?: string }): Outcome<NameCheck> =>
    attemptReported(() => http.post('/auth/name/validate', name).then(payload), ErrorValidateName),
  /** Has a reset link sent by e-mail. */
  getResetPasswordEmail: (email: string) =>
    attemptReported(() =>
      http.get('/auth/reset-password', { params: { username: email }, isRepeatable: false }).then(done),
    ),
  resetPassword: ({ newPassword, resetToken }: { newPassword: string; resetToken: string | null }) =>
    attemptReported(
      () => http.post('/auth/reset-password', { newPassword, resetToken }).then(done),
      ErrorChangePassword,
    ),
  /** Succeeds when nobody has an account with this address yet. */
  verifyEmail: (email: string) =>
    attemptReported(() => http.post('/auth/validate', { username: email }).then(done), ErrorVerifyEmail),
  refreshToken: (spent: string): Outcome<AuthCredentials & { accountId: null }> =>
    attemptReported(async () => {
      // Marked as repeatable although it is a POST. The GET requests that send an e-mail or SMS
      // carry the opposite mark, because a repeat would send a second message.
      const reply = await http.post('/auth/token/refresh', { refreshToken: spent }, { isRepeatable: true });
      const { token, refreshToken } = payload(reply);
      return { token, refreshToken, accountId: null };
    }),
  validatePassword: (password: string) =>
    attemptReported(
      () => http.get('/auth/password/validate', { params: { password } }).then(done),
      ErrorValidatePassword,
    ),
  // Shares its failure texts with `resetPassword`, but relies on the current password where that
  // one takes a reset token.
  updatePassword: ({ currentPassword, newPassword }: { currentPassword: string; newPassword: string }) =>
    attemptReported(
      () => http.post('/auth/password', { currentPassword, newPassword }).then(done),
      ErrorChangePassword,
    ),
  getOTPAuthStatus: (): Outcome<{ otpExpiry: DateTime | null; isAuthed: boolean }> =>
    attemptReported(async () => {
      // A missing or empty `otpExpiry` becomes null below instead of going to the date parser.
      const { otpExpiry, isAuthed } = otpPayload(await http.get('/service/otp/status'));
      return { otpExpiry: otpExpiry ? parseDate(otpExpiry) : null, isAuthed };
    }),
  /** Has a security code sent by SMS; `force` asks for a new one. */
  getOTPCode: (force = false) =>
    attemptReported(() => http.get('/service/otp', { params: { force }, isRepeatable: false }).then(done)),
  verifyOTPCode: (code: string): Outcome<{ tokenExpiry: DateTime }> =>
    attemptReported(async () => {
      // The expiry is required here, unlike in `getOTPAuthStatus`: it goes to `readDate` without a
      // null case and comes out as `tokenExpiry`.
      const { otpExpiry } = otpPayload(await http.post('/service/otp', { otpToken: code }));
      return { tokenExpiry: readDate(otpExpiry) };
    }, ErrorVerifyOTPCode),
});

export type AuthOperations = ReturnType<typeof createHALMAuthAdapter>;
