import { useState } from 'react';
import { platform } from '../../native/device';
import { isCarrierApp } from '../../native/esim';
import { useOnOpen } from '../../ui/hooks/useOnOpen';

/** Whether the operator lets this app install eSIMs. Only Android can tell. */
export function useCarrierPrivileges() {
  const [hasCarrierPrivileges, setHasCarrierPrivileges] = useState(false);
  async function checkIsCarrierApp() {
    if (platform !== 'android') return;
    await isCarrierApp().then(setHasCarrierPrivileges, () => {});
  }
  useOnOpen(checkIsCarrierApp);
  return { hasCarrierPrivileges, checkIsCarrierApp };
}
