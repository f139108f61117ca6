/*
 * Turns account operations into HTTP requests and gives back outcomes instead of rejections. Reads
 * pass the reply through `payload`, mostly on to a model's `Construct`, while writes end in
 * `done`. The stored preferences go through `readPreferences` and `changePreferences`, because
 * they are one map that has to be changed as a whole.
 */
import { Account, Address } from '../../models/SDKModels';
import { attempt, done, payload } from '../attempt';
import type { HttpClient } from '../http';
import type { Outcome } from '../Outcome';
import { changePreferences, readPreferences } from './preferences';

/** What the app keeps for the customer on the back end: one map, read and written whole. */
export type AccountPreferences = {
  isFirstLogin?: boolean;
  hasSeenPushPermission?: boolean;
  bioAuthEnabled?: boolean;
  PINCode?: string;
  simOrderedTstamp?: string | number;
  hasCompletedActivationFlow?: boolean;
  /**
   * Keys not listed above are kept as well, since a change starts from the whole stored map.
   */
  [key: string]: unknown;
};

export type MarketingPreferences = Record<'email' | 'push' | 'sms', { isEnabled: boolean }>;

/**
 * An address that wasn't given stays undefined and is not mapped.
 */
const bodyOf = (address?: Address) => address && Address.MapToHALMAddress(address);

export const createHALMAccountAdapter = (http: HttpClient) => ({
  getAccount: () => attempt(() => http.get('account').then(payload).then(Account.Construct)),
  getAccountLimited: () => attempt(() => http.get('account/limited').then(payload).then(Account.Construct)),
  /** The account as the order of a replacement SIM shows it: only its addresses count. */
  getAccountAddress: (orderToken: string) =>
    attempt(() => http.get('account/address', { params: { orderToken } }).then(payload).then(Account.Construct)),
  /** Asks for an unexpired security code. */
  getAccountOTP: () => attempt(() => http.get('account/otp').then(payload).then(Account.Construct)),
  getAccountStorage: (): Outcome<AccountPreferences> => attempt(() => readPreferences(http)),
  // A shallow merge: stored `{ isFirstLogin: true, bioAuthEnabled: false }` changed with `{
  // bioAuthEnabled: true }` keeps `isFirstLogin`. A nested value is replaced whole, and a key
  // passed as undefined overwrites the stored one.
  setAccountStorage: (preferences: AccountPreferences) =>
    attempt(() => changePreferences(http, (stored) => ({ ...stored, ...preferences })).then(done)),
  // Leaves the key out of the copy that is written back; a key that isn't stored leaves the map's
  // content as it was.
  clearAccountStorageKey: (key: string) =>
    attempt(() => changePreferences(http, ({ [key]: _cleared, ...others }) => others).then(done)),
  updateAccount: (
    { postalAddress, billingAddress }: { postalAddress?: Address; billingAddress?: Address },
    orderToken?: string | null,
  ) =>
    attempt(() => {
      const addresses = { postalAddress: bodyOf(postalAddress), billingAddress: bodyOf(billingAddress) };
      // With an order token the change goes to the address route, which names the order in its
      // body. A null or empty token counts as none and changes the account itself.
      const request = orderToken
        ? http.patch('account/address', { orderToken, ...addresses })
        : http.patch('account', addresses);
      return request.then(done);
    }),
  // The caller must know how far the customer is: before activation is complete the name goes to
  // the limited account route.
  updatePreferredName: (preferredName: string, activationCompleted: boolean) =>
    attempt(() =>
      http.patch(activationCompleted ? 'account' : 'account/limited', { relatedParty: { preferredName } }).then(done),
    ),
  /** Has a message sent to the new address; the change waits for its link. */
  updateEmailOTP: (email: string) =>
    attempt(() => http.get('account/email/otp', { params: { email }, isRepeatable: false }).then(done)),
  verifyEmailOTP: (verifyToken: string) => attempt(() => http.put('account/email/otp', { verifyToken }).then(done)),
  getMarketingPreferences: (): Outcome<MarketingPreferences> =>
    attempt(() => http.get('account/marketing/subscribe').then(payload)),
  // Takes all three channels at once, so switching one means passing the other two as they are.
  setMarketingPreferences: (preferences: MarketingPreferences) =>
    attempt(() => http.post('account/marketing/subscribe', preferences).then(done)),
});
