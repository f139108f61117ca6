/*
 * Builds customers in many different states by running short steps on the record that
 * `newCustomer` returns. A row of `demos` holds a name, a description and the steps, which run
 * from left to right and change the customer in place, so a later step relies on what an earlier
 * one left behind. The service and the schedule are null at first, so steps that reach into them
 * must follow an activation. Numbers, card serials and payment ids are all derived from the
 * customer's id.
 */
import { takeData } from './allowances';
import type { Customer } from './Customer';
import { dataPack, delivery, internationalCalls, plans, roamingBooster, weekendCinema } from './catalogue';
import { endPeriod, failRenewal, finishActivation, portEvent, startActivation } from './changes';
import { changeDataBank, GB } from './dataBank';
import { inDays, inMonths, wallClock } from './dates';
import { addCredit, addPayment, pay } from './money';
import { newCustomer } from './newCustomer';
import { buy } from './purchases';
import { allocateESIM, deliveryDays, mobileOf, oldMobileOf, trackingPage } from './sims';

export const DEMO_PASSWORD = 'Demo1234';

/**
 * The id gives both number and serial: customer 101 gets a number ending in 101 and a serial of 16
 * fixed digits plus 0101. That makes 20 digits, the most that `findSIM` accepts.
 */
const physicalSIM = ({ id }: Customer) => ({
  isESIM: false,
  simChannel: 'NON_RETAIL',
  msisdn: mobileOf(id),
  iccid: `8961030000000000${String(id).padStart(4, '0')}`,
});

/** The SIM is there, the e-mail address verified, and the network at work. */
function startNewNumber(customer: Customer) {
  // With the address verified and a SIM serial present, `openSteps` has nothing left for a
  // customer whose identity is verified.
  customer.account.account.isEmailVerified = true;
  // A SIM that an earlier step put there stays, such as the eSIM from `portToESIM`. The serial
  // decides, because the eSIM of a new customer is only ordered and has none yet.
  if (!customer.order.sim?.iccid) customer.order.sim = physicalSIM(customer);
  customer.order.status = 'ARRIVED';
  startActivation(customer, 5000 + customer.id);
}

/** In the middle of a month, more than a year after the first. */
function activate(customer: Customer) {
  startNewNumber(customer);
  finishActivation(customer);
  // 18 - 420 puts the start 402 days back. Up to the renewal in 18 days that makes 420 days, which
  // `periodsOf` divides into 14 periods of 30, one for each payment made below.
  customer.activeSince = inDays(18 - 14 * 30);
  customer.nextRenewal = inDays(18);
  customer.preferences = { isFirstLogin: false, hasCompletedActivationFlow: true, hasSeenPushPermission: true };
  changeDataBank(customer, 42 * GB);
  const [data] = customer.serviceProducts[0].wallets!;
  // The renewal has just been moved, so the expiry of the plan's first wallet has to move with it.
  data.expiry = customer.nextRenewal;
  takeData(customer, 'plan', data.allowanceTotal! * 0.6);
  const items = customer.schedule!.items.map(({ product: { name, price } }) => ({ name: name!, price: price! }));
  // Runs from the oldest month to the newest, since `addPayment` puts each payment in front. Month
  // 13 lies 402 days back and month 0 lies 12, so afterwards `payments[month]` is the payment of
  // that month, which `useCredits` relies on.
  for (let month = 13; month >= 0; month -= 1) {
    addPayment(customer, items, customer.id * 100 + month);
    customer.payments[0].tstamp = inDays(18 - (month + 1) * 30);
  }
  customer.loyaltyPoints = customer.payments.length; // a tree each month
}

/**
 * The port-in details go into the order before the activation starts. As a postpaid number with an
 * account number, they count as complete in `openSteps`; contrast `bringNumber`.
 */
function keepNumber(customer: Customer) {
  customer.order.portin = { msisdn: oldMobileOf(customer.id), accountNumber: 'A-1024', portinType: 'POSTPAID' };
  startNewNumber(customer);
}

type Step = (customer: Customer) => void;
/**
 * The steps may be missing altogether: such a row shows the customer just as `newCustomer` made
 * it.
 */
type Demo = [name: string, about: string, ...steps: Step[]];

const port =
  (event: string): Step =>
  (customer) =>
    portEvent(customer, event);
/**
 * Needs `keepNumber` before it, as `service.portin` must exist. The record is built once, when the
 * module loads, so a time in it counts from then and not from the call of `demoCustomers`.
 */
const portIs =
  (record: object): Step =>
  ({ service }) =>
    Object.assign(service!.portin!, record);
const serviceIs =
  (record: object): Step =>
  ({ service }) =>
    Object.assign(service!, record);
/**
 * Only marks the schedule. The plan stays as it is until the period ends, so `endMonth` after this
 * step gives the paused customer, and without it the one about to pause.
 */
