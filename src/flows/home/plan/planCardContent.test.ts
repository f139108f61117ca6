/*
 * Checks planCard as a whole, from facts to the words a customer reads. A base set of facts
 * describes a healthy plan, and each case overrides just the part it is about. The first table
 * runs through headline, banner, figure and actions by way of read; the later ones check the
 * renewal line and the note on a failed payment. The helpers build real models, so the models' own
 * getters are exercised too.
 */
import { DateTime } from 'luxon';
import { KILOBYTES_IN_GB } from '../../../base/constants';
import type { ProductRecord } from '../../../models/Product';
import { PaymentMethod, PlanStateEnum, Product } from '../../../models/SDKModels';
import type { PlanFacts } from './PlanFacts';
import { planCard } from './planCardContent';

/**
 * Fixed, so that the days left don't depend on the day of the run. The renewal in the base facts
 * is only 63 hours away, yet the cases expect "in 3 days", so counting just the full days would
 * fail them.
 */
const now = DateTime.fromISO('2026-03-05T10:00');
/**
 * The digits at the end of the mask are what the note is expected to quote as the card's ending.
 */
const card = PaymentMethod.Construct({ mask: '•••• 1111', paymentType: 'CREDIT_CARD' });
const payPal = PaymentMethod.Construct({ mask: 'ada@demo.example', paymentType: 'PAYPAL_ACCOUNT' });
/**
 * A method without a type, which must read the same as no method at all.
 */
const unknown = PaymentMethod.ConstructEmpty();

/**
 * Takes gigabytes and stores kilobytes, the unit planFigures converts from. The expiry lies far
 * ahead, so the data doesn't lapse as time goes by. Fields in more come last and would replace the
 * wallets if they had any.
 */
const withData = (left: number, total: number, more: ProductRecord = {}) =>
  Product.Construct({
    wallets: [
      {
        walletType: 'DATA',
        allowanceRemaining: left * KILOBYTES_IN_GB,
        allowanceTotal: total * KILOBYTES_IN_GB,
        expiry: '2999-01-01',
      },
    ],
    ...more,
  });
/**
 * Builds a plan whose data is given as text: '40' is a number and reads "40GB", while 'Unlimited'
 * or 'Endless' stays as it is.
 */
const plan = (id: number, dataInclusion: string, price: number, left?: number) => {
  const dataInclusionText = Number(dataInclusion) ? `${dataInclusion}GB` : dataInclusion;
  const record = { id, price, appUserData: { productSummary: { dataInclusion, dataInclusionText } } };
  // Compares with undefined because 0 is a real amount: plan(1, '40', 30.1, 0) must get a wallet
  // with nothing left, not go without one.
  return left === undefined ? Product.Construct(record) : withData(left, Number(dataInclusion), record);
};
/**
 * With one argument nothing of the bank is used; bank(0, 9) is one that held 9 GB and is now
 * empty.
 */
const bank = (left: number, total = left) => withData(left, total, { isDataBank: true });

/**
 * Half of the 40 GB is used and 5 GB are banked, which makes 25.0 available. The next plan has 20
 * GB more and costs 10.10 more, the numbers the upgrade label is checked for.
 */
const facts: PlanFacts = {
  now,
  planState: PlanStateEnum.ACTIVE,
  service: { isScheduled: true, lastScheduledPaymentFailureDate: null },
  myPlan: plan(1, '40', 30.1, 20),
  myDataBank: bank(5),
  nextPlan: null,
  nextAvailablePlan: plan(2, '60', 40.2),
  availableDataPackAddon: Product.Construct({ id: 9, appUserData: { extraInclusions: ['Add 10GB of data for $10'] } }),
  nextRechargeDate: DateTime.fromISO('2026-03-08T01:00'),
  paymentMethod: card,
  upgradeNotification: null,
  donateNotification: null,
  addonNotification: null,
};
/**
 * Sits right at the limit: 34 of 40 GB used is exactly 85 percent, and 1.9 banked is just under
 * the 2 that would be enough. Together 7.9 GB are left.
 */
const low = { myPlan: plan(1, '40', 30.1, 6), myDataBank: bank(1.9) };
const unlimited = { myPlan: plan(3, 'Unlimited', 60) };

/**
 * A case may leave out what it isn't about, since toMatchObject compares only the fields it is
 * given. An empty banner or list of actions, in contrast, asserts that there is none.
 */
type Shown = { headline: string; banner?: string; figure?: string; actions?: string[] };

