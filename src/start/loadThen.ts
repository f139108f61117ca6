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

/** Loads what a page needs, then opens it. Nothing opens for a customer who has left meanwhile. */
export async function loadThen(load: () => Promise<Result<unknown, unknown>>, open: () => void) {
  const isSameCustomer = untilSignInChanges();
  let wasConnectionLost = false;
  const stopWatching = RootContext.subscribe(() => {
    wasConnectionLost ||= !RootContext.getState().isConnected;
  });
  const [result] = await Promise.all([load(), loadAppFonts()]);
  stopWatching();
  if (!isSameCustomer()) return;
  if (result.isOk()) open();
  else await showFailure(wasConnectionLost);
}
