import { AddonProduct } from './AddonProduct';
import { BoosterProduct } from './BoosterProduct';
import { DeliveryProduct } from './DeliveryProduct';
import { PlanProduct } from './PlanProduct';
import type { Product } from './Product';
import { ProductTypeEnum } from './productKinds';

export const ProductGrouper = {
  /** Sorts a catalogue by kind, each kind in the catalogue's order. Unknown kinds are left out. */
  GroupByType(products: Product[]) {
    const records = (kind: ProductTypeEnum) =>
      products.filter(({ type }) => type === kind).map(({ responseData }) => responseData);
    return {
      planProducts: records(ProductTypeEnum.PLAN).map(PlanProduct.Construct),
      addonProducts: records(ProductTypeEnum.ADDON).map(AddonProduct.Construct),
      boosterProducts: records(ProductTypeEnum.BOOSTER).map(BoosterProduct.Construct),
      deliveryProducts: records(ProductTypeEnum.DELIVERY).map(DeliveryProduct.Construct),
    };
  },
};
