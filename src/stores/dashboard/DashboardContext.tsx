/*
 * Holds the dashboard's editorial content in one store and works out the customer's impact level
 * from it. hydrate asks the current client for four pieces side by side and puts what succeeds
 * into the state under its own key. derive combines the impact ranges with the loyalty points held
 * by ServiceContext, so the level depends on two stores; follows names the second one.
 */
import { AppConfig } from '../../base/AppConfig';
import { makeStore } from '../../base/makeStore';
import { currentClient } from '../../client/currentClient';
import { ReferAFriendPage } from '../../client/records/ReferAFriendPage';
import { type Asset, ImpactPage, ImpactRange, type Result, Success } from '../../models/SDKModels';
import { ServiceContext } from '../service/ServiceContext';

/** The customer's level; points that are not loaded yet count as 0. */
export const impactRangeOf = (ranges: ImpactRange[], points: number | null) =>
  ranges.find((range) => range.isInRange(points ?? 0)) ?? ImpactRange.Default;

const store = makeStore({
  name: 'DashboardContext',
  property: 'dashboardContext',
  initial: {
    impactRanges: [] as ImpactRange[],
    impactPage: ImpactPage.ConstructEmpty(),
    referAFriendPage: ReferAFriendPage.ConstructEmpty(),
    walletCoverAsset: null as Asset | null,
    isHydrated: false,
  },
  operations: (set) => ({
    /** Editorial content is never worth a failure: if a load fails, the last content stays. */
    async hydrate() {
      const client = currentClient();
      const keep = (result: Result<unknown>, key: string) => {
        if (result.isOk()) set({ [key]: result.getSuccess() });
      };
      await Promise.all([
        client.getImpactRanges().then((result) => keep(result, 'impactRanges')),
        client.getImpactPage().then((result) => keep(result, 'impactPage')),
        client.getReferAFriendPage().then((result) => keep(result, 'referAFriendPage')),
        client.getAsset(AppConfig.contentful.walletCoverAssetId).then((result) => keep(result, 'walletCoverAsset')),
      ]);
      // Set even when loads have returned failures: the flag says that loading has ended, not that
      // there is content.
      set({ isHydrated: true });
      return Success(true as const);
    },

    // Keeps the content and clears only the flag; the next hydrate overwrites what it can load
    // again.
    resetState: () => set({ isHydrated: false }),
  }),
  follows: [ServiceContext],
  // With no ranges loaded, find has nothing to match and the level is ImpactRange.Default.
  derive: ({ impactRanges, impactPage }) => ({
    myImpactRange: impactRangeOf(impactRanges, ServiceContext.getState().loyaltyPoints),
    totalTrees: impactPage.totalTrees,
  }),
});

export const DashboardContext = store.context;
export const DashboardContextProvider = store.Provider;
export const withDashboardContextProvider = store.withProvider;
export const withDashboardContextConsumer = store.withConsumer;
export const useDashboardContext = store.useValue;
