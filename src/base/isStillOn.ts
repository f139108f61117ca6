import { NavigationService } from './NavigationService';

/** These open by themselves, and on the page beneath the customer still waits. */
const interruptions = ['NoNetworkModalPage', 'PushNotificationPage'];
const isInterrupted = () => interruptions.includes(NavigationService.getActiveRoute()?.routeName ?? '');

const untilUncovered = () =>
  new Promise<void>((resolve) => {
    if (!isInterrupted()) return resolve();
    const stop = NavigationService.getNavigator()?.addListener('state', () => {
      if (isInterrupted()) return;
      stop?.();
      resolve();
    });
  });

/** Whether the page that sent a request is still in front: else its reply must not navigate. */
export async function isStillOn(page: { isFocused(): boolean }) {
  await untilUncovered();
  return page.isFocused();
}
