import { findCampaign } from '../world/campaigns';
import { catalogueFor, findProduct } from '../world/catalogue';
import { priceOf } from '../world/price';
import { Refusal } from '../world/Refusal';
import { get, type Route } from './route';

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
      const wallet = token ? (world.signedIn(token).service?.walletBalance ?? 0) : 0;
      const summary = priceOf(chosen as NonNullable<(typeof chosen)[0]>[], campaign, wallet);
      return query.simChannel === 'RETAIL' ? withRetailCredit(summary, query.simProductId) : summary;
    },
  ),
];

/** A SIM from a shop was paid for there: the customer pays what the chosen plan costs more. */
function withRetailCredit(summary: ReturnType<typeof priceOf>, simProductId?: string) {
  const credit = findProduct(simProductId)?.price ?? 0;
  const { finalPayment } = summary;
  const totalAmount = Math.max(0, finalPayment.totalAmount - credit);
  return { ...summary, finalPayment: { ...finalPayment, totalAmount, discountedAmount: totalAmount } };
}
