import { useRef, useState } from 'react';
import type { PagedResult, UsageQuery } from '../../../client/adapters/service';
import { currentClient } from '../../../client/currentClient';
import { makeDefaultUsagePeriod, type UsagePeriod } from '../../../models/makeUsagePeriods';
import { Success } from '../../../models/SDKModels';
import { UsageEvent, type UsageType } from '../../../models/UsageRecord';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { useHistory } from '../../common/history/useHistory';
import { isSameChoice, type UsageChoice, type UsageWindow, windowOf } from './usageWindow';

type PeriodList = Pick<PagedResult<UsagePeriod>, 'content'>;

const query = (usageEvent: UsageEvent, window: UsageWindow, page: number): UsageQuery => ({
  ...window,
  usageEvent,
  page,
});
const readRecords = (usageEvent: UsageEvent) => (window: UsageWindow, page: number) =>
  currentClient().getUsageHistory(query(usageEvent, window, page));
const readMessages = readRecords(UsageEvent.SMS);
const readCalls = readRecords(UsageEvent.CALLS);
const readData = (window: UsageWindow, page: number) =>
  currentClient().getUsageHistoryAll(query(UsageEvent.DATA, window, page));

/** The totals are one page, so that they are tried again like the rows. */
async function readTotals(window: UsageWindow) {
  const result = await currentClient().getUsageTotals(window);
  return result.isOk() ? Success({ content: result.getSuccess(), last: true }) : result;
}

/** The usage of one period, or that of all journeys abroad. It begins with the newest period. */
export function useUsage(usageType: UsageType) {
  const [periods, setPeriods] = useState<PeriodList>();
  const [choice, setChoice] = useState<UsageChoice>(() => ({
    usageType,
    usagePeriod: makeDefaultUsagePeriod(ServiceContext.getState().nextRechargeDate),
  }));
  /** What was last chosen, also while the periods are still on their way. */
  const chosenType = useRef(usageType);
  const totals = useHistory(readTotals);
  const data = useHistory(readData);
  const messages = useHistory(readMessages);
  const calls = useHistory(readCalls);

  function show(next: UsageChoice, { content }: PeriodList) {
    setChoice(next);
    const window = windowOf(next, content);
    for (const history of [totals, data, messages, calls]) history.restart(window);
    totals.more();
  }

  useOnOpen(async () => {
    const result = await currentClient().getUsagePeriods();
    const usagePeriod = makeDefaultUsagePeriod(ServiceContext.getState().nextRechargeDate);
    const list = result.isOk() ? result.getSuccess() : { content: [usagePeriod] };
    setPeriods(list);
    show({ usageType: chosenType.current, usagePeriod: list.content?.[0] ?? usagePeriod }, list);
  });

  function choose(next: UsageChoice) {
    chosenType.current = next.usageType;
    if (!periods) setChoice(next);
    else if (!isSameChoice(next, choice)) show(next, periods);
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
    choice,
    choose,
    totals,
    data: withTotal(data),
    messages: withTotal(messages),
    calls: withTotal(calls),
  };
}
