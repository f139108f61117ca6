import type { DateTime } from 'luxon';
import type { PaymentMethod, PlanStateEnum, Product, Service } from '../../../models/SDKModels';

/** All that the plan card follows from. */
export type PlanFacts = {
  now: DateTime;
  planState?: PlanStateEnum;
  service: Pick<Service, 'isScheduled' | 'lastScheduledPaymentFailureDate'>;
  myPlan: Product;
  myDataBank: Product | null;
  myScheduledPlan: Product | null;
  /** The next dearer plan. */
  nextAvailablePlan: Product | null;
  availableDataPackAddon: Product;
  /** Null while it isn't known. */
  nextRechargeDate: DateTime | null;
  paymentMethod: Pick<PaymentMethod, 'paymentType' | 'last4Digits'>;
  /** What has just been done, in words. */
  upgradeNotification: string | null;
  donateNotification: string | null;
  addonNotification: string | null;
  /** What was used of unlimited data, such as "7.4 GB"; null while it isn't known. */
  dataUsed: string | null;
};