const pause: Step = ({ schedule }) => {
  schedule!.isPaused = true;
};
/**
 * Both flags have to agree, on the schedule and on the service; `restart` in purchases.ts sets the
 * two back together.
 */
const cancel: Step = (customer) => {
  customer.schedule!.isEnabled = false;
  customer.service!.isScheduled = false;
};
/**
 * `canCharge` accepts a card to the end of its expiry month, so the month has to be a past one.
 */
const letCardExpire: Step = ({ payment }) => {
  payment.expiry = inMonths(-2);
};
/**
 * The 0 takes the place of the new id that `letPass` hands over here.
 */
const endMonth: Step = (customer) => endPeriod(customer, 0);
/**
 * Replaces the whole list, so the plan has to be named again beside the add-on. This and the other
 * steps that fill `purchasedProducts` stand before `activate` in their rows.
 */
const orderInternationalCalls: Step = ({ order }) => {
  order.purchasedProducts = [plans[0], internationalCalls];
};
const orderUnlimitedData: Step = ({ order }) => {
  order.purchasedProducts = [plans[2]];
};
const useMostData: Step = (customer) => takeData(customer, 'all', GB);
const orderWhatIsNoLongerSold: Step = ({ order }) => {
  order.purchasedProducts = [plans[0], weekendCinema];
};
/**
 * Has to follow `activate`: without a service `addCredit` writes the row but leaves no balance for
 * the next charge to use.
 */
const earnCredit: Step = (customer) => addCredit(customer, 10, 'Referral credit');
/** Credits that were all used up again by renewals: more than one page of them. */
const useCredits: Step = (customer) => {
  const friends = ['Olive', 'Noah', 'Mina'];
  // Goes from the older payment to the newer, because `addCredit` puts rows in front and the
  // wallet should stay newest first. Must run before `buyDataPacks`, whose payments would
  // otherwise take the places 0 and 1.
  for (const month of [2, 1, 0]) {
    const payment = customer.payments[month];
    addCredit(customer, 10, `Referral credit: ${friends[month]}`);
    addCredit(customer, -10, 'Used for a payment');
    // The first two rows are the credit and the debit just added. They take the date of the
    // payment they belong to; the balance is the same as before, as 10 came and went.
    for (const row of customer.wallet.slice(0, 2)) row.tstamp = payment.tstamp;
    payment.cashWalletContribution = 10;
    // Keeps the rule of `addPayment`: the total is what remains after the wallet's part.
    payment.totalPrice -= 10;
  }
};
/** With the renewal, more than one page of payments in this month. */
const buyDataPacks: Step = (customer) => {
  // The older pack goes first, so that the newest payment ends up in front. For customer 101 the
  // ids are 10157 and 10150, clear of the 10100 to 10113 that `activate` uses. Seven days ago
  // still falls in the current period, which began 12 days ago.
  for (const daysAgo of [7, 0]) {
    pay(customer, [{ name: dataPack.name!, price: dataPack.price! }], customer.id * 100 + 50 + daysAgo);
    customer.payments[0].tstamp = inDays(-daysAgo);
  }
};
const goOverseas: Step = (customer) => {
  // With `isAtu` false the booster stays out of the schedule and isn't charged again at the
  // renewal.
  buy(customer, [{ product: roamingBooster, isAtu: false }], false);
  for (const wallet of customer.serviceProducts[0].wallets!)
    Object.assign(wallet, { allowanceRemaining: wallet.allowanceTotal! * 0.9, expiry: inDays(10) });
  customer.service!.isRoaming = true;
};
/**
 * Puts a new order object in place of the old one, keeping fields not listed here. The card has no
 * serial yet, so `openSteps` still asks for a SIM.
 */
const orderByPost: Step = (customer) => {
  customer.order = {
    ...customer.order,
    sim: { isESIM: false, simChannel: 'NON_RETAIL', msisdn: null, iccid: null },
    purchasedProducts: [plans[1], delivery],
    eta: deliveryDays(),
    status: 'ON_ITS_WAY',
    trackingUrl: trackingPage,
  };
};
/**
 * Leaves out `portinType`, so `openSteps` goes on asking for the previous provider's details,
 * whatever the birthdate says.
 */
const bringNumber: Step = ({ id, order }) => {
  order.portin = { msisdn: oldMobileOf(id), birthdate: '1990-05-17' };
};
const useShopSIM: Step = (customer) => {
  Object.assign(customer.order, { sim: { ...physicalSIM(customer), simChannel: 'RETAIL' }, status: 'ARRIVED' });
};
/**
 * Takes back the verified identity that `newCustomer` grants. In a row with `activate` it has to
 * come first, since `addPayment` copies the payment type into each payment when it is made.
 */
