/*
 * Shows facts from three sources: the login mark from local storage, eSIM support from the
 * activation store and carrier privileges from DebugPage. No switch gets a handler, so values only
 * flow in.
 */
import { useState } from 'react';
import { localStorageService as storage } from '../../client/localStorageService';
import { platform } from '../../native/device';
import { useActivateContext } from '../../stores/activate/ActivateContext';
import { CardSwitchItem } from '../../ui/fields/CardSwitchItem';
import { useOnOpen } from '../../ui/hooks/useOnOpen';
import { ToolSection } from './ToolSection';
import { toolStyles } from './toolStyles';

type Props = { isBusy: boolean; hasCarrierPrivileges: boolean };

/** What this phone knows. The switches change nothing. */
export function LocalPreferences({ isBusy, hasCarrierPrivileges }: Props) {
  // Null means not known yet and shows as loading, unlike false, which is an answer.
  const isEsimSupported = useActivateContext((activate) => activate.isEsimSupported);
  // Reads as not logged in until storage has answered.
  const [hasLoggedIn, setHasLoggedIn] = useState(false);
  // The arrow returns the promise, so the hook receives it.
  useOnOpen(() => storage.getHasLoggedIn().then(setHasLoggedIn));
  return (
    <ToolSection title="Local preferences" note="Read only - don't try to smash that button" isBusy={isBusy}>
      <CardSwitchItem label="Has logged in" value={hasLoggedIn} style={toolStyles.row} />
      <CardSwitchItem
        label="eSIM Support"
        value={isEsimSupported}
        isLoading={isEsimSupported === null}
        style={toolStyles.row}
      />
      {platform === 'android' && (
        <CardSwitchItem label="hasCarrierPrivileges" value={hasCarrierPrivileges} style={toolStyles.row} />
      )}
    </ToolSection>
  );
}
