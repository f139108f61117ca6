import { formatPrice } from '../../../models/formatters/money';
import { Product } from '../../../models/SDKModels';

/**
 * Cancelling a plan change restores the plan alone. Add-ons stay as the change left them: the text names those that renew.
 */
export function addOnsText(scheduled: Product[], current: Product[]) {
  const renewing = scheduled.filter(Product.IsAddOn);
  if (renewing.length) {
    const names = renewing.map(({ name, price }) => `${name} (${formatPrice(price)}/mth)`).join(' and ');
    return `\n\nIt will renew with <b>${names}</b>.`;
  }
  return current.some((product) => !product.isDataBank) ? '\n\nIt will renew without your add-ons.' : '';
}
