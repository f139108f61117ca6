import type { Client } from '../../../client/Client';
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
  /** The same for now, but a request without an answer may still be carried out: it takes another look. */
  | { kind: 'open' }
  /** The plan may not renew at all. */
  | { kind: 'broken' };

/** What renews now, straight from the back end; null when it can't be read. */
const readRenewal = async (client: Client) => (await client.getATUSchedule()).getSuccess()?.items ?? null;

const remove = (client: Client, items: ATUSchedule['items']) => client.removeFromATUSchedule(items.map(({ id }) => id));

/** Each by itself, the plan first: an add-on that is no longer sold may be refused. */
async function putBack(client: Client, products: Product[], myPlan: Product) {
  const plansFirst = [...products.filter(Product.IsPlan), ...products.filter((product) => !Product.IsPlan(product))];
  for (const product of plansFirst) {
    const isChangePlan = Product.IsPlan(product) && product.id !== myPlan.id;
    await client.scheduleProducts([product.id], isChangePlan);
  }
}

/**
 * Changes what renews. That takes two requests, and between them the customer has no renewal: if one fails, the old one is
 * put back. What it gives can be called again after an open or broken ending, and then only looks and mends.
 */
export function makeRenewalChange({ productsToSchedule, productsToUnschedule }: RenewalChange) {
  const { atuSchedule, myPlan } = ServiceContext.getState();
  let isSent = false;
  /** The request that got no answer, as long as nothing shows that it was carried out. */
  let open: 'removal' | 'addition' | null = null;
  let mayHaveChanged = false;

  async function send(client: Client) {
    const removal = await remove(
      client,
      atuSchedule.items.filter(({ product }) => isIn(productsToUnschedule)(product)),
    );
    if (!removal.isOk() && isAnswerLost(removal.getFailure())) open = 'removal';
    mayHaveChanged = removal.isOk() || open !== null;
    if (!removal.isOk()) return false;
    const ids = productsToSchedule.map(({ id }) => id);
    const addition = await client.scheduleProducts(ids, true);
    if (!addition.isOk() && isAnswerLost(addition.getFailure())) open = 'addition';
    return addition.isOk();
  }

  async function mend(client: Client): Promise<Ending> {
    const items = await readRenewal(client);
    if (!items) return mayHaveChanged ? { kind: 'broken' } : { kind: 'as before', lost: [] };
    const renewal = items.map(({ product }) => product);
    const hasNew = productsToSchedule.every(isIn(renewal));
    const old = items.filter(({ product }) => isIn(without(productsToUnschedule, productsToSchedule))(product));
    if (hasNew && !old.length) return { kind: 'changed' };
    const missing = without(productsToUnschedule, renewal);
    if (!missing.length) return { kind: 'as before', lost: [] };
    if (open === 'removal') open = null;
    // The change has come late, on top of what was put back.
    if (hasNew) return { kind: (await remove(client, old)).isOk() ? 'changed' : 'broken' };
    await putBack(client, missing, myPlan);
    const mended = (await readRenewal(client))?.map(({ product }) => product);
    const lost = without(missing, mended ?? []);
    return !mended || lost.some(Product.IsPlan) ? { kind: 'broken' } : { kind: 'as before', lost };
  }

  return async (): Promise<Ending> => {
    const client = currentClient();
    const isFirst = !isSent;
    isSent = true;
    if (isFirst && (await send(client))) return { kind: 'changed' };
    const ending = await mend(client);
    return open && ending.kind === 'as before' ? { kind: 'open' } : ending;
  };
}
