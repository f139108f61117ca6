/*
 * Lets the customer change the password, the PIN and the unlocking by sensor. On opening, it reads
 * the stored settings and the state of the sensor independently; the switches show as loading
 * until the settings are known, and a failed read puts a retry in their place. Switching the PIN
 * off, or the sensor on or off, stores the change first and updates the page after that. Switching
 * the PIN on hands over to the PIN page, which calls back when it ends. After a change without a
 * clear answer the page keeps reading the settings until they differ from what it shows.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { mayHaveWorked } from '../../../client/failureKinds';
import { IN_DOUBT } from '../../../client/fateOf';
import type { ErrorResponse, Result } from '../../../models/SDKModels';
import { openSettings } from '../../../native/links';
import { accountPreferences } from '../../../stores/account/accountStorageService';
import { Card } from '../../../ui/cards/Card';
import { CardFooter } from '../../../ui/cards/CardFooter';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { CardTextItem } from '../../../ui/cards/CardTextItem';
import { CardTodoItem } from '../../../ui/cards/CardTodoItem';
import { CardSwitchItem } from '../../../ui/fields/CardSwitchItem';
import { ScrollLayout } from '../../../ui/frames/ScrollLayout';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { type SensorRecord, useBioAuthHelper } from '../useBioAuthHelper';

type Settings = { hasPIN: boolean; hasBioAuth: boolean };

/**
 * Milliseconds between two reads while a change is in doubt.
 */
const PAUSE = 5000;

const report = (setting_name: string, isOn: boolean) =>
  Actioner.trigger(keyDefs.PROFILE_SETTINGS, { setting_name, setting_value: isOn ? 'Yes' : 'No' });

/** Changes how the customer gets into the app. */
export function SecurityPage() {
  const navigation = useAppNavigation();
  const { checkBioAuthPermission, requestBioAuthPermission, hasSensor } = useBioAuthHelper();
  const [sensor, setSensor] = useState<SensorRecord | null>(null);
  /** Not known until they were read: a PIN that is on must not look like none. */
  const [settings, setSettings] = useState<Settings | 'loading' | 'failed'>('loading');
  /** The switch whose change is on its way. */
  const [changing, setChanging] = useState<'pin' | 'sensor' | null>(null);
  const [failure, setFailure] = useState<ErrorResponse | null>(null);
  // Derived from `failure`, so clearing the failure also ends the repeated reading below.
  const isInDoubt = failure !== null && mayHaveWorked(failure);
  // Null while loading and after a failed read alike, so no switch can show a value that was never
  // read.
  const known = typeof settings === 'string' ? null : settings;

  async function readSensor() {
    // The permission comes first, so that the sensor's state is read after the customer has
    // answered.
    if (!(await checkBioAuthPermission())) await requestBioAuthPermission();
    setSensor(await hasSensor(true));
  }
  async function readSettings() {
    setSettings('loading');
    // A failed read has no success value, and `??` turns that into 'failed'.
    setSettings((await accountPreferences.getSignInSettings()).getSuccess() ?? 'failed');
  }
  // Merges into the settings held at that moment. 'loading' and 'failed' stay, because one changed
  // part doesn't tell the other setting.
  const keep = (part: Partial<Settings>) =>
    setSettings((held) => (typeof held === 'string' ? held : { ...held, ...part }));
  useOnOpen(() => {
    void readSensor();
    void readSettings();
  });

  // As an effect event it compares with the `known` of the latest render, though the timer started
  // earlier. Equal settings are no news, and the doubt goes on. If the page shows a PIN and the
  // read finds none, the new settings are taken over, and clearing `failure` stops the timer.
  const showChange = useEffectEvent((now: Settings) => {
    if (now.hasPIN === known?.hasPIN && now.hasBioAuth === known.hasBioAuth) return;
    setSettings(now);
    setFailure(null);
  });
  // A change that got no clear answer may still come into effect.
  useEffect(() => {
    if (!isInDoubt) return;
    // Clearing the timer can't call back a read that is already under way; this flag drops its
    // late answer.
    let isWanted = true;
    const timer = setInterval(async () => {
      const now = (await accountPreferences.getSignInSettings()).getSuccess();
      if (now && isWanted) showChange(now);
    }, PAUSE);
    return () => {
      isWanted = false;
      clearInterval(timer);
    };
  }, [isInDoubt]);

  /** Resolves whether the setting was stored. */
  async function change(setting: 'pin' | 'sensor', store: () => Promise<Result>) {
    // Also ends the doubt about an earlier change, and with it the reading that could interfere
    // with this one.
    setFailure(null);
    setChanging(setting);
    const result = await store();
    setChanging(null);
    setFailure(result.getFailure() ?? null);
    return result.isOk();
  }

  async function returnFromPIN() {
    setFailure(null);
    navigation.navigate('SecurityPage');
    // The callback brings no result along, so what is stored has to be read.
    await readSettings();
    report('PIN Code', true);
  }

  async function switchPIN(isOn: boolean) {
    // Nothing is stored here. `known` keeps its value until `returnFromPIN` has read the settings
    // again.
    if (isOn) return navigation.navigate('SetPINCodeInputPage', { onDismiss: returnFromPIN });
    if (!(await change('pin', accountPreferences.clearPINCode))) return;
    keep({ hasPIN: false });
    report('PIN Code', false);
  }

  async function switchSensor(isOn: boolean) {
    if (!(await change('sensor', () => accountPreferences.setBioAuthEnabled(isOn)))) return;
    // Reached only once the setting is stored, so after a failure the switch keeps its old value.
    keep({ hasBioAuth: isOn });
    report('Biometrics', isOn);
  }

  return (
    <ScrollLayout testID="security" insetForFixedNavBar>
      <Card>
        <CardTodoItem
          label={AppTexts.SP_ChangePassword}
          isActive
          onPress={() => navigation.navigate('ChangePasswordStack')}
        />
        {settings === 'failed' && (
          <>
            <CardLineItem iconRef="alert" label={AppTexts.SP_SettingsFailed} />
            <CardFooter label={AppTexts.SP_TryAgain} onPress={readSettings} />
          </>
        )}
        {settings !== 'failed' && (
          <CardSwitchItem
            testID="security-pin"
            label={AppTexts.SP_PINCode}
            value={known?.hasPIN}
            isLoading={!known || changing === 'pin'}
            onSwitch={switchPIN}
          />
        )}
        {settings !== 'failed' && sensor?.available && (
          <CardSwitchItem
            testID="security-sensor"
            label={sensor.biometryType}
            value={known?.hasBioAuth}
            isLoading={!known || changing === 'sensor'}
            onSwitch={switchSensor}
          />
        )}
        {sensor?.message && <CardLineItem title="FaceID" label={sensor.message} onPress={openSettings} />}
        {failure && <CardTextItem text={isInDoubt ? `${IN_DOUBT}. This page will show it.` : failure.message} isRed />}
      </Card>
    </ScrollLayout>
  );
}
