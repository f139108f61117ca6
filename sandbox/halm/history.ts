import { DateTime } from 'luxon';
import type { Customer } from '../world/Customer';
import { Refusal } from '../world/Refusal';
import { type Ask, get, pageOf, type Route } from './route';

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

/** A customer with a roaming booster has been overseas for a few days. */
const DAYS_OVERSEAS = 4;
const hasRoamed = ({ serviceProducts }: Customer) => serviceProducts.some(({ family }) => family === 'ROAMING');

/** Usage that looks alive and is the same whenever it is asked for, the newest first. */
function usageOf(customer: Customer, eventType: string, { startDate, endDate, usageType }: Ask['query']) {
  const isRoaming = usageType === 'ROAMING';
  if (!customer.activeSince || (isRoaming && !hasRoamed(customer))) return [];
  const now = DateTime.now();
  const first = isRoaming ? now.minus({ days: DAYS_OVERSEAS }) : DateTime.fromISO(customer.activeSince);
  const start = DateTime.max(DateTime.fromISO(startDate), first).startOf('day');
  const end = DateTime.min(DateTime.fromISO(endDate).endOf('day'), now);
  const { unitType, hours, amount } = kinds[eventType];
  const times = [];
  for (let day = start; day <= end; day = day.plus({ days: 1 }))
    times.unshift(...hours.map((hour) => day.set({ hour })).reverse());
  return times
    .filter((time) => time <= end)
    .map((time) => {
      const seed = customer.id * 7 + Math.floor(time.toMillis() / 3600000) * 13;
      return {
        eventType,
        unitType,
        usageDuration: amount(seed),
        destinationNumber: eventType === 'DATA' ? '' : `04915701${10 + (seed % 89)}`,
        usageTstamp: time.toISO(),
        isRoaming,
      };
    });
}

/** The first days of the billing periods, the newest first. */
function periodsOf({ activeSince, nextRenewal }: Customer) {
  if (!activeSince || !nextRenewal) return [];
  const renewal = DateTime.fromISO(nextRenewal);
  const count = Math.max(1, Math.round(renewal.diff(DateTime.fromISO(activeSince), 'days').days / 30));
  return Array.from({ length: count }, (_, i) => renewal.minus({ days: 30 * (i + 1) }).toISODate());
}

export const history: Route[] = [
  get(
    'service/history/usage',
    { query: ['startDate', 'endDate', 'usageType', 'usageEvent', 'page', 'size'] },
    ({ customer, query }) => pageOf(usageOf(customer, query.usageEvent, query), query.page, Number(query.size)),
  ),
  get('service/history/usage/periods', { query: ['excludePlanUpgrade', 'page'] }, ({ customer, query }) =>
    pageOf(periodsOf(customer), query.page, 7),
  ),
  get('service/history/usage/summary', { query: ['startDate', 'endDate', 'usageType'] }, ({ customer, query }) => {
    const total = (eventType: string) =>
      usageOf(customer, eventType, query).reduce((sum, { usageDuration }) => sum + usageDuration, 0);
    return {
      items: [
        { type: 'data', unit: 'KB', value: total('DATA') },
        { type: 'calls', unit: 'SECONDS', value: total('CALLS') },
        { type: 'messages', unit: 'SMS', value: total('SMS') },
      ],
    };
  }),
  get('service/history/payment', { query: ['startDate', 'endDate', 'page'] }, ({ customer, query }) => {
    const end = DateTime.fromISO(query.endDate).endOf('day');
    const rows = customer.payments.filter(({ tstamp }) => {
      const time = DateTime.fromISO(tstamp);
      return time >= DateTime.fromISO(query.startDate) && time <= end;
    });
    const page = pageOf(rows, query.page, 2);
    // The newest payments come on the first page, but the oldest of a page comes first.
    return { ...page, content: page.content.reverse() };
  }),
  get('service/history/payment/:paymentId/pdf', {}, ({ customer, params }) => {
    if (!customer.payments.some(({ paymentId }) => String(paymentId) === params.paymentId)) {
      throw new Refusal(404, 'No such payment');
    }
    return { fileRef: `invoice-${params.paymentId}` };
  }),
  get('service/history/cash-wallet', { query: ['page'] }, ({ customer, query }) =>
    pageOf(customer.wallet, query.page, 5),
  ),
];
