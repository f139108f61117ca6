import { useRef, useState } from 'react';
import { isStillOn } from '../../base/isStillOn';
import { useAppNavigation } from '../../base/routeParams';

/**
 * The requests of a page, one at a time: a second tap sends nothing. A reply that comes after the customer has left the
 * page moves nothing, so whatever it opens or shows belongs into `then`.
 */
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
