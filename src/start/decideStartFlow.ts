import { currentClient } from '../client/currentClient';
import { localStorageService as storage } from '../client/localStorageService';
import { renewSession } from '../client/renewSession';
import { SDKContext } from '../client/SDKContext';
import { checkPermission, requestPermission } from '../native/permissions';
import { makeSameSignInCheck } from './appAuthentication';
import type { Flow } from './appStart';
import { resetAppState } from './resetAppState';
import { buyFlow, dashboardFlow, loginFlow } from './startFlows';

const { halmAuthCredentialsRef, authenticateHALMAdapter } = SDKContext.getState();

const openHome = async () => ((await storage.getIsLocked()) ? loginFlow : dashboardFlow);

/** Decides what the customer sees first. Null: it isn't known who is signed in. */
export async function decideStartFlow(): Promise<Flow | null> {
  if ((await checkPermission('tracking')) === 'denied') await requestPermission('tracking');
  // In a running app other requests may be renewing the tokens, which works only once.
  if (halmAuthCredentialsRef.current) return openHome();
  const [token, refreshToken] = await Promise.all([storage.getHALMAuthToken(), storage.getHALMRefreshToken()]);
  if (!token || !refreshToken) return (await storage.getHasLoggedIn()) ? loginFlow : buyFlow;

  const isSameCustomer = makeSameSignInCheck();
  const session = await renewSession(currentClient(), refreshToken);
  if (!isSameCustomer()) return loginFlow; // logged out meanwhile: the new tokens must not undo that
  if (session === 'unknown') return null;
  if (session === 'over') {
    await resetAppState();
    return loginFlow;
  }
  authenticateHALMAdapter(session);
  await storage.setHALMAuthCredentials(session);
  return openHome();
}
