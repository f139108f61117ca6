/*
 * Clears the app of one customer: first the sign-in, then the loads under way, then the stores.
 */
import { Actioner, keyDefs } from '../base/Actioner';
import { SDKContext } from '../client/SDKContext';
import { AccountContext } from '../stores/account/AccountContext';
import { ActivateContext } from '../stores/activate/ActivateContext';
import { BuyContext } from '../stores/buy/BuyContext';
import { FreshContext } from '../stores/chat/FreshContext';
import { DashboardContext } from '../stores/dashboard/DashboardContext';
import { GreenIdContext } from '../stores/greenId/GreenIdContext';
import { OrderContext } from '../stores/order/OrderContext';
import { ServiceContext } from '../stores/service/ServiceContext';
import { untilAppReset } from '../stores/untilAppReset';
import { clearAppAuthentication } from './appAuthentication';

const stores = [
  DashboardContext,
  SDKContext,
  ActivateContext,
  ServiceContext,
  AccountContext,
  BuyContext,
  OrderContext,
  FreshContext,
  GreenIdContext,
];

/** Empties every store that holds something of the customer's, and signs out unless told otherwise. */
export async function resetAppState({ keepsSignIn = false } = {}) {
  Actioner.trigger(keyDefs.APP_RESET);
  // This lifts the stored lock too, so with `keepsSignIn` the lock stays as it is.
  if (!keepsSignIn) await clearAppAuthentication();
  // Comes before the stores are emptied, with no wait in between: an answer that arrives later is
  // then stale and can't fill them again.
  untilAppReset.reset();
  for (const store of stores) store.getState().resetState();
}
