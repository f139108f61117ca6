import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useSyncExternalStore } from 'react';

/** Whether the page is in front, with nothing over it. What stands on no page always is. */
export function useIsInFront() {
  const navigation = useContext(NavigationContext);
  const subscribe = useCallback(
    (tell: () => void) => {
      const stops = [navigation?.addListener?.('focus', tell), navigation?.addListener?.('blur', tell)];
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    [navigation],
  );
  const read = () => navigation?.isFocused?.() ?? true;
  return useSyncExternalStore(subscribe, read, read);
}
