/*
 * Covers what a customer does with an active service: its schedule, payments, usage, loyalty
 * points, SIM swaps and network settings. Calls run in `attempt`; most reads go through `read`,
 * which unwraps the payload, and model constructors then shape the result. Paged lists keep their
 * page data while `withRows` converts the rows. Calls that charge or change the payment method
 * first collect fresh device data from the gateway. Where a missing record is a normal state,
 * `optionalPayload` or a `statusOf` function separates it from a failure.
 */
import { DateTime } from 'luxon';
import { AppConfig } from '../../base/AppConfig';
import type { SWAPTypeEnum } from '../../base/AppEnums';
import { parseDate } from '../../models/formatters/dates';
import {
  ATUSchedule,
  ErrorResponseFactory,
  ErrorResponseMapDefs,
  makeUsagePeriodsFromResponseContent,
  PaymentMethod,
  Product,
  Service,
  UsageRecord,
  UsageTotal,
} from '../../models/SDKModels';
import { type UsageEvent, UsageType } from '../../models/UsageRecord';
import type { HttpReply } from '../../native/http';
import { attempt, done, optionalPayload, payload } from '../attempt';
import { braintreeDataProvider } from '../braintree';
import { type Day, dayText, lastDayText } from '../dayText';
import type { HttpClient } from '../http';
import type { Outcome } from '../Outcome';
import { readDate } from '../readDate';
import { makeBillingRecord, type PaymentRow } from '../records/makeBillingRecord';
import { makeWalletHistoryRecord, type WalletRow } from '../records/makeWalletHistoryRecord';
import { NetworkServiceState } from '../records/NetworkServiceState';
import type { ProductId } from './products';

/** One page of a list, as the back end cuts it. `number` counts from 0; ask for the next one until `last`. */
export type PagedResult<Row> = {
  /**
   * The one member that `withRows` replaces. The counts below stay as the back end sent them.
   */
  content: Row[];
  number: number;
  last: boolean;
  first: boolean;
  size: number;
  /**
   * Rows on this page, which can be fewer than `size` at the end: five rows at size 2 come as 2, 2
   * and 1, with `totalElements` 5 and `totalPages` 3.
   */
  numberOfElements: number;
  totalElements: number;
  totalPages: number;
};

/**
 * Has no page size, because the method called decides it: the same query with the same `page`
 * covers different rows in `getUsageHistory` and `getUsageHistoryAll`.
 */
export type UsageQuery = {
  startDate: Day;
  endDate: Day;
  usageType: UsageType;
  usageEvent: UsageEvent;
  page: number;
};

/**
 * Both ends are points in time. Requests carry them as text, the start through `dayText` and the
 * end through `lastDayText`.
 */
type Period = { startDate: DateTime; endDate: DateTime };

/** Which page of the usage history a query asks for, and how long the pages are. */
const usageParams = ({ startDate, endDate, usageType, usageEvent, page }: UsageQuery, size: number) => ({
  startDate: dayText(startDate),
  endDate: lastDayText(endDate),
  usageType,
  usageEvent,
  page,
  size,
});

/** Converts only the rows of a page. */
const withRows =
  <Sent, Row>(make: (rows: Sent[]) => Row[]) =>
  (page: PagedResult<Sent>): PagedResult<Row> => ({ ...page, content: make(page.content) });

/** When the state of the network services was last known, in whole seconds since 1970. */
const readTimestamp = ({ lastUpdated }: { lastUpdated: string }) => ({
  lastUpdatedTimestamp: parseDate(lastUpdated).toUnixInteger(),
});

/**
 * Shared by `verifySIMSwapToken` and `confirmSIMSwap`, so both steps of a swap explain a refusal
 * with the same texts.
 */
const swapFailure = ErrorResponseFactory.HALM(ErrorResponseMapDefs.ConfirmSIMSwap);

