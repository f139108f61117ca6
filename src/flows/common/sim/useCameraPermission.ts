import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { checkPermission, requestPermission } from '../../../native/permissions';
import type { PermissionStatus } from '../../../native/permissions/types';

/**
 * Whether the camera may be used; nothing until that is known. Asks whenever the page comes to the front, since the
 * phone's settings may have changed.
 */
export function useCameraPermission() {
  const [status, setStatus] = useState<PermissionStatus>();
  useFocusEffect(
    useCallback(() => {
      let isInFront = true;
      const update = async () => {
        const known = await checkPermission('camera');
        const next = known === 'granted' ? known : await requestPermission('camera');
        if (isInFront) setStatus(next);
      };
      update().catch(() => {}); // what was known before still holds
      return () => {
        isInFront = false;
      };
    }, []),
  );
  return status;
}
