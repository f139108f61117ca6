import type { DateTime } from 'luxon';
import type { Outcome } from '../Outcome';

/** The token pair of a signed-in customer. */
export type AuthCredentials = { token: string; refreshToken: string };
export type SignIn = AuthCredentials & { accountId: string | null };
export type NameCheck = { blocked?: boolean; action?: unknown };

export type AuthOperations = {
  login(email: string, password: string): Outcome<SignIn>;
  logout(): Outcome<true>;
  validateName(name: { firstName?: string; lastName?: string }): Outcome<NameCheck>;
  /** Has a reset link sent by e-mail. */
  getResetPasswordEmail(email: string): Outcome<true>;
  resetPassword(change: { newPassword: string; resetToken: string }): Outcome<true>;
  /** Succeeds when nobody has an account with this address yet. */
  verifyEmail(email: string): Outcome<true>;
  refreshToken(refreshToken: string): Outcome<SignIn>;
  validatePassword(password: string): Outcome<true>;
  updatePassword(change: { currentPassword: string; newPassword: string }): Outcome<true>;
  getOTPAuthStatus(): Outcome<{ otpExpiry: DateTime | null; isAuthed: boolean }>;
  /** Has a security code sent by SMS; `force` asks for a new one. */
  getOTPCode(force?: boolean): Outcome<true>;
  verifyOTPCode(code: string): Outcome<{ tokenExpiry: DateTime }>;
};
