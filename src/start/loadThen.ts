import { Actioner, keyDefs } from '../base/Actioner';
import { NavigationService } from '../base/NavigationService';
import { untilState } from '../base/untilState';
import { RootContext } from '../client/RootContext';
import { Failure, type Result } from '../models/SDKModels';
import * as errorReporter from '../native/errorReporter';
import { isOffline } from '../native/network';
import { loadAppFonts } from '../ui/theme/loadAppFonts';
import { makeSameSignInCheck } from './appAuthentication';
import { appStart } from './appStart';

/** Ends a start that can't load what it needs. Both pages lead back to the start later. */
export async function showFailure(wasConnectionLost = false) {
  appStart.fail();
  const isSameStart = appStart.makeSameStartCheck();
  const page = wasConnectionLost || (await isOffline()) ? 'NoNetworkModalPage' : 'ErrorModalPage';
  if (isSameStart()) NavigationService.navigate(page);
}

/** Loads what a page needs, then opens it, unless the customer has signed out or another start has begun. */
export async function loadThen<Loaded>(
  load: () => Promise<Result<Loaded, unknown>>,
  open: (loaded: Loaded) => unknown,
) {
  const isSameCustomer = makeSameSignInCheck();
  const isSameStart = appStart.makeSameStartCheck();
  let wasConnectionLost = false;
  const stopWatching = RootContext.subscribe(() => {
    wasConnectionLost ||= !RootContext.getState().isConnected;
  });
  // A store may throw where it can't read a record.
  const failure = (error: unknown) => {
    Actioner.trigger(keyDefs.ERROR, error);
    errorReporter.captureException(error);
    return Failure(error);
  };
  const [result] = await Promise.all([load().catch(failure), loadAppFonts()]);
  stopWatching();
  // Opening it now would hide “No network”. A new start ends this wait, since it waits for us.
  if (result.isOk()) await untilState(RootContext, ({ isConnected }) => isConnected || !isSameStart());
  if (!isSameCustomer() || !isSameStart()) return;
  if (!result.isOk()) return showFailure(wasConnectionLost);
  appStart.recover();
  await open(result.getSuccess());
}
