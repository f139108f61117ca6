import { formatPrice } from '../../../models/formatters/money';
import { Product } from '../../../models/SDKModels';

/**
 * Only the plan comes back when its change is called off. Add-ons that were dropped with the change stay dropped, and those
 * that were added cost: the customer reads which ones renew.
 */
export function addOnsText(scheduled: Product[], current: Product[]) {
  const renewing = scheduled.filter(Product.IsAddOn);
  if (renewing.length) {
    const names = renewing.map(({ name, price }) => `${name} (${formatPrice(price)}/mth)`).join(' and ');
    return `\n\nIt will renew with <b>${names}</b>.`;
  }
  return current.some((product) => !product.isDataBank) ? '\n\nIt will renew without your add-ons.' : '';
}
