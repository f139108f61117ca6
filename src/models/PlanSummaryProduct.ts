import type { CampaignRecord } from './Campaign';
import type { ProductRecord } from './Product';
import { mapStringProductType, ProductTypeEnum } from './productKinds';

export type PlanSummaryProductRecord = {
  id: number | string;
  name: string;
  type?: string;
  price: number;
  discountedPrice: number;
  appUserData?: ProductRecord['appUserData'];
  campaigns?: CampaignRecord[];
};

/** One priced line of a selection. */
export class PlanSummaryProduct {
  private constructor(readonly responseData: PlanSummaryProductRecord) {}

  static Construct(record: PlanSummaryProductRecord) {
    return new PlanSummaryProduct(record);
  }

  static ConstructList(records: PlanSummaryProductRecord[]) {
    return records.map(PlanSummaryProduct.Construct);
  }

  get id() {
    return this.responseData.id;
  }

  get name() {
    return this.responseData.name;
  }

  get type() {
    return this.responseData.type;
  }

  get iconRef() {
    const isDelivery = mapStringProductType[this.type ?? ''] === ProductTypeEnum.DELIVERY;
    return this.responseData.appUserData?.iconRef || (isDelivery ? 'mail' : 'tarvel');
  }

  get originalPrice() {
    return this.responseData.price;
  }

  get discountedPrice() {
    return this.responseData.discountedPrice;
  }
}
