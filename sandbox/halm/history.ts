/*
 * Answers read-only requests about a signed-in customer's past: usage, payments, invoice
 * references and wallet entries. The handlers take rows from the world's helpers or from the
 * customer, and the long lists go through `pageOf`, so they share one page format.
 */
import { DateTime } from 'luxon';
import { Refusal } from '../world/Refusal';
import { periodsOf, usageOf } from '../world/usage';
import { get, pageOf, type Route } from './route';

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
    // An event type without rows gives 0, so the reply still has its three items.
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
    // The end date counts in full; a bare date would mean midnight at its start and lose that
    // day's payments.
    const end = DateTime.fromISO(query.endDate).endOf('day');
    // The order was paid before the activation, with which the first period begins.
    const isFirst = query.startDate === periodsOf(customer).at(-1);
    const rows = customer.payments.filter(({ tstamp }) => {
      const time = DateTime.fromISO(tstamp);
      return (isFirst || time >= DateTime.fromISO(query.startDate)) && time <= end;
    });
    // `pageOf` slices, so the reversal below leaves `customer.payments` in its own order. Rows D,
    // C, B, A give page 0 as C, D and page 1 as A, B.
    const page = pageOf(rows, query.page, 2);
    // The newest payments come on the first page, but the oldest of a page comes first.
    return { ...page, content: page.content.reverse() };
  }),
  get('service/history/payment/:paymentId/pdf', {}, ({ customer, params }) => {
    // Ids are compared as text because path parameters are strings.
    if (!customer.payments.some(({ paymentId }) => String(paymentId) === params.paymentId)) {
      throw new Refusal(404, 'No such payment');
    }
    return { fileRef: `invoice-${params.paymentId}` };
  }),
  get('service/history/cash-wallet', { query: ['page'] }, ({ customer, query }) =>
    pageOf(customer.wallet, query.page, 5),
  ),
];
