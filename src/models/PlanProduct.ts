import { Product, type ProductRecord } from './Product';
import { ProductItem } from './ProductItem';

/** A subscription. */
export class PlanProduct extends Product {
  static override Construct(record: ProductRecord) {
    return new PlanProduct(record);
  }

  static override ConstructEmpty() {
    return new PlanProduct({
      discountPrice: 0,
      price: 0,
      description: '',
      id: '',
      name: '',
      type: '',
      appUserData: { productInclusions: [] },
    });
  }

  get usageTexts() {
    return ProductItem.ConstructList(this.appUserData?.productSummary?.usageText ?? []);
  }
}
