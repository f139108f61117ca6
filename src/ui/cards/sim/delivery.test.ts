/*
 * Checks what the tracker shows for a delivery, one case per row: the date text, the steps and the
 * corner.
 */
import { type Delivery, trackDelivery } from './delivery';

/**
 * A complete order on its way; each row below overrides only the fields that matter to it.
 */
const order = {
  text: 'Expected {{{eta}}}',
  date: '12/10/2026',
  status: 1,
  trackingUrl: 'https://post',
  simChannel: 'NON_RETAIL',
} as const;
const expected = 'Expected 12/10/2026';

// Only status 3 counts as delivered, so 4 gives the same view as 1. A missing link gives "soon"
// even after delivery.
test.each<[string, Partial<Delivery>, ReturnType<typeof trackDelivery>]>([
  ['on its way', {}, { expected, hasSteps: true, corner: 'track' }],
  ['without a link', { trackingUrl: null }, { expected, hasSteps: true, corner: 'soon' }],
  ['without a date', { date: null }, { expected: null, hasSteps: true, corner: 'track' }],
  ['delivered', { status: 3 }, { expected: null, hasSteps: false, corner: 'delivered' }],
  ['delivered, without a link', { status: 3, trackingUrl: null }, { expected: null, hasSteps: false, corner: 'soon' }],
  ['unknown', { status: 4 }, { expected, hasSteps: true, corner: 'track' }],
  ['from a shop', { simChannel: 'RETAIL' }, { expected, hasSteps: true, corner: null }],
])('a SIM %s', (_, delivery, view) => {
  expect(trackDelivery({ ...order, ...delivery })).toEqual(view);
});
