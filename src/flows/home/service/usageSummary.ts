import type { DateTime } from 'luxon';
import { UsageTotal } from '../../../models/SDKModels';

export type SummaryItem = { label: string; value: string; percentage: number; isEmpty: boolean };

/** The last month, and as many days before it. No day is in both. */
export function comparedPeriods(now: DateTime) {
  const startDate = now.minus({ months: 1 });
  const endDate = startDate.minus({ days: 1 });
  return {
    current: { startDate, endDate: now },
    previous: { startDate: endDate.minus(now.diff(startDate, 'days')), endDate },
  };
}

/** What was used of each kind, and how much that has changed. */
export const compareUsage = (current: UsageTotal[], previous: UsageTotal[]): SummaryItem[] =>
  [UsageTotal.GetData, UsageTotal.GetCalls, UsageTotal.GetText].map((find) => {
    const [now, before] = [find(current), find(previous)];
    const { label, value } = now;
    return { label, value, percentage: now.getPercentageChange(before), isEmpty: now.isEmpty(before) };
  });

/** Over the kinds that have something to compare with. */
export function averageChange(items: SummaryItem[]) {
  const changes = items.filter(({ isEmpty }) => !isEmpty).map(({ percentage }) => percentage);
  return changes.length ? Math.round(changes.reduce((sum, change) => sum + change, 0) / changes.length) : 0;
}
