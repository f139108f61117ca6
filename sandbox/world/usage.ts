import { DateTime } from 'luxon';
import { usedAbroad } from './allowances';
import type { Customer } from './Customer';
import { isPlan } from './catalogue';

type Kind = { unitType: string; hours: number[]; amount(seed: number): number };

/** What a day brings, and when; `usageDuration` counts kilobytes, messages or seconds. */
const kinds: Record<string, Kind> = {
  // From midnight on, so that today has some too.
  DATA: {
    unitType: 'KB',
    hours: [0, 2, 4, 6, 8, 10, 12, 14, 16, 18, 20, 22],
    amount: (seed) => 25000 + (seed % 9) * 16000,
  },
  SMS: { unitType: 'SMS', hours: [9, 18], amount: () => 1 },
  CALLS: { unitType: 'SECONDS', hours: [13], amount: (seed) => 40 + (seed % 11) * 55 },
};

/** Usage that looks alive, the oldest first. */
function usageBetween({ id }: Customer, eventType: string, start: DateTime, end: DateTime) {
  const { unitType, hours, amount } = kinds[eventType];
  const times = [];
  for (let day = start.startOf('day'); day <= end; day = day.plus({ days: 1 }))
    times.push(...hours.map((hour) => day.set({ hour })));
  return times
    .filter((time) => time <= end)
    .map((time) => {
      const seed = id * 7 + Math.floor(time.toMillis() / 3600000) * 13;
      const destinationNumber = eventType === 'DATA' ? '' : `04915701${10 + (seed % 89)}`;
      return { time, eventType, unitType, usageDuration: amount(seed), destinationNumber };
    });
}

/** Gives each row its part of what is gone from an allowance, in whole numbers that add up to it. */
function divide(rows: ReturnType<typeof usageBetween>, used: number) {
  const sum = rows.reduce((all, { usageDuration }) => all + usageDuration, 0);
  const upTo = (amount: number) => Math.round((amount / sum) * used);
  let before = 0;
  const parts = rows.map((row) => {
    const after = before + row.usageDuration;
    const usageDuration = upTo(after) - upTo(before);
    before = after;
    return { ...row, usageDuration };
  });
  return parts.filter(({ usageDuration }) => usageDuration);
}

/** The first days of the billing periods, the newest first. */
export function periodsOf({ activeSince, nextRenewal }: Customer) {
  if (!activeSince || !nextRenewal) return [];
  const renewal = DateTime.fromISO(nextRenewal);
  const count = Math.max(1, Math.round(renewal.diff(DateTime.fromISO(activeSince), 'days').days / 30));
  return Array.from({ length: count }, (_, i) => renewal.minus({ days: 30 * (i + 1) }).toISODate()!);
}

/** Usage in this period that counts against the plan. Unlimited usage is made up, but for a plan that was upgraded. */
function usedAtHome(customer: Customer, eventType: string) {
  const isUnlimited = customer.serviceProducts.find(isPlan)?.wallets?.some(({ unlimited }) => unlimited);
  if (eventType !== 'DATA' || (isUnlimited && !customer.usedData)) return null;
  return { since: DateTime.fromISO(periodsOf(customer)[0]), used: customer.usedData };
}

/** What the customer used, the newest first. It adds up to what is gone from the allowances. */
export function usageOf(
  customer: Customer,
  eventType: string,
  { startDate, endDate, usageType }: Record<string, string>,
) {
  if (!customer.activeSince) return [];
  const isRoaming = usageType === 'ROAMING';
  const now = DateTime.now();
  const start = DateTime.max(DateTime.fromISO(startDate), DateTime.fromISO(customer.activeSince)).startOf('day');
  const end = DateTime.min(DateTime.fromISO(endDate).endOf('day'), now);
  const counted = isRoaming ? usedAbroad(customer, eventType) : usedAtHome(customer, eventType);
  const uncounted = counted ? DateTime.min(end, counted.since.minus(1)) : end;
  return [
    ...(isRoaming ? [] : usageBetween(customer, eventType, start, uncounted)),
    ...(counted ? divide(usageBetween(customer, eventType, counted.since, now), counted.used) : []),
  ]
    .filter(({ time }) => time >= start && time <= end)
    .map(({ time, ...row }) => ({ ...row, usageTstamp: time.toISO(), isRoaming }))
    .reverse();
}
