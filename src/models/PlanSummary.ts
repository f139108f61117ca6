import { Campaign, type CampaignRecord } from './Campaign';
import { PlanSummaryProduct, type PlanSummaryProductRecord } from './PlanSummaryProduct';

export type PlanSummaryRecord = {
  purchasedProducts: PlanSummaryProductRecord[];
  finalPayment: {
    originalAmount: number;
    discountedAmount: number;
    totalAmount: number;
    /** What the customer's wallet pays. */
    mainBalanceAmount: number;
    promotionalText?: string[];
    campaigns?: CampaignRecord[];
  };
};

/** What a selection of products costs. */
export class PlanSummary {
  private constructor(readonly responseData: PlanSummaryRecord) {}

  static Construct(record: PlanSummaryRecord) {
    return new PlanSummary(record);
  }

  static ConstructEmpty() {
    const finalPayment = { originalAmount: 0, discountedAmount: 0, mainBalanceAmount: 0, totalAmount: 0 };
    return new PlanSummary({ purchasedProducts: [], finalPayment });
  }

  get products() {
    return PlanSummaryProduct.ConstructList(this.responseData.purchasedProducts);
  }

  /** Those of the products first, then those of the whole. */
  get campaigns() {
    const { purchasedProducts, finalPayment } = this.responseData;
    return [...purchasedProducts, finalPayment].flatMap(({ campaigns }) => Campaign.ConstructList(campaigns ?? []));
  }

  get originalPrice() {
    return this.responseData.finalPayment.originalAmount;
  }

  get discountedPrice() {
    return this.responseData.finalPayment.discountedAmount;
  }

  get totalAmount() {
    return this.responseData.finalPayment.totalAmount;
  }

  get promotionalText() {
    return this.responseData.finalPayment.promotionalText ?? [];
  }

  get walletCreditsApplied() {
    return this.responseData.finalPayment.mainBalanceAmount;
  }
}
