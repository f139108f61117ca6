/*
 * Works out values that follow from an order: its delivery, its shop promotion and what the pages
 * show. The functions change nothing in the store. BuyContext calls deriveFromOrder for its
 * derived state, and the automatic updates use deliveryFor and isChosen to decide what to correct.
 */
import { SIMChannelEnum, SIMTypeEnum } from '../../base/AppEnums';
import { memoizeLast } from '../../base/memoizeLast';
import { type DeliveryProduct, type OnboardingDetails, PaymentMethod, type Product } from '../../models/SDKModels';

export type RetailPromo = { detail?: string; message?: string };
export type RetailPromoText = Record<
  'retailPromo20gb' | 'retailPromo50gb' | 'retailPromoUnlimited',
  RetailPromo | null
>;

/** Only a physical SIM that we post needs a delivery; the first option is the default. */
export const deliveryFor = (simType: string, simChannel: string, deliveryProducts: DeliveryProduct[]) =>
  simType === SIMTypeEnum.PLASTIC && simChannel === SIMChannelEnum.NON_RETAIL ? (deliveryProducts[0] ?? null) : null;

const retailPromoByPlan: Partial<Record<string, keyof RetailPromoText>> = {
  TARVELa: 'retailPromoUnlimited',
  TARVELe: 'retailPromo50gb',
  TARVELd: 'retailPromo20gb',
};

/** What a shop promises with the SIM of this plan. */
export function retailPromoFor({ responseData: { planCode } }: Product, texts: RetailPromoText) {
  // A plan without a code, or with one not listed above, gets null.
  const promo = retailPromoByPlan[planCode ?? ''];
  return promo ? texts[promo] : null;
}

/**
 * The empty order's plan has a null id; an id of 0 would count as chosen.
 */
export const isChosen = ({ id }: Product) => id !== null;

/** What the pages read of the order in progress. */
export const deriveFromOrder = memoizeLast((order: OnboardingDetails, products: Product[], texts: RetailPromoText) => {
  const { plan, plans, selectedProducts, promoCode, simType, simChannel, creditCardDetails } = order;
  const { simProductId } = order.retailSimDetails;
  // Undefined without a matching plan; retailCanUpgrade then compares with 0. With a SIM worth 40,
  // a plan at 64.9 makes an upgrade possible and one at 25 doesn't.
  const retailSimPrice = plans.find(({ id }) => id === simProductId)?.price;
  return {
    plan,
    selectedProducts,
    promoCode,
    simType,
    simChannel,
    simProductId,
    retailSimPrice,
    retailCanUpgrade: plans.some(({ price }) => price > (retailSimPrice ?? 0)),
    activeRetailPromo: retailPromoFor(plan, texts),
    displayedProducts: products.filter(({ id }) => !selectedProducts.some((selected) => selected.id === id)),
    paymentMethod: PaymentMethod.Construct({
      mask: creditCardDetails.last4Digits,
      expiry: creditCardDetails.expiry,
      cc_type: '',
      name: '',
    }),
  };
});
