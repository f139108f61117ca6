/*
 * Gives the app typed access to the entries that outlast a restart. Tokens and the installation
 * time are stored as plain text, the other values as JSON, and both kinds pass through one shared
 * store. Reads go from getText to getValue, which parses, and for choices of test builds through
 * getChoice, which skips the store in production. A failed read mostly ends as null or a default;
 * getIsLocked is the exception and looks at the failure itself.
 */
import { AppConfig, isTestBuild } from '../base/AppConfig';
import { Failure, Success } from '../models/SDKModels';
import * as secureStore from '../native/secureStore';
import type { AuthCredentials } from './adapters/auth';
import { createLocalStorageService, createSecureStorageClient, MissingValue } from './secureStorage';

/** What the phone keeps when the app is closed. */
export const LocalStorageKeys = {
  environment: 'environment',
  networkHeader: 'networkHeader',
  appStateTstampBG: 'appStateTstampBG',
  halmAuthToken: 'halmAuthToken',
  halmRefreshToken: 'halmRefreshToken',
  fcmToken: 'fcmToken',
  hasLoggedIn: 'hasLoggedIn',
  otpExpiry: 'otpExpiry',
  isLocked: 'isLocked',
  lockTimeoutDuration: 'lockTimeoutDuration',
  OTPPrefill: 'OTPPrefill',
  isSecondaryAppUser: 'isSecondaryAppUser',
  wrongPINCount: 'wrongPINCount',
  analyticsFormStart: 'analyticsFormStart',
  unreportedESIM: 'unreportedESIM',
  lastCharges: 'lastCharges',
  emailLink: 'emailLink',
  failedPayment: 'failedPayment',
  installedAt: 'installedAt',
} as const;

const keys = LocalStorageKeys;
const { ENVIRONMENT, constants, debug } = AppConfig;
/**
 * All access should go through this one instance: it still returns what was written in this run
 * when the phone refused to save it, which a direct call to secureStore would miss.
 */
const store = createLocalStorageService(createSecureStorageClient(secureStore));

/**
 * A failed read and a missing entry both end as null here. Code that must tell them apart has to
 * ask the store itself, as getIsLocked does.
 */
const getText = async (key: string) => (await store.get(key)).getSuccess() ?? null;
/**
 * The result is dropped, so awaiting a setter tells when the attempt is over, not whether it
 * worked.
 */
const setText = async (key: string, text: string) => void (await store.set(key, text));
const clear = async (key: string) => void (await store.clear(key));

/** What can't be read counts as absent. */
async function getValue<Value>(key: string, whenAbsent: Value): Promise<Value> {
  const text = await getText(key);
  try {
    // The parsed value is not checked against the type. The text null is valid JSON and gives
    // null, not the default.
    return text === null ? whenAbsent : JSON.parse(text);
  } catch {
    return whenAbsent;
  }
}
/**
 * Strings get JSON quotes, so an entry written here must be read with getValue or get; getText
 * would return the quotes as well.
 */
const setValue = (key: string, value: unknown) => setText(key, JSON.stringify(value));

/** What only test builds can choose. */
const getChoice = async <Value>(key: string, inProduction: Value, whenAbsent: Value) =>
  isTestBuild ? getValue(key, whenAbsent) : inProduction;