/** What the customer reads, without what is the same for everybody. */
const read = (part: Partial<PlanFacts>) => {
  // Flattens the card into short strings. The banner becomes tone, text and action label joined by
  // colons, or '' without a banner. The kind 'used' has no gigabytes and is shown by its name
  // alone, and an action that is null drops out of the list.
  const { headline, banner, figure, actions } = planCard({ ...facts, ...part });
  return {
    headline,
    banner: [banner?.tone, banner?.text, banner?.action?.label].filter(Boolean).join(': '),
    figure: 'gigabytes' in figure ? `${figure.gigabytes} ${figure.kind}` : figure.kind,
    actions: [actions.main, actions.other].flatMap((action) => action?.label ?? []),
  };
};

const { SCHEDULED_PAUSE, SCHEDULED_SUSPEND, PAYMENT_HOLIDAY, SUSPENDED_PAUSE, SUSPENDED, SUSPENDED_PAYMENT } =
  PlanStateEnum;
const { SCHEDULED_PAUSE_PAYMENT_HOLIDAY } = PlanStateEnum;
/**
 * Upgrade first and data pack second, the order in which read lists main and other. Cases that
 * expect one of them pick it by index.
 */
const more = ['Upgrade your plan +20GB/$10.10', 'Add 10GB of data for $10'];
const runningLow = 'information: You’re running low! Add more to your plan below.';

test.each<[string, Partial<PlanFacts>, Shown]>([
  ['all is well', {}, { headline: 'You’re looking good', banner: '', figure: '25.0 available', actions: [] }],
  ['85 % used', low, { headline: 'Need some more data?', banner: runningLow, figure: '7.9 available', actions: more }],
  [
    'enough in the bank, as it reads',
    { ...low, myDataBank: bank(1.96) },
    { headline: 'You’re looking good', banner: '', actions: [] },
  ],
  [
    'nothing left',
    { myPlan: plan(1, '40', 30.1, 0), myDataBank: bank(0, 9) },
    {
      headline: 'Need some more data?',
      banner: 'alert: You’ve run out of data, so your speed has been reduced to 1.5Mbps.',
      figure: '0.0 available',
      actions: more,
    },
  ],
  [
    'only the bank left',
    { myPlan: plan(1, '40', 30.1, 0.04) },
    { headline: 'You’re using your databank', banner: '', figure: '5.0 available' },
  ],
  ['no data bank', { myDataBank: null }, { headline: 'You’re looking good', figure: '20.0 available' }],
  [
    'the next plan is unlimited',
    { ...low, nextAvailablePlan: plan(3, 'Unlimited', 60.1) },
    { headline: 'Need some more data?', actions: ['Upgrade your plan to Unlimited/$30', more[1]] },
  ],
  [
    'the next plan says its data in words',
    { ...low, nextAvailablePlan: plan(3, 'Endless', 60.1) },
    { headline: 'Need some more data?', actions: ['Upgrade your plan to Endless/$30', more[1]] },
  ],
  ['no dearer plan', { ...low, nextAvailablePlan: null }, { headline: 'Need some more data?', actions: [more[1]] }],
  [
    'no data pack',
    { ...low, availableDataPackAddon: Product.ConstructEmpty() },
    { headline: 'Need some more data?', actions: [more[0]] },
  ],
  ['unlimited', unlimited, { headline: 'You’ve got plenty of data', banner: '', figure: 'used', actions: [] }],
  [
    'another plan from the renewal on',
    { nextPlan: plan(2, '60', 40.2) },
    {
      headline: 'You’re looking good',
      banner: "information: You're scheduled to switch to the 60GB/$40.20 plan in 3 days",
    },
  ],
  [
    'upgraded, and donated before',
    { upgradeNotification: 'More data!', donateNotification: 'Thanks!' },
    { headline: 'Upgraded! Did you feel that?', banner: 'success: More data!' },
  ],
  [
    'donated',
    { donateNotification: 'Thanks!' },
    { headline: "You've done a great thing!", banner: 'success: Thanks!' },
  ],
  [
    'a data pack',
    { addonNotification: '10GB added' },
    { headline: 'You’re looking good', banner: 'success: 10GB added' },
  ],
  [
    'to pause, with little data',
    { ...low, planState: SCHEDULED_PAUSE },
    {
      headline: 'Need some more data?',
      banner: 'information: Your subscription has been scheduled to pause in 3 days',
      actions: ['Cancel your pause'],
    },
  ],
  [
    'to pause, unpaid',
    { planState: SCHEDULED_PAUSE_PAYMENT_HOLIDAY },
    {
      headline: 'You’re looking good',
      banner: 'information: Your subscription has been scheduled to pause today',
      actions: ['Cancel your pause'],
    },
  ],
  ['to end', { planState: SCHEDULED_SUSPEND }, { headline: 'You’re looking good', banner: '' }],
  [
    'to end, with little data',
    { ...low, planState: SCHEDULED_SUSPEND },
    { headline: 'Need some more data?', actions: [more[1]] },
  ],
  [
    'unpaid',
    { planState: PAYMENT_HOLIDAY },
    { headline: 'Your last payment didn’t go through', banner: 'alert: Your payment failed: Review and pay now' },
  ],
  [
    'paused',
    { planState: SUSPENDED_PAUSE },
    {
      headline: 'Still on break?',
      banner: 'alert: Your subscription is paused: Reactivate plan',
      figure: '5.0 locked',
    },
  ],
  [
    'paused, with data in the bank from several months',
    {
      planState: SUSPENDED_PAUSE,
      myDataBank: Product.Construct({ wallets: [0.5, 39].flatMap((left) => bank(left).responseData.wallets!) }),
    },
    { headline: 'Still on break?', figure: '39.5 locked' },
  ],
  [
    'ended',
    { planState: SUSPENDED, myPlan: Product.ConstructEmpty() },
    {
      headline: 'You’ve cancelled your subscription',
      banner: 'alert: Your subscription is no longer active: Re-purchase my subscription',
      figure: '5.0 locked',
      actions: [],
    },
  ],
  [
    'ended, never paid',
    { planState: SUSPENDED_PAYMENT },
    {
      headline: 'Your last payment didn’t go through',
      banner: 'alert: Your payment failed: Reactivate plan',
      figure: '5.0 locked',
    },
  ],
])('%s', (_, part, shown) => expect(read(part)).toMatchObject(shown));

