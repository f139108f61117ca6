import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useAppNavigation } from '../../../base/routeParams';

/** For buttons that pay: ignores further taps until the page has the focus again. */
export function useTapOnce() {
  const navigation = useAppNavigation();
  const isSpent = useRef(false);
  useFocusEffect(
    useCallback(() => {
      isSpent.current = false;
    }, []),
  );
  return (action: () => unknown) => {
    if (isSpent.current || !navigation.isFocused()) return;
    isSpent.current = true;
    action();
  };
}
