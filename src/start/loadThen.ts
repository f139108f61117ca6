import { NavigationService } from '../base/NavigationService';
import { untilState } from '../base/untilState';
import { RootContext } from '../client/RootContext';
import type { Result } from '../models/SDKModels';
import { isOffline } from '../native/network';
import { loadAppFonts } from '../ui/theme/loadAppFonts';
import { untilSignInChanges } from './appAuthentication';
import { appStart } from './appStart';

/** Where a start ends that can't load what it needs. Both pages lead back to the start when things are better. */
export async function showFailure(wasConnectionLost = false) {
  appStart.fail();
  const isSameStart = appStart.untilStartedAgain();
  const page = wasConnectionLost || (await isOffline()) ? 'NoNetworkModalPage' : 'ErrorModalPage';
  if (isSameStart()) NavigationService.navigate(page);
}

/** Loads what a page needs, then opens it. Nothing opens for a customer who has left meanwhile, nor after a new start. */
export async function loadThen<Loaded>(
  load: () => Promise<Result<Loaded, unknown>>,
  open: (loaded: Loaded) => unknown,
) {
  const isSameCustomer = untilSignInChanges();
  const isSameStart = appStart.untilStartedAgain();
  let wasConnectionLost = false;
  const stopWatching = RootContext.subscribe(() => {
    wasConnectionLost ||= !RootContext.getState().isConnected;
  });
  const [result] = await Promise.all([load(), loadAppFonts()]);
  stopWatching();
  // Else the page would take away the one that says so. A new start, which waits for this one's end, says it by itself.
  if (result.isOk()) await untilState(RootContext, ({ isConnected }) => isConnected || !isSameStart());
  if (!isSameCustomer() || !isSameStart()) return;
  if (!result.isOk()) return showFailure(wasConnectionLost);
  appStart.recover();
  await open(result.getSuccess());
}
