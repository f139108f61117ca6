import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { onBackButton } from '../../native/backButton';

/** What the phone's back button does while the page is in front and `isOn`. */
export function useBackButton(onBack: () => void, isOn = true) {
  const press = useEffectEvent(onBack);
  useFocusEffect(
    useCallback(() => {
      if (!isOn) return;
      const handle = onBackButton(() => {
        press();
        return true;
      });
      return () => handle.remove();
    }, [isOn]),
  );
}
