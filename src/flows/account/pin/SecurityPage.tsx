import { useState } from 'react';
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { useSDKContext } from '../../../client/SDKContext';
import type { Result } from '../../../models/SDKModels';
import { openSettings } from '../../../native/links';
import { useAccountStorageService } from '../../../stores/account/accountStorageService';
import { Card } from '../../../ui/cards/Card';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { CardTextItem } from '../../../ui/cards/CardTextItem';
import { CardTodoItem } from '../../../ui/cards/CardTodoItem';
import { CardSwitchItem } from '../../../ui/fields/CardSwitchItem';
import { ScrollLayout } from '../../../ui/frames/ScrollLayout';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { type SensorRecord, useBioAuthHelper } from '../useBioAuthHelper';

const report = (setting_name: string, isOn: boolean) =>
  Actioner.trigger(keyDefs.PROFILE_SETTINGS, { setting_name, setting_value: isOn ? 'Yes' : 'No' });

/** Changes how the customer gets into the app. */
export function SecurityPage() {
  const navigation = useAppNavigation();
  const preferences = useAccountStorageService(useSDKContext((sdk) => sdk.clientRef));
  const { checkBioAuthPermission, requestBioAuthPermission, hasSensor } = useBioAuthHelper();
  const [sensor, setSensor] = useState<SensorRecord | null>(null);
  const [hasPIN, setHasPIN] = useState(false);
  const [hasBioAuth, setHasBioAuth] = useState(false);
  /** The switch whose change is on its way. */
  const [changing, setChanging] = useState<'pin' | 'sensor' | null>(null);
  const [failure, setFailure] = useState<string | null>(null);

  async function readSensor() {
    if (!(await checkBioAuthPermission())) await requestBioAuthPermission();
    setSensor(await hasSensor(true));
  }
  async function readSettings() {
    setHasPIN(await preferences.hasPINCodeEnabled());
    setHasBioAuth(await preferences.hasBioAuthEnabled());
  }
  useOnOpen(() => {
    void readSensor();
    void readSettings();
  });

  /** Resolves whether the setting was stored. */
  async function change(setting: 'pin' | 'sensor', store: () => Promise<Result<unknown>>) {
    setFailure(null);
    setChanging(setting);
    const result = await store();
    setChanging(null);
    setFailure(result.getFailure()?.message ?? null);
    return result.isOk();
  }

  async function returnFromPIN() {
    navigation.navigate('SecurityPage');
    setHasPIN(await preferences.hasPINCodeEnabled());
    report('PIN Code', true);
  }

  async function switchPIN(isOn: boolean) {
    if (isOn) return navigation.navigate('SetPINCodeInputPage', { onDismiss: returnFromPIN });
    if (!(await change('pin', preferences.clearPINCode))) return;
    setHasPIN(false);
    report('PIN Code', false);
  }

  async function switchSensor(isOn: boolean) {
    if (!(await change('sensor', () => preferences.setBioAuthEnabled(isOn)))) return;
    setHasBioAuth(isOn);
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
        <CardSwitchItem
          testID="security-pin"
          label={AppTexts.SP_PINCode}
          value={hasPIN}
          isLoading={changing === 'pin'}
          onSwitch={switchPIN}
        />
        {sensor?.available && (
          <CardSwitchItem
            testID="security-sensor"
            label={sensor.biometryType}
            value={hasBioAuth}
            isLoading={changing === 'sensor'}
            onSwitch={switchSensor}
          />
        )}
        {sensor?.message && <CardLineItem title="FaceID" label={sensor.message} onPress={openSettings} />}
        {failure && <CardTextItem text={failure} isRed />}
      </Card>
    </ScrollLayout>
  );
}
