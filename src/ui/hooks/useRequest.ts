import { useRef, useState } from 'react';
import { isStillOn } from '../../base/isStillOn';
import { useAppNavigation } from '../../base/routeParams';

/** Sends one request at a time and ignores taps meanwhile. `then` runs only if the page is still in front. */
export function useRequest() {
  const navigation = useAppNavigation();
  const isRunning = useRef(false);
  const [isBusy, setIsBusy] = useState(false);

  async function send<Reply>(request: () => Promise<Reply>, then: (reply: Reply) => unknown) {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsBusy(true);
    try {
      const reply = await request();
      if (await isStillOn(navigation)) await then(reply);
    } finally {
      isRunning.current = false;
      setIsBusy(false);
    }
  }
  return { isBusy, send };
}
