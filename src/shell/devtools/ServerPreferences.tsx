/*
 * Shows four account preferences and the SIM type as switch rows that only display. Each pair in
 * the reads list joins a row's label to the function that fetches its value, and the same list
 * drives both the loading and the rendering.
 */
import { useState } from 'react';
import { SIMTypeEnum } from '../../base/AppEnums';
import { accountPreferences } from '../../stores/account/accountStorageService';
import { useActivateContext } from '../../stores/activate/ActivateContext';
import { CardSwitchItem } from '../../ui/fields/CardSwitchItem';
import { useOnOpen } from '../../ui/hooks/useOnOpen';
import { ToolSection } from './ToolSection';
import { toolStyles } from './toolStyles';

/** What the back end keeps for the account. The switches change nothing. */
export function ServerPreferences({ isBusy }: { isBusy: boolean }) {
  const simType = useActivateContext((activate) => activate.service.simType);
  // Keyed by label, so labels must differ. A row whose read hasn't finished gets undefined as its
  // value.
  const [values, setValues] = useState<Record<string, boolean>>({});
  const reads: [label: string, read: () => Promise<boolean>][] = [
    ['Has seen push notifications', accountPreferences.getHasSeenPushPermission],
    ['Is first time login', accountPreferences.getIsFirstLogin],
    ['Has PIN Code enabled', accountPreferences.hasPINCodeEnabled],
    ['Has BioAuth enabled', accountPreferences.hasBioAuthEnabled],
  ];
  // The reads run one after another, so rows fill from the top. Merging into the previous state
  // keeps the answers that came earlier.
  useOnOpen(async () => {
    for (const [label, read] of reads) {
      const value = await read();
      setValues((before) => ({ ...before, [label]: value }));
    }
  });
  return (
    <ToolSection title="Server-side user preferences" note="Read only - don't try to smash that button" isBusy={isBusy}>
      {reads.map(([label]) => (
        <CardSwitchItem key={label} label={label} value={values[label]} isLoading={isBusy} style={toolStyles.row} />
      ))}
      <CardSwitchItem label="User is using eSIM" value={simType === SIMTypeEnum.ESIM} style={toolStyles.row} />
    </ToolSection>
  );
}
