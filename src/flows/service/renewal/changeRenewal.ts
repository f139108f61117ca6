import { currentClient } from '../../../client/currentClient';
import { isAnswerLost } from '../../../client/failureKinds';
import { type ATUSchedule, Product } from '../../../models/SDKModels';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import { isIn, without } from './renewalChoice';

export type RenewalChange = { productsToSchedule: Product[]; productsToUnschedule: Product[] };

export type Ending =
  | { kind: 'changed' }
  /** The old renewal stands, but for add-ons that the back end didn't take back. */
  | { kind: 'as before'; lost: Product[] }
  /** The same for now, but a request without an answer may still be carried out: it takes a second look. */
  | { kind: 'open' }
  /** The plan may not renew at all. */
  | { kind: 'broken' };

/** What renews now, straight from the back end; null when it can't be read. */
const readRenewal = async () => (await currentClient().getATUSchedule()).getSuccess()?.items ?? null;

const remove = (items: ATUSchedule['items']) => currentClient().removeFromATUSchedule(items.map(({ id }) => id));

/** Each by itself, the plan first: an add-on that is no longer sold may be refused. */
async function putBack(products: Product[]) {
  const { myPlan } = ServiceContext.getState();
  const plansFirst = [...products.filter(Product.IsPlan), ...products.filter((product) => !Product.IsPlan(product))];
  for (const product of plansFirst) {
    const isChangePlan = Product.IsPlan(product) && product.id !== myPlan.id;
    await currentClient().scheduleProducts([product.id], isChangePlan);
  }
}

/**
 * Changes what renews. That takes two requests, and between them the customer has no renewal: if one fails, the old one is
 * put back. What it gives can be called again after an open or broken ending, and then only looks and mends.
 */
export function makeRenewalChange({ productsToSchedule, productsToUnschedule }: RenewalChange) {
  const { atuSchedule } = ServiceContext.getState();
  let isSent = false;
  /** Whether the last request got no answer. */
  let isOpen = false;
  let mayHaveChanged = false;

  async function send() {
    const removal = await remove(atuSchedule.items.filter(({ product }) => isIn(productsToUnschedule)(product)));
    isOpen = !removal.isOk() && isAnswerLost(removal.getFailure());
    mayHaveChanged = removal.isOk() || isOpen;
    if (!removal.isOk()) return false;
    const ids = productsToSchedule.map(({ id }) => id);
    const addition = await currentClient().scheduleProducts(ids, true);
    isOpen = !addition.isOk() && isAnswerLost(addition.getFailure());
    return addition.isOk();
  }

  async function mend(): Promise<Ending> {
    const items = await readRenewal();
    if (!items) return mayHaveChanged ? { kind: 'broken' } : { kind: 'as before', lost: [] };
    const renewal = items.map(({ product }) => product);
    const hasNew = productsToSchedule.every(isIn(renewal));
    const old = items.filter(({ product }) => isIn(without(productsToUnschedule, productsToSchedule))(product));
    if (hasNew && !old.length) return { kind: 'changed' };
    const missing = without(productsToUnschedule, renewal);
    if (!missing.length) return { kind: 'as before', lost: [] };
    // The change has come late, on top of what was put back.
    if (hasNew) return { kind: (await remove(old)).isOk() ? 'changed' : 'broken' };
    await putBack(missing);
    const mended = (await readRenewal())?.map(({ product }) => product);
    const lost = without(missing, mended ?? []);
    return !mended || lost.some(Product.IsPlan) ? { kind: 'broken' } : { kind: 'as before', lost };
  }

  return async (): Promise<Ending> => {
    const isFirst = !isSent;
    isSent = true;
    if (isFirst && (await send())) return { kind: 'changed' };
    const ending = await mend();
    return isFirst && isOpen && ending.kind === 'as before' ? { kind: 'open' } : ending;
  };
}
