import { DateTime } from 'luxon';
import { AppConfig } from '../../base/AppConfig';
import type { AccountPreferences } from '../../client/adapters/account';
import type { Client } from '../../client/Client';
import { settled } from '../../client/fateOf';
import { SDKContext } from '../../client/SDKContext';
import { Failure, type Result, Success } from '../../models/SDKModels';
import { isPINVerifier, isTodaysVerifier, makePINVerifier, matchesPINVerifier } from './pinVerifier';

type Key = keyof AccountPreferences & string;

/**
 * The preferences that the back end keeps for the account, so that they follow the customer from phone to phone.
 * Getters give a default when the map can't be read; setters resolve a `Result`, so that a page can tell.
 */
export function useAccountStorageService(clientRef: { readonly current: Client }) {
  const read = (client = clientRef.current) => client.getAccountStorage();
  const write = (key: Key, value: unknown, client = clientRef.current) => client.setAccountStorage({ [key]: value });
  const clear = (key: Key) => clientRef.current.clearAccountStorageKey(key);

  async function get(key: Key, whenMissing: unknown, whenUnreadable = whenMissing): Promise<any> {
    const result = await read();
    if (!result.isOk()) return whenUnreadable;
    const preferences = result.getSuccess() ?? {};
    return key in preferences ? preferences[key] : whenMissing;
  }

  const storePINCode = async (pin: string, client: Client) => write('PINCode', await makePINVerifier(pin), client);

  /** Whether the PIN is right; a failure if it can't be checked. */
  async function checkPINCode(pin: string, client = clientRef.current): Promise<Result<boolean>> {
    const result = await read(client);
    if (!result.isOk()) return Failure(result.getFailure());
    const stored = String(result.getSuccess()?.PINCode ?? '');
    // Older versions of the app stored the PIN as it was typed.
    const isTyped = stored.length === AppConfig.constants.pinCodeLength && stored === pin;
    const isRight = isPINVerifier(stored) ? await matchesPINVerifier(pin, stored) : isTyped;
    if (isRight && !isTodaysVerifier(stored)) void storePINCode(pin, client);
    return Success(isRight);
  }

  /** How the customer gets into the app. */
  async function getSignInSettings(): Promise<Result<{ hasPIN: boolean; hasBioAuth: boolean }>> {
    const result = await read();
    if (!result.isOk()) return result;
    const { PINCode, bioAuthEnabled } = result.getSuccess();
    return Success({ hasPIN: Boolean(PINCode), hasBioAuth: Boolean(bioAuthEnabled) });
  }

  return {
    /** An unreadable map is no first login: declining the offer would delete an existing PIN. */
    getIsFirstLogin: async () => Boolean(await get('isFirstLogin', true, false)),
    setIsFirstLogin: (isFirstLogin: boolean) => write('isFirstLogin', isFirstLogin),
    /** Nor is it an unanswered offer: the next home asks again. */
    getHasSeenPushPermission: async () => Boolean(await get('hasSeenPushPermission', false, true)),
    setHasSeenPushPermission: (hasSeen: boolean) => write('hasSeenPushPermission', hasSeen),
    hasBioAuthEnabled: async () => Boolean(await get('bioAuthEnabled', false)),
    getBioAuthEnabled: () => get('bioAuthEnabled', false),
    getSignInSettings,
    setBioAuthEnabled: async (isEnabled: boolean) =>
      settled(
        await write('bioAuthEnabled', isEnabled),
        async () => (await getSignInSettings()).getSuccess()?.hasBioAuth === isEnabled,
      ),
    hasPINCodeEnabled: async () => Boolean(await get('PINCode', null)),
    /** Whether there is surely no PIN: one that can't be read must not be replaced or removed by an offer. */
    lacksPINCode: async () => !(await get('PINCode', null, 'unknown')),
    getPINCode: (): Promise<string | null> => get('PINCode', null),
    checkPINCode,
    setPINCode: async (pin: string, client = clientRef.current) =>
      settled(await storePINCode(pin, client), async () => (await checkPINCode(pin, client)).getSuccess() === true),
    clearPINCode: async () =>
      settled(await clear('PINCode'), async () => (await getSignInSettings()).getSuccess()?.hasPIN === false),
    async getSIMOrderedTstamp() {
      const text = await get('simOrderedTstamp', null);
      const time = typeof text === 'string' ? DateTime.fromISO(text) : null;
      return time?.isValid ? time : null;
    },
    setSIMOrderedTstamp: (time: DateTime) => write('simOrderedTstamp', time.toFormat("yyyy-MM-dd'T'HH:mm:ssZZ")),
    clearSIMOrderedTstamp: () => clear('simOrderedTstamp'),
  };
}

/** The signed-in customer's preferences. */
// biome-ignore lint/correctness/useHookAtTopLevel: a factory, not a hook, despite its name
export const accountPreferences = useAccountStorageService(SDKContext.getState().clientRef);
