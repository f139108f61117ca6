import { block } from '../base/wait';
import { currentClient } from '../client/currentClient';
import { SDKContext } from '../client/SDKContext';
import { Failure, type Result } from '../models/SDKModels';
import { AccountContext } from '../stores/account/AccountContext';
import { ActivateContext } from '../stores/activate/ActivateContext';
import { DashboardContext } from '../stores/dashboard/DashboardContext';
import { OrderContext } from '../stores/order/OrderContext';
import { readService } from '../stores/service/readService';
import { ServiceContext } from '../stores/service/ServiceContext';
import { untilAppReset } from '../stores/untilAppReset';
import { DURATION } from '../ui/background/positions';

/** Reads whether the last security code still holds. If that fails, nothing changes. */
const readOTPStatus = () =>
  untilAppReset.load(currentClient().getOTPAuthStatus(), (status) =>
    SDKContext.getState().otpAuthenticatorRef.current.set(status),
  );

async function loadServiceInUse(request: ReturnType<typeof readService>): Promise<Result<unknown, unknown>> {
  const [account, order] = await Promise.all([
    AccountContext.getState().hydrate(true),
    OrderContext.getState().hydrate(),
    ServiceContext.getState().hydrate(request),
  ]);
  return account.isOk() ? order : account;
}

/** Loads the signed-in stores. The service's record comes first: it tells whether its activation is still to be loaded. */
export async function dashboardHydration(): Promise<Result<unknown, unknown>> {
  const isSame = untilAppReset.begin();
  const request = readService();
  const besides = Promise.all([DashboardContext.getState().hydrate(), readOTPStatus()]);
  const isInUse = (await request).getSuccess()?.isActivationCompleted;
  if (!isSame()) return Failure(); // the stores are another customer's by now
  const load = isInUse ? loadServiceInUse : ActivateContext.getState().hydrate;
  const result = await block(() => load(request), DURATION); // the background needs its time to move to the home page
  await besides;
  return result;
}
