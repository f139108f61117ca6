/*
 * Builds boosters from product records; both factories name this class, so a list holds
 * `BoosterProduct` instances, not plain add-ons.
 */
import { AddonProduct } from './AddonProduct';
import type { ProductRecord } from './Product';

/** An extra that is used up. */
export class BoosterProduct extends AddonProduct {
  static override Construct(record: ProductRecord) {
    return new BoosterProduct(record);
  }

  static override ConstructList(records: ProductRecord[]) {
    return records.map(BoosterProduct.Construct);
  }
}
