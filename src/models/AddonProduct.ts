/*
 * Makes Product's factories build addons and gives them an icon of their own to fall back on.
 */
import { Product, type ProductRecord } from './Product';

/** An extra that comes with a plan. */
export class AddonProduct extends Product {
  static override Construct(record: ProductRecord) {
    return new AddonProduct(record);
  }

  static override ConstructList(records: ProductRecord[]) {
    // Construct can be passed unbound because it names the class and doesn't use "this".
    return records.map(AddonProduct.Construct);
  }

  override get iconRef() {
    // An empty iconRef falls back too, not just a missing one.
    return this.appUserData?.iconRef || 'tarvel';
  }
}