export const createHALMServiceAdapter = (http: HttpClient) => {
  // For answers that must contain data. Calls that accept an empty answer use `optionalPayload` on
  // the reply instead.
  const read = (path: string, params?: object) => http.get(path, { params }).then(payload);
  /** What the payment gateway knows of the phone; the back end wants it fresh with every charge. */
  const getDeviceData = () => braintreeDataProvider(http).getDeviceData();
  const setPaused = (isPaused: boolean) => attempt(() => http.post('service/schedule/pause', { isPaused }).then(done));
  // Serves two lists that differ in their parameters alone, so a change here affects both usage
  // and billing periods.
  const listPeriods = (params: object) =>
    attempt(() => read('service/history/usage/periods', params).then(withRows(makeUsagePeriodsFromResponseContent)));

  return {
    getService: () =>
      attempt(() => {
        // A success without data means that there is none yet, which the app knows as a 404.
        const statusOf = (reply: HttpReply) =>
          reply.status < 300 && optionalPayload(reply) === null ? 404 : reply.status;
        // The status is tested before the body: a 200 without data turns into 404, while a 500
        // stays 500 and its body is not examined.
        return http.get('service', { statusOf }).then(payload).then(Service.Construct);
      }),
    getServiceProducts: () =>
      attempt(async () => Product.ConstructList((await read('service/products?event=RECHARGE')).products)),
    getATUSchedule: () =>
      attempt(async () => {
        const data = optionalPayload(await http.get('service/schedule'));
        // No schedule is a success with an empty `ATUSchedule`, so callers need no null check.
        return data ? ATUSchedule.Construct(data) : ATUSchedule.ConstructEmpty();
      }),
    getNextRechargeDate: (): Outcome<DateTime> =>
      attempt(async () => readDate((await read('service/schedule/date')).nextRechargeDate)),
    getNextRechargeAmount: (): Outcome<number> =>
      attempt(async () => (await read('service/schedule/amount')).totalAmount),
    getPaymentMethod: () =>
      attempt(async () => {
        // 404: there is none yet.
        const statusOf = ({ status }: HttpReply) => (status === 404 ? 204 : status);
        // Turning 404 into 204 makes the missing method a success without data, which then becomes
        // an empty `PaymentMethod`. In `getService` the same absence is a failure.
        const record = optionalPayload(await http.get('service/payment/method', { statusOf }));
        return record ? PaymentMethod.Construct(record) : PaymentMethod.ConstructEmpty();
      }),
    /** Charges the customer. `dupeRefId` is the idempotency key. */
    purchaseProducts: (
      products: { productId: ProductId; isAtu: boolean }[],
      campaignCode?: string | null,
      dupeRefId: string | null = null,
      planUpgrade = false,
    ) =>
      attempt(async () => {
        // Collected before the charge is posted, so a failure at the gateway ends the purchase
        // with nothing charged.
        const deviceData = await getDeviceData();
        // An empty or null campaign code becomes undefined, which JSON leaves out. A null
        // `dupeRefId` is different: it stays in the body as null.
        const body = { deviceData, planUpgrade, products, campaignCode: campaignCode || undefined, dupeRefId };
        // A charge gets its own time limit. `Number` accepts the setting as text or as a number.
        const timeout = Number(AppConfig.PAYMENT_REQUEST_TIMEOUT);
        return http.post('service/payment/products', body, { timeout }).then(done);
      }),
    // Plans products for later and does not charge now, so neither device data nor an idempotency
    // key is sent.
    scheduleProducts: (productIds: ProductId[], isChangePlan = false, isPlanUpgrade = false) =>
      attempt(() => http.post('service/schedule/addons', { productIds, isChangePlan, isPlanUpgrade }).then(done)),
    /** Takes ids of schedule entries, not of products. */
    removeFromATUSchedule: (scheduleIds: (string | number)[]) =>
      attempt(() =>
        http.delete('service/schedule/addons', { params: { scheduleIds: scheduleIds.join(',') } }).then(done),
      ),
    pausePlan: () => setPaused(true),
    unpausePlan: () => setPaused(false),
    // Deletes the schedule at the path `getATUSchedule` reads; the request names no service or
    // product.
    cancelService: () => attempt(() => http.delete('service/schedule').then(done)),
    /** Two rows a page, on purpose. */
    getUsageHistory: (query: UsageQuery) =>
      attempt(() => read('service/history/usage', usageParams(query, 2)).then(withRows(UsageRecord.ConstructList))),
    /** The rows as the back end sends them, 100 a page. */
    getUsageHistoryAll: (query: UsageQuery): Outcome<PagedResult<UsageRecord['responseData']>> =>
      attempt(() => read('service/history/usage', usageParams(query, 100))),
    // Leaves out periods that come from plan upgrades; `getBillingPeriods` keeps them. The default
    // covers a missing argument as a whole, not an object without `page`.
    getUsagePeriods: ({ page } = { page: 0 }) => listPeriods({ excludePlanUpgrade: true, page }),
    getBillingPeriods: ({ page } = { page: 0 }) => listPeriods({ page }),
    // Sums up a period in one unpaged list. Usage counts as domestic unless the caller names
    // another type.
    getUsageTotals: ({ startDate, endDate, usageType = UsageType.DOMESTIC }: Period & { usageType?: UsageType }) =>
      attempt(async () => {
        const params = { startDate: dayText(startDate), endDate: lastDayText(endDate), usageType };
        return UsageTotal.ConstructList((await read('service/history/usage/summary', params)).items);
      }),
    // `dupeRefId` has the same role as in `purchaseProducts`. A retry of the same payment should
    // pass the same value, since a new one makes it look like a separate payment.
    payOutstandingBalance: (dupeRefId: string | null = null) =>
      attempt(async () => {
        const deviceData = await getDeviceData();
        return http.post('service/payment/outstanding', { deviceData, dupeRefId }).then(done);
      }),
    // The nonce stands for the new payment method at the gateway, so no card number passes through
    // this call.
    changePaymentMethod: ({ nonce }: { nonce: string }) =>
      attempt(async () => {
        const deviceData = await getDeviceData();
        return http.post('service/payment/method', { deviceData, nonce }).then(done);
      }),
    // `??` keeps a balance of 0 as 0; null means that the back end named no figure.
    // `getDonatedPoints` reads another field of the same answer with a request of its own.
    getLoyaltyPointsTotal: (): Outcome<number | null> =>
      attempt(async () => (await read('service/loyalty/total')).loyaltyPoints ?? null),
    getDonatedPoints: (): Outcome<number | null> =>
      attempt(async () => (await read('service/loyalty/total')).donatedPoints ?? null),
    /** The last three months unless told otherwise. */
    getBillingHistory: ({
      startDate = DateTime.now().minus({ months: 3 }),
      endDate = DateTime.now(),
      page = 0,
    }: Partial<Period> & { page?: number } = {}) =>
      attempt(() =>
        read('service/history/payment', { startDate: dayText(startDate), endDate: lastDayText(endDate), page }).then(
          withRows((rows: PaymentRow[]) => rows.map(makeBillingRecord).reverse()),
        ),
      ),
    getCallerIdStatus: (): Outcome<boolean> => attempt(async () => (await read('service/network/caller-id')).isEnabled),
    setCallerIdStatus: (isEnabled: boolean) =>
      attempt(() => http.post('service/network/caller-id', { isEnabled }).then(done)),
    serviceApplyPromoCode: (campaignCode: string) =>
      attempt(() => http.post('service/promo/code/redeem', { campaignCode }).then(done)),
    // Keeps the rows in the order sent, unlike `getBillingHistory`, which reverses the rows within
    // each page.
    getWalletHistory: (page: number) =>
      attempt(() =>
        read('service/history/cash-wallet', { page }).then(
          withRows((rows: WalletRow[]) => rows.map(makeWalletHistoryRecord)),
        ),
      ),
    // A GET that sends an e-mail, so it is marked as not repeatable: a repeat would send another
    // one.
    triggerSIMSwapEmail: (journeyType?: SWAPTypeEnum | null) =>
      attempt(() => http.get('service/order/sim', { params: { journeyType }, isRepeatable: false }).then(done)),
    // Carries out the swap for a token. `verifySIMSwapToken` just asks about the token's status
    // and can come first.
    confirmSIMSwap: (orderToken: string) =>
      attempt(() => http.post('service/order/sim', { orderToken, channel: 'APP' }).then(done), swapFailure),
    verifySIMSwapToken: (orderToken: string) =>
      attempt(() => http.get('service/order/sim/token/status', { params: { orderToken } }).then(done), swapFailure),
    performESIMSwap: () => attempt(() => http.put('service/esim').then(done)),
    // Names the new SIM by its ICCID, the serial number of the card. The eSIM call above sends no
    // body.
    performSIMSwap: (iccid: string) => attempt(() => http.put('service/sim', { iccid }).then(done)),
    // Returns when the state was last updated, not the state itself. An update at midnight UTC on
    // 2 January 1970 would give 86400.
    syncNetworkState: () => attempt(() => http.post('service/network/sync').then(payload).then(readTimestamp)),
    getNetworkState: (): Outcome<{ lastUpdatedTimestamp: number; services: NetworkServiceState[] }> =>
      attempt(async () => {
        // One answer supplies both the time and the services, so the two belong to the same
        // moment.
        const status = await read('service/network/status');
        return { ...readTimestamp(status), services: status.services.map(NetworkServiceState.Construct) };
      }),
    // Sends the given states in the back end's own shape and returns just the new timestamp. A
    // caller that wants the resulting services has to call `getNetworkState`.
    updateNetworkState: (states: NetworkServiceState[]) =>
      attempt(() =>
        http
          .patch('service/network/status', states.map(NetworkServiceState.ToRequestBodyMap))
          .then(payload)
          .then(readTimestamp),
      ),
    // Yields a reference to the invoice file and not the PDF itself. The payment id fills the
    // placeholder in the path.
    getInvoiceFileRef: (paymentId: string | number): Outcome<string> =>
      attempt(async () => {
        const reply = await http.get('service/history/payment/{paymentId}/pdf', { segments: { paymentId } });
        return payload(reply).fileRef;
      }),
    // The first `data` is the reply's body, the second a field inside it; the donation is wrapped
    // in the same way when sent. `payload` is not used, so a body without that field gives
    // undefined.
    donateData: (donation: { dataToDonate: number }): Outcome<unknown> =>
      attempt(async () => (await http.post('service/donate/tree', { data: donation })).data.data),
  };
};
