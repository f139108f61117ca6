import { useEffect, useState } from 'react';
import { currentAppState, onAppStateChange } from '../native/appState';
import * as push from '../native/push';

/** Whether the phone runs the app only to hand it a push message. Nothing is shown then, until somebody opens the app. */
export function useIsHeadless() {
  const [isHeadless, setIsHeadless] = useState(currentAppState() !== 'active'); // until the phone has answered
  useEffect(() => {
    const ask = () =>
      void push
        .isHeadless()
        .catch(() => false)
        .then(setIsHeadless);
    ask();
    const subscription = onAppStateChange(ask);
    return () => subscription.remove();
  }, []);
  return isHeadless;
}
