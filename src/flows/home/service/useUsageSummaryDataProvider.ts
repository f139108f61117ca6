import { DateTime } from 'luxon';
import { useState } from 'react';
import type { Client } from '../../../client/Client';
import { type Result, Success, UsageTotal } from '../../../models/SDKModels';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { useOnChange } from '../../../ui/hooks/useOnChange';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { averageChange, comparedPeriods, compareUsage, type SummaryItem } from './usageSummary';

type ClientRef = { readonly current: Client };

/** Loads once, and what failed again. What can't be loaded again stays as it was. */
function useUsage<Usage>(nothingYet: Usage, read: () => Promise<Result<Usage>>) {
  const [usage, setUsage] = useState(nothingYet);
  const [load, setLoad] = useState<'loading' | 'loaded' | 'failed'>('loading');

  async function start() {
    setLoad('loading');
    const result = await read();
    if (result.isOk()) setUsage(result.getSuccess());
    setLoad(result.isOk() ? 'loaded' : 'failed');
  }
  useOnOpen(start);

  /** Asks again for what couldn't be loaded. */
  const retry = async () => (load === 'failed' ? start() : undefined);
  // It is a new record after each reload of a tab.
  useOnChange(
    useServiceContext((store) => store.service),
    retry,
  );
  return { usage, isLoading: load === 'loading', retry };
}

async function compareMonths({ current }: ClientRef): Promise<Result<SummaryItem[]>> {
  const periods = comparedPeriods(DateTime.now());
  const [now, before] = await Promise.all([
    current.getUsageTotals(periods.current),
    current.getUsageTotals(periods.previous),
  ]);
  if (!now.isOk()) return now;
  if (!before.isOk()) return before;
  return Success(compareUsage(now.getSuccess(), before.getSuccess()));
}

/** Compares what the customer used in the last month with the month before. */
export function useUsageSummaryDataProvider(clientRef: ClientRef) {
  const { usage, ...rest } = useUsage<SummaryItem[]>([], () => compareMonths(clientRef));
  return {
    ...rest,
    /** Empty also when one of the months couldn't be read: there is nothing to compare then. */
    usageSummaryData: usage,
    averagePercentageChange: averageChange(usage),
    hasEmptyUsageItem: usage.some(({ isEmpty }) => isEmpty),
  };
}

async function readDataUsed({ current }: ClientRef): Promise<Result<string>> {
  const newest = await current.getUsagePeriods();
  const [period = comparedPeriods(DateTime.now()).current] = newest.isOk() ? newest.getSuccess().content : [];
  const used = await current.getUsageTotals(period);
  return used.isOk() ? Success(UsageTotal.GetData(used.getSuccess()).value) : used;
}

/** The data used in the newest period of the plan, such as "7.4 GB"; null while it isn't known. */
export const useDataUsed = (clientRef: ClientRef) => useUsage<string | null>(null, () => readDataUsed(clientRef)).usage;
