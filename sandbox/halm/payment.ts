import type { Customer } from '../world/Customer';
import { findCampaign } from '../world/campaigns';
import { findProduct } from '../world/catalogue';
import { addCredit, addPayment, addToSchedule, buy, changeDataBank, removeFromSchedule } from '../world/changes';
import { priceOf } from '../world/price';
import { Refusal } from '../world/Refusal';
import type { World } from '../world/World';
import { get, post, type Route, remove } from './route';

function charge(world: World, customer: Customer, reference: string | null, items: { name: string; price: number }[]) {
  if (world.switches.refusesCharges) throw new Refusal(406, 'The payment was refused');
  // The reference grows with each step; its first part stands for the purchase.
  const purchase = reference?.split('|')[0];
  if (purchase && world.purchases.has(purchase)) throw new Refusal(409, 'This purchase was made before');
  if (purchase) world.purchases.add(purchase);
  const wallet = customer.service?.walletBalance ?? 0;
  const total = items.reduce((sum, { price }) => sum + price, 0);
  const fromWallet = Math.min(wallet, total);
  if (fromWallet) addCredit(customer, -fromWallet, 'Used for a payment');
  addPayment(customer, items, world.nextId(), fromWallet);
}

const needsSchedule = ({ schedule }: Customer) => {
  if (!schedule) throw new Refusal(404, 'There is no schedule');
  return schedule;
};

export const payment: Route[] = [
  get('payment/token', { isOpen: true }, ({ origin }) => {
    const gateway = { clientApiUrl: `${origin}/gateway`, authorizationFingerprint: 'sandbox', environment: 'sandbox' };
    return { clientToken: btoa(JSON.stringify(gateway)) };
  }),
  get('service/payment/method', {}, ({ customer }) => customer.payment),
  post('service/payment/method', { fields: ['deviceData', 'nonce'] }, ({ world, customer, body }) => {
    const method = world.takeNonce(body.nonce);
    if (!method || method.isRefused) throw new Refusal(406, 'The payment method was refused');
    customer.payment = method;
  }),
  post(
    'service/payment/products',
    { fields: ['deviceData', 'planUpgrade', 'products', 'campaignCode', 'dupeRefId'] },
    ({ world, customer, body }) => {
      const chosen = body.products.map(({ productId, isAtu }: any) => ({ product: findProduct(productId), isAtu }));
      if (chosen.some(({ product }: any) => !product)) throw new Refusal(400, 'Unknown product');
      const campaign = body.campaignCode ? findCampaign(world, body.campaignCode) : undefined;
      const { purchasedProducts } = priceOf(
        chosen.map(({ product }: any) => product),
        campaign,
      );
      const items = purchasedProducts.map(({ name, discountedPrice }) => ({ name, price: discountedPrice }));
      charge(world, customer, body.dupeRefId, items);
      buy(customer, chosen, body.planUpgrade);
    },
  ),
  post('service/payment/outstanding', { fields: ['deviceData', 'dupeRefId'] }, ({ world, customer, body }) => {
    const debt = customer.service?.debtOutstanding ?? 0;
    if (!debt) throw new Refusal(400, 'Nothing is owed');
    charge(world, customer, body.dupeRefId, [{ name: 'Outstanding balance', price: debt }]);
    Object.assign(customer.service!, { debtOutstanding: 0, lastScheduledPaymentFailure: null });
    needsSchedule(customer).paymentRetries = 0;
  }),
  get('service/schedule', {}, ({ customer }) => customer.schedule),
  get('service/schedule/date', {}, ({ customer }) => {
    // Before the activation there is no such date, and not even an empty one.
    if (!customer.nextRenewal) throw new Refusal(404, 'There is no renewal yet');
    return { nextRechargeDate: customer.nextRenewal };
  }),
  get('service/schedule/amount', {}, ({ customer }) => ({
    totalAmount: needsSchedule(customer).items.reduce((sum, { product }) => sum + (product.price ?? 0), 0),
  })),
  post('service/schedule/addons', { fields: ['productIds', 'isChangePlan', 'isPlanUpgrade'] }, ({ customer, body }) => {
    needsSchedule(customer);
    for (const id of body.productIds) {
      const product = findProduct(id);
      if (!product) throw new Refusal(400, 'Unknown product');
      addToSchedule(customer, product);
    }
    if (body.isChangePlan) customer.service!.isScheduled = true;
  }),
  remove('service/schedule/addons', { query: ['scheduleIds'] }, ({ customer, query }) => {
    needsSchedule(customer);
    removeFromSchedule(customer, query.scheduleIds.split(','));
  }),
  post('service/schedule/pause', { fields: ['isPaused'] }, ({ customer, body }) => {
    needsSchedule(customer).isPaused = body.isPaused;
  }),
  remove('service/schedule', {}, ({ customer }) => {
    needsSchedule(customer).isEnabled = false;
    customer.service!.isScheduled = false;
  }),
  post('service/promo/code/redeem', { fields: ['campaignCode'] }, ({ world, customer, body }) => {
    const { title, benefits } = findCampaign(world, body.campaignCode);
    addCredit(customer, Math.abs(Number(benefits?.[0].value ?? 0)), title ?? '');
  }),
  post('service/donate/tree', { fields: ['data'] }, ({ customer, body }) => {
    changeDataBank(customer, -body.data.dataToDonate);
    customer.donatedPoints += 1;
    return { donatedPoints: customer.donatedPoints };
  }),
];
