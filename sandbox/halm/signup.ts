import { findCampaign } from '../world/campaigns';
import { findProduct } from '../world/catalogue';
import { addPayment } from '../world/changes';
import { newCustomer } from '../world/demoCustomers';
import { sendVerification } from '../world/messages';
import { priceOf } from '../world/price';
import { Refusal } from '../world/Refusal';
import { post, type Route } from './route';

const fields = [
  'tnc',
  'relatedParty',
  'postalAddress',
  'billingAddress',
  'productOrderItems',
  'promoCode',
  'simType',
  'sim',
  'externalId',
  'payment',
  'portin',
];

export const signup: Route[] = [
  post('onboarding', { isOpen: true, fields }, ({ world, body }) => {
    const { relatedParty, sim, payment, portin } = body;
    if (world.findByEmail(relatedParty.email)) throw new Refusal(400, 'This address has an account');
    const products = body.productOrderItems.map(({ productId }: { productId: unknown }) => findProduct(productId));
    if (!products.length || products.includes(undefined)) throw new Refusal(400, 'Unknown product');
    const method = world.takeNonce(payment.nonce);
    if (!method) throw new Refusal(400, 'Unknown payment');
    if (method.isRefused || world.switches.refusesCharges) throw new Refusal(406, 'The payment was refused');

    const { email, firstName, lastName, password, dob } = relatedParty;
    const customer = newCustomer(world.nextId(), email, firstName, lastName);
    const isESIM = body.simType === 'ESIM';
    const isCard = method.paymentType === 'CREDIT_CARD';
    const campaign = body.promoCode ? findCampaign(world, body.promoCode, sim.simChannel) : undefined;
    const total = priceOf(products, campaign).finalPayment.totalAmount;
    Object.assign(customer, { password, payment: method, about: 'Signed up here' });
    Object.assign(customer.account.relatedParty, { dob });
    Object.assign(customer.account, { postalAddress: body.postalAddress, billingAddress: body.billingAddress });
    Object.assign(customer.account.account, { isVerified: isCard, verificationType: isCard ? 'Braintree' : '' });
    customer.order = {
      status: isESIM || sim.simChannel === 'RETAIL' ? 'NONE' : 'ORDERED',
      trackingUrl: null,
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
    addPayment(customer, [{ name: products[0].name, price: total }], world.nextId());
    world.customers.push(customer);
    sendVerification(world, customer);
    return world.signIn(customer);
  }),
];
