import type { CampaignRecord } from '../../src/models/Campaign';
import type { PlanSummaryRecord } from '../../src/models/PlanSummary';
import type { ProductRecord } from '../../src/models/Product';
import { cents, dollars, type Item, total } from './money';

const discounts: Partial<Record<string, (price: number, value: number) => number>> = {
  DOLLARS: (price, value) => Math.max(0, price - Math.abs(value)),
  PERCENTAGE: (price, value) => price * (1 - Math.abs(value) / 100),
};

type Terms = {
  campaign?: CampaignRecord;
  /** What is in the wallet. */
  wallet?: number;
  /** The plan that was paid for already: with a SIM from a shop, or before an upgrade. */
  paid?: ProductRecord;
  /** Add-ons that renew with the selection. */
  staying?: ProductRecord[];
};

/** What a selection costs: the campaign takes its part off the plan, the wallet pays what it can. */
export function priceOf(
  products: ProductRecord[],
  { campaign, wallet = 0, paid, staying = [] }: Terms = {},
): PlanSummaryRecord {
  const [benefit] = campaign?.benefits ?? [];
  const discount = discounts[benefit?.key ?? ''];
  const purchasedProducts = products.map((product) => {
    const price = product.price ?? 0;
    const isPlan = product.type === 'PLAN';
    return {
      id: product.id!,
      name: product.name!,
      type: product.type,
      price,
      discountedPrice: cents(discount && isPlan ? discount(price, Number(benefit.value)) : price),
      appUserData: product.appUserData,
      campaigns: discount && isPlan ? [campaign!] : [],
    };
  });
  const sum = (field: 'price' | 'discountedPrice') =>
    cents(purchasedProducts.reduce((total, product) => total + product[field], 0));
  const discountedAmount = cents(Math.max(0, sum('discountedPrice') - (paid?.price ?? 0)));
  // What is due today isn't what each month costs.
  const reason = campaign?.description ?? (paid && `${dollars(paid.price!)} is paid already.`);
  const eachMonth = staying.reduce((total, { price = 0 }) => total + price, sum('price'));
  const mainBalanceAmount = Math.min(wallet, discountedAmount);
  return {
    purchasedProducts,
    finalPayment: {
      originalAmount: sum('price'),
      discountedAmount,
      mainBalanceAmount,
      totalAmount: cents(discountedAmount - mainBalanceAmount),
      promotionalText: reason ? [reason, `Then ${dollars(eachMonth)} each month.`] : [],
      campaigns: campaign && !discount ? [campaign] : [],
    },
  };
}

/** What a payment for a selection consists of: what was paid already counts against it. */
export function linesOf(products: ProductRecord[], terms: Omit<Terms, 'wallet'>): Item[] {
  const { purchasedProducts, finalPayment } = priceOf(products, terms);
  const lines = purchasedProducts.map(({ name, discountedPrice }) => ({ name, price: discountedPrice }));
  const paid = cents(total(lines) - finalPayment.discountedAmount);
  return paid ? [...lines, { name: `Paid for your ${terms.paid?.name}`, price: -paid }] : lines;
}
