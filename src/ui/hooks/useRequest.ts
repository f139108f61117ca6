import { useRef, useState } from 'react';
import { NavigationService } from '../../base/NavigationService';
import { useAppNavigation } from '../../base/routeParams';

const isConnectionLost = () => NavigationService.getActiveRoute()?.routeName === 'NoNetworkModalPage';

/** The page for a lost connection goes by itself, and beneath it the customer still waits. */
const untilUncovered = () =>
  new Promise<void>((resolve) => {
    if (!isConnectionLost()) return resolve();
    const stop = NavigationService.getNavigator()?.addListener('state', () => {
      if (isConnectionLost()) return;
      stop?.();
      resolve();
    });
  });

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
      await untilUncovered();
      if (navigation.isFocused()) await then(reply);
    } finally {
      isRunning.current = false;
      setIsBusy(false);
    }
  }
  return { isBusy, send };
}
