import { useEffect, useState } from 'react';
import { getConnection, listen } from '../../../native/network';
import type { Connection } from '../../../native/network/types';

/** Whether the phone is on Wi-Fi, as it changes. Undefined until the phone knows. */
export function useIsOnWifi() {
  const [isOnWifi, setIsOnWifi] = useState<boolean>();
  useEffect(() => {
    const read = ({ type, isConnected }: Connection) =>
      isConnected === null ? undefined : isConnected && type === 'wifi';
    // The answer to the question may come after news.
    getConnection().then(
      (connection) => setIsOnWifi((known) => known ?? read(connection)),
      () => {}, // the next change will tell
    );
    return listen((connection) => setIsOnWifi((known) => read(connection) ?? known));
  }, []);
  return isOnWifi;
}
