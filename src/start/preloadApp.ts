/*
 * Runs one start of the app: it checks the connection, sets up the client, has the first flow
 * decided and hands that to `appStart`. Each step may take long, and a lock can begin another
 * start meanwhile, so the outcome counts only if this start is still the current one.
 */
import { Actioner, keyDefs } from '../base/Actioner';
import { AppConfig } from '../base/AppConfig';
import { createClient } from '../client/Client';
import { localStorageService as storage } from '../client/localStorageService';
import { otpRedirectCb, SDKContext } from '../client/SDKContext';
import { getInstallationTime } from '../native/device';
import * as errorReporter from '../native/errorReporter';
import { isOffline } from '../native/network';
import { appStart } from './appStart';
import { decideStartFlow } from './decideStartFlow';
import { showFailure } from './loadThen';
import { buyFlow, forceLogoutCb } from './startFlows';

/** Points the client at the environment that was chosen on this phone. While locked, it asks for no security code. */
async function chooseEnvironment() {
  const isSameStart = appStart.makeSameStartCheck();
  const [environment, xServerSelect] = await Promise.all([storage.getEnvironment(), storage.getNetworkHeader()]);
  const { clientRef, setHelperAPIURL } = SDKContext.getState();
  const baseURL = AppConfig[`BASE_URL_${environment}`];
  // Checked at each request for a code, not once here: a client from an earlier start asks for
  // none.
  const askForCode = async () => !(await storage.getIsLocked()) && isSameStart() && otpRedirectCb();
  const callbacks = { forceLogoutCb, otpRedirectCb: askForCode };
  clientRef.current = createClient({ ...clientRef.current.config, baseURL, xServerSelect, ...callbacks });
  setHelperAPIURL(AppConfig[`HELPER_API_URL_${environment}`]);
}

async function chooseFlow() {
  await storage.clearLeftovers(await getInstallationTime());
  // Must come before the decision, which may renew the session through this client.
  await chooseEnvironment();
  return decideStartFlow();
}

async function start() {
  const isWanted = appStart.makeSameStartCheck();
  try {
    const isLost = await isOffline();
    // Null when offline, but also when it stayed unknown who is signed in. Both end in
    // `showFailure`.
    const flow = isLost ? null : await chooseFlow();
    // Both calls act on whichever start is current, so a stale one would change the phase of its
    // successor.
    if (isWanted()) await (flow ? appStart.goOnWith(flow) : showFailure(isLost));
  } catch (error) {
    const message = 'Something went wrong preloading... falling back to the buy flow.';
    Actioner.trigger(keyDefs.ERROR, { message, error });
    errorReporter.captureException(error);
    if (isWanted()) await appStart.goOnWith(buyFlow);
  }
}

/** Starts the app, or joins the start that is under way. */
export const preloadApp = () => appStart.join(start);
