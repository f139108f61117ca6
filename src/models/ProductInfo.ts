/** Something that an information panel offers to do. */
export type InfoActionRecord = { label?: string; type: string; value: any; showCloseButton?: boolean };

export type ProductInfoRecord = {
  theme?: string;
  iconRef?: string;
  title?: string;
  text?: string;
  actions?: InfoActionRecord[] | null;
  primaryButton?: string;
  secondaryButton?: string;
  secondaryAction?: { type: string; value: any } | null;
};

/** What the information panel of a product shows. */
export class ProductInfo {
  private constructor(readonly responseData: ProductInfoRecord) {}

  static Construct(record: ProductInfoRecord) {
    return new ProductInfo(record);
  }

  get theme() {
    return this.responseData.theme;
  }

  get iconRef() {
    return this.responseData.iconRef;
  }

  get title() {
    return this.responseData.title;
  }

  get text() {
    return this.responseData.text;
  }

  get actions() {
    return this.responseData.actions?.map(({ label, type, value }) => ({ label, type, value })) ?? null;
  }

  get primaryButton() {
    return this.responseData.primaryButton;
  }

  get secondaryButton() {
    return this.responseData.secondaryButton;
  }

  get secondaryAction() {
    const { secondaryAction } = this.responseData;
    return secondaryAction ? { type: secondaryAction.type, value: secondaryAction.value } : null;
  }
}
