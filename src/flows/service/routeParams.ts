import type { BillingRecord } from '../../client/records/makeBillingRecord';
import type { UsagePeriod } from '../../models/makeUsagePeriods';
import type { Product } from '../../models/SDKModels';

declare module '../../base/routeParams' {
  /** What the pages of this flow take when they are opened. */
  interface OwnRouteParams {
    /** The plan first. */
    PlanRepurchaseProcessingPage: { productsToPurchase: Product[]; promoCode?: string };
    /** `navToEditPlanPage`: the header's arrow leads back to the plans. */
    BuySwitchPlanSummaryPage: { navToEditPlanPage: boolean };
    AddDataProcessingPage: { datapackAddonProduct: Product };
    IDDPurchaseProcessingPage: { option: 'now' | 'later'; iddAddonProduct: Product };
    IntlRoamingPurchaseProcessingPage: { intlRoamingBooster: Product };
    IntlRoamingProductPage: { intlRoamingBooster?: Product } | undefined;
    /** `onDone` is called when the page is left. */
    BillingHistoryFilterPage: {
      data: { billingPeriods?: UsagePeriod[]; initialSelectedPeriod: UsagePeriod };
      onDone?(period: UsagePeriod): void;
    };
    BillingHistoryViewInvoicePage: { item?: BillingRecord; canDownload?: boolean } | undefined;
    ChangePlanSummaryPage: { selectedPlan: Product };
    ChangePlanProcessingPage: { productsToSchedule: Product[]; productsToUnschedule: Product[] };
    ForwardingNumberPage: { onSave(number: string): void; number?: string };
    ActivateVoicemailDurationPage: { initialValue?: number; onSubmit(seconds: number): void };
    /** `schedule`: what is scheduled, in words. */
    ConfirmCancelScheduledPlanPage: { schedule?: string } | undefined;
  }
}
