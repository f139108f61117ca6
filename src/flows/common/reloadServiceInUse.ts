import { singleFlight } from '../../base/singleFlight';
import { makeSameSignInCheck } from '../../start/appAuthentication';
import { DashboardContext } from '../../stores/dashboard/DashboardContext';
import { OrderContext } from '../../stores/order/OrderContext';
import { ServiceContext } from '../../stores/service/ServiceContext';

async function reload(isOfCustomer: () => boolean) {
  for (const store of [ServiceContext, OrderContext, DashboardContext]) {
    if (isOfCustomer()) await store.getState().hydrate();
  }
}

/** Brings the home of a service in use up to date. Whoever asks meanwhile joins the reload that runs. */
export const reloadServiceInUse = singleFlight(makeSameSignInCheck, reload).join;