const payByPayPal: Step = (customer) => {
  Object.assign(customer.account.account, { isVerified: false, verificationType: '' });
  const kind = { payment_type: 'PAYPAL_ACCOUNT', paymentType: 'PAYPAL_ACCOUNT' };
  customer.payment = { mask: customer.email, name: '', expiry: '', cc_type: '', ...kind };
};
const proveIdentity: Step = ({ account }) => {
  account.account.isVerified = true;
};
/**
 * The eSIM must be allocated first, or `startNewNumber` would put a physical SIM there. Its
 * `esimStatus` stays null, which leaves it to be installed.
 */
const portToESIM: Step = (customer) => {
  customer.order.sim = allocateESIM(customer.id, oldMobileOf(customer.id));
  keepNumber(customer);
  finishActivation(customer);
};

/** One customer for each state that a plan or an activation can be in. */
const demos: Demo[] = [
  ['Ada Active', 'Plan active', activate, useCredits, buyDataPacks],
  [
    'Idris International',
    'Active, with international calls and a credit',
    orderInternationalCalls,
    activate,
    earnCredit,
  ],
  ['Paula Pause', 'Scheduled to pause', activate, pause],
  ['Cora Cancel', 'Scheduled to end', activate, cancel],
  ['Dan Debt', 'The renewal could not be paid', activate, failRenewal],
  ['Hana Holiday', 'Scheduled to pause, with an unpaid renewal', activate, failRenewal, pause],
  ['Ben Break', 'Paused', activate, pause, endMonth],
  ['Sam Suspended', 'Ended', activate, cancel, endMonth],
  ['Uma Unpaid', 'Ended, with an unpaid renewal', activate, failRenewal, endMonth],
  ['Nina New', 'Just signed up: eSIM, new number'],
  ['Percy Post', 'Just signed up: SIM in the post, keeps the number', orderByPost, bringNumber],
  ['Vera Verify', 'Just signed up, paid by PayPal: has to prove who she is', payByPayPal],
  ['Polly Parcel', 'Just signed up: SIM in the post, new number', orderByPost],
  ['Shay Shop', 'Just signed up: SIM from a shop, new number', useShopSIM],
  ['Kit Keep', 'Just signed up: eSIM, keeps the number', bringNumber],
  ['Aki Activating', 'New number being activated', startNewNumber],
  ['Sid SMS', 'Keeps the number: has to answer the SMS', keepNumber],
  ['Wes Wrong', 'Answered the SMS wrongly once', keepNumber, port('SMS_FAIL')],
  ['Zoe Zap', 'Answered the SMS wrongly twice', keepNumber, port('SMS_FAIL'), port('SMS_FAIL')],
  ['Will Waiting', 'Outside the porting hours', keepNumber, port('SMS_SUCCESS'), portIs({ isInEmbargo: true })],
  ['Pia Porting', 'Number being brought over', keepNumber, port('SMS_SUCCESS')],
  [
    'Toby Timeout',
    'Bringing the number over takes too long',
    keepNumber,
    port('SMS_SUCCESS'),
    portIs({ portInitiatedTstamp: wallClock(-1) }),
  ],
  ['Mia Mismatch', 'The previous provider has other details', keepNumber, port('PORT_FAIL_FIX')],
  ['Max Mismatch', 'The previous provider refused twice', keepNumber, port('PORT_FAIL_FIX'), port('PORT_FAIL_FIX')],
  ['Fay Fatal', 'The number can’t be brought over', keepNumber, port('PORT_FAIL')],
  ['Rae Retry', 'The network asks for another try', startNewNumber, serviceIs({ activationNetworkStatus: 'Retry' })],
  ['Evan eSIM', 'Number brought over, eSIM not installed yet', portToESIM],
  ['Rosa Roaming', 'Overseas, with data and calls for it', activate, goOverseas],
  ['Gus Grandfathered', 'Active, with an add-on that is no longer sold', orderWhatIsNoLongerSold, activate],
  ['Ewa Expired', 'Active, but the card has expired', activate, letCardExpire],
  ['Lola Low', 'Active, with little data left', activate, useMostData],
  [
    'Umar Unlimited',
    'Active, unlimited data, paid by PayPal',
    orderUnlimitedData,
    payByPayPal,
    proveIdentity,
    activate,
  ],
];

/**
 * Every call builds new customers, with dates counted from that moment.
 */
export const demoCustomers = () =>
  demos.map(([name, about, ...steps], i) => {
    // Takes exactly two words. The first also makes the email address, so no two rows should share
    // it.
    const [firstName, lastName] = name.split(' ');
    const email = `${firstName.toLowerCase()}@demo.example`;
    // The id follows from the place in the list: a row put in the middle shifts the ids, numbers
    // and payment ids of all rows after it.
    const customer = newCustomer(101 + i, email, DEMO_PASSWORD, firstName, lastName);
    for (const step of steps) step(customer);
    return { ...customer, about };
  });
