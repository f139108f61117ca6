import { PlanSummary, Product } from '../../../models/SDKModels';
import type { ServiceState } from '../purchase/PurchasePage';

/** What the customer did to the add-ons. Whatever renews already stays unless it is removed, even if it loads late. */
export type Choice = { removed: Product['id'][]; added: Product[] };

export const untouched: Choice = { removed: [], added: [] };

export const isIn =
  (products: Product[]) =>
  ({ id }: Product) =>
    products.some((product) => product.id === id);
export const without = (products: Product[], others: Product[]) => products.filter((product) => !isIn(others)(product));

export const add = ({ removed, added }: Choice, product: Product): Choice => ({
  removed: removed.filter((id) => id !== product.id),
  added: [...added, product],
});

export const remove = ({ removed, added }: Choice, product: Product): Choice => ({
  removed: [...removed, product.id],
  added: without(added, [product]),
});

type Known = Pick<ServiceState, 'scheduledProducts' | 'availableProducts' | 'availableDataPackAddon'>;

/** What another plan's renewal brings, and what changes for it. Add-ons that are no longer sold don't go with a new plan. */
export function renewalWith(plan: Product, { removed, added }: Choice, known: Known) {
  const { scheduledProducts, availableProducts, availableDataPackAddon: dataPack } = known;
  const kept = scheduledProducts.filter(
    (product) =>
      !Product.IsPlan(product) && !Product.IsGrandfathered(availableProducts, product) && !removed.includes(product.id),
  );
  const addOns = [...kept, ...without(added, kept)];
  return {
    addOns,
    // A data pack is bought once, not each month.
    offers: without(availableProducts.filter(Product.IsAddOn), [...addOns, dataPack]),
    productsToSchedule: [plan, ...without(addOns, scheduledProducts)],
    productsToUnschedule: without(scheduledProducts, addOns),
  };
}

/** What each month costs: the wallet's credit is spent once. */
export function monthly({ responseData: { finalPayment, purchasedProducts } }: PlanSummary) {
  const { discountedAmount } = finalPayment;
  return PlanSummary.Construct({
    purchasedProducts,
    finalPayment: { ...finalPayment, mainBalanceAmount: 0, totalAmount: discountedAmount },
  });
}
