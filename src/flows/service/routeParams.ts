import type { Product } from '../../models/SDKModels';

declare module '../../base/routeParams' {
  /** What the pages of this flow take when they are opened. */
  interface OwnRouteParams {
    AddDataProcessingPage: { datapackAddonProduct: Product };
    IDDPurchaseProcessingPage: { option: 'now' | 'later'; iddAddonProduct: Product };
    ForwardingNumberPage: { onSave(number: string): void };
    /** `schedule`: what is scheduled, in words. */
    ConfirmCancelScheduledPlanPage: { schedule?: string } | undefined;
  }
}
