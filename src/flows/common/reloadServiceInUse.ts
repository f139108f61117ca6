import { untilSignInChanges } from '../../start/appAuthentication';
import { DashboardContext } from '../../stores/dashboard/DashboardContext';
import { OrderContext } from '../../stores/order/OrderContext';
import { ServiceContext } from '../../stores/service/ServiceContext';

type Reload = { isOfCustomer(): boolean; end: Promise<void> };
let running: Reload | null = null;

async function reload(isOfCustomer: () => boolean) {
  for (const store of [ServiceContext, OrderContext, DashboardContext]) {
    if (isOfCustomer()) await store.getState().hydrate();
  }
}

function start() {
  const isOfCustomer = untilSignInChanges();
  const mine = { isOfCustomer, end: reload(isOfCustomer) };
  void mine.end.finally(() => {
    if (running === mine) running = null;
  });
  return mine;
}

/**
 * Brings the home of a service in use up to date. Whoever asks meanwhile joins the reload that runs, unless it is still
 * that of the last customer.
 */
export function reloadServiceInUse() {
  if (!running?.isOfCustomer()) running = start();
  return running.end;
}
