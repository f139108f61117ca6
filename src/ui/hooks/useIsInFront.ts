import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useSyncExternalStore } from 'react';
import { useFrontCheck } from './useFrontCheck';

/** Whether the page is in front, with nothing over it. What stands on no page always is. */
export function useIsInFront() {
  const navigation = useContext(NavigationContext);
  const read = useFrontCheck();
  const subscribe = useCallback(
    (tell: () => void) => {
      const stops = [navigation?.addListener?.('focus', tell), navigation?.addListener?.('blur', tell)];
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, read, read);
}
