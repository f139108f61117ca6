import type { ServiceState } from './PurchasePage';

/** Whether the plan and what is on sale can be shown: the catalogue comes last. */
export const purchaseLoad = ({ isHydrated, planLoad }: ServiceState) =>
  planLoad === 'failed' || (planLoad === 'loaded' && isHydrated) ? planLoad : 'loading';
