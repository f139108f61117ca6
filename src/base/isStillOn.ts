import { NavigationService } from './NavigationService';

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

/** Whether the customer is still on the page that has asked for something: else its reply moves nothing. */
export async function isStillOn(page: { isFocused(): boolean }) {
  await untilUncovered();
  return page.isFocused();
}
