import { currentClient } from '../../../client/currentClient';
import { isAnswerLost } from '../../../client/fateOf';
import { Product } from '../../../models/SDKModels';
import { ServiceContext } from '../../../stores/service/ServiceContext';

export type RenewalChange = { productsToSchedule: Product[]; productsToUnschedule: Product[] };

export type Ending =
  | { kind: 'changed' }
  /** The old renewal stands, but for add-ons that the back end didn't take back. */
  | { kind: 'as before'; lost: Product[] }
  /** The plan may not renew at all. */
  | { kind: 'broken' };

const isIn =
  (products: Product[]) =>
  ({ id }: Product) =>
    products.some((other) => other.id === id);

/** What renews now, straight from the back end; null when it can't be read. */
async function readRenewal() {
  const result = await currentClient().getATUSchedule();
  return result.isOk() ? result.getSuccess().items.map(({ product }) => product) : null;
}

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
 * put back. What it gives can be called again after a broken ending, and then only looks and mends.
 */
export function makeRenewalChange({ productsToSchedule, productsToUnschedule }: RenewalChange) {
  const { atuSchedule } = ServiceContext.getState();
  let isSent = false;
  let mayHaveChanged = false;

  async function send() {
    const entries = atuSchedule.items.filter(({ product }) => isIn(productsToUnschedule)(product));
    const removal = await currentClient().removeFromATUSchedule(entries.map(({ id }) => id));
    mayHaveChanged = removal.isOk() || isAnswerLost(removal.getFailure());
    if (!removal.isOk()) return false;
    const ids = productsToSchedule.map(({ id }) => id);
    return (await currentClient().scheduleProducts(ids, true)).isOk();
  }

  const isChanged = (renewal: Product[]) => {
    const isGone = (product: Product) => isIn(productsToSchedule)(product) || !isIn(renewal)(product);
    return productsToSchedule.every(isIn(renewal)) && productsToUnschedule.every(isGone);
  };

  async function mend(): Promise<Ending> {
    const renewal = await readRenewal();
    if (!renewal) return mayHaveChanged ? { kind: 'broken' } : { kind: 'as before', lost: [] };
    if (isChanged(renewal)) return { kind: 'changed' };
    const missing = productsToUnschedule.filter((product) => !isIn(renewal)(product));
    if (!missing.length) return { kind: 'as before', lost: [] };
    await putBack(missing);
    const mended = await readRenewal();
    const lost = missing.filter((product) => !mended?.some(({ id }) => id === product.id));
    return !mended || lost.some(Product.IsPlan) ? { kind: 'broken' } : { kind: 'as before', lost };
  }

  return async (): Promise<Ending> => {
    const isFirst = !isSent;
    isSent = true;
    return isFirst && (await send()) ? { kind: 'changed' } : mend();
  };
}
