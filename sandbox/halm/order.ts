/*
 * Takes a customer's order from the choice of SIM and number to the activation. The handlers merge
 * what the app sends into `customer.order`, put an allocated eSIM there, and then start the
 * activation and hand over to `goOn`. Looking up a SIM or a number to bring over needs no sign-in
 * and touches no order.
 */
import { goOn, resubmitPort, startActivation } from '../world/changes';
import { portingHours } from '../world/portingHours';
import { Refusal } from '../world/Refusal';
import { allocateESIM, closeESIMSwap, findSIM, numberFor, orderPhysicalSIM } from '../world/sims';
import { get, patch, post, put, type Route, remove, within } from './route';

const portFields = ['msisdn', 'accountNumber', 'birthdate', 'portinType'];
const simFields = ['iccid', 'msisdn', 'esimStatus', 'esimAttempts', 'esimReplacementStatus'];

/** By the fifth digit from the end of a shop SIM: 1 locked, 2 sold online. */
const shopSIM = (digits: string) => ({
  simChannel: digits.at(-5) === '2' ? 'NON_RETAIL' : 'RETAIL',
  retailBlocked: digits.at(-5) === '1',
  simType: 'PHYSICAL',
  simProductId: 1,
});

export const order: Route[] = [
  get('order/latest', {}, ({ customer: { order }, origin }) => ({
    ...order,
    trackingUrl: order.trackingUrl && new URL(order.trackingUrl, origin).href,
  })),
  get('order/eta', {}, ({ customer }) => {
    if (!customer.order.eta) throw new Refusal(404, 'Nothing is being delivered');
    return customer.order.eta;
  }),
  patch(
    'order',
    { fields: ['activationType', ...within('portin', portFields), ...within('sim', simFields)] },
    ({ customer, body }) => {
      const held = customer.order;
      // A new number drops the port details, even if the same body brings some. Otherwise details
      // are merged, so a body with only `birthdate` keeps the `msisdn` sent earlier.
      if (body.activationType === 'NEW_NUMBER') held.portin = undefined;
      else if (body.portin) held.portin = { ...held.portin, ...body.portin };
      if (body.sim) held.sim = { ...held.sim, ...body.sim };
      // Comes after the merge, which may have brought the `iccid`, and overwrites any `msisdn`
      // that the body gave for an eSIM.
      if (held.sim?.isESIM && held.sim.iccid) held.sim.msisdn = numberFor(customer);
    },
  ),
  post('order/esim/allocate', { fields: ['type'] }, ({ customer, body }) => {
    const { sim } = customer.order;
    // Failed installations count against the same eSIM; only a replacement begins anew.
    const isAllocated = sim?.isESIM && sim.esimActivationCode;
    // The refusal carries the eSIM as `data`, so the app can go on with the one it has. Any other
    // `type` gets past this check and allocates anew.
    if (body.type === 'pre-activation' && isAllocated) throw new Refusal(406, 'Allocated before', { data: sim });
    const { esimReplacementStatus } = sim ?? {};
    // Replaces the former SIM as a whole; `esimReplacementStatus` alone is carried over.
    customer.order.sim = { ...allocateESIM(customer.id, numberFor(customer)), esimReplacementStatus };
    return customer.order.sim;
  }),
  remove('order/esim', {}, ({ customer }) => closeESIMSwap(customer)),
  post('order/sim/change', { fields: ['orderToken', 'simType'] }, ({ world, customer, body }) => {
    world.redeem('sim', body.orderToken, [404, 428], { owner: customer });
    // With a running service, a SIM is replaced through `service/order/sim`, which in turn refuses
    // customers without one.
    if (customer.service) throw new Refusal(400, 'Too late: the SIM is in use');
    orderPhysicalSIM(customer);
  }),
  get('sim/validate', { query: ['sim'], isOpen: true }, ({ query }) => findSIM(query.sim)),
  get('sim/query', { query: ['sim'], isOpen: true }, ({ query }) => {
    // A SIM ending in `20000` is `NON_RETAIL` and not blocked, one ending in `10000` is `RETAIL`
    // and blocked, and other digits in that place give `RETAIL`, not blocked.
    const found = findSIM(query.sim);
    return { ...found, ...shopSIM(found.sim) };
  }),
  post('service/activate', {}, ({ world, customer }) => {
    startActivation(customer, world.nextId());
    goOn(customer, world);
  }),
  put('service/esim/setup/status/complete', {}, ({ world, customer }) => {
    // Without a service this changes nothing and still replies with 200.
    if (!customer.service) return;
    customer.service.esimSetup = true;
    world.revoke('sim', customer); // opened again, its link would replace this eSIM
  }),
  put('service/esim/setup/status/failed', {}, () => undefined),
  get('portin/config', {}, ({ world }) => ({ portingHours: portingHours(world.switches) })),
  get('portin/check', { query: ['portNumber'], isOpen: true }, ({ query }) => {
    // Takes 04 or 05 and eight more digits, ten in all; spaces or a country code fail. A number
    // that passes both checks gets 200 with `data: null`.
    if (!/^0[45]\d{8}$/.test(query.portNumber)) throw new Refusal(400, 'Not a mobile number');
    if (query.portNumber.endsWith('999')) throw new Refusal(409, 'Can’t be brought over');
  }),
  post('portin/resubmit', { fields: within('port', portFields) }, ({ world, customer, body }) => {
    // The details stand under `port` here, but under `portin` when the order is patched.
    resubmitPort(customer, body.port);
    goOn(customer, world);
  }),
];
