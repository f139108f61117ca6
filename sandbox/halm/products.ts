/*
 * Tells the app what can be bought, what a code brings and what a choice costs. The routes are
 * open, but a token brings in the customer, whose plan, schedule and wallet then count.
 * `payment/total` gathers the products, the campaign and the plan already paid, and leaves the
 * reckoning to `priceOf`.
 */
import type { ProductRecord } from '../../src/models/Product';
import type { Customer } from '../world/Customer';
import { findCampaign, findCredit } from '../world/campaigns';
import { catalogueFor, findProduct, isPlan } from '../world/catalogue';
import { priceOf } from '../world/price';
import { Refusal } from '../world/Refusal';
import { type Ask, get, type Route } from './route';

/** The plan that came with a SIM from a shop, or that an upgrade replaces. */
function findPaidPlan({ simChannel, simProductId, planUpgrade }: Ask['query'], customer?: Customer) {
  // A shop SIM goes first: with `RETAIL`, `planUpgrade` isn't looked at.
  if (simChannel === 'RETAIL') return findProduct(simProductId);
  // Query values are text, so the comparison is with 'true'; a plain truth test would take 'false'
  // for yes.
  return planUpgrade === 'true' ? customer?.serviceProducts.find(isPlan) : undefined;
}

/** An upgrade leaves the add-ons that renew. */
const findStayingAddOns = ({ planUpgrade }: Ask['query'], customer?: Customer) =>
  planUpgrade === 'true'
    ? customer?.schedule?.items.map(({ product }) => product).filter((product) => !isPlan(product))
    : [];

export const products: Route[] = [
  get('products', { isOpen: true, query: ['event', 'type'] }, ({ query }) => ({
    items: catalogueFor(query.event).filter(({ type }) => !query.type || type === query.type),
  })),
  get(
    'campaigns',
    { isOpen: true, query: ['code', 'event', 'simChannel', 'productId', 'ignoreSimCheck'] },
    ({ world, query, token }) => {
      if (!query.code) throw new Refusal(400, 'No code');
      const simChannel = query.ignoreSimCheck === 'true' ? undefined : query.simChannel;
      // Customers look up their own code to see what it brings a friend who buys.
      const customer = token && query.event !== 'BUY' ? world.signedIn(token) : undefined;
      // `findCredit` returns the credit too, but the reply holds the campaign alone, in line with
      // the other events.
      if (query.event === 'POST-ACTIVATION') return findCredit(world, query.code, customer).campaign;
      return findCampaign(world, query.code, simChannel, customer);
    },
  ),
  get(
    'payment/total',
    {
      isOpen: true,
      query: ['products', 'code', 'event', 'simType', 'simChannel', 'simProductId', 'planUpgrade', 'svcId'],
    },
    ({ world, query, token }) => {
      const customer = token ? world.signedIn(token) : undefined;
      // What renews may be sold no longer.
      const renewing = query.event === 'ATU' ? (customer?.schedule?.items ?? []) : [];
      // For a renewal, the product on the customer's schedule comes before the catalogue's. Ids in
      // the query are text, hence `String`.
      const find = (id: string) =>
        renewing.find(({ product }) => String(product.id) === id)?.product ?? findProduct(id);
      // `5,,7` gives two products; a missing or empty list gives none and is refused on the next
      // line.
      const chosen = (query.products ?? '').split(',').filter(Boolean).map(find);
      if (!chosen.length) throw new Refusal(400, 'No products');
      // One unknown id refuses the whole total. The cast below relies on this check.
      if (chosen.includes(undefined)) throw new Refusal(500, 'Unknown product');
      const campaign = query.code ? findCampaign(world, query.code, query.simChannel, customer) : undefined;
      // Without a customer, `wallet` is undefined. `staying` is an empty list unless this is an
      // upgrade.
      return priceOf(chosen as ProductRecord[], {
        campaign,
        wallet: customer?.service?.walletBalance,
        paid: findPaidPlan(query, customer),
        staying: findStayingAddOns(query, customer),
      });
    },
  ),
];
