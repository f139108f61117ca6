/*
 * Routes by which a customer reads and changes account, preferences, email address and marketing
 * choices. The handlers write to the customer record itself, so a later read sees the change. A
 * new email address takes two steps: the first sends a token to it, the second redeems the token
 * and switches over.
 */
import { type Customer, homeAddress } from '../world/Customer';
import { Refusal } from '../world/Refusal';
import { ANYTHING, get, patch, post, put, type Route, within } from './route';

/**
 * Taken from `homeAddress`, so a part added there is listed for both addresses too.
 */
const addressFields = Object.keys(homeAddress);
export const addresses = [...within('postalAddress', addressFields), ...within('billingAddress', addressFields)];

/**
 * `relatedParty` is merged into what is there, but an address replaces the old one whole, so a
 * request must bring all its parts. What the body leaves out stays as it was.
 */
function change({ account }: Customer, { relatedParty, postalAddress, billingAddress }: any) {
  if (relatedParty) Object.assign(account.relatedParty, relatedParty);
  if (postalAddress) account.postalAddress = postalAddress;
  if (billingAddress) account.billingAddress = billingAddress;
}

/**
 * The time is compared at each request, so access lapses by itself. Null counts as no code.
 */
const hasCode = ({ otpExpiry }: Customer) => otpExpiry !== null && Date.parse(otpExpiry) > Date.now();

/** Birthday and addresses take a security code to read. */
const limited = ({ account, relatedParty }: Customer['account']) => ({
  account,
  relatedParty: { ...relatedParty, dob: undefined },
});

export const account: Route[] = [
  get('account', {}, ({ customer }) => customer.account),
  get('account/limited', {}, ({ customer }) => limited(customer.account)),
  get('account/otp', {}, ({ customer }) => {
    if (!hasCode(customer)) throw new Refusal(412, 'A security code is needed');
    return customer.account;
  }),
  get('account/address', { query: ['orderToken'] }, ({ world, customer, query }) => {
    // `keeps` lets the same order token serve again, for the change of address below.
    world.redeem('sim', query.orderToken, [404, 428], { keeps: true, owner: customer });
    return customer.account;
  }),
  patch('account/address', { fields: ['orderToken', ...addresses] }, ({ world, customer, body }) => {
    world.redeem('sim', body.orderToken, [404, 428], { keeps: true, owner: customer });
    change(customer, body);
  }),
  patch('account', { fields: ['relatedParty.preferredName', ...addresses] }, ({ customer, body }) =>
    change(customer, body),
  ),
  patch('account/limited', { fields: ['relatedParty.preferredName'] }, ({ customer, body }) => change(customer, body)),
  get('account/preferences', {}, ({ customer }) => customer.preferences),
  post('account/preferences', { fields: ANYTHING }, ({ customer, body }) => {
    customer.preferences = body;
  }),
  get('account/email/otp', { query: ['email'] }, ({ world, customer, query }) => {
    if (world.findByEmail(query.email)) throw new Refusal(400, 'This address has an account');
    customer.account.account.newUnverifiedEmail = query.email;
    // The token carries the new address, and the customer keeps the old one until it is redeemed.
    const token = world.issue('email', customer, { data: query.email });
    world.send({
      kind: 'Email',
      to: query.email,
      subject: 'Confirm your new email address',
      link: { tarvel_app_screen_name: 'UseEmailVerifiedPage', tarvel_app_custom_data: token },
    });
  }),
  put('account/email/otp', { fields: ['verifyToken'] }, ({ world, customer, body }) => {
    const { data } = world.redeem('email', body.verifyToken, [417, 428], { owner: customer });
    // The address is held in two places, which must change together.
    customer.email = data!;
    customer.account.relatedParty.email = data;
    customer.account.account.newUnverifiedEmail = undefined;
  }),
  get('account/marketing/subscribe', {}, ({ customer }) => customer.marketing),
  post(
    'account/marketing/subscribe',
    { fields: ['email.isEnabled', 'push.isEnabled', 'sms.isEnabled'] },
    ({ world, customer, body }) => {
      // The back end takes all three at once: a channel that is left out counts as withdrawn.
      const off = { isEnabled: false };
      const marketing = { email: body.email ?? off, push: body.push ?? off, sms: body.sms ?? off };
      const { consentTime } = world.switches;
      // With a `consentTime` the reply doesn't wait, and a read shows the old choices until the
      // timer fires. `unref` keeps that timer from holding the Node process open.
      const take = () => Object.assign(customer, { marketing });
      if (consentTime) setTimeout(take, consentTime).unref();
      else take();
    },
  ),
];
