import { NavigationService } from './NavigationService';

const isConnectionLost = () => NavigationService.getActiveRoute()?.routeName === 'NoNetworkModalPage';

/** “No network” closes by itself, and on the page beneath the customer still waits. */
const untilUncovered = () =>
  new Promise<void>((resolve) => {
    if (!isConnectionLost()) return resolve();
    const stop = NavigationService.getNavigator()?.addListener('state', () => {
      if (isConnectionLost()) return;
      stop?.();
      resolve();
    });
  });

/** Whether the page that sent a request is still in front: else its reply must not navigate. */
export async function isStillOn(page: { isFocused(): boolean }) {
  await untilUncovered();
  return page.isFocused();
}
