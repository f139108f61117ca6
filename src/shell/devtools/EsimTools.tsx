/*
 * Collects the details of an eSIM in a form, turns them into an install request and shows how the
 * setup ended. All fields live in one state object, changed through `change`. The download reads
 * that object, passes it with the platform to `makeEsimInstall` and hands the outcome to
 * `setupEsim`. Android gets switches for the route, iOS a field for the confirmation code.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { AppConfig } from '../../base/AppConfig';
import { EsimRoutes } from '../../base/AppEnums';
import { platform } from '../../native/device';
import { EsimSetupResultStatus, setupEsim } from '../../native/esim';
import { ButtonRounded } from '../../ui/buttons/ButtonRounded';
import { CardSwitchItem } from '../../ui/fields/CardSwitchItem';
import { InputText } from '../../ui/fields/InputText';
import { type EsimForm, makeEsimInstall } from './makeEsimInstall';
import { ToolSection } from './ToolSection';
import { toolStyles } from './toolStyles';

/**
 * May be absent; the form then starts with empty codes.
 */
const { debugESIM } = AppConfig.debug;

/** Installs an eSIM by hand. */
export function EsimTools({ isBusy, onDone }: { isBusy: boolean; onDone: () => void }) {
  const [form, setForm] = useState<EsimForm>({
    matchingId: debugESIM?.activationCode ?? '',
    confirmationCode: debugESIM?.confirmationCode ?? '',
    isProductionServer: false,
    hasRoute: false,
  });
  const [isDownloading, setIsDownloading] = useState(false);
  const [result, setResult] = useState('');
  // Merges into the latest state, so a change to one field keeps the others, even when two come
  // before the next render.
  const change = (part: Partial<EsimForm>) => setForm((before) => ({ ...before, ...part }));
  // With no route chosen yet this is false, so the first press picks USE_CARRIERUI and the second
  // USE_LPA. The choice is kept in the form when the switch above it is turned off.
  const usesAppUI = form.route === EsimRoutes.USE_CARRIERUI;

  async function downloadEsim() {
    const install = makeEsimInstall(form, platform);
    // Without a request nothing begins: the last result stays and `onDone` isn't called.
    if (!install) return;
    setIsDownloading(true);
    // Both outcomes become text, a status through its entry in the enum and an error through its
    // message. A rejected setup therefore doesn't throw here, and the steps below still end the
    // loading state.
    setResult(
      await setupEsim(install).then(
        (status) => EsimSetupResultStatus[status] ?? '',
        (error) => error.message,
      ),
    );
    setIsDownloading(false);
    // Called after a failed setup as well as a successful one.
    onDone();
  }

  return (
    <ToolSection title="eSIM Setup" note="Don't use this unless you know what you're doing!" isBusy={isBusy}>
      {platform === 'android' && (
        <CardSwitchItem
          label="Modify Esim Download Method"
          value={form.hasRoute}
          onSwitch={(hasRoute) => change({ hasRoute })}
          style={toolStyles.row}
        />
      )}
      {form.hasRoute && (
        <CardSwitchItem
          label="Use App UI instead of LPA"
          value={usesAppUI}
          onSwitch={() => change({ route: usesAppUI ? EsimRoutes.USE_LPA : EsimRoutes.USE_CARRIERUI })}
          style={toolStyles.row}
        />
      )}
      <CardSwitchItem
        label="Use prod SMDP+ address"
        value={form.isProductionServer}
        onSwitch={(isProductionServer) => change({ isProductionServer })}
        style={toolStyles.row}
      />
      <InputText
        disableBoundingBox
        placeholder="Matching ID / Activation Code"
        textSize={16}
        fullWidthBorder
        value={form.matchingId}
        onChange={(matchingId) => change({ matchingId })}
      />
      {platform === 'ios' && (
        <InputText
          disableBoundingBox
          placeholder="Confirmation Code"
          textSize={16}
          fullWidthBorder
          value={form.confirmationCode}
          onChange={(confirmationCode) => change({ confirmationCode })}
        />
      )}
      <ButtonRounded disableBoundingBox isLoading={isDownloading} onPress={downloadEsim}>
        Download Esim
      </ButtonRounded>
      <Text style={toolStyles.text}>eSIM Setup result: {isDownloading ? 'downloading' : result}</Text>
    </ToolSection>
  );
}
