/*
 * Takes payments and keeps what follows from them: purchases, debts, the renewal schedule, promo
 * credit and donated data. The paying handlers make their own checks first, then charge, then
 * change the customer, because a refusal is thrown and nothing here takes a charge back.
 * `recognise` and `charge` work as a pair over `world.purchases`: one refuses a reference that was
 * paid before, the other records it.
 */
import type { ProductRecord } from '../../src/models/Product';
import type { Customer } from '../world/Customer';
import { creditOf, findCampaign, findCredit } from '../world/campaigns';
import { findProduct, isPlan } from '../world/catalogue';
import { renew } from '../world/changes';
import { changeDataBank, dataBankOf, GB } from '../world/dataBank';
import { canCharge, cents, fromWallet, giveCredit, type Item, pay, total } from '../world/money';
import { linesOf } from '../world/price';
import { addToSchedule, buy, linesOfSchedule, removeFromSchedule, scheduleOf } from '../world/purchases';
import { Refusal } from '../world/Refusal';
import type { World } from '../world/World';
import { get, post, type Route, remove, within } from './route';

const LEAST_TO_DONATE = 30 * GB;

/** Each purchase is paid once: its reference grows with each step, and begins with the app's version and its first step. */
function recognise(world: World, customer: Customer, reference: string | null) {
  // For `1.0||a|b` the version is cut off, the empty step is skipped, and `a` stands for the
  // purchase; the longer `1.0||a|b|c` gives `a` again. A null reference, or one without steps,
  // gives undefined, and then repeats aren't noticed.
  const firstStep = reference?.split('|').slice(1).find(Boolean);
  // The customer's id keeps equal steps of two customers apart.
  const purchase = firstStep && `${customer.id} ${firstStep}`;
  if (purchase && world.purchases.has(purchase)) throw new Refusal(409, 'This purchase was made before');
  return purchase;
}

function charge(world: World, customer: Customer, purchase: string | undefined, items: Item[]) {
  // Comes before the purchase is recorded, so a customer whose payment was refused can try again
  // with the same reference.
  if (!canCharge(customer, world.switches)) throw new Refusal(406, 'The payment was refused');
  if (purchase) world.purchases.add(purchase);
  pay(customer, items, world.nextId());
}

function payDebt(world: World, customer: Customer, purchase?: string) {
  // Callers must have made sure that there is a service with a debt, as the assertions here check
  // nothing at run time.
  charge(world, customer, purchase, [{ name: 'Outstanding balance', price: customer.service!.debtOutstanding! }]);
  // Reached only if the charge went through; a refusal leaves the debt and the failure as they
  // were.
  Object.assign(customer.service!, { debtOutstanding: 0, lastScheduledPaymentFailure: null });
  const schedule = scheduleOf(customer);
  schedule.paymentRetries = 0;
  // A plan that has ended meanwhile is bought again.
  if (schedule.isEnabled) renew(customer);
}

/**
 * Throws instead of returning undefined, so an unknown id ends the request before anything is
 * charged or scheduled.
 */
function find(id: unknown) {
  const product = findProduct(id);
  if (!product) throw new Refusal(400, 'Unknown product');
  return product;
}

