import { clearPortFailure, finishActivation, startActivation } from '../world/changes';
import { allocateESIM } from '../world/demoCustomers';
import { Refusal } from '../world/Refusal';
import { get, patch, post, put, type Route, remove } from './route';

/** Any 20 digits make a SIM card, but for those that end in 0000. */
export function findSIM(text = '') {
  const digits = text.replace(/\D/g, '');
  if (digits.length < 13 || digits.length > 20 || digits.endsWith('0000')) throw new Refusal(404, 'No such SIM');
  return { sim: digits, msisdn: `0491${digits.slice(-6)}` };
}

/** What the digits before the last four say of a SIM from a shop: 1 locked, 2 sold online. */
const shopSIM = (digits: string) => ({
  simChannel: digits.at(-5) === '2' ? 'NON_RETAIL' : 'RETAIL',
  retailBlocked: digits.at(-5) === '1',
  simType: 'PHYSICAL',
  simProductId: 1,
});

export const order: Route[] = [
  get('order/latest', {}, ({ customer }) => customer.order),
  get('order/eta', {}, () => {
    const day = (days: number) => new Date(Date.now() + days * 86400000).toISOString().slice(0, 10);
    return { minDate: day(1), maxDate: day(3) };
  }),
  patch('order', { fields: ['portin', 'activationType', 'sim'] }, ({ customer, body }) => {
    const held = customer.order;
    if (body.activationType === 'NEW_NUMBER') held.portin = undefined;
    else if (body.portin) held.portin = { ...held.portin, ...body.portin };
    if (body.sim) held.sim = { ...held.sim, ...body.sim };
  }),
  post('order/esim/allocate', { fields: ['type'] }, ({ customer, body }) => {
    const { sim } = customer.order;
    const isAllocated = sim?.isESIM && sim.esimActivationCode && sim.esimStatus !== 'failed';
    if (body.type === 'pre-activation' && isAllocated) throw new Refusal(406, 'Allocated before', { data: sim });
    const msisdn = customer.service?.msisdn ?? `0491570${String(customer.id).slice(-3)}`;
    const { esimReplacementStatus } = sim ?? {};
    customer.order.sim = { ...allocateESIM(customer.id, msisdn), esimReplacementStatus };
    return customer.order.sim;
  }),
  remove('order/esim', {}, ({ customer }) => {
    if (customer.order.sim) customer.order.sim.esimReplacementStatus = undefined;
  }),
  post('order/sim/change', { fields: ['orderToken', 'simType'] }, ({ customer }) => {
    customer.order.sim = { isESIM: false, simChannel: 'NON_RETAIL', msisdn: null, iccid: null };
  }),
  get('sim/validate', { query: ['sim'], isOpen: true }, ({ query }) => findSIM(query.sim)),
  get('sim/query', { query: ['sim'], isOpen: true }, ({ query }) => {
    const found = findSIM(query.sim);
    return { ...found, ...shopSIM(found.sim) };
  }),
  post('service/activate', {}, ({ world, customer }) => {
    startActivation(customer, world.nextId());
    const seconds = world.switches.activationTime;
    if (seconds && !customer.order.portin) setTimeout(() => finishActivation(customer), seconds * 1000).unref();
  }),
  put('service/esim/setup/status/complete', {}, ({ customer }) => {
    if (customer.service) customer.service.esimSetup = true;
  }),
  put('service/esim/setup/status/failed', {}, () => undefined),
  get('portin/config', {}, () => ({
    portingHours: [1, 2, 3, 4, 5, 6, 7].map((day) => ({
      day,
      startTime: day > 5 ? '10:00' : '08:00',
      endtime: day > 5 ? '18:00' : '20:00',
    })),
  })),
  get('portin/check', { query: ['portNumber'], isOpen: true }, ({ query }) => {
    if (!/^0[45]\d{8}$/.test(query.portNumber)) throw new Refusal(400, 'Not a mobile number');
    if (query.portNumber.endsWith('999')) throw new Refusal(409, 'Can’t be brought over');
  }),
  post('portin/resubmit', { fields: ['port'] }, ({ customer, body }) => {
    customer.order.portin = { ...customer.order.portin, ...body.port };
    clearPortFailure(customer);
  }),
];
