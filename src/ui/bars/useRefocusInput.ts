import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';

/** Focuses the page's field again after the summary header, which closed the keyboard, has collapsed. */
export function useRefocusInput(field: { focus(): void }) {
  const navigation = useContext(NavigationContext);
  const { refocusInput = false } = (useContext(NavigationRouteContext)?.params ?? {}) as { refocusInput?: boolean };
  useEffect(() => {
    if (!refocusInput) return;
    field.focus();
    navigation?.setParams({ refocusInput: false } as never);
  }, [refocusInput, field, navigation]);
}
