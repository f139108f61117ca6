import type { DateTime } from 'luxon';
import type { SWAPTypeEnum } from '../../base/AppEnums';
import type { UsagePeriod } from '../../models/makeUsagePeriods';
import type { ATUSchedule, PaymentMethod, Product, Service, UsageRecord, UsageTotal } from '../../models/SDKModels';
import type { UsageEvent, UsageType } from '../../models/UsageRecord';
import type { Outcome } from '../Outcome';
import type { BillingRecord } from '../records/makeBillingRecord';
import type { WalletHistoryRecord } from '../records/makeWalletHistoryRecord';
import type { NetworkServiceState } from '../records/NetworkServiceState';
import type { ProductId } from './products';

/** One page of a list, as the back end cuts it. `number` counts from 0; ask for the next one until `last`. */
export type PagedResult<Row> = {
  content: Row[];
  number: number;
  last: boolean;
  first: boolean;
  size: number;
  numberOfElements: number;
  totalElements: number;
  totalPages: number;
};

/** A day: a date-time, or the text "YYYY-MM-DD". */
export type Day = DateTime | string;
export type UsageQuery = {
  startDate: Day;
  endDate: Day;
  usageType: UsageType;
  usageEvent: UsageEvent;
  page: number;
};
export type PurchasedProduct = { productId: ProductId; isAtu: boolean };
export type ScheduleId = string | number;
/** When the state of the network services was last known, in whole seconds since 1970. */
export type NetworkTimestamp = { lastUpdatedTimestamp: number };

export type ServiceOperations = {
  getService(): Outcome<Service>;
  getServiceProducts(): Outcome<Product[]>;
  getATUSchedule(): Outcome<ATUSchedule>;
  getNextRechargeDate(): Outcome<DateTime>;
  getNextRechargeAmount(): Outcome<number>;
  getPaymentMethod(): Outcome<PaymentMethod>;
  /** Charges the customer. `dupeRefId` lets the back end recognise the same purchase sent twice. */
  purchaseProducts(
    products: PurchasedProduct[],
    campaignCode?: string | null,
    dupeRefId?: string | null,
    planUpgrade?: boolean,
  ): Outcome<true>;
  scheduleProducts(productIds: ProductId[], isChangePlan?: boolean, isPlanUpgrade?: boolean): Outcome<true>;
  /** Takes ids of schedule entries, not of products. */
  removeFromATUSchedule(scheduleIds: ScheduleId[]): Outcome<true>;
  pausePlan(): Outcome<true>;
  unpausePlan(): Outcome<true>;
  cancelService(): Outcome<true>;
  getUsageHistory(query: UsageQuery): Outcome<PagedResult<UsageRecord>>;
  /** The rows as the back end sends them, 100 a page. */
  getUsageHistoryAll(query: UsageQuery): Outcome<PagedResult<UsageRecord['responseData']>>;
  getUsagePeriods(query?: { page: number }): Outcome<PagedResult<UsagePeriod>>;
  getBillingPeriods(query?: { page: number }): Outcome<PagedResult<UsagePeriod>>;
  getUsageTotals(query: { startDate: DateTime; endDate: DateTime; usageType?: UsageType }): Outcome<UsageTotal[]>;
  payOutstandingBalance(dupeRefId?: string | null): Outcome<true>;
  changePaymentMethod(method: { nonce: string }): Outcome<true>;
  getLoyaltyPointsTotal(): Outcome<number>;
  getDonatedPoints(): Outcome<number>;
  /** The last three months unless told otherwise. */
  getBillingHistory(query?: {
    startDate?: DateTime;
    endDate?: DateTime;
    page?: number;
  }): Outcome<PagedResult<BillingRecord>>;
  getCallerIdStatus(): Outcome<boolean>;
  setCallerIdStatus(isEnabled: boolean): Outcome<true>;
  serviceApplyPromoCode(campaignCode: string): Outcome<true>;
  getWalletHistory(page: number): Outcome<PagedResult<WalletHistoryRecord>>;
  triggerSIMSwapEmail(journeyType?: SWAPTypeEnum | null): Outcome<true>;
  confirmSIMSwap(orderToken: string): Outcome<true>;
  verifySIMSwapToken(orderToken: string): Outcome<true>;
  performESIMSwap(): Outcome<true>;
  performSIMSwap(iccid: string): Outcome<true>;
  syncNetworkState(): Outcome<NetworkTimestamp>;
  getNetworkState(): Outcome<NetworkTimestamp & { services: NetworkServiceState[] }>;
  updateNetworkState(states: NetworkServiceState[]): Outcome<NetworkTimestamp>;
  getInvoiceFileRef(paymentId: string | number): Outcome<string>;
  donateData(donation: { dataToDonate: number }): Outcome<unknown>;
};
