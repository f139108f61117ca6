import { NavigationService } from '../base/NavigationService';
import { RootContext } from '../client/RootContext';
import type { Result } from '../models/SDKModels';
import { isOffline } from '../native/network';
import { loadAppFonts } from '../ui/theme/loadAppFonts';
import { untilSignInChanges } from './appAuthentication';
import { appStart } from './appStart';

/** Where a start ends that can't load what it needs. Both pages lead back to the start when things are better. */
export async function showFailure(wasConnectionLost = false) {
  appStart.fail();
  if (wasConnectionLost || (await isOffline())) NavigationService.navigate('NoNetworkModalPage', { startsAgain: true });
  else NavigationService.navigate('ErrorModalPage');
}

/** Gives the test whether what loads now may still open its page: the customer is the same, and so is the start. */
export function untilUnwanted() {
  const isSameCustomer = untilSignInChanges();
  const isSameStart = appStart.untilStartedAgain();
  return () => isSameCustomer() && isSameStart();
}

/** Loads what a page needs, then opens it. Nothing opens for a customer who has left meanwhile. */
export async function loadThen(load: () => Promise<Result<unknown, unknown>>, open: () => unknown) {
  const isWanted = untilUnwanted();
  let wasConnectionLost = false;
  const stopWatching = RootContext.subscribe(() => {
    wasConnectionLost ||= !RootContext.getState().isConnected;
  });
  const [result] = await Promise.all([load(), loadAppFonts()]);
  stopWatching();
  if (!isWanted()) return;
  if (result.isOk()) await open();
  else await showFailure(wasConnectionLost);
}
