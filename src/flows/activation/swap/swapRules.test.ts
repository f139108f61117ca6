/*
 * Checks the swap rules as plain functions, with no store or back end. The orders and services
 * below are combined in two tables, one for `isSwitched` and `canCancelSwap`, one for `linkStep`.
 * The new eSIM has the number '2', so a service on '1' has not moved to it yet.
 */
import { Order, Service } from '../../../models/SDKModels';
import { canCancelSwap, isSwitched, linkStep } from './swapRules';

const ESIM = { isESIM: true, iccid: '2', esimActivationCode: 'LPA:1$smdp.example$1' };
/**
 * The cast lets a test give only the fields that matter to it.
 */
const orderOf = (sim: object) => Order.Construct({ sim: sim as never });
const serviceOf = (sim: string, simType: string, esimSetup = true) =>
  Service.Construct({ serviceId: 1, status: 'ACTIVE', msisdn: '0491570006', sim, simType, esimSetup });

const swap = orderOf({ ...ESIM, esimReplacementStatus: 'setup_no_removal' });
const card = orderOf({ isESIM: false, iccid: '1', msisdn: '0491570006' });
const onCard = serviceOf('1', 'PHYSICAL');
const onESIM = serviceOf('1', 'ESIM');
/** The service has moved to the new eSIM, which no phone has yet. */
const between = serviceOf('2', 'ESIM', false);

// The last two columns are `isSwitched` and `canCancelSwap`. In the last row order and service
// share the number '1', yet without an activation code that is no switch, and the swap can still
// be given up.
test.each([
  ['nobody has moved it yet', swap, onESIM, false, true],
  ['it runs on the new eSIM, which is not installed', swap, between, true, false],
  ['it runs on the new eSIM', swap, serviceOf('2', 'ESIM'), true, false],
  ['no new eSIM was allocated', orderOf({ isESIM: true, iccid: '1' }), onESIM, false, true],
])('the service of a swap: %s', (_, order, service, switched, canCancel) => {
  expect([isSwitched(order, service), canCancelSwap(order, service)]).toEqual([switched, canCancel]);
});

// `between` shows how the target matters: a journey to an eSIM goes on, while `esim_physical` is
// refused, although the SIM type fits, because the activation isn't completed. `constructor` is a
// name that plain objects inherit, so it must not pass as a journey.
test.each([
  ['esim_esim', orderOf(ESIM), onESIM, 'new eSIM'],
  ['esim_esim', swap, onESIM, 'new eSIM'],
  ['esim_esim', swap, between, 'go on'],
  ['esim_physical', swap, between, 'refuse'],
  ['physical_esim', swap, between, 'go on'],
  ['physical_esim', card, onCard, 'new eSIM'],
  ['physical_esim', orderOf(ESIM), onESIM, 'refuse'],
  ['esim_physical', orderOf(ESIM), onESIM, 'physical SIM'],
  ['esim_physical', card, onCard, 'refuse'],
  ['physical_physical', card, onCard, 'physical SIM'],
  ['physical_physical', card, Service.ConstructEmpty(), 'refuse'],
  ['constructor', card, onCard, 'refuse'],
])('a link for %s (case %#) leads to: %s', (journey, order, service, step) => {
  expect(linkStep({ journey, order, service, canChangeOrder: false })).toBe(step);
});

test('a change of mind needs an order that can still be changed', () => {
  // An empty service will do, since this journey is decided by `canChangeOrder` before the service
  // is looked at.
  const asked = { journey: 'esim_physical_change_mind', order: orderOf(ESIM), service: Service.ConstructEmpty() };
  expect(linkStep({ ...asked, canChangeOrder: true })).toBe('physical SIM');
  expect(linkStep({ ...asked, canChangeOrder: false })).toBe('refuse');
});
