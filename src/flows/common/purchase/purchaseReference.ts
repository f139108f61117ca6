import { DateTime } from 'luxon';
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

/** Sends a request with the reference. `isRepeat`: the back end says that an earlier try has worked. */
export async function sendWithReference(request: (reference: string) => Promise<Result<unknown, ErrorResponse>>) {
  const { dupeRefId } = ServiceContext.getState();
  const sent = step('A');
  const result = await request(`${appVersion}.${buildNumber}|${dupeRefId ?? ''}|${sent}`);
  grow(sent);
  const wasTried = Boolean(dupeRefId?.includes('-A'));
  return { result, isRepeat: wasTried && result.getFailure()?.statusCode === 409 };
}

export function settleCharge(purchase: string) {
  const { chargesInDoubt, confirmedPurchase } = ServiceContext.getState();
  ServiceContext.setState({
    chargesInDoubt: { ...chargesInDoubt, [purchase]: undefined },
    confirmedPurchase: confirmedPurchase === purchase ? PAID : confirmedPurchase,
  });
}

/** Keeps the reference until a later reload shows that the charge has worked. */
export function leaveInDoubt(purchase: string, isDone: () => boolean) {
  const { dupeRefId, chargesInDoubt } = ServiceContext.getState();
  if (!dupeRefId) return;
  ServiceContext.setState({ chargesInDoubt: { ...chargesInDoubt, [purchase]: dupeRefId } });
  const stop = ServiceContext.subscribe(() => {
    const isOpen = ServiceContext.getState().chargesInDoubt[purchase] === dupeRefId;
    if (isOpen && !isDone()) return;
    stop();
    if (isOpen) settleCharge(purchase);
  });
}
