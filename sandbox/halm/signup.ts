/*
 * Signs up a new customer from one POST: it refuses bad requests, then fills in the customer, the
 * campaign and the order, books the payment and signs the customer in. Each `Refusal` here comes
 * before the new customer is made. The customer joins `world.customers` only once the order and
 * the payment are in place, so the verification message and the sign-in work on a complete record.
 */
import { creditOf, findCampaign } from '../world/campaigns';
import { findProduct } from '../world/catalogue';
import { sendVerification } from '../world/messages';
import { addPayment } from '../world/money';
import { newCustomer } from '../world/newCustomer';
import { linesOf } from '../world/price';
import { Refusal } from '../world/Refusal';
import { deliveryDays } from '../world/sims';
import { addresses } from './account';
import { post, type Route, within } from './route';

const fields = [
  'tnc',
  ...within('relatedParty', ['firstName', 'lastName', 'email', 'password', 'dob']),
  ...addresses,
  ...within('productOrderItems', ['productId', 'type']),
  'promoCode',
  'simType',
  ...within('sim', ['msisdn', 'iccid', 'simChannel', 'simType', 'productId']),
  'externalId',
  ...within('payment', ['nonce', 'deviceData']),
  ...within('portin', ['birthdate', 'msisdn']),
];

export const signup: Route[] = [
  post('onboarding', { isOpen: true, fields }, ({ world, body }) => {
    const { relatedParty, sim, payment, portin } = body;
    if (world.findByEmail(relatedParty.email)) throw new Refusal(400, 'This address has an account');
    const products = body.productOrderItems.map(({ productId }: { productId: unknown }) => findProduct(productId));
    // One unknown id refuses the whole order, and so does an empty list.
    if (!products.length || products.includes(undefined)) throw new Refusal(400, 'Unknown product');
    const method = world.takeNonce(payment.nonce);
    if (!method) throw new Refusal(400, 'Unknown payment');
    // Either the card itself is marked as refused, or the switch refuses the charge whatever the
    // card.
    if (method.isRefused || world.switches.refusesCharges) throw new Refusal(406, 'The payment was refused');

    const { email, firstName, lastName, password, dob } = relatedParty;
    const customer = newCustomer(world.nextId(), email, password, firstName, lastName);
    const isESIM = body.simType === 'ESIM';
    const isCard = method.paymentType === 'CREDIT_CARD';
    const campaign = body.promoCode ? findCampaign(world, body.promoCode, sim.simChannel) : undefined;
    const paid = sim.simChannel === 'RETAIL' ? findProduct(sim.productId) : undefined;
    const promisedCredit = campaign ? creditOf(world, campaign) : null;
    Object.assign(customer, { payment: method, about: 'Signed up here', promisedCredit });
    if (campaign) customer.usedCodes.push(campaign.code!);
    Object.assign(customer.account.relatedParty, { dob });
    Object.assign(customer.account, { postalAddress: body.postalAddress, billingAddress: body.billingAddress });
    // Paying by card counts as proof of identity; with another way of paying, the customer starts
    // unverified.
    Object.assign(customer.account.account, { isVerified: isCard, verificationType: isCard ? 'Braintree' : '' });
    // The eSIM is tested first, so an eSIM has nothing in the post even when the channel is
    // RETAIL. A card from a shop is already in hand, and any other starts as ORDERED, the one
    // status that gets an `eta`.
    const status = isESIM ? 'NONE' : sim.simChannel === 'RETAIL' ? 'ARRIVED' : 'ORDERED';
    customer.order = {
      status,
      trackingUrl: null,
      ...(status === 'ORDERED' && { eta: deliveryDays() }),
      deliveryAddress: body.postalAddress,
      sim: {
        isESIM,
        simChannel: sim.simChannel,
        msisdn: sim.msisdn || null,
        iccid: sim.iccid || null,
        esimAttempts: 0,
      },
      purchasedProducts: products,
      originType: 'ACTIVATION',
      isActivated: false,
      ...(portin && { portin }),
    };
    addPayment(customer, linesOf(products, { campaign, paid }), world.nextId());
    world.customers.unshift(customer); // on the sandbox’s page, newcomers look for themselves first
    sendVerification(world, customer);
    return world.signIn(customer);
  }),
];
