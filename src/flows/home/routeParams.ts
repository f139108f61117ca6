import type { UsagePeriod } from '../../models/makeUsagePeriods';
import type { UsageType } from '../../models/UsageRecord';

declare module '../../base/routeParams' {
  /** What the pages of this flow take when they are opened. */
  interface OwnRouteParams {
    HomeBottomTabNavigator: undefined;
    /** In kilobytes. */
    DonateDataModalPage: { dataToDonate: number };
    UsageHistoryGraphPage: { showRoaming?: boolean } | undefined;
    /** `onDone` is called each time the page is left. */
    UsageHistoryFilterPage: {
      data: { selectedUsagePeriod: UsagePeriod; usageType: UsageType; usagePeriodsData?: { content: UsagePeriod[] } };
      onDone(choice: { usageType: UsageType; usagePeriod: UsagePeriod }): void;
    };
  }
}
