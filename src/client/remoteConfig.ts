import { Actioner, keyDefs } from '../base/Actioner';
import * as native from '../native/remoteConfig';
import type { RemoteConfig } from '../native/remoteConfig/types';

const remoteConfig: RemoteConfig = native;

type Setting<Value> = { readonly key: string; readonly default: Value };
const setting = <Value>(key: string, value: Value): Setting<Value> => ({ key, default: value });

/** Settings of the remote-configuration service. The app only uses the defaults. */
export const ConfigKeyDefs = {
  PORT_COUNTDOWN_DURATION: setting('PORT_COUNTDOWN_DURATION', 2),
  MNP_OFFSET: setting('MNP_OFFSET', 2),
  /** The pages that ask for a security code. */
  OTP_ROUTES: setting('OTP_ROUTES', [
    'ProfilePage',
    'UsageHistoryListPage',
    'UsageHistoryGraphPage',
    'ChangePaymentMethodSettingsPage',
    'ChangePasswordCurrentPasswordPage',
  ]),
};

const MINIMUM_FETCH_INTERVAL_MS = 30000;
const CACHE_EXPIRATION_S = 1800;

async function guarded<Value>(work: () => Promise<Value>, whenFailed: Value) {
  try {
    return await work();
  } catch (error) {
    Actioner.trigger(keyDefs.ERROR, error);
    return whenFailed;
  }
}

export const RemoteConfigService = {
  keyDefs: ConfigKeyDefs,
  /** Resolves whether there were new values to activate. */
  start: () =>
    guarded(async () => {
      await remoteConfig.setMinimumFetchInterval(MINIMUM_FETCH_INTERVAL_MS);
      const defaults = Object.values(ConfigKeyDefs).map((definition) => [definition.key, definition.default]);
      await remoteConfig.setDefaults(Object.fromEntries(defaults));
      await remoteConfig.fetch(CACHE_EXPIRATION_S);
      return remoteConfig.fetchAndActivate();
    }, false),
  /** Every value that the service knows, as text. */
  getAll: () => guarded<Record<string, string>>(async () => remoteConfig.getAll(), {}),
  getConfig: <Value>(definition: Setting<Value>) => definition.default,
};
