import { DateTime } from 'luxon';
import type { UsagePeriod } from '../../../models/makeUsagePeriods';
import { UsageType } from '../../../models/UsageRecord';

/** What the customer looks at. */
export type UsageChoice = { usageType: UsageType; usagePeriod: UsagePeriod };
export type UsageWindow = { usageType: UsageType; startDate: DateTime; endDate: DateTime };

/** Roaming is shown as a whole, from the oldest period until now. */
export function windowOf({ usageType, usagePeriod }: UsageChoice, periods: UsagePeriod[] = []): UsageWindow {
  const { startDate, endDate } = usagePeriod;
  if (usageType === UsageType.DOMESTIC) return { usageType, startDate, endDate };
  return { usageType, startDate: periods.at(-1)?.startDate ?? startDate, endDate: DateTime.now() };
}
