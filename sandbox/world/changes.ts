import { DateTime } from 'luxon';
import type { ProductRecord } from '../../src/models/Product';
import type { Customer, PaymentRow } from './Customer';
import { dataPack, held, roamingBooster } from './catalogue';
import { Refusal } from './Refusal';

const GB = 1048576;
const now = () => DateTime.now().setZone('Australia/Sydney');
/** The back end writes porting times without a zone. */
const wallClock = () => now().toFormat("yyyy-MM-dd'T'HH:mm:ss");
const inDays = (days: number) => now().plus({ days }).toISO()!;

export const isPlan = ({ type, family }: ProductRecord) => type === 'PLAN' && family === 'CORE';

export const newDataBank = (gigabytes: number, expiry = inDays(365)): ProductRecord => ({
  id: 50,
  name: 'Data bank',
  price: 0,
  type: 'ADDON',
  family: 'DATA',
  isDataBank: true,
  wallets: [{ walletType: 'DATA', allowanceRemaining: gigabytes * GB, allowanceTotal: gigabytes * GB, expiry }],
});

export function changeDataBank(customer: Customer, kilobytes: number) {
  const wallet = customer.serviceProducts.find(({ isDataBank }) => isDataBank)?.wallets?.[0];
  if (!wallet) return customer.serviceProducts.push(newDataBank(kilobytes / GB));
  const left = (wallet.allowanceRemaining ?? 0) + kilobytes;
  if (left < 0) throw new Refusal(400, 'Not enough data in the bank');
  wallet.allowanceRemaining = left;
  wallet.allowanceTotal = Math.max(wallet.allowanceTotal ?? 0, left);
}

export function addPayment(customer: Customer, items: { name: string; price: number }[], id: number, wallet = 0) {
  const row: PaymentRow = {
    paymentId: id,
    paymentType: customer.payment.paymentType!,
    totalPrice: items.reduce((sum, { price }) => sum + price, 0),
    cashWalletContribution: wallet,
    tstamp: new Date().toISOString(),
    items: items.map(({ name, price }) => ({ productName: name, discountPrice: price })),
  };
  customer.payments.unshift(row);
}

export function addCredit(customer: Customer, amount: number, description: string) {
  const entryType = amount < 0 ? 'debit' : 'credit';
  customer.wallet.unshift({ tstamp: new Date().toISOString(), description, amount: Math.abs(amount), entryType });
  if (customer.service) customer.service.walletBalance = (customer.service.walletBalance ?? 0) + amount;
}

/** POST service/activate: the network gets to work. */
export function startActivation(customer: Customer, id: number) {
  const { sim, portin } = customer.order;
  if (customer.service) throw new Refusal(422, 'Already activated');
  if (!sim?.iccid && !sim?.isESIM) throw new Refusal(428, 'The order has no SIM');
  customer.service = {
    serviceId: id,
    status: '',
    msisdn: sim.msisdn,
    sim: sim.iccid ?? '',
    simType: sim.isESIM ? 'ESIM' : 'PHYSICAL',
    simChannel: sim.simChannel ?? 'NON_RETAIL',
    esimSetup: Boolean(sim.isESIM && sim.esimStatus === 'success'),
    hasProducts: false,
    isScheduled: false,
    activationInProgress: true,
    activationFailed: false,
    activationNetworkStatus: '',
    debtOutstanding: 0,
    walletBalance: 0,
    isRoaming: false,
    rafCode: `TREE${customer.id}`,
    ...(portin && {
      portin: { msisdn: portin.msisdn!, isInEmbargo: false, prePortFailureCount: 0, portFailureCount: 0 },
    }),
  };
}

/** The service is up: what was ordered is on it, and the next renewal is known. */
export function finishActivation(customer: Customer) {
  const { service, order } = customer;
  if (!service) throw new Refusal(404, 'Nothing is being activated');
  const expiry = inDays(30);
  const products = (order.purchasedProducts ?? []).filter(({ type }) => !type?.endsWith('DELIVERY'));
  Object.assign(service, {
    status: 'ACTIVE',
    activationInProgress: false,
    activationFailed: false,
    hasProducts: true,
    isScheduled: true,
  });
  if (service.portin) service.portin.portCompletedTstamp = wallClock();
  customer.serviceProducts = [...products.map((product) => held(product, expiry)), newDataBank(0)];
  customer.schedule = {
    items: products.map((product, i) => ({ id: customer.id * 100 + i, product })),
    isEnabled: true,
    isPaused: false,
    paymentRetries: 0,
  };
  customer.nextRenewal = expiry;
  customer.loyaltyPoints += 1;
}

