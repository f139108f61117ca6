/*
 * Puts the tool sections on one page and holds what they share. The busy flag is passed down to
 * nearly all of them, but only ActivationTools gets `run`, which sets the flag, waits for the work
 * and then leaves the page. The eSIM section keeps its own progress and calls back when it is
 * done.
 */
import { useState } from 'react';
import { useAppNavigation } from '../../base/routeParams';
import * as errorReporter from '../../native/errorReporter';
import { RadioButtonGroupEnvironment } from '../../start/RadioButtonGroupEnvironment';
import { useActivateContext } from '../../stores/activate/ActivateContext';
import { ActivationTools } from './ActivationTools';
import { AppConfigTools } from './AppConfigTools';
import { DeviceFacts } from './DeviceFacts';
import { EsimTools } from './EsimTools';
import { GenericTools } from './GenericTools';
import { LocalPreferences } from './LocalPreferences';
import { ServerPreferences } from './ServerPreferences';
import { ToolPage } from './ToolPage';
import { UseFlowTools } from './UseFlowTools';
import { useCarrierPrivileges } from './useCarrierPrivileges';

/** The developer menu of test builds. */
export function DebugPage() {
  const navigation = useAppNavigation();
  const isEsimSupported = useActivateContext((activate) => activate.isEsimSupported);
  // Kept here because two sections need it: EsimTools calls the check after a download, and
  // LocalPreferences shows the flag.
  const { hasCarrierPrivileges, checkIsCarrierApp } = useCarrierPrivileges();
  const [isBusy, setIsBusy] = useState(false);

  /** After what can't be undone the page closes; it stays when something unforeseen happened. */
  async function run(work: () => Promise<unknown>) {
    setIsBusy(true);
    // Errors end here, so callers can ignore the promise. `goBack` stands inside the `try` after
    // the `await`, and is therefore skipped when the work rejects.
    try {
      await work();
      navigation.goBack();
    } catch (error) {
      errorReporter.captureException(error);
    }
  }

  return (
    <ToolPage>
      <RadioButtonGroupEnvironment />
      <GenericTools />
      <ActivationTools isBusy={isBusy} run={run} />
      <UseFlowTools isBusy={isBusy} />
      <AppConfigTools isBusy={isBusy} />
      <DeviceFacts isBusy={isBusy} />
      <ServerPreferences isBusy={isBusy} />
      <LocalPreferences isBusy={isBusy} hasCarrierPrivileges={hasCarrierPrivileges} />
      {isEsimSupported && <EsimTools isBusy={isBusy} onDone={checkIsCarrierApp} />}
    </ToolPage>
  );
}
