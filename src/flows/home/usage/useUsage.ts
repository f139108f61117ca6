/*
 * Holds the chosen type and period together with four histories: totals, data, messages and calls.
 * On opening it reads the list of periods and chooses the first. Only then do the histories get a
 * window of time, and each later change of type or period restarts all four with a new one. The
 * totals are loaded right away, while the rows wait until a view asks for them.
 */
import { useState } from 'react';
import type { PagedResult, UsageQuery } from '../../../client/adapters/service';
import { currentClient } from '../../../client/currentClient';
import { makeDefaultUsagePeriod, type UsagePeriod } from '../../../models/makeUsagePeriods';
import { Success } from '../../../models/SDKModels';
import { UsageEvent, type UsageType } from '../../../models/UsageRecord';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { useOnOpenOrChange } from '../../../ui/hooks/useOnOpenOrChange';
import { useHistory } from '../../common/history/useHistory';
import { type UsageChoice, type UsageWindow, windowOf } from './usageWindow';

type PeriodList = Pick<PagedResult<UsagePeriod>, 'content'>;

const query = (usageEvent: UsageEvent, window: UsageWindow, page: number): UsageQuery => ({
  ...window,
  usageEvent,
  page,
});
const readRecords = (usageEvent: UsageEvent) => (window: UsageWindow, page: number) =>
  currentClient().getUsageHistory(query(usageEvent, window, page));
/**
 * The readers are made once, outside the hook, so that useHistory gets the same function at every
 * render.
 */
const readMessages = readRecords(UsageEvent.SMS);
const readCalls = readRecords(UsageEvent.CALLS);
const readData = (window: UsageWindow, page: number) =>
  currentClient().getUsageHistoryAll(query(UsageEvent.DATA, window, page));

const lastMonth = () => makeDefaultUsagePeriod(ServiceContext.getState().nextRechargeDate);

/** The totals are one page, so that they are tried again like the rows. */
async function readTotals(window: UsageWindow) {
  const result = await currentClient().getUsageTotals(window);
  return result.isOk() ? Success({ content: result.getSuccess(), last: true }) : result;
}

/** The usage of one period, or that of all journeys abroad. It begins with the newest period. */
export function useUsage(initialType: UsageType) {
  const [periods, setPeriods] = useState<PeriodList>();
  const [usageType, setUsageType] = useState(initialType);
  // React calls lastMonth itself, for the first render only. The result stands in until the list
  // has been read.
  const [usagePeriod, setUsagePeriod] = useState(lastMonth);
  const totals = useHistory(readTotals);
  const data = useHistory(readData);
  const messages = useHistory(readMessages);
  const calls = useHistory(readCalls);

  useOnOpen(async () => {
    const result = await currentClient().getUsagePeriods();
    // A failure still gives a list, with the default period as its only entry. Otherwise periods
    // would stay undefined and no history would ever start.
    const list = result.isOk() ? result.getSuccess() : { content: [lastMonth()] };
    setPeriods(list);
    // The list may lack its content or be empty, and then the default period stays the choice.
    setUsagePeriod(list.content?.[0] ?? lastMonth());
  });

  // The key is undefined until the periods are there, and then a text that changes only with the
  // type or the value of the period.
  useOnOpenOrChange(periods && `${usageType} ${usagePeriod.value}`, (shown) => {
    if (!shown) return;
    const window = windowOf({ usageType, usagePeriod }, periods?.content);
    for (const history of [totals, data, messages, calls]) history.restart(window);
    // This has to follow the restart, which gives the totals their window. The page shows the
    // totals without asking for them, so they are requested here.
    totals.more();
  });

  /** A filter that was opened before the periods were there has offered none, so its period is no choice. */
  function choose(choice: UsageChoice) {
    setUsageType(choice.usageType);
    if (periods) setUsagePeriod(choice.usagePeriod);
  }

  /** Whoever asks for the rows again wants their total, too. */
  const withTotal = <Rows extends { again(): void }>(history: Rows) => ({
    ...history,
    again() {
      totals.again();
      history.again();
    },
  });
  return {
    periods,
    choice: { usageType, usagePeriod },
    choose,
    totals,
    data: withTotal(data),
    messages: withTotal(messages),
    calls: withTotal(calls),
  };
}
