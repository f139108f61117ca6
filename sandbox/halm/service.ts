/*
 * Lets customers see and change their running service, from SIMs and network settings to push
 * messages. A SIM is replaced over several calls: a token goes out by email, its status can be
 * asked, the order redeems it, and `service/sim` or `service/esim` writes the new SIM into the
 * service. Network changes are answered at once but applied later, so the app has to watch
 * `lastUpdated`.
 */
import { currentProducts } from '../world/allowances';
import { Misuse, Refusal } from '../world/Refusal';
import { findSIM, orderPhysicalSIM } from '../world/sims';
import { get, patch, post, put, type Route, remove, within } from './route';

/**
 * The body is a list, and `findStrangeNames` checks each item against these names. `attributes`
 * isn't listed by itself, so only the two fields within it pass.
 */
const networkFields = [
  'serviceName',
  'isEnabled',
  'cfToVoicemail',
  ...within('attributes', ['fmsisdn', 'noReplyConditionTimer']),
];

const stamp = () => new Date().toISOString();

export const service: Route[] = [
  get('service', {}, ({ customer }) => {
    if (!customer.service) throw new Refusal(404, 'There is no service yet');
    return customer.service;
  }),
  get('service/products', { query: ['event'] }, ({ customer }) => ({ products: currentProducts(customer) })),
  get('service/loyalty/total', {}, ({ customer: { loyaltyPoints, donatedPoints } }) => ({
    loyaltyPoints,
    donatedPoints,
  })),
  get('service/order/sim', { query: ['journeyType'] }, ({ world, customer, query }) => {
    // Although this is a GET, each call issues a token and sends an email, so repeating it has
    // effects.
    const token = world.issue('sim', customer);
    world.send({
      kind: 'Email',
      to: customer.email,
      subject: 'Confirm your new SIM',
      link: {
        tarvel_app_screen_name: 'SIMComingPage',
        tarvel_app_custom_data: token,
        journey_type: query.journeyType ?? '',
      },
    });
  }),
  get('service/order/sim/token/status', { query: ['orderToken'] }, ({ world, customer, query }) => {
    // `keeps` sets this apart from the order below, which redeems the same token: asking for the
    // status mustn't use it up. The answer lies in the status code, as a good token gives no data.
    world.redeem('sim', query.orderToken, [404, 428], { keeps: true, owner: customer });
  }),
  post('service/order/sim', { fields: ['orderToken', 'channel'] }, ({ world, customer, body }) => {
    world.redeem('sim', body.orderToken, [404, 428], { owner: customer });
    if (!customer.service) throw new Refusal(400, 'There is no SIM to replace');
    orderPhysicalSIM(customer);
    // Marks the order as a replacement; `order/sim/change` makes the same call for customers
    // without a service and sets no such mark.
    customer.order.originType = 'SIM_SWAP';
  }),
  put('service/esim', {}, ({ customer: { service, order } }) => {
    if (!service || !order.sim?.isESIM || !order.sim.iccid) throw new Refusal(400, 'No eSIM is allocated');
    // Any status but `success` sets `esimSetup` to false, even if it was true for the former SIM.
    // `service/esim/setup/status/complete` sets it to true later.
    const esimSetup = order.sim.esimStatus === 'success';
    Object.assign(service, { sim: order.sim.iccid, simType: 'ESIM', esimSetup });
  }),
  put('service/sim', { fields: ['iccid'] }, ({ world, customer, body }) => {
    const { service, order } = customer;
    if (!service || !body.iccid) throw new Refusal(400, 'No SIM was given');
    const { sim: iccid } = findSIM(body.iccid);
    // Compares the SIM as `findSIM` returns it. The customer is left out, so sending one's own
    // current SIM again isn't a conflict.
    const isTaken = world.customers.some((other) => other !== customer && other.service?.sim === iccid);
    if (isTaken) throw new Refusal(409, 'Somebody else uses this SIM');
    Object.assign(service, { sim: iccid, simType: 'PHYSICAL' });
    // Replaces the whole SIM of the order. If an eSIM stayed there, `service/esim` would still
    // accept it and undo this change.
    order.sim = { isESIM: false, simChannel: 'NON_RETAIL', msisdn: service.msisdn, iccid };
    Object.assign(order, { status: 'ARRIVED', isActivated: true });
  }),
  get('service/network/caller-id', {}, ({ customer }) => ({
    isEnabled: customer.network.services.some((s) => s.serviceName === 'CALLER_ID' && s.isEnabled),
  })),
  post('service/network/caller-id', { fields: ['isEnabled'] }, ({ customer, body }) => {
    // Takes effect at once, without the delay of the status patch, and leaves `lastUpdated` alone.
    // If the customer has no `CALLER_ID` entry, nothing changes.
    for (const known of customer.network.services)
      if (known.serviceName === 'CALLER_ID') known.isEnabled = body.isEnabled;
  }),
  post('service/network/sync', {}, ({ customer }) => ({ lastUpdated: customer.network.lastUpdated })),
  get('service/network/status', {}, ({ customer }) => customer.network),
  patch('service/network/status', { fields: networkFields }, ({ world, customer, body }) => {
    const { network } = customer;
    // A request without a body arrives as `{}` and is turned down here, before the timer is set.
    if (!Array.isArray(body)) throw new Misuse(400, 'A list is needed');
    // `lastUpdated` changes once the network has applied the change.
    setTimeout(() => {
      // The stamp and the services change in the same callback, so whoever sees the new stamp also
      // sees the new settings.
      network.lastUpdated = stamp();
      // A matching entry is replaced, not merged, so attributes left out of the body are lost.
      // Services the body doesn't name stay, and names the customer doesn't have are ignored.
      network.services = network.services.map(
        (known) => body.find((changed: typeof known) => changed.serviceName === known.serviceName) ?? known,
      );
    }, world.switches.networkTime).unref();
    // Still the old stamp, since the timer can't have fired yet; the app can compare later replies
    // with it. `unref` keeps a waiting change from holding the process open.
    return { lastUpdated: network.lastUpdated };
  }),
  get('freshchat/jwt', { isOpen: true, query: ['uuid'] }, ({ query }) => ({ token: `chat-token-of-${query.uuid}` })),
  post('notification/push', { fields: ['token'] }, ({ customer, body }) => {
    customer.pushToken = body.token;
  }),
  remove('notification/push', {}, ({ customer }) => {
    customer.pushToken = null;
  }),
  post(
    'version/check',
    { isOpen: true, fields: ['appId', 'appName', 'appVersion', 'buildNumber', 'os', 'environment'] },
    ({ world, token }) => {
      if (token) throw new Misuse(400, 'No sign-in belongs here');
      const { update } = world.switches;
      // `none` makes both flags false and `forced` makes both true; any other value asks for an
      // update without forcing it.
      return {
        updateRequired: update !== 'none',
        forceUpgrade: update === 'forced',
        title: 'Time for an update',
        subtitle: 'There’s a new version of the app with a few things that work better.',
      };
    },
  ),
];
