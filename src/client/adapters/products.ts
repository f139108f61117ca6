/*
 * Lists the products a customer can buy and asks the back end what a selection costs. Listings
 * share `listProducts`; prices share `getTotal`, whose answer becomes a `PlanSummary`. No price is
 * calculated here: the parameters describe the purchase and the back end adds it up.
 */
import type { SIMChannelEnum, SIMTypeEnum } from '../../base/AppEnums';
import { type Campaign, ErrorResponseFactory, PlanSummary, Product } from '../../models/SDKModels';
import { attempt, attemptReported, payload } from '../attempt';
import type { HttpClient } from '../http';
import type { Outcome } from '../Outcome';

/** As the back end sends it; compared with `===`. Null, the id of no product, is refused. */
export type ProductId = Product['id'];
/** "BUY": a new customer's order. "RECHARGE": a purchase or change on an active service. */
export type ProductsEvent = 'BUY' | 'RECHARGE';

const { ErrorGetPlanSummary, ErrorGetProducts } = ErrorResponseFactory;

/** A new price shows its loading state at least this long. */
const PRICING_TIME = 500;
const pricingTime = () => new Promise((resolve) => setTimeout(resolve, PRICING_TIME));

export const createHALMProductsAdapter = (http: HttpClient) => {
  // The products sit under `items` in the payload. The parameters decide between a new customer's
  // list and that of an active service.
  const listProducts = (params: object) =>
    attemptReported(
      async () => Product.ConstructList(payload(await http.get('products', { params })).items),
      ErrorGetProducts,
    );
  const getTotal = async (params: object) => payload(await http.get('payment/total', { params }));

  return {
    getProducts: (event: ProductsEvent = 'BUY') => listProducts({ event }),
    getRechargeProducts: () => listProducts({ event: 'RECHARGE', type: 'PLAN' }),
    // Hands over status, headers and body as they came. Nothing passes through `payload`, so the
    // caller has to judge the body.
    getDataDetails: (event: ProductsEvent = 'BUY'): Outcome<unknown> =>
      attempt(async () => {
        const { status, headers, data } = await http.get('service/products', { params: { event } });
        return { status, headers, data };
      }),
    // `||` and not `??`, because an empty event must also fall back to "RECHARGE".
    getPlanUpgradeTotal: (products: ProductId, event?: ProductsEvent | '') =>
      attempt(() => getTotal({ products, planUpgrade: true, event: event || 'RECHARGE' }).then(PlanSummary.Construct)),
    // Prices a whole order. The ids 4 and 9 are sent as "4,9", and without a campaign the code is
    // an empty string.
    getPlanSummary: (
      productIds: ProductId[],
      campaign?: Campaign | null,
      event: ProductsEvent = 'BUY',
      simType?: SIMTypeEnum | null,
      simChannel?: SIMChannelEnum | null,
      simProductId?: ProductId | null,
      planUpgrade?: boolean,
    ) =>
      attemptReported(async () => {
        const total = await getTotal({
          products: productIds.join(','),
          code: campaign?.code ?? '',
          event,
          simType,
          simChannel,
          simProductId,
          planUpgrade,
        });
        // Starts after the total has arrived, so the wait adds to the request: an answer after 300
        // ms is shown after about 800 ms. A failed request skips the wait.
        await pricingTime();
        return PlanSummary.Construct(total);
      }, ErrorGetPlanSummary),
    /** The price of what renews with the customer's plan. */
    getMyServicePurchaseSummary: (productIds: ProductId[], svcId: string | number | null) =>
      attemptReported(
        () => getTotal({ products: productIds.join(','), event: 'ATU', svcId }).then(PlanSummary.Construct),
        ErrorGetPlanSummary,
      ),
  };
};
