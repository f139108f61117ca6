import type { CampaignRecord } from './Campaign';
import { ProductInfo, type ProductInfoRecord } from './ProductInfo';
import { ProductItem, type ProductItemRecord } from './ProductItem';
import { mapStringProductFamily, mapStringProductType, ProductFamilyEnum, ProductTypeEnum } from './productKinds';
import { UsageWallet, type UsageWalletRecord, UsageWalletTypeEnum } from './UsageWallet';

export type ProductRecord = {
  id?: number | string | null;
  productId?: number | string | null;
  name?: string;
  price?: number;
  discountedPrice?: number;
  discountPrice?: number;
  description?: string;
  type?: string;
  family?: string;
  planCode?: string;
  /** Tells a dearer plan from a cheaper one. */
  planGrade?: number;
  /** Renewed by the schedule. */
  isAtu?: boolean;
  validForDays?: number;
  /** Goes on in the next period. */
  productContinue?: boolean;
  isDataBank?: boolean;
  campaigns?: CampaignRecord[];
  wallets?: UsageWalletRecord[];
  appUserData?: {
    text?: string;
    textOverseas?: string;
    iconRef?: string;
    imageRef?: string;
    imageURL?: string;
    productInclusions?: ProductItemRecord[];
    extraInclusions?: string[];
    info?: ProductInfoRecord | null;
    productSummary?: {
      /** A number of GB, or "Unlimited". */
      dataInclusion?: string;
      dataInclusionText?: string;
      usageText?: ProductItemRecord[];
      dataSpeedDescription?: string;
    };
  };
};

/** What a customer can buy or has: a plan, an add-on, a booster or a delivery. */
export class Product {
  /** A list with a gap must fail its request, and not whatever would draw it. */
  protected constructor(readonly responseData: ProductRecord) {
    if (!responseData) throw new Error('The reply lacks a product');
  }

  static Construct(record: ProductRecord): Product {
    return new Product(record);
  }

  static ConstructList(records: ProductRecord[]): Product[] {
    return records.map((record) => new Product(record));
  }

  static ConstructEmpty(): Product {
    return new Product({ description: '', discountPrice: 0, id: null, name: '', price: 0, type: '' });
  }

  static IsPlan({ family, type }: Product) {
    return family === ProductFamilyEnum.CORE && type === ProductTypeEnum.PLAN;
  }

  static IsDataBank({ isDataBank }: Product) {
    return isDataBank;
  }

  /** No longer on offer. */
  static IsGrandfathered(offered: Product[], product: Product) {
    return !offered.some(({ id }) => id === product.id);
  }

  static IsAddOn({ type }: Product) {
    return type === ProductTypeEnum.ADDON;
  }

  static IsIDDAddon(product: Product) {
    return Product.IsAddOn(product) && product.family === ProductFamilyEnum.IDD;
  }

  static IsBooster({ type }: Product) {
    return type === ProductTypeEnum.BOOSTER;
  }

  static IsIntlRoamingBooster(product: Product) {
    return Product.IsBooster(product) && product.family === ProductFamilyEnum.ROAMING;
  }

  get id() {
    return this.responseData.id || this.responseData.productId || null;
  }

  get isAtu() {
    return Boolean(this.responseData.isAtu);
  }

  get name() {
    return this.responseData.name as string;
  }

  get price() {
    return this.responseData.price as number;
  }

  get type() {
    return mapStringProductType[this.rawType] ?? ProductTypeEnum.NONE;
  }

  /** The back end's word for the type. */
  get rawType() {
    return this.responseData.type || '';
  }

  get family() {
    return mapStringProductFamily[this.responseData.family ?? ''] ?? ProductFamilyEnum.NONE;
  }

  get planGrade() {
    return this.responseData.planGrade;
  }

  get validForDays() {
    return this.responseData.validForDays ?? 0;
  }

  get productContinue() {
    return Boolean(this.responseData.productContinue);
  }

  get isDataBank() {
    return Boolean(this.responseData.isDataBank);
  }

  get appUserData() {
    return this.responseData.appUserData;
  }

  get text() {
    return this.appUserData?.text || '';
  }

  get textOverseas() {
    return this.appUserData?.textOverseas || '';
  }

  get iconRef() {
    return this.appUserData?.iconRef || '';
  }

  get imageRef() {
    return this.appUserData?.imageRef || null;
  }

  get imageURL() {
    return this.appUserData?.imageURL || null;
  }

  get items() {
    return ProductItem.ConstructList(this.appUserData?.productInclusions ?? []);
  }

  get extraInclusions() {
    return this.appUserData?.extraInclusions || [];
  }

  get hasInfo() {
    return Boolean(this.appUserData?.info);
  }

  get info() {
    const info = this.appUserData?.info;
    return info ? ProductInfo.Construct(info) : null;
  }

  get dataInclusion() {
    return this.appUserData?.productSummary?.dataInclusion || 0;
  }

  get dataInclusionText() {
    return this.appUserData?.productSummary?.dataInclusionText || '';
  }

  get isUnlimited() {
    return String(this.dataInclusion).toLowerCase() === 'unlimited';
  }

  /** The allowances, data first. */
  get usageData() {
    return UsageWallet.ConstructList(this.responseData.wallets ?? []).sort((a, b) => a.order - b.order);
  }

  usageAllowanceRemaining(kind: `${UsageWalletTypeEnum}`) {
    return this.usageData.find(({ walletType }) => walletType === kind)?.data ?? 0;
  }

  get expiry() {
    return this.usageData[0]?.expiry ?? null;
  }

  get hasExpiry() {
    return this.usageData.length > 0;
  }

  get dataWallet() {
    const wallet = this.responseData.wallets?.find(({ walletType, unlimited }) => walletType === 'DATA' && !unlimited);
    return wallet ? UsageWallet.Construct(wallet) : null;
  }

  private sumOfData(amount: 'allowanceRemaining' | 'allowanceTotal') {
    return this.usageData
      .filter(({ walletType, expiry }) => walletType === UsageWalletTypeEnum.DATA && expiry.toMillis() > Date.now())
      .reduce((sum, wallet) => sum + (Number(wallet[amount]) || 0), 0);
  }

  /** Kilobytes that have not expired. */
  get dataBankBalance() {
    return this.sumOfData('allowanceRemaining');
  }

  get dataBankBalanceTotal() {
    return this.sumOfData('allowanceTotal');
  }
}
