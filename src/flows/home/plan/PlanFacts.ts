import type { DateTime } from 'luxon';
import type { PaymentMethod, PlanStateEnum, Product, Service } from '../../../models/SDKModels';

/** All that the plan card follows from. */
export type PlanFacts = {
  now: DateTime;
  planState?: PlanStateEnum;
  service: Pick<Service, 'isScheduled' | 'lastScheduledPaymentFailureDate'>;
  myPlan: Product;
  myDataBank: Product | null;
  /** What the next renewal brings, if it is another plan. */
  nextPlan: Product | null;
  /** The next dearer plan. */
  nextAvailablePlan: Product | null;
  availableDataPackAddon: Product;
  /** Null while it isn't known. */
  nextRechargeDate: DateTime | null;
  /** Null when a failed renewal may have been tried with another one. */
  paymentMethod: Pick<PaymentMethod, 'paymentType' | 'last4Digits'> | null;
  /** What has just been done, in words. */
  upgradeNotification: string | null;
  donateNotification: string | null;
  addonNotification: string | null;
};