export const payment: Route[] = [
  get('payment/token', { isOpen: true }, ({ origin }) => {
    // The token is JSON in base64 that names this sandbox's own `/gateway` as the address for the
    // payment client.
    const gateway = { clientApiUrl: `${origin}/gateway`, authorizationFingerprint: 'sandbox', environment: 'sandbox' };
    return { clientToken: btoa(JSON.stringify(gateway)) };
  }),
  get('service/payment/method', {}, ({ customer }) => customer.payment),
  post('service/payment/method', { fields: ['deviceData', 'nonce'] }, ({ world, customer, body }) => {
    const method = world.takeNonce(body.nonce);
    const { service, schedule } = customer;
    // Customers whose plan has ended or will pause aren't told that the change pays anything.
    const paysDebt = service?.debtOutstanding && schedule?.isEnabled && !schedule.isPaused;
    // The debt is tried against the new method on a copy of the customer, who keeps the old method
    // if this fails. Without a debt to pay, it is enough that the method exists and isn't marked
    // as refused.
    const isGood =
      method && !method.isRefused && (!paysDebt || canCharge({ ...customer, payment: method }, world.switches));
    if (!isGood) throw new Refusal(406, 'The payment method was refused');
    // Must come before `payDebt`, which checks and charges the customer as stored.
    customer.payment = method;
    if (paysDebt) payDebt(world, customer);
  }),
  post(
    'service/payment/products',
    {
      fields: ['deviceData', 'planUpgrade', 'campaignCode', 'dupeRefId', ...within('products', ['productId', 'isAtu'])],
    },
    ({ world, customer, body }) => {
      scheduleOf(customer);
      const purchase = recognise(world, customer, body.dupeRefId);
      const chosen = (body.products as { productId: unknown; isAtu: boolean }[]).map(({ productId, isAtu }) => ({
        product: find(productId),
        isAtu,
      }));
      const campaign = body.campaignCode ? findCampaign(world, body.campaignCode, undefined, customer) : undefined;
      const running = customer.serviceProducts.find(isPlan);
      // Add-ons can be bought beside a running plan, but a second plan only as an upgrade.
      if (running && !body.planUpgrade && chosen.some(({ product }) => isPlan(product)))
        throw new Refusal(400, 'A plan runs already');
      // `payment/total` also hands over the running plan as `paid` on an upgrade, so the quote and
      // the charge start from the same plan.
      const paid = body.planUpgrade ? running : undefined;
      const items = linesOf(
        chosen.map(({ product }) => product),
        { campaign, paid },
      );
      // The products, the campaign and the plan rule are settled by now, and nothing has been
      // handed out yet, so a refused payment gives the customer nothing.
      charge(world, customer, purchase, items);
      buy(customer, chosen, body.planUpgrade);
      // The code is marked as used only once the payment has gone through. Its credit comes last,
      // so it can't pay for the purchase that earned it.
      if (campaign) customer.usedCodes.push(campaign.code!);
      const credit = campaign && creditOf(world, campaign);
      if (credit) giveCredit(customer, credit);
    },
  ),
  post('service/payment/outstanding', { fields: ['deviceData', 'dupeRefId'] }, ({ world, customer, body }) => {
    // Comes before the check of the debt, so a repeated request gets 409 as a purchase already
    // made, not 400 because the debt is gone.
    const purchase = recognise(world, customer, body.dupeRefId);
    if (!customer.service?.debtOutstanding) throw new Refusal(400, 'Nothing is owed');
    payDebt(world, customer, purchase);
  }),
  get('service/schedule', {}, ({ customer }) => customer.schedule),
  get('service/schedule/date', {}, ({ customer }) => {
    // Before the activation there is no such date, and not even an empty one.
    if (!customer.nextRenewal) throw new Refusal(404, 'There is no renewal yet');
    return { nextRechargeDate: customer.nextRenewal };
  }),
  get('service/schedule/amount', {}, ({ customer }) => {
    // The amount is what the wallet leaves to pay: lines of 30 with 10 from the wallet give 20.
    const price = total(linesOfSchedule(customer));
    return { totalAmount: cents(price - fromWallet(customer, price)) };
  }),
  post('service/schedule/addons', { fields: ['productIds', 'isChangePlan', 'isPlanUpgrade'] }, ({ customer, body }) => {
    // All ids are looked up before the first product is added, so one unknown id leaves the
    // schedule unchanged.
    const products: ProductRecord[] = body.productIds.map(find);
    for (const product of products) addToSchedule(customer, product);
    if (body.isChangePlan) customer.service!.isScheduled = true;
  }),
  remove('service/schedule/addons', { query: ['scheduleIds'] }, ({ customer, query }) => {
    // Empty parts are dropped: `a,,b` gives `a` and `b`, and an empty value gives no ids instead
    // of one empty id.
    removeFromSchedule(customer, query.scheduleIds.split(',').filter(Boolean));
  }),
  post('service/schedule/pause', { fields: ['isPaused'] }, ({ customer, body }) => {
    scheduleOf(customer).isPaused = body.isPaused;
  }),
  remove('service/schedule', {}, ({ customer }) => {
    // The schedule is switched off, not deleted. While it is off, a new payment method doesn't
    // settle a debt, and paying the debt doesn't renew the plan.
    scheduleOf(customer).isEnabled = false;
    customer.service!.isScheduled = false;
  }),
  post('service/promo/code/redeem', { fields: ['campaignCode'] }, ({ world, customer, body }) => {
    const { campaign, credit } = findCredit(world, body.campaignCode, customer);
    customer.usedCodes.push(campaign.code!);
    giveCredit(customer, credit);
  }),
  post('service/donate/tree', { fields: ['data.dataToDonate'] }, ({ customer, body }) => {
    const [banked] = dataBankOf(customer)?.wallets ?? [];
    // Exactly 30 GB is enough. A customer without a data bank or a wallet in it counts as having
    // 0.
    if (Number(banked?.allowanceRemaining ?? 0) < LEAST_TO_DONATE)
      throw new Refusal(400, 'Too little in the data bank');
    changeDataBank(customer, -body.data.dataToDonate);
    customer.donatedPoints += 1;
    customer.loyaltyPoints += 1; // all trees, the donated ones included
    return { donatedPoints: customer.donatedPoints };
  }),
];
