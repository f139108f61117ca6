/** Something that an information panel offers to do: to open a legal text, a web page or a list. */
export type InfoAction = {
  /** "legal", "url" or "list". An action of another type never runs. */
  type: string;
  label?: string;
  value?: {
    /** The key of the legal text, the web address, or the list's title. */
    title?: string | null;
    text?: string | null;
    items?: string[] | null;
  } | null;
  /** The list then has a close control in place of a back control. */
  showCloseButton?: boolean;
};

export type ProductInfoRecord = {
  theme?: string;
  iconRef?: string;
  title?: string;
  text?: string;
  actions?: InfoAction[] | null;
  primaryButton?: string;
  secondaryButton?: string;
  secondaryAction?: InfoAction | null;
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
