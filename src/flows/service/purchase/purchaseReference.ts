import { DateTime } from 'luxon';
import { isAnswerLost } from '../../../client/failureKinds';
import { formatDate } from '../../../models/formatters/dates';
import type { ErrorResponse, Result } from '../../../models/SDKModels';
import { appVersion, buildNumber } from '../../../native/device';
import { ServiceContext } from '../../../stores/service/ServiceContext';

/**
 * By its reference the back end knows a purchase that it is sent twice. It grows by one stamped step when a summary opens
 * ("-LP"), when the customer confirms ("-B") and when the request is answered ("-A"). A purchase is named by what it pays
 * for, such as the ids of its products.
 */
const step = (kind: 'LP' | 'B' | 'A') => `${formatDate(DateTime.now(), 'yyyyMMddHHmmssSSS')}-${kind}`;

/** Never the name of a purchase, so that the next one opens a reference of its own. */
const PAID = '';

const grow = (next: string) => ServiceContext.getState().setDupeRefId((held) => (held ? `${held}|${next}` : held));

/** For a summary that opens. */
export const openReference = () => ServiceContext.setState({ dupeRefId: step('LP'), confirmedPurchase: null });

/** For the button that pays. A charge that may have worked keeps its reference; nothing else goes under that of another. */
export function confirmReference(purchase: string) {
  const { dupeRefId, confirmedPurchase, chargesInDoubt } = ServiceContext.getState();
  const inDoubt = chargesInDoubt[purchase];
  if (inDoubt) ServiceContext.setState({ dupeRefId: inDoubt });
  else if (!dupeRefId || (confirmedPurchase !== null && confirmedPurchase !== purchase)) openReference();
  grow(step('B'));
  ServiceContext.setState({ confirmedPurchase: purchase });
}

const keepReference = (purchase: string, reference?: string) =>
  ServiceContext.setState({ chargesInDoubt: { ...ServiceContext.getState().chargesInDoubt, [purchase]: reference } });

/**
 * Sends a request with the reference. The charge is in doubt until there is a clear answer: a link may take customers off
 * the page that waits for it, and they may pay again. `isRepeat`: the back end says that an earlier try has worked.
 * `isRefused`: neither this try nor an earlier one can have worked.
 */
export async function sendWithReference(
  purchase: string,
  request: (reference: string) => Promise<Result<unknown, ErrorResponse>>,
) {
  const { dupeRefId, chargesInDoubt } = ServiceContext.getState();
  const sent = step('A');
  const reference = `${dupeRefId ?? ''}|${sent}`;
  keepReference(purchase, reference);
  const result = await request(`${appVersion}.${buildNumber}|${reference}`);
  grow(sent);
  const failure = result.getFailure();
  const wasTried = Boolean(dupeRefId?.includes('-A'));
  const isRepeat = wasTried && failure?.statusCode === 409;
  const isRefused = failure !== undefined && !isAnswerLost(failure) && !chargesInDoubt[purchase];
  if (isRefused) keepReference(purchase, undefined);
  return { result, isRepeat, isRefused };
}

/** The charge has worked: the next one is another. */
export function settleCharge(purchase: string) {
  const { confirmedPurchase } = ServiceContext.getState();
  keepReference(purchase, undefined);
  if (confirmedPurchase === purchase) ServiceContext.setState({ confirmedPurchase: PAID });
}

/** Settles a charge that got no clear answer as soon as a later reload shows that it has worked. */
export function settleLater(purchase: string, isDone: () => boolean) {
  const isOpen = () => ServiceContext.getState().chargesInDoubt[purchase] !== undefined;
  if (!isOpen()) return; // the customer has signed out
  const stop = ServiceContext.subscribe(() => {
    if (isOpen() && !isDone()) return;
    stop();
    if (isOpen()) settleCharge(purchase);
  });
}
