import { DATA_TO_DONATE_IN_KB } from '../../../base/constants';
import { currentClient } from '../../../client/currentClient';
import { type Fate, fateOf } from '../../../client/fateOf';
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
 * Gives data from the data bank, and resolves what became of it. The store is loaded anew by then, after a failure too,
 * so that nobody gives twice by mistake.
 */
export async function donate(dataToDonate: number): Promise<Fate> {
  const client = currentClient();
  const { getServiceProducts, hydrateAfterChange } = ServiceContext.getState();
  if (unanswered && hasGivenSince(unanswered)) unanswered = null; // the customer has seen the new balance, and gives more
  if (unanswered?.serviceId === bankNow().serviceId) {
    if (!(await getServiceProducts()).isOk()) return 'open';
    const before = unanswered;
    unanswered = null;
    if (hasGivenSince(before)) return 'done';
  }
  const before = bankNow();
  const result = await client.donateData({ dataToDonate });
  await hydrateAfterChange();
  const fate = await fateOf(result, async () => hasGivenSince(before));
  if (fate === 'open') unanswered = before;
  return fate;
}
