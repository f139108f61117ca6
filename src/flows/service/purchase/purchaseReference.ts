import { DateTime } from 'luxon';
import { mayHaveWorked } from '../../../client/failureKinds';
import { LocalStorageKeys, localStorageService as storage } from '../../../client/localStorageService';
import { formatDate } from '../../../models/formatters/dates';
import type { ErrorResponse, Result } from '../../../models/SDKModels';
import { appVersion, buildNumber } from '../../../native/device';
import { type Charge, ServiceContext } from '../../../stores/service/ServiceContext';

/**
 * The idempotency key of a purchase. It grows by one stamped step when a summary opens ("-LP"), and by two with each
 * request ("-B" and "-A").
 */
const step = (kind: 'LP' | 'B' | 'A') => `${formatDate(DateTime.now(), 'yyyyMMddHHmmssSSS')}-${kind}`;

const grow = (next: string) => ServiceContext.getState().setDupeRefId((held) => (held ? `${held}|${next}` : held));

/** For a summary that opens. */
export const openReference = () => ServiceContext.setState({ dupeRefId: step('LP'), lastConfirmed: null });

/** A charge that may have worked keeps its key; no other purchase uses it. */
function confirmReference(purchase: string) {
  const { dupeRefId, lastConfirmed, chargesInDoubt } = ServiceContext.getState();
  const inDoubt = chargesInDoubt[purchase];
  const isTaken = lastConfirmed && (lastConfirmed.isPaid || lastConfirmed.purchase !== purchase);
  if (inDoubt) ServiceContext.setState({ dupeRefId: inDoubt.reference });
  else if (!dupeRefId || isTaken) openReference();
  grow(step('B'));
  ServiceContext.setState({ lastConfirmed: { purchase } });
}

/** By then a successful charge shows, and the next one is new. */
const KEPT_FOR = 180_000;

/** The last charges, by purchase. Stored, since the app may be closed during one, or before the back end shows it. */
async function readCharges() {
  const charges = await storage.get<Record<string, Charge>>(LocalStorageKeys.lastCharges);
  const isRecent = ({ time }: Charge) => Math.abs(Date.now() - time) <= KEPT_FOR; // the clock may have been set back
  return Object.fromEntries(Object.entries(charges ?? {}).filter(([, charge]) => isRecent(charge)));
}
const storeCharge = async (purchase: string, charge?: Charge) =>
  storage.set(LocalStorageKeys.lastCharges, { ...(await readCharges()), [purchase]: charge });

/** Keeps the key of a charge that may have worked. */
async function keepReference(purchase: string, reference?: string, countBefore?: number) {
  const { chargesInDoubt, service } = ServiceContext.getState();
  const isPaid = chargesInDoubt[purchase]?.isPaid;
  const charge = reference ? { reference, countBefore, serviceId: service.id, time: Date.now(), isPaid } : undefined;
  ServiceContext.setState({ chargesInDoubt: { ...chargesInDoubt, [purchase]: charge } });
  await storeCharge(purchase, charge);
}
const forgetReference = (purchase: string) => void keepReference(purchase);

/** Reuses the key of a charge of an earlier run, unless it has visibly worked. */
async function recallReference(purchase: string, has = 0) {
  const { [purchase]: last } = await readCharges();
  const { chargesInDoubt, service } = ServiceContext.getState();
  const isOfThisRun = purchase in chargesInDoubt; // also once it is settled
  if (isOfThisRun || !last || last.serviceId !== service.id || has > (last.countBefore ?? has)) return;
  ServiceContext.setState({ chargesInDoubt: { ...chargesInDoubt, [purchase]: last } });
}

/**
 * Sends a request with the key. The charge is in doubt until there is a clear response: a link may take customers off the
 * page that waits for it, and they may pay again. `isRepeat`: the back end says that an earlier try has worked.
 * `isRefused`: neither this try nor an earlier one can have worked.
 */
export async function sendWithReference(
  purchase: string,
  request: (reference: string) => Promise<Result<unknown, ErrorResponse>>,
  countBefore?: number,
) {
  await recallReference(purchase, countBefore);
  confirmReference(purchase);
  const { dupeRefId, chargesInDoubt } = ServiceContext.getState();
  const isInDoubt = chargesInDoubt[purchase] !== undefined; // an earlier try
  const sent = step('A');
  const reference = `${dupeRefId ?? ''}|${sent}`;
  await keepReference(purchase, reference, countBefore);
  const result = await request(`${appVersion}.${buildNumber}|${reference}`);
  grow(sent);
  const failure = result.getFailure();
  const isRepeat = isInDoubt && failure?.statusCode === 409;
  const isRefused = failure !== undefined && !mayHaveWorked(failure) && !isInDoubt;
  if (isRefused) forgetReference(purchase);
  return { result, isRepeat, isRefused };
}

/** After a success the next charge gets a new key. Returns whether the success is news: two tries may both learn of it. */
export function settleCharge(purchase: string) {
  const { lastConfirmed, lastPaid, chargesInDoubt } = ServiceContext.getState();
  const [kind] = purchase.split(' ');
  const charge = chargesInDoubt[purchase]; // none after a log-out
  if (charge) {
    ServiceContext.setState({
      chargesInDoubt: { ...chargesInDoubt, [purchase]: undefined },
      lastPaid: { ...lastPaid, [kind]: performance.now() },
    });
    // What customers can't have twice keeps its key: a new run of the app may offer it again before it shows.
    void storeCharge(purchase, charge.countBefore === undefined ? { ...charge, isPaid: true } : undefined);
  }
  if (lastConfirmed?.purchase === purchase) ServiceContext.setState({ lastConfirmed: { purchase, isPaid: true } });
  return charge !== undefined && !charge.isPaid;
}

/** Settles a charge in doubt as soon as a later reload shows that it has worked. */
export function settleLater(purchase: string, isDone: () => boolean, reportDone?: () => void) {
  const isOpen = () => ServiceContext.getState().chargesInDoubt[purchase] !== undefined;
  if (!isOpen()) return; // the customer has signed out
  const stop = ServiceContext.subscribe(() => {
    if (isOpen() && !isDone()) return;
    stop();
    if (isOpen() && settleCharge(purchase)) reportDone?.();
  });
}
