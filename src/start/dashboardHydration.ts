import { block } from '../base/wait';
import { currentClient } from '../client/currentClient';
import { SDKContext } from '../client/SDKContext';
import type { Result } from '../models/SDKModels';
import { AccountContext } from '../stores/account/AccountContext';
import { ActivateContext } from '../stores/activate/ActivateContext';
import { DashboardContext } from '../stores/dashboard/DashboardContext';
import { OrderContext } from '../stores/order/OrderContext';
import { ServiceContext } from '../stores/service/ServiceContext';
import { DURATION } from '../ui/background/positions';

/** Asks whether the last security code still holds. When nobody can tell, what was known stays. */
export async function readOTPStatus() {
  const status = await currentClient().getOTPAuthStatus();
  if (status.isOk()) SDKContext.getState().otpAuthenticatorRef.current.set(status.getSuccess());
}

async function loadServiceInUse(): Promise<Result<unknown, unknown>> {
  const account = await AccountContext.getState().hydrate(true);
  return account.isOk() ? OrderContext.getState().hydrate() : account;
}

/** Loads the signed-in stores: those of a service in use, or those of its activation. */
export async function dashboardHydration(): Promise<Result<unknown, unknown>> {
  const [isActivationCompleted] = await Promise.all([
    ServiceContext.getState().hydrate(),
    DashboardContext.getState().hydrate(),
    readOTPStatus(),
  ]);
  // The background needs its time to move to the home page.
  return block(isActivationCompleted ? loadServiceInUse : ActivateContext.getState().hydrate, DURATION);
}
