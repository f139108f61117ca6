import { useEffect, useEffectEvent } from 'react';
import { untilConnected } from '../../client/untilConnected';
import { onAppStateChange } from '../../native/appState';

/** A glance at another app changes nothing: what a page has read stays current for so long. */
const CURRENT_FOR = 120_000;

/** Sends a request of the page again when the customer comes back to the app and the last reply may be out of date. */
export function useOnAppReturnIfStale(send: () => unknown) {
  const sendAgain = useEffectEvent(() => void send());
  useEffect(() => {
    let isOpen = true;
    let last = Date.now();
    const subscription = onAppStateChange(async (state) => {
      if (state !== 'active' || Date.now() - last < CURRENT_FOR) return;
      last = Date.now();
      await untilConnected();
      if (isOpen) sendAgain();
    });
    return () => {
      isOpen = false;
      subscription.remove();
    };
  }, []);
}