// A known date adds the days, a missing one leaves the bare words, and a service that isn't
// scheduled to renew gets the cancel text instead, date or not.
test.each([
  [true, '2026-03-08', 'More data in 3 days'],
  [true, null, 'More data'],
  [false, '2026-03-08', 'Your subscription has been scheduled to cancel'],
])('when there is more data (renews: %s, on %s)', (isScheduled, date, renewal) => {
  // The service is spread from the base facts, as planCard gets it whole and an override replaces
  // all of it.
  const { figure } = planCard({
    ...facts,
    service: { ...facts.service, isScheduled },
    nextRechargeDate: date ? DateTime.fromISO(date) : null,
  });
  expect(figure).toMatchObject({ renewal });
});

// The data left is still shown in these states; only the renewal line goes, though the base facts
// hold a date and a scheduled service.
test.each([PAYMENT_HOLIDAY, SCHEDULED_PAUSE, SCHEDULED_PAUSE_PAYMENT_HOLIDAY])(
  'promises no more data when nothing renews: %s',
  (planState) => expect(planCard({ ...facts, planState }).figure).toMatchObject({ gigabytes: '25.0', renewal: null }),
);

const inHoliday = "Your plan couldn't be renewed";
// Each row gives state, payment method, date of the failure and the whole note. The dates cover
// the endings st, th and rd. The last row has both a card and a date, yet expects null, because a
// chosen pause is no failed payment.
test.each([
  [
    PAYMENT_HOLIDAY,
    card,
    '2026-03-01',
    `${inHoliday} on the 1st of Mar because we couldn't process a payment on your card ending in 1111.`,
  ],
  [
    PAYMENT_HOLIDAY,
    payPal,
    '2026-09-12',
    `${inHoliday} on the 12th of Sep because we couldn't process your payment with PayPal.`,
  ],
  [PAYMENT_HOLIDAY, payPal, null, `${inHoliday} because we couldn't process your payment with PayPal.`],
  [
    SUSPENDED_PAYMENT,
    card,
    '2026-03-23',
    'Your plan renewal payment failed on the 23rd of Mar on your card ending in 1111. Please <b>Reactivate your plan</b> to keep using your tarvel service and data.',
  ],
  [PAYMENT_HOLIDAY, null, null, `${inHoliday} because we couldn't process your payment.`],
  [PAYMENT_HOLIDAY, unknown, null, `${inHoliday} because we couldn't process your payment.`],
  [
    SUSPENDED_PAYMENT,
    unknown,
    null,
    'Your plan renewal payment failed. Please <b>Reactivate your plan</b> to keep using your tarvel service and data.',
  ],
  [SUSPENDED_PAUSE, card, '2026-03-23', null],
])('why it was not renewed: %s', (planState, paymentMethod, date, note) => {
  const lastScheduledPaymentFailureDate = date ? DateTime.fromISO(date) : null;
  const service = { isScheduled: true, lastScheduledPaymentFailureDate };
  // Compares the full string, so a doubled space or a missing full stop fails as well.
  expect(planCard({ ...facts, planState, paymentMethod, service }).note).toBe(note);
});
