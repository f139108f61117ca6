import { ProductInfo, type ProductInfoRecord } from './ProductInfo';

export type ProductItemRecord = {
  order?: number | string;
  iconRef?: string;
  label?: string;
  info?: ProductInfoRecord | null;
};

/** One line of what a product includes. */
export class ProductItem {
  private constructor(readonly responseData: ProductItemRecord) {}

  static Construct(record: ProductItemRecord) {
    return new ProductItem(record);
  }

  static ConstructList(records: ProductItemRecord[]) {
    return records.map(ProductItem.Construct);
  }

  static ConstructFromAddon({ iconRef, info, name }: { iconRef: string; info: ProductInfo | null; name: string }) {
    return new ProductItem({ iconRef, info: info?.responseData, label: name, order: '' });
  }

  get order() {
    return Number.parseInt(String(this.responseData.order), 10);
  }

  get iconRef() {
    return this.responseData.iconRef || 'tarvel';
  }

  get label() {
    return this.responseData.label;
  }

  get hasInfo() {
    return Boolean(this.responseData.info);
  }

  get info() {
    const { info } = this.responseData;
    return info ? ProductInfo.Construct(info) : null;
  }
}
