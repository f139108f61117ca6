import { DateTime } from 'luxon';
import { useRef, useState } from 'react';
import type { Client } from '../../../client/Client';
import { type ErrorResponse, UsageTotal } from '../../../models/SDKModels';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { useOnOpenOrChange } from '../../../ui/hooks/useOnOpenOrChange';
import { averageChange, comparedPeriods, compareUsage, type SummaryItem } from './usageSummary';

const nothingYet = {
  /** Empty also when one of the months couldn't be read: there is nothing to compare then. */
  usageSummaryData: [] as SummaryItem[],
  /** Of the newest period of the plan, such as "7.4 GB"; null while it isn't known. */
  unlimitedDataUsage: null as string | null,
  error: null as ErrorResponse | null,
  isInitialised: false,
};
type Summary = typeof nothingYet;

/** The usage in the newest period of the plan. Another period takes its place only where nothing is shown yet. */
async function readNewest(client: Client, { current }: ReturnType<typeof comparedPeriods>, held: Summary) {
  const newest = await client.getUsagePeriods();
  if (!newest.isOk() && held.unlimitedDataUsage) return newest;
  const [period = current] = newest.isOk() ? newest.getSuccess().content : [];
  return client.getUsageTotals(period);
}

/** What can't be loaded again stays as it was. */
async function loadSummary({ current }: { current: Client }, held: Summary): Promise<Summary> {
  const periods = comparedPeriods(DateTime.now());
  const [ofPlan, now, before] = await Promise.all([
    readNewest(current, periods, held),
    current.getUsageTotals(periods.current),
    current.getUsageTotals(periods.previous),
  ]);
  const failures = [now, before, ofPlan].flatMap((result) => (result.isOk() ? [] : result.getFailure()));
  return {
    usageSummaryData:
      now.isOk() && before.isOk() ? compareUsage(now.getSuccess(), before.getSuccess()) : held.usageSummaryData,
    unlimitedDataUsage: ofPlan.isOk() ? UsageTotal.GetData(ofPlan.getSuccess()).value : held.unlimitedDataUsage,
    error: failures.at(-1) ?? null,
    isInitialised: true,
  };
}

/**
 * Compares what the customer used in the last month with the month before. Loads once, and again what failed. Whoever shows
 * it calls `load` when the customer comes back.
 */
export function useUsageSummaryDataProvider(clientRef: { readonly current: Client }) {
  const [summary, setSummary] = useState<Summary>(nothingYet);
  const [isLoading, setIsLoading] = useState(false);
  const isRunning = useRef(false);

  async function load() {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsLoading(true);
    setSummary(await loadSummary(clientRef, summary));
    setIsLoading(false);
    isRunning.current = false;
  }
  useOnOpen(load);

  /** Asks again for what couldn't be loaded. */
  const retry = async () => (summary.error ? load() : undefined);
  // It is a new record after each reload of a tab.
  useOnOpenOrChange(
    useServiceContext((store) => store.service),
    retry,
  );

  return {
    ...summary,
    averagePercentageChange: averageChange(summary.usageSummaryData),
    hasEmptyUsageItem: summary.usageSummaryData.some(({ isEmpty }) => isEmpty),
    isLoading,
    load,
    retry,
  };
}