type Port = NonNullable<NonNullable<Customer['service']>['portin']>;
const portEvents: Record<string, (customer: Customer, port: Port) => void> = {
  SMS_SUCCESS(customer, port) {
    port.prePortSuccessTstamp = wallClock();
    port.portInitiatedTstamp = wallClock();
    customer.service!.activationFailed = false;
  },
  SMS_FAIL(customer, port) {
    port.prePortFailureCount = (port.prePortFailureCount ?? 0) + 1;
    customer.service!.activationFailed = port.prePortFailureCount >= 2;
  },
  PORT_SUCCESS: finishActivation,
  PORT_FAIL(customer, port) {
    port.code = 'PROVIDER_FAULT';
    port.portFailureCount = (port.portFailureCount ?? 0) + 1;
    customer.service!.activationFailed = true;
  },
  PORT_FAIL_FIX: clearPortFailure,
};

export function clearPortFailure({ service }: Customer) {
  if (!service?.portin) return;
  service.portin.code = undefined;
  service.activationFailed = false;
}

export function portEvent(customer: Customer, event: string) {
  const port = customer.service?.portin;
  const change = portEvents[event];
  if (!port || !change) throw new Refusal(400, 'No port is under way');
  change(customer, port);
}

/** The day of the renewal: what was scheduled to happen happens. */
export function endPeriod(customer: Customer, paymentId: number) {
  const { service, schedule } = customer;
  if (!service || !schedule) throw new Refusal(400, 'There is no plan');
  const bank = customer.serviceProducts.find(({ isDataBank }) => isDataBank) ?? newDataBank(0);
  if (schedule.isPaused || !schedule.isEnabled) {
    schedule.isEnabled = false;
    customer.serviceProducts = [bank];
    Object.assign(service, { hasProducts: false, isScheduled: false });
    return;
  }
  customer.nextRenewal = inDays(30);
  const products = schedule.items.map(({ product }) => product);
  customer.serviceProducts = [...products.map((product) => held(product, customer.nextRenewal!)), bank];
  addPayment(
    customer,
    products.map(({ name, price }) => ({ name: name!, price: price! })),
    paymentId,
  );
  customer.loyaltyPoints += 1;
}

export function failRenewal({ service, schedule }: Customer) {
  if (!service || !schedule) throw new Refusal(400, 'There is no plan');
  service.debtOutstanding = schedule.items.reduce((sum, { product }) => sum + (product.price ?? 0), 0);
  service.lastScheduledPaymentFailure = new Date().toISOString();
  schedule.paymentRetries = 1;
}

/** A purchase on a running or lapsed service. */
export function buy(customer: Customer, products: { product: ProductRecord; isAtu: boolean }[], isUpgrade: boolean) {
  const { service, schedule } = customer;
  if (!service || !schedule) throw new Refusal(400, 'There is no service');
  for (const { product, isAtu } of products) {
    if (product.id === dataPack.id) changeDataBank(customer, 10 * GB);
    else {
      if (isPlan(product)) {
        customer.serviceProducts = customer.serviceProducts.filter((own) => !isPlan(own));
        schedule.items = schedule.items.filter((item) => !isPlan(item.product));
        if (!isUpgrade) restart(customer);
      }
      const days = product.id === roamingBooster.id ? 14 : 30;
      customer.serviceProducts.unshift(held(product, inDays(days)));
    }
    if (isAtu || isPlan(product)) addToSchedule(customer, product);
  }
}

function restart({ service, schedule }: Customer) {
  Object.assign(schedule!, { isEnabled: true, isPaused: false, paymentRetries: 0 });
  Object.assign(service!, { hasProducts: true, isScheduled: true, debtOutstanding: 0 });
}

export function addToSchedule({ id, schedule }: Customer, product: ProductRecord) {
  const last = Math.max(id * 100, ...schedule!.items.map((item) => Number(item.id)));
  const others = schedule!.items.filter(
    (item) => item.product.id !== product.id && !(isPlan(product) && isPlan(item.product)),
  );
  schedule!.items = [...others, { id: last + 1, product }];
}

export function removeFromSchedule(customer: Customer, ids: string[]) {
  const gone = customer.schedule!.items.filter((item) => ids.includes(String(item.id)));
  if (gone.length !== ids.length) throw new Refusal(404, 'No such schedule entry');
  customer.schedule!.items = customer.schedule!.items.filter((item) => !gone.includes(item));
  for (const product of customer.serviceProducts) {
    if (gone.some((item) => item.product.id === product.id)) product.productContinue = false;
  }
}
