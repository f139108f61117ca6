import type { Account, Address } from '../../models/SDKModels';
import type { Outcome } from '../Outcome';

/** What the app keeps for the customer on the back end: one map, read and written whole. */
export type AccountPreferences = {
  isFirstLogin?: boolean;
  hasSeenPushPermission?: boolean;
  bioAuthEnabled?: boolean;
  PINCode?: string;
  simOrderedTstamp?: string | number;
  hasCompletedActivationFlow?: boolean;
  [key: string]: unknown;
};

export type MarketingPreferences = Record<'email' | 'push' | 'sms', { isEnabled: boolean }>;

export type AccountOperations = {
  getAccount(): Outcome<Account>;
  getAccountLimited(): Outcome<Account>;
  /** The account as the order of a replacement SIM shows it: only its addresses count. */
  getAccountAddress(orderToken: string): Outcome<Account>;
  /** Asks for an unexpired security code. */
  getAccountOTP(): Outcome<Account>;
  getAccountStorage(): Outcome<AccountPreferences>;
  setAccountStorage(preferences: AccountPreferences): Outcome<true>;
  clearAccountStorageKey(key: string): Outcome<true>;
  updateAccount(
    addresses: { postalAddress?: Address; billingAddress?: Address },
    orderToken?: string | null,
  ): Outcome<true>;
  updatePreferredName(preferredName: string, activationCompleted: boolean): Outcome<true>;
  /** Has a message sent to the new address; the change waits for its link. */
  updateEmailOTP(email: string): Outcome<true>;
  verifyEmailOTP(verifyToken: string): Outcome<true>;
  getMarketingPreferences(): Outcome<MarketingPreferences>;
  setMarketingPreferences(preferences: MarketingPreferences): Outcome<true>;
};
