import type { Client } from '../../../client/Client';
import { currentClient } from '../../../client/currentClient';
import { mayHaveWorked } from '../../../client/failureKinds';
import { type ATUSchedule, Product, Success } from '../../../models/SDKModels';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import { isIn, without } from './renewalChoice';

export type RenewalChange = { productsToSchedule: Product[]; productsToUnschedule: Product[] };

export type Ending =
  | { kind: 'changed' }
  /** The old renewal stands, except for add-ons that couldn't be put back. */
  | { kind: 'as before'; lost: Product[] }
  /** Unknown yet: reading failed, or an unanswered request may still be carried out. Check again. */
  | { kind: 'open' };

type Items = ATUSchedule['items'];

/** What renews now, straight from the back end; null when it can't be read. */
const readRenewal = async (client: Client) => (await client.getATUSchedule()).getSuccess()?.items ?? null;

const productsOf = (items: Items) => items.map(({ product }) => product);

const remove = async (client: Client, items: Items) =>
  items.length ? client.removeFromATUSchedule(items.map(({ id }) => id)) : Success();

/**
 * Changes what renews, by two requests: one removes add-ons, the other replaces the plan. So there is always a plan, even
 * if the app is closed in between. If one fails, the add-ons are put back. The returned function can be called again after
 * an unknown outcome: it then only reads and repairs.
 */
export function makeRenewalChange({ productsToSchedule, productsToUnschedule }: RenewalChange) {
  const { atuSchedule } = ServiceContext.getState();
  const dropped = productsToUnschedule.filter((product) => !Product.IsPlan(product));
  const droppedIn = (items: Items) => items.filter(({ product }) => isIn(dropped)(product));
  let isSent = false;
  /** The unanswered request, until a read shows that it was carried out. */
  let unanswered: 'removal' | 'addition' | null = null;

  async function send(client: Client): Promise<Ending> {
    const removal = await remove(client, droppedIn(atuSchedule.items));
    if (!removal.isOk()) {
      if (!mayHaveWorked(removal.getFailure())) return { kind: 'as before', lost: [] };
      unanswered = 'removal';
      return mend(client);
    }
    // Without `isChangePlan`: with it, a back end may keep the old plan beside the new one, and both would renew.
    const addition = await client.scheduleProducts(productsToSchedule.map(({ id }) => id));
    if (addition.isOk()) return { kind: 'changed' };
    if (mayHaveWorked(addition.getFailure())) unanswered = 'addition';
    return mend(client);
  }

  async function mend(client: Client): Promise<Ending> {
    const items = await readRenewal(client);
    if (!items) return { kind: 'open' };
    const renewal = productsOf(items);
    if (productsToSchedule.every(isIn(renewal))) {
      // The change may have come late, on top of what was put back.
      return { kind: (await remove(client, droppedIn(items))).isOk() ? 'changed' : 'open' };
    }
    const missing = without(dropped, renewal);
    if (missing.length && unanswered === 'removal') unanswered = null;
    // Each by itself: one that is no longer sold may be refused.
    for (const { id } of missing) await client.scheduleProducts([id]);
    const mended = missing.length ? await readRenewal(client) : items;
    if (!mended || unanswered) return { kind: 'open' };
    return { kind: 'as before', lost: without(missing, productsOf(mended)) };
  }

  return () => {
    const next = isSent ? mend : send;
    isSent = true;
    return next(currentClient());
  };
}
