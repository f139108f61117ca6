import { DATA_TO_DONATE_IN_KB } from '../../../base/constants';
import { currentClient } from '../../../client/currentClient';
import { fateOf } from '../../../client/fateOf';
import { ServiceContext } from '../../../stores/service/ServiceContext';

function bankNow() {
  const { service, myDataBank } = ServiceContext.getState();
  return { serviceId: service.id, balance: myDataBank?.dataBankBalance ?? 0 };
}
type Bank = ReturnType<typeof bankNow>;

function hasGivenSince(before: Bank) {
  const { serviceId, balance } = bankNow();
  return serviceId === before.serviceId && balance <= before.balance - DATA_TO_DONATE_IN_KB;
}

/** The data bank before a donation that was never answered. It may still be carried out, even much later. */
let unanswered: Bank | null = null;

/**
 * Gives data from the data bank and resolves whether it was given. The store is loaded anew by then, after a failure
 * too, so that nobody gives twice by mistake.
 */
export async function donate(dataToDonate: number): Promise<boolean> {
  const { getServiceProducts, hydrate } = ServiceContext.getState();
  if (unanswered?.serviceId === bankNow().serviceId) {
    if (!(await getServiceProducts()).isOk()) return false;
    const before = unanswered;
    unanswered = null;
    if (hasGivenSince(before)) return true;
  }
  const before = bankNow();
  const result = await currentClient().donateData({ dataToDonate });
  await hydrate();
  const fate = await fateOf(result, async () => hasGivenSince(before));
  if (fate === 'open') unanswered = before;
  return fate === 'done';
}
