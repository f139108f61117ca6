import type { ServiceState } from './PurchasePage';

/** The day of the next renewal; null while it isn't known. */
export const nextRenewal = ({ hasNextRechargeDate, nextRechargeDate }: ServiceState) =>
  hasNextRechargeDate ? nextRechargeDate : null;
