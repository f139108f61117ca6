import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext } from 'react';

/** Tells whoever has waited whether the page is in front now. What stands on no page always is. */
export function useFrontCheck() {
  const navigation = useContext(NavigationContext);
  return useCallback(() => navigation?.isFocused?.() ?? true, [navigation]);
}
