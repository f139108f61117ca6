/**
 * Numbers the types and families of products and turns the back end's words into them. Three
 * delivery words share one type, and NONE is never a result: a word without an entry gives
 * undefined, which callers must handle.
 */
export enum ProductTypeEnum {
  NONE = 0,
  PLAN = 1,
  ADDON = 2,
  BOOSTER = 3,
  DELIVERY = 4,
}

export enum ProductFamilyEnum {
  NONE = 0,
  CORE = 1,
  /** International calls from Australia. */
  IDD = 2,
  ROAMING = 3,
  DATA = 4,
}

/** From the back end's words. */
export const mapStringProductType: Partial<Record<string, ProductTypeEnum>> = {
  PLAN: ProductTypeEnum.PLAN,
  ADDON: ProductTypeEnum.ADDON,
  BOOSTER: ProductTypeEnum.BOOSTER,
  STANDARD_DELIVERY: ProductTypeEnum.DELIVERY,
  EXPRESS_DELIVERY: ProductTypeEnum.DELIVERY,
  REGISTERED_DELIVERY: ProductTypeEnum.DELIVERY,
};

export const mapStringProductFamily: Partial<Record<string, ProductFamilyEnum>> = {
  CORE: ProductFamilyEnum.CORE,
  IDD: ProductFamilyEnum.IDD,
  ROAMING: ProductFamilyEnum.ROAMING,
  DATA: ProductFamilyEnum.DATA,
};
