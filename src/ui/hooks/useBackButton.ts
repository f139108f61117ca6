import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { onBackButton } from '../../native/backButton';

/** What the phone's back button does while the page is in front. */
export function useBackButton(onBack: () => void) {
  const press = useEffectEvent(onBack);
  useFocusEffect(
    useCallback(() => {
      const handle = onBackButton(() => {
        press();
        return true;
      });
      return () => handle.remove();
    }, []),
  );
}
