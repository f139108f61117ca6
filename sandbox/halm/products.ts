import type { ProductRecord } from '../../src/models/Product';
import type { Customer } from '../world/Customer';
import { findCampaign } from '../world/campaigns';
import { catalogueFor, findProduct, isPlan } from '../world/catalogue';
import { priceOf } from '../world/price';
import { Refusal } from '../world/Refusal';
import { type Ask, get, type Route } from './route';

/** The plan that came with a SIM from a shop, or that an upgrade replaces. */
function findPaidPlan({ simChannel, simProductId, planUpgrade }: Ask['query'], customer?: Customer) {
  if (simChannel === 'RETAIL') return findProduct(simProductId);
  return planUpgrade === 'true' ? customer?.serviceProducts.find(isPlan) : undefined;
}

export const products: Route[] = [
  get('products', { isOpen: true, query: ['event', 'type'] }, ({ query }) => ({
    items: catalogueFor(query.event).filter(({ type }) => !query.type || type === query.type),
  })),
  get(
    'campaigns',
    { isOpen: true, query: ['code', 'event', 'simChannel', 'productId', 'ignoreSimCheck'] },
    ({ world, query }) => {
      if (!query.code) throw new Refusal(400, 'No code');
      return findCampaign(world, query.code, query.ignoreSimCheck === 'true' ? undefined : query.simChannel);
    },
  ),
  get(
    'payment/total',
    {
      isOpen: true,
      query: ['products', 'code', 'event', 'simType', 'simChannel', 'simProductId', 'planUpgrade', 'svcId'],
    },
    ({ world, query, token }) => {
      const chosen = (query.products ?? '').split(',').filter(Boolean).map(findProduct);
      if (!chosen.length) throw new Refusal(400, 'No products');
      if (chosen.includes(undefined)) throw new Refusal(500, 'Unknown product');
      const campaign = query.code ? findCampaign(world, query.code, query.simChannel) : undefined;
      const customer = token ? world.signedIn(token) : undefined;
      return priceOf(chosen as ProductRecord[], {
        campaign,
        wallet: customer?.service?.walletBalance,
        paid: findPaidPlan(query, customer),
      });
    },
  ),
];
