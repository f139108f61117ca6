import type { accountPreferences } from '../../../stores/account/accountStorageService';

type Preferences = Pick<
  typeof accountPreferences,
  'getIsFirstLogin' | 'setIsFirstLogin' | 'hasBioAuthEnabled' | 'lacksPINCode'
>;

/** The page that offers a quicker way in, once, after the account's first login. */
export async function firstLoginOffer(preferences: Preferences, hasSensor: () => Promise<boolean>) {
  if (!(await preferences.getIsFirstLogin())) return null;
  await preferences.setIsFirstLogin(false);
  if (await preferences.hasBioAuthEnabled()) return null;
  if (await hasSensor()) return 'SetBioAuthModalPage';
  return (await preferences.lacksPINCode()) ? 'SetPINCodeInfoPage' : null;
}
