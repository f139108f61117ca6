import type { ServiceContext } from './ServiceContext';

type Known = Pick<ReturnType<typeof ServiceContext.getState>, 'hasNextRechargeDate' | 'nextRechargeDate'>;

/** The day of the next renewal; null while it isn't known. */
export const nextRenewal = ({ hasNextRechargeDate, nextRechargeDate }: Known) =>
  hasNextRechargeDate ? nextRechargeDate : null;
