/*
 * Builds delivery options from product records, with an empty one standing for no choice yet.
 */
import { Product, type ProductRecord } from './Product';

/** A way of sending the SIM. */
export class DeliveryProduct extends Product {
  static override Construct(record: ProductRecord) {
    return new DeliveryProduct(record);
  }

  static override ConstructList(records: ProductRecord[]) {
    return records.map(DeliveryProduct.Construct);
  }

  static override ConstructEmpty() {
    return new DeliveryProduct({ discountPrice: 0, description: '', price: 0, id: null, name: '', type: '' });
  }

  override get id() {
    // Turns an empty id into null too; the sign-up request leaves out a delivery method without an
    // id.
    return this.responseData.id || null;
  }

  get description() {
    return this.responseData.description;
  }
}
