import { useEffect, useState } from 'react';
import { platform } from '../../native/device';
import { isCarrierApp } from '../../native/esim';

/** Whether the operator lets this app install eSIMs. Only Android can tell. */
export function useCarrierPrivileges() {
  const [hasCarrierPrivileges, setHasCarrierPrivileges] = useState(false);
  async function checkIsCarrierApp() {
    if (platform !== 'android') return;
    await isCarrierApp().then(setHasCarrierPrivileges, () => {});
  }
  useEffect(() => void checkIsCarrierApp(), []);
  return { hasCarrierPrivileges, checkIsCarrierApp };
}
