import type { DateTime } from 'luxon';
import { backEndNow } from './backEndNow';

/** `otpExpiry`: until when the last security code counts. */
export type OTPAuthStatus = { otpExpiry?: DateTime | null; isAuthed: boolean };

const emptyStatus: OTPAuthStatus = { otpExpiry: null, isAuthed: false };

/** The gate before the pages that ask for a security code. Only the expiry opens it, never `isAuthed`. */
export class OTPAuthenticator {
  private constructor(
    public otpAuthStatus: OTPAuthStatus,
    readonly otpRestrictedRoutes: readonly string[],
  ) {}

  static Construct(status: OTPAuthStatus, restrictedRoutes: readonly string[] = []) {
    return new OTPAuthenticator(status, restrictedRoutes);
  }

  static ConstructEmpty() {
    return new OTPAuthenticator(emptyStatus, []);
  }

  isAuthenticated() {
    const { otpExpiry } = this.otpAuthStatus;
    return otpExpiry ? backEndNow() <= otpExpiry.toMillis() : false;
  }

  isRestrictedRoute(routeName: string) {
    return this.otpRestrictedRoutes.includes(routeName);
  }

  shouldBlock(routeName: string) {
    return this.isRestrictedRoute(routeName) && !this.isAuthenticated();
  }

  isNavigationStateAllowed(routeName: string) {
    return !this.shouldBlock(routeName);
  }

  set(status: OTPAuthStatus) {
    this.otpAuthStatus = status;
  }

  clear() {
    this.otpAuthStatus = emptyStatus;
  }
}
