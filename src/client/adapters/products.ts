import type { SIMChannelEnum, SIMTypeEnum } from '../../base/AppEnums';
import type { Campaign, PlanSummary, Product } from '../../models/SDKModels';
import type { Outcome } from '../Outcome';

/** Ids come and go as the back end sends them, and are compared strictly. */
export type ProductId = string | number;
/** "BUY": a new customer's order. "RECHARGE": a purchase or change on an active service. */
export type ProductsEvent = 'BUY' | 'RECHARGE';

export type ProductsOperations = {
  getProducts(event?: ProductsEvent): Outcome<Product[]>;
  getRechargeProducts(): Outcome<Product[]>;
  getDataDetails(event?: ProductsEvent): Outcome<unknown>;
  getPlanUpgradeTotal(products: ProductId, event?: ProductsEvent | ''): Outcome<PlanSummary>;
  getPlanSummary(
    productIds: ProductId[],
    campaign?: Campaign | null,
    event?: ProductsEvent,
    simType?: SIMTypeEnum | null,
    simChannel?: SIMChannelEnum | null,
    simProductId?: ProductId | null,
    planUpgrade?: boolean,
  ): Outcome<PlanSummary>;
  /** The price of what renews with the customer's plan. */
  getMyServicePurchaseSummary(productIds: ProductId[], svcId: string | number | null): Outcome<PlanSummary>;
};