/** Typed access to what the phone keeps. Getters have defaults, and setters ignore failures. */
export const localStorageService = {
  /** Parsed as JSON, or else the raw text. */
  get: async <Value>(key: string) => getValue(key, (await getText(key)) as Value | null),
  set: setValue,
  localStorageService: store,

  getEnvironment: () => getChoice(keys.environment, ENVIRONMENT, ENVIRONMENT),
  setEnvironment: (name: typeof ENVIRONMENT) => setValue(keys.environment, name),
  getNetworkHeader: () =>
    getChoice<string>(keys.networkHeader, ENVIRONMENT, debug.networkHeadersOptions[ENVIRONMENT][0]),
  setNetworkHeader: (value: string) => setValue(keys.networkHeader, value),
  /** In seconds. */
  getLockTimeoutDuration: () =>
    getChoice<number>(keys.lockTimeoutDuration, constants.lockTimeoutDuration, constants.lockTimeoutDuration),
  setLockTimeoutDuration: (seconds: number) => setValue(keys.lockTimeoutDuration, seconds),
  getOTPPrefill: () => getChoice(keys.OTPPrefill, false, false),
  setOTPPrefill: (isOn: boolean) => setValue(keys.OTPPrefill, isOn),

  /**
   * Some phones keep entries when the app is deleted: a new installation clears them. Entries without a time come from
   * older versions, which stored none, and stay.
   */
  async clearLeftovers(installedAt: Date | null) {
    // Without an installation time there is nothing to compare, so nothing is cleared or noted.
    if (!installedAt) return;
    const noted = await getText(keys.installedAt);
    const time = installedAt.toISOString();
    // Clearing must finish before the new time is written, because installedAt is one of the keys
    // and would be wiped too. Noted 2025-05-05 and installed 2026-01-01: all listed keys are
    // cleared, then the new time is stored. With no noted time only the second step runs, and with
    // the same time neither.
    if (noted && noted !== time) await Promise.all(Object.values(keys).map(clear));
    if (noted !== time) await setText(keys.installedAt, time);
  },

  getHALMAuthToken: () => getText(keys.halmAuthToken),
  setHALMAuthToken: (token: string) => setText(keys.halmAuthToken, token),
  clearHALMAuthToken: () => clear(keys.halmAuthToken),
  getHALMRefreshToken: () => getText(keys.halmRefreshToken),
  setHALMRefreshToken: (token: string) => setText(keys.halmRefreshToken, token),
  clearHALMRefreshToken: () => clear(keys.halmRefreshToken),
  // Half a pair counts as signed out: the refresh token is read only if there is an access token,
  // and a missing one of either gives a Failure.
  async getHALMAuthCredentials() {
    const token = await getText(keys.halmAuthToken);
    const refreshToken = token && (await getText(keys.halmRefreshToken));
    return token && refreshToken ? Success({ token, refreshToken }) : Failure();
  },
  // These are two separate entries written side by side, not one step. If just one gets stored,
  // the getter above finds no credentials after a restart.
  async setHALMAuthCredentials({ token, refreshToken }: AuthCredentials) {
    await Promise.all([setText(keys.halmAuthToken, token), setText(keys.halmRefreshToken, refreshToken)]);
  },
  async clearHALMAuthCredentials() {
    await Promise.all([clear(keys.halmRefreshToken), clear(keys.halmAuthToken)]);
  },

  getFCMToken: () => getText(keys.fcmToken),
  setFCMToken: (token: string) => setText(keys.fcmToken, token),
  clearFCMToken: () => clear(keys.fcmToken),

  /** When the app last left the foreground, in milliseconds. */
  getAppStateTstampBG: () => getValue<number | null>(keys.appStateTstampBG, null),
  setAppStateTstampBG: (milliseconds: number) => setValue(keys.appStateTstampBG, milliseconds),
  clearAppStateTstampBG: () => clear(keys.appStateTstampBG),

  getHasLoggedIn: () => getValue(keys.hasLoggedIn, false),
  setHasLoggedIn: (hasLoggedIn: boolean) => setValue(keys.hasLoggedIn, hasLoggedIn),
  /** Also true if it can't be read. */
  async getIsLocked() {
    // Reads the store directly because a missing entry and a failed read differ here. A missing
    // one means unlocked, as on a first start; a failed read has no success value, which is not
    // the text false, so the app is locked.
    const entry = await store.get(keys.isLocked);
    return !(entry.getFailure() instanceof MissingValue) && entry.getSuccess() !== 'false';
  },
  setIsLocked: (isLocked: boolean) => setValue(keys.isLocked, isLocked),
  /** Wrong PINs in a row, so that a restart doesn't give new tries. */
  getWrongPINCount: () => getValue(keys.wrongPINCount, 0),
  setWrongPINCount: (count: number) => setValue(keys.wrongPINCount, count),
  getIsSecondaryAppUser: async () => Boolean(await getValue(keys.isSecondaryAppUser, false)),
  // Unlike the other setters this returns the store's result, so a caller can see that saving
  // failed.
  setIsSecondaryAppUser: (isSecondary: boolean) => store.set(keys.isSecondaryAppUser, JSON.stringify(isSecondary)),
};

/** All share the same entries. */
export const useLocalStorageService = () => localStorageService;
