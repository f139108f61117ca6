import { Actioner, keyDefs } from '../../base/Actioner';
import type { ProductRecord } from '../../models/Product';
import type { OnboardingDetails, PlanSummary, Product } from '../../models/SDKModels';

/** A product, or its line in a priced summary. */
export type ProductLine = { id: Product['id']; responseData: Pick<ProductRecord, 'id' | 'name' | 'price' | 'type'> };
type Cart = Pick<OnboardingDetails, 'plan' | 'selectedProducts' | 'promoCode'>;

/** The product as the analytics services take it; nothing when its record is incomplete. */
export function convertProduct({ responseData: { id, name, price, type } }: ProductLine) {
  return id && name && price && type ? { id, name, price, type } : undefined;
}

export const cartItem = (product: Product, category = product.rawType) => ({
  item_id: String(product.id),
  item_name: product.name,
  item_category: category,
  price: product.price,
  quantity: 1,
});

const cartItems = (plan: Product, others: Product[]) => [
  cartItem(plan, 'Main Product'),
  ...others.map((product) => cartItem(product)),
];

/** Tells the analytics services which plan the customer has settled on, and what goes with it. */
export function reportCart({ plan, selectedProducts, promoCode }: Cart) {
  const [planItem, ...others] = cartItems(plan, selectedProducts);
  Actioner.trigger(keyDefs.ADD_TO_CART, { items: [planItem] });
  Actioner.trigger(keyDefs.CHECKOUT, { coupon: promoCode?.id ? promoCode.code : '', items: [planItem, ...others] });
}

/** Tells the analytics, marketing and attribution services of an accepted order. */
export function reportOrder(order: OnboardingDetails, summary: PlanSummary, accountId: string | number) {
  const { plan, selectedProducts, promoCode, simChannel } = order;
  const account = String(accountId);
  const value = summary.discountedPrice;

  Actioner.trigger(keyDefs.BUY_SET_SIM_CHANNEL, { value: simChannel });
  Actioner.trigger(keyDefs.BUY_SET_ACCOUNT_ID, { value: accountId });
  Actioner.trigger(keyDefs.BUY_SUCCESS, {
    branchContentParams: {
      contentDescription: 'Purchase_CorePlan_App',
      contentMetadata: {
        price: value,
        productName: summary.products.map(({ name }) => name).join(','),
        customMetadata: { accountNumber: account, promoCode: promoCode?.code },
      },
    },
  });
  Actioner.trigger(keyDefs.PURCHASE, {
    coupon: promoCode?.code,
    currency: 'AUD',
    items: cartItems(plan, selectedProducts),
    transaction_id: account,
    value,
  });
}
