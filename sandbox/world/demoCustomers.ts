import { type Customer, homeAddress, type NetworkService } from './Customer';
import { delivery, internationalCalls, plans } from './catalogue';
import { addCredit, failRenewal, finishActivation, newDataBank, portEvent, startActivation } from './changes';

export const DEMO_PASSWORD = 'Demo1234';

const payPal = { payment_type: 'PAYPAL_ACCOUNT', paymentType: 'PAYPAL_ACCOUNT' };

const forwarding = ['CF_UNCONDITIONAL', 'CF_NO_ANSWER', 'CF_UNREACHABLE', 'CF_BUSY'];
const networkServices = (): NetworkService[] => [
  { serviceName: 'CALLER_ID', isEnabled: true, cfToVoicemail: false, attributes: {} },
  ...forwarding.map((serviceName) => ({
    serviceName,
    isEnabled: serviceName === 'CF_NO_ANSWER',
    cfToVoicemail: serviceName === 'CF_NO_ANSWER',
    attributes: serviceName === 'CF_NO_ANSWER' ? { noReplyConditionTimer: 15 } : {},
  })),
];

/** Somebody who has just ordered a plan with an eSIM and a new number, and paid by card. */
export function newCustomer(id: number, email: string, firstName: string, lastName: string): Customer {
  return {
    id,
    about: '',
    email,
    password: DEMO_PASSWORD,
    account: {
      account: {
        accountNumber: String(id),
        isEmailVerified: false,
        isVerified: true,
        verificationSource: '',
        verificationType: 'Braintree',
      },
      relatedParty: { firstName, lastName, dob: '1990-05-17', email },
      postalAddress: homeAddress,
      billingAddress: homeAddress,
    },
    order: {
      status: 'ORDERED',
      trackingUrl: null,
      deliveryAddress: homeAddress,
      sim: { isESIM: true, simChannel: 'NON_RETAIL', msisdn: null, iccid: null, esimAttempts: 0 },
      purchasedProducts: [plans[1]],
      originType: 'ACTIVATION',
      isActivated: false,
    },
    service: null,
    serviceProducts: [],
    schedule: null,
    nextRenewal: null,
    payment: {
      mask: '411111******1111',
      name: `${firstName} ${lastName}`,
      expiry: '09/29',
      cc_type: 'Visa',
      payment_type: 'CREDIT_CARD',
      paymentType: 'CREDIT_CARD',
    },
    payments: [],
    wallet: [],
    preferences: {},
    marketing: { email: { isEnabled: true }, push: { isEnabled: false }, sms: { isEnabled: false } },
    network: { lastUpdated: new Date(Date.now() - 86400000).toISOString(), services: networkServices() },
    identity: null,
    loyaltyPoints: 0,
    donatedPoints: 0,
    pushToken: null,
    otpExpiry: null,
  };
}

const mobile = (id: number) => `0491570${String(id).slice(-3)}`;
const physicalSIM = ({ id }: Customer) => ({
  isESIM: false,
  simChannel: 'NON_RETAIL',
  msisdn: mobile(id),
  iccid: `8961030000000000${String(id).padStart(4, '0')}`,
});

function activate(customer: Customer) {
  customer.account.account.isEmailVerified = true;
  customer.order.sim = physicalSIM(customer);
  customer.order.status = 'ARRIVED';
  customer.order.isActivated = true;
  startActivation(customer, 5000 + customer.id);
  finishActivation(customer);
  customer.preferences = { isFirstLogin: false, hasCompletedActivationFlow: true, hasSeenPushPermission: true };
  customer.serviceProducts = [...customer.serviceProducts.filter(({ isDataBank }) => !isDataBank), newDataBank(42)];
  const [plan] = customer.serviceProducts;
  if (plan.wallets?.[0].allowanceTotal) plan.wallets[0].allowanceRemaining = plan.wallets[0].allowanceTotal * 0.6;
  customer.loyaltyPoints = 7;
  customer.payments = [0, 1, 2].map((month) => ({
    paymentId: customer.id * 10 + month,
    paymentType: 'CREDIT_CARD',
    totalPrice: 40,
    cashWalletContribution: 0,
    tstamp: new Date(Date.now() - month * 30 * 86400000).toISOString(),
    items: [{ productName: plans[1].name!, discountPrice: 40 }],
  }));
}

function keepNumber(customer: Customer) {
  customer.account.account.isEmailVerified = true;
  const msisdn = mobile(customer.id);
  customer.order.portin = { msisdn, accountNumber: 'A-1024', portinType: 'POSTPAID' };
  customer.order.sim = physicalSIM(customer);
  customer.order.status = 'ARRIVED';
  startActivation(customer, 5000 + customer.id);
}

type Step = (customer: Customer) => void;
type Demo = [name: string, about: string, ...steps: Step[]];

const port =
  (event: string): Step =>
  (customer) =>
    portEvent(customer, event);
const portIs =
  (record: object): Step =>
  ({ service }) =>
    Object.assign(service!.portin!, record);
