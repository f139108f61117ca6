import { NavigationService } from '../base/NavigationService';
import { RootContext } from '../client/RootContext';
import { untilConnected } from '../client/untilConnected';
import type { Result } from '../models/SDKModels';
import { isOffline } from '../native/network';
import { loadAppFonts } from '../ui/theme/loadAppFonts';
import { untilSignInChanges } from './appAuthentication';
import { appStart } from './appStart';

/** Where a start ends that can't load what it needs. Both pages lead back to the start when things are better. */
export async function showFailure(wasConnectionLost = false) {
  appStart.fail();
  NavigationService.navigate(wasConnectionLost || (await isOffline()) ? 'NoNetworkModalPage' : 'ErrorModalPage');
  RootContext.getState().setHideApp(false); // only now: the page before it may be the customer's
}

/**
 * Loads what a page needs, then opens it. Nothing opens for a customer who has left meanwhile, nor after a new start, nor
 * when it is no longer wanted.
 */
export async function loadThen<Loaded>(
  load: () => Promise<Result<Loaded, unknown>>,
  open: (loaded: Loaded) => unknown,
  isWanted: () => boolean | Promise<boolean> = () => true,
) {
  const isSameCustomer = untilSignInChanges();
  const isSameStart = appStart.untilStartedAgain();
  let wasConnectionLost = false;
  const stopWatching = RootContext.subscribe(() => {
    wasConnectionLost ||= !RootContext.getState().isConnected;
  });
  const [result] = await Promise.all([load(), loadAppFonts()]);
  stopWatching();
  if (result.isOk()) await untilConnected(); // else its page would take away the one that says so
  if (!isSameCustomer() || !isSameStart() || !(await isWanted())) return;
  if (!result.isOk()) return showFailure(wasConnectionLost);
  appStart.recover();
  await open(result.getSuccess());
}
