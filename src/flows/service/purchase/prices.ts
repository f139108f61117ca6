import { useState } from 'react';
import { newestOnly } from '../../../base/newestOnly';
import type { ProductId } from '../../../client/adapters/products';
import { currentClient } from '../../../client/currentClient';
import type { Outcome } from '../../../client/Outcome';
import { type Campaign, PlanSummary } from '../../../models/SDKModels';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { useOnAppReturnIfStale } from '../../../ui/hooks/useOnAppReturnIfStale';
import { useOnOpenOrChange } from '../../../ui/hooks/useOnOpenOrChange';

export type Price = {
  /** Of the current choice, unless loading or failed; then of the last one, or empty. */
  summary: PlanSummary;
  isLoading: boolean;
  /** Why there is no price. */
  failure: string | null;
  retry(): void;
};
type Load = { of: string | null; summary: PlanSummary; failure: string | null };

const nothing: Load = { of: null, summary: PlanSummary.ConstructEmpty(), failure: null };

/**
 * Asks for a price whenever the choice changes, or something of the customer's that lowers it, and when customers come
 * back: they are charged the price of that moment.
 */
export function usePrice(choice: string, ask: () => Outcome<PlanSummary>): Price {
  const plan = useServiceContext(({ myPlan }) => myPlan.id);
  const wallet = useServiceContext(({ service }) => service.walletBalance);
  const [requests] = useState(newestOnly);
  const [load, setLoad] = useState(nothing);
  const of = choice && `${choice} ${plan} ${wallet}`;

  async function request() {
    const isNewest = requests.start();
    if (!of) return;
    setLoad(({ summary }) => ({ ...nothing, summary }));
    const result = await ask();
    if (!isNewest()) return;
    setLoad(({ summary }) =>
      result.isOk()
        ? { of, summary: result.getSuccess(), failure: null }
        : { of, summary, failure: result.getFailure().message },
    );
  }
  useOnOpenOrChange(of, request);
  useOnAppReturnIfStale(request);

  const isLoading = load.of !== of;
  return { summary: load.summary, isLoading, failure: isLoading ? null : load.failure, retry: () => void request() };
}

/** What products cost that are about to be bought. */
export function usePurchaseSummaryDataProvider(productIds: ProductId[], campaign: Campaign | null = null) {
  const price = usePrice(`${productIds} ${campaign?.code ?? ''}`.trim(), () =>
    currentClient().getPlanSummary(productIds, campaign, 'RECHARGE'),
  );
  return { ...price, purchaseSummary: price.summary };
}

const free = { summary: nothing.summary, isLoading: false, failure: null };

/** What renews with the customer's plan, and what that costs. */
export function useMyServicePurchaseSummaryDataProvider(productIds: ProductId[], svcId: string | number | null) {
  const asked = usePrice(productIds.length ? `${productIds} ${svcId}` : '', () =>
    currentClient().getMyServicePurchaseSummary(productIds, svcId),
  );
  const price = productIds.length ? asked : { ...asked, ...free };
  return { ...price, myServicePurchaseSummary: price.summary };
}

/** For a page that needs two prices before it can name its own. */
export const bothPrices = (first: Price, second: Price): Price => ({
  summary: first.summary,
  isLoading: first.isLoading || second.isLoading,
  failure: first.failure ?? second.failure,
  retry() {
    for (const price of [first, second]) if (price.failure) price.retry();
  },
});