const serviceIs =
  (record: object): Step =>
  ({ service }) =>
    Object.assign(service!, record);
const scheduleIs =
  (record: object): Step =>
  ({ schedule }) =>
    Object.assign(schedule!, record);
/** The period is over: no plan is left, the data bank stays. */
const lapse: Step = (customer) => {
  customer.serviceProducts = customer.serviceProducts.filter(({ isDataBank }) => isDataBank);
  serviceIs({ hasProducts: false, isScheduled: false })(customer);
};
const orderInternationalCalls: Step = ({ order }) => {
  order.purchasedProducts = [plans[0], internationalCalls];
};
const earnCredit: Step = (customer) => addCredit(customer, 10, 'Referral credit');
const orderByPost: Step = (customer) => {
  customer.order = {
    ...customer.order,
    portin: { msisdn: mobile(customer.id), birthdate: '1990-05-17' },
    sim: { isESIM: false, simChannel: 'NON_RETAIL', msisdn: null, iccid: null },
    purchasedProducts: [plans[1], delivery],
    eta: { minDate: day(2), maxDate: day(4) },
    status: 'ON_ITS_WAY',
  };
};
const payByPayPal: Step = (customer) => {
  Object.assign(customer.account.account, { isVerified: false, verificationType: '' });
  customer.payment = { mask: customer.email, name: '', expiry: '', cc_type: '', ...payPal };
};
const startNewNumber: Step = (customer) => {
  customer.account.account.isEmailVerified = true;
  customer.order.sim = physicalSIM(customer);
  startActivation(customer, 5000 + customer.id);
};
const portToESIM: Step = (customer) => {
  customer.account.account.isEmailVerified = true;
  customer.order.portin = { msisdn: mobile(customer.id), accountNumber: 'A-1024', portinType: 'POSTPAID' };
  customer.order.sim = allocateESIM(customer.id, mobile(customer.id));
  startActivation(customer, 5000 + customer.id);
  finishActivation(customer);
};

/** One customer for each state that a plan or an activation can be in. */
const demos: Demo[] = [
  ['Ada Active', 'Plan active', activate],
  [
    'Idris International',
    'Active, with international calls and a credit',
    orderInternationalCalls,
    activate,
    earnCredit,
  ],
  ['Paula Pause', 'Scheduled to pause', activate, scheduleIs({ isPaused: true })],
  ['Cora Cancel', 'Scheduled to end', activate, scheduleIs({ isEnabled: false }), serviceIs({ isScheduled: false })],
  ['Dan Debt', 'The renewal could not be paid', activate, failRenewal],
  ['Hana Holiday', 'Scheduled to pause, with an unpaid renewal', activate, failRenewal, scheduleIs({ isPaused: true })],
  ['Ben Break', 'Paused', activate, scheduleIs({ isPaused: true, isEnabled: false }), lapse],
  ['Sam Suspended', 'Ended', activate, scheduleIs({ isEnabled: false }), lapse],
  ['Uma Unpaid', 'Ended, never paid', activate, scheduleIs({ isEnabled: false, paymentRetries: 3 }), lapse],
  ['Nina New', 'Just signed up: eSIM, new number'],
  ['Percy Post', 'Just signed up: SIM in the post, keeps the number', orderByPost],
  ['Vera Verify', 'Just signed up, paid by PayPal: has to prove who she is', payByPayPal],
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
    portIs({ portInitiatedTstamp: '2026-01-05T09:00:00' }),
  ],
  ['Mia Mismatch', 'The previous provider has other details', keepNumber, port('PORT_FAIL')],
  ['Max Mismatch', 'The previous provider refused twice', keepNumber, port('PORT_FAIL'), port('PORT_FAIL')],
  ['Fay Fatal', 'The number can’t be brought over', keepNumber, port('PORT_FAIL'), portIs({ code: 'GENERIC_FAULT' })],
  ['Rae Retry', 'The network asks for another try', keepNumber, serviceIs({ activationNetworkStatus: 'Retry' })],
  ['Evan eSIM', 'Number brought over, eSIM not installed yet', portToESIM],
];

const day = (days: number) => new Date(Date.now() + days * 86400000).toISOString().slice(0, 10);

export const allocateESIM = (id: number, msisdn: string) => ({
  isESIM: true,
  simChannel: 'NON_RETAIL',
  msisdn,
  iccid: `8961031${String(Date.now()).slice(-9)}${String(id).padStart(4, '0')}`,
  esimActivationCode: `LPA:1$smdp.tarvel.example$TREE-${id}`,
  esimConfirmationCode: '4821',
  esimStatus: null,
  esimAttempts: 0,
});

export const demoCustomers = () =>
  demos.map(([name, about, ...steps], i) => {
    const [firstName, lastName] = name.split(' ');
    const customer = newCustomer(101 + i, `${firstName.toLowerCase()}@demo.example`, firstName, lastName);
    for (const step of steps) step(customer);
    return { ...customer, about };
  });
