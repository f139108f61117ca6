import { useNavigation, useRoute } from '@react-navigation/native';
import { type RefObject, useEffect } from 'react';

/** Focuses the page's field again after the summary header, which closed the keyboard, has collapsed. */
export function useRefocusInput(field: RefObject<{ focus?(): void } | null>) {
  const navigation = useNavigation();
  const { refocusInput = false } = (useRoute().params ?? {}) as { refocusInput?: boolean };
  useEffect(() => {
    if (!refocusInput) return;
    field.current?.focus?.();
    navigation.setParams({ refocusInput: false } as never);
  }, [refocusInput, field]);
}
