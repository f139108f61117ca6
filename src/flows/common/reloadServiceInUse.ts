import { DashboardContext } from '../../stores/dashboard/DashboardContext';
import { OrderContext } from '../../stores/order/OrderContext';
import { ServiceContext } from '../../stores/service/ServiceContext';

let running: Promise<void> | null = null;

async function reload() {
  await ServiceContext.getState().hydrate();
  await OrderContext.getState().hydrate();
  await DashboardContext.getState().hydrate();
}

/** Brings the home of a service in use up to date. Whoever asks meanwhile joins the reload that runs. */
export function reloadServiceInUse() {
  running ??= reload().finally(() => {
    running = null;
  });
  return running;
}
