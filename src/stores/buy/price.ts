/*
 * Asks the back end what the order costs and keeps the answer in the buy store as `planSummary`.
 * `refreshPlanSummary` gathers the choices from the order in the store and hands them to
 * `fetchPlanSummary`, which also takes choices directly. Both go through the same `requests`, so
 * the answer to an older request cannot replace that of a newer one.
 */
import { SIMChannelEnum, type SIMTypeEnum } from '../../base/AppEnums';
import { newestOnly } from '../../base/newestOnly';
import { currentClient } from '../../client/currentClient';
import {
  type Campaign,
  type ErrorResponse,
  Failure,
  type OnboardingDetails,
  type PlanProduct,
  PlanSummary,
  type Product,
  type Result,
} from '../../models/SDKModels';
import { isChosen } from './derive';

type Priced = {
  plan?: PlanProduct;
  products: (Product | null)[];
  campaign: Campaign | null;
  simType?: SIMTypeEnum;
  simChannel?: SIMChannelEnum;
  simProductId?: Product['id'];
};

export const noPrice = {
  planSummary: { isLoading: false, error: null as ErrorResponse | null, data: PlanSummary.ConstructEmpty() },
};
type Held = typeof noPrice & { onboardingDetails: OnboardingDetails; isHydrated: boolean };

/** What the order costs, as part of the buy store. */
export function createPrice(set: (part: Partial<Held>) => void, get: () => Held) {
  const requests = newestOnly();

  /** Requests the price. Stale responses are dropped. */
  async function fetchPlanSummary(priced: Priced): Promise<Result<PlanSummary, ErrorResponse | undefined>> {
    const { plan, products, campaign, simType, simChannel, simProductId } = priced;
    // Without a plan the failure carries no error, and neither the store nor a request under way
    // is touched.
    if (!plan) return Failure();
    const isNewest = requests.start();
    set({ planSummary: { ...get().planSummary, isLoading: true, error: null } });
    // The plan comes first and empty places drop out: plan 7 with products [null, 9] gives [7, 9].
    const ids = [plan, ...products].flatMap((product) => product?.id ?? []);
    // For a retail SIM, `simProductId` 3 with plan 5 is an upgrade, 3 with plan 3 is not; a
    // missing id counts as one.
    const isUpgrade = simChannel === SIMChannelEnum.RETAIL && simProductId !== plan.id;
    const result = await currentClient().getPlanSummary(
      ids,
      campaign,
      'BUY',
      simType,
      simChannel,
      simProductId,
      isUpgrade,
    );
    if (isNewest()) {
      const { data } = get().planSummary;
      // A failed first price had left the store unhydrated.
      if (result.isOk()) {
        set({ planSummary: { isLoading: false, error: null, data: result.getSuccess() }, isHydrated: true });
      } else set({ planSummary: { isLoading: false, error: result.getFailure(), data } });
    }
    // The caller gets its own result even when the store has passed it over as stale.
    return result;
  }

  /** Prices the order as it stands; also the retry of a failed price. */
  function refreshPlanSummary() {
    const order = get().onboardingDetails;
    const { plan, selectedProducts, deliveryMethod, promoCode, simType, simChannel, retailSimDetails } = order;
    return fetchPlanSummary({
      plan: isChosen(plan) ? plan : undefined,
      products: [...selectedProducts, deliveryMethod],
      campaign: promoCode,
      simType,
      simChannel,
      simProductId: retailSimDetails.simProductId,
    });
  }

  return { fetchPlanSummary, refreshPlanSummary, dropPrice: requests.drop };
}
