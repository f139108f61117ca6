import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext } from 'react';

/** Returns a check whether the page has the focus; always true outside a page. */
export function useFrontCheck() {
  const navigation = useContext(NavigationContext);
  return useCallback(() => navigation?.isFocused?.() ?? true, [navigation]);
}
