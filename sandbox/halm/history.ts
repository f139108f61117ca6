import { DateTime } from 'luxon';
import type { Customer } from '../world/Customer';
import { Refusal } from '../world/Refusal';
import { type Ask, get, pageOf, type Route } from './route';

/** What a day brings; `usageDuration` counts kilobytes, messages or seconds. */
const kinds: Record<string, { unitType: string; perDay: number; amount(seed: number): number }> = {
  DATA: { unitType: 'KB', perDay: 1, amount: (seed) => 300000 + (seed % 9) * 190000 },
  SMS: { unitType: 'SMS', perDay: 2, amount: () => 1 },
  CALLS: { unitType: 'SECONDS', perDay: 1, amount: (seed) => 40 + (seed % 11) * 55 },
};

/** A customer with a roaming booster has been overseas for a few days. */
const DAYS_OVERSEAS = 4;
const hasRoamed = ({ serviceProducts }: Customer) => serviceProducts.some(({ family }) => family === 'ROAMING');

/** Usage that looks alive and is the same whenever it is asked for. */
function usageOf(customer: Customer, eventType: string, { startDate, endDate, usageType }: Ask['query']) {
  const isRoaming = usageType === 'ROAMING';
  if (!customer.activeSince || (isRoaming && !hasRoamed(customer))) return [];
  const now = DateTime.now();
  const first = isRoaming ? now.minus({ days: DAYS_OVERSEAS }) : DateTime.fromISO(customer.activeSince);
  const start = DateTime.max(DateTime.fromISO(startDate), first);
  const end = DateTime.min(DateTime.fromISO(endDate).endOf('day'), now);
  const days = Math.max(0, Math.floor(end.diff(start, 'days').days));
  const { unitType, perDay, amount } = kinds[eventType];
  return Array.from({ length: days * perDay }, (_, i) => {
    const seed = customer.id * 7 + i * 13;
    return {
      eventType,
      unitType,
      usageDuration: amount(seed),
      destinationNumber: eventType === 'DATA' ? '' : `04915701${10 + (seed % 89)}`,
      usageTstamp: end.minus({ days: Math.floor(i / perDay), hours: seed % 12 }).toISO(),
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
    return pageOf(rows, query.page, 2);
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
