import { useState } from 'react';
import { SIMTypeEnum } from '../../base/AppEnums';
import { useSDKContext } from '../../client/SDKContext';
import { useAccountStorageService } from '../../stores/account/accountStorageService';
import { useActivateContext } from '../../stores/activate/ActivateContext';
import { CardSwitchItem } from '../../ui/fields/CardSwitchItem';
import { useOnOpen } from '../../ui/hooks/useOnOpen';
import { ToolSection } from './ToolSection';
import { toolStyles } from './toolStyles';

/** What the back end keeps for the account. The switches change nothing. */
export function ServerPreferences({ isBusy }: { isBusy: boolean }) {
  const preferences = useAccountStorageService(useSDKContext((sdk) => sdk.clientRef));
  const simType = useActivateContext((activate) => activate.service.simType);
  const [values, setValues] = useState<Record<string, boolean>>({});
  const reads: [label: string, read: () => Promise<boolean>][] = [
    ['Has seen push notifications', preferences.getHasSeenPushPermission],
    ['Is first time login', preferences.getIsFirstLogin],
    ['Has PIN Code enabled', preferences.hasPINCodeEnabled],
    ['Has BioAuth enabled', preferences.hasBioAuthEnabled],
  ];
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
