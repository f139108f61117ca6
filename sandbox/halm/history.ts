import { DateTime } from 'luxon';
import type { Customer } from '../world/Customer';
import { Refusal } from '../world/Refusal';
import { get, pageOf, type Route } from './route';

type Event = {
  eventType: string;
  usageDuration: number;
  unitType: string;
  destinationNumber: string;
  usageTstamp: string;
  isRoaming: boolean;
};

const kinds = [
  {
    usageEvent: 'data',
    eventType: 'DATA',
    unitType: 'KB',
    perDay: 1,
    amount: (seed: number) => 300000 + (seed % 9) * 190000,
  },
  { usageEvent: 'sms', eventType: 'SMS', unitType: 'SMS', perDay: 2, amount: () => 1 },
  {
    usageEvent: 'calls',
    eventType: 'CALLS',
    unitType: 'SECONDS',
    perDay: 1,
    amount: (seed: number) => 40 + (seed % 11) * 55,
  },
];

/** Usage that looks alive and is the same whenever it is asked for. */
function usageOf({ id }: Customer, { startDate, endDate, usageEvent }: Record<string, string>): Event[] {
  const end = DateTime.min(DateTime.fromISO(endDate), DateTime.now());
  const days = Math.max(0, Math.ceil(end.diff(DateTime.fromISO(startDate), 'days').days));
  return kinds
    .filter((kind) => !usageEvent || usageEvent.toLowerCase().startsWith(kind.usageEvent.slice(0, 3)))
    .flatMap(({ eventType, unitType, perDay, amount }) =>
      Array.from({ length: days * perDay }, (_, i) => {
        const seed = id * 7 + i * 13;
        return {
          eventType,
          unitType,
          usageDuration: amount(seed),
          destinationNumber: eventType === 'DATA' ? '' : `04915701${10 + (seed % 89)}`,
          usageTstamp: end.minus({ days: Math.floor(i / perDay), hours: seed % 12 }).toISO()!,
          isRoaming: false,
        };
      }),
    );
}

const total = (events: Event[], type: string) =>
  events.filter(({ eventType }) => eventType === type).reduce((sum, { usageDuration }) => sum + usageDuration, 0);

export const history: Route[] = [
  get(
    'service/history/usage',
    { query: ['startDate', 'endDate', 'usageType', 'usageEvent', 'page', 'size'] },
    ({ customer, query }) => {
      const events = query.usageType === 'ROAMING' ? [] : usageOf(customer, query);
      return pageOf(events, query.page, Number(query.size));
    },
  ),
  get('service/history/usage/periods', { query: ['excludePlanUpgrade', 'page'] }, ({ query }) => {
    const starts = Array.from({ length: 14 }, (_, i) =>
      DateTime.now()
        .minus({ days: 12 + i * 30 })
        .toISODate(),
    );
    return pageOf(starts, query.page, 7);
  }),
  get('service/history/usage/summary', { query: ['startDate', 'endDate', 'usageType'] }, ({ customer, query }) => {
    const events = query.usageType === 'ROAMING' ? [] : usageOf(customer, query);
    return {
      items: [
        { type: 'data', unit: 'KB', value: total(events, 'DATA') },
        { type: 'calls', unit: 'SECONDS', value: total(events, 'CALLS') },
        { type: 'messages', unit: 'SMS', value: total(events, 'SMS') },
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
