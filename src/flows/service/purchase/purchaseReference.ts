import { DateTime } from 'luxon';
import { mayHaveWorked } from '../../../client/failureKinds';
import { LocalStorageKeys, localStorageService as storage } from '../../../client/localStorageService';
import { formatDate } from '../../../models/formatters/dates';
import type { ErrorResponse, Result, Service } from '../../../models/SDKModels';
import { appVersion, buildNumber } from '../../../native/device';
import { ServiceContext } from '../../../stores/service/ServiceContext';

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
  if (inDoubt) ServiceContext.setState({ dupeRefId: inDoubt });
  else if (!dupeRefId || isTaken) openReference();
  grow(step('B'));
  ServiceContext.setState({ lastConfirmed: { purchase } });
}

type Charge = { reference: string; countBefore?: number; serviceId: Service['id']; time: number; isPaid?: boolean };

/** By then a successful charge shows, and the next one is new. */
const KEPT_FOR = 180_000;

/** The last charges, by purchase. They are stored: the app may be closed during one, or before the back end shows it. */
async function readCharges() {
  const charges = await storage.get<Record<string, Charge>>(LocalStorageKeys.lastCharges);
  return Object.fromEntries(Object.entries(charges ?? {}).filter(([, { time }]) => Date.now() - time <= KEPT_FOR));
}
const storeCharge = async (purchase: string, charge?: Charge) =>
  storage.set(LocalStorageKeys.lastCharges, { ...(await readCharges()), [purchase]: charge });

/** Keeps the key of a charge that may have worked. `countBefore`: see `Purchase`. */
async function keepReference(purchase: string, reference?: string, countBefore?: number) {
  const { chargesInDoubt, service } = ServiceContext.getState();
  ServiceContext.setState({ chargesInDoubt: { ...chargesInDoubt, [purchase]: reference } });
  const charge = reference ? { reference, countBefore, serviceId: service.id, time: Date.now() } : undefined;
  await storeCharge(purchase, charge);
}
const forgetReference = (purchase: string) => void keepReference(purchase);

/** What customers can't have twice keeps its key: a new run of the app may offer it again before it shows. */
async function storePaid(purchase: string) {
  const { [purchase]: charge } = await readCharges();
  const isKept = charge && charge.countBefore === undefined;
  await storeCharge(purchase, isKept ? { ...charge, isPaid: true } : undefined);
}

/** Reuses the key of a charge of an earlier run, unless it has visibly worked. Returns whether it is known to be paid. */
async function recallReference(purchase: string, has = 0) {
  const { [purchase]: last } = await readCharges();
  const { chargesInDoubt, service } = ServiceContext.getState();
  const isOfThisRun = purchase in chargesInDoubt; // also once it is settled
  if (isOfThisRun || !last || last.serviceId !== service.id || has > (last.countBefore ?? has)) return false;
  ServiceContext.setState({ chargesInDoubt: { ...chargesInDoubt, [purchase]: last.reference } });
  return last.isPaid === true;
}

/**
 * Sends a request with the key. The charge is in doubt until there is a clear response: a link may take customers off the
 * page that waits for it, and they may pay again. `isRepeat`: the back end says that an earlier try has worked.
 * `isRefused`: neither this try nor an earlier one can have worked. `isKnown`: the app has heard of the success before.
 */
export async function sendWithReference(
  purchase: string,
  request: (reference: string) => Promise<Result<unknown, ErrorResponse>>,
  countBefore?: number,
) {
  const wasPaid = await recallReference(purchase, countBefore);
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
  return { result, isRepeat, isRefused, isKnown: isRepeat && wasPaid };
}

/** After a success the next charge gets a new key. Returns whether the success is news: two tries may both learn of it. */
export function settleCharge(purchase: string) {
  const { lastConfirmed, lastPaid, chargesInDoubt } = ServiceContext.getState();
  const [kind] = purchase.split(' ');
  const isNews = chargesInDoubt[purchase] !== undefined; // never after a log-out
  void storePaid(purchase);
  if (isNews) {
    ServiceContext.setState({
      chargesInDoubt: { ...chargesInDoubt, [purchase]: undefined },
      lastPaid: { ...lastPaid, [kind]: performance.now() },
    });
  }
  if (lastConfirmed?.purchase === purchase) ServiceContext.setState({ lastConfirmed: { purchase, isPaid: true } });
  return isNews;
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
