import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { onAppStateChange } from '../../../native/appState';
import { checkPermission, requestPermission } from '../../../native/permissions';
import type { PermissionStatus } from '../../../native/permissions/types';

/**
 * Whether the camera may be used; nothing until that is known. Asks whenever the page comes to the front. Who comes back
 * from the phone's settings isn't asked: the question itself leads away and back.
 */
export function useCameraPermission() {
  const [status, setStatus] = useState<PermissionStatus>();
  useFocusEffect(
    useCallback(() => {
      let isInFront = true;
      const update = async (mayAsk: boolean) => {
        const isGranted = (await checkPermission('camera')) === 'granted';
        if (!isGranted && !mayAsk) return;
        const next = isGranted ? 'granted' : await requestPermission('camera');
        if (isInFront) setStatus(next);
      };
      const look = (mayAsk: boolean) => void update(mayAsk).catch(() => {}); // what was known before still holds
      look(true);
      const returns = onAppStateChange((state) => state === 'active' && look(false));
      return () => {
        isInFront = false;
        returns.remove();
      };
    }, []),
  );
  return status;
}
