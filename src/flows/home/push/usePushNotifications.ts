import { useEffect } from 'react';
import { followTokens, getToken, requestPermission } from './pushRegistration';

/** Registers this phone for messages, and keeps the registration up to date while the page is there. */
export function usePushNotifications() {
  useEffect(followTokens, []);
  return { getToken, requestPermission };
}
