import { lastingProducts } from './allowances';
import type { Customer } from './Customer';
import { held } from './catalogue';
import { newDataBank } from './dataBank';
import { inDays, wallClock } from './dates';
import { awaitsSMS, sendPortSMS } from './messages';
import { canCharge, giveCredit, pay, total } from './money';
import { openSteps } from './openSteps';
import { isPortingTime } from './portingHours';
import { linesOfSchedule, scheduleOf } from './purchases';
import { Refusal } from './Refusal';
import type { World } from './World';

/** The network gets to work on a new service. */
export function startActivation(customer: Customer, serviceId: number) {
  const { sim, portin } = customer.order;
  if (customer.service) throw new Refusal(422, 'Already activated');
  const steps = openSteps(customer);
  if (!sim?.iccid || steps.length) throw new Refusal(428, `Still to do: ${steps.join(', ')}`);
  customer.service = {
    serviceId,
    status: '',
    msisdn: portin?.msisdn ?? sim.msisdn,
    sim: sim.iccid,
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
  const { service, order, promisedCredit } = customer;
  if (!service?.activationInProgress) throw new Refusal(404, 'Nothing is being activated');
  const products = (order.purchasedProducts ?? []).filter(({ type }) => !type?.endsWith('DELIVERY'));
  Object.assign(service, {
    status: 'ACTIVE',
    activationInProgress: false,
    activationFailed: false,
    hasProducts: true,
    isScheduled: true,
  });
  if (service.portin) service.portin.portCompletedTstamp = wallClock();
  Object.assign(order, { isActivated: true, status: order.sim?.isESIM ? 'NONE' : 'ARRIVED' });
  customer.activeSince = inDays(0);
  customer.nextRenewal = inDays(30);
  customer.serviceProducts = [...products.map((product) => held(product, customer.nextRenewal!)), newDataBank(0)];
  customer.schedule = {
    items: products.map((product, i) => ({ id: customer.id * 100 + i, product })),
    isEnabled: true,
    isPaused: false,
    paymentRetries: 0,
  };
  customer.loyaltyPoints += 1;
  if (promisedCredit) giveCredit(customer, promisedCredit);
}

/** Whether the network is at work, and waits for nobody. */
function isRunning(customer: Customer) {
  const { activationInProgress, activationFailed, portin } = customer.service ?? {};
  return activationInProgress && !activationFailed && !portin?.isInEmbargo && !awaitsSMS(customer);
}

/** What follows by itself after each step of an activation: the SMS that a switch waits for, or the working service. */
export function goOn(customer: Customer, world: World) {
  if (awaitsSMS(customer)) sendPortSMS(world, customer);
  const { activationTime } = world.switches;
  if (!activationTime || !isRunning(customer)) return;
  // Meanwhile it may have been finished by hand, have failed, or have to wait.
  setTimeout(() => isRunning(customer) && finishActivation(customer), activationTime * 1000).unref();
}

type Port = NonNullable<NonNullable<Customer['service']>['portin']>;

const failPort =
  (code: string) =>
  ({ service }: Customer, port: Port) => {
    port.code = code;
    port.portFailureCount = (port.portFailureCount ?? 0) + 1;
    service!.activationFailed = true;
  };

const portEvents: Record<string, (customer: Customer, port: Port, isOpen: boolean) => void> = {
  SMS_SUCCESS({ service }, port, isOpen) {
    const tstamps = { prePortSuccessTstamp: wallClock(), portInitiatedTstamp: wallClock() };
    Object.assign(port, { ...tstamps, isInEmbargo: !isOpen });
    service!.activationFailed = false;
  },
  /** The second wrong answer is the last one that counts. */
  SMS_FAIL({ service }, port) {
    port.prePortFailureCount = Math.min(2, (port.prePortFailureCount ?? 0) + 1);
    service!.activationFailed = port.prePortFailureCount === 2;
  },
  PORT_SUCCESS: finishActivation,
  PORT_FAIL: failPort('GENERIC_FAULT'),
  /** The customer can mend this one by giving other details. */
  PORT_FAIL_FIX: failPort('PROVIDER_FAULT'),
};

/** Without a `world` it happens within the porting hours, and nothing follows by itself. */
export function portEvent(customer: Customer, event: string, world?: World) {
  const port = customer.service?.portin;
  if (!port || !customer.service?.activationInProgress) throw new Refusal(400, 'No port is under way');
  if (!Object.hasOwn(portEvents, event)) throw new Refusal(400, 'No such event');
  portEvents[event](customer, port, !world || isPortingTime(world.switches));
  if (world) goOn(customer, world);
}

/** The customer gives other details for the switch. The failures so far still count. */
export function resubmitPort({ order, service }: Customer, details: { msisdn: string }) {
  order.portin = details;
  const port = service?.portin;
  if (!port) return;
  const { msisdn } = details;
  Object.assign(port, { msisdn, code: undefined });
  if (port.portInitiatedTstamp) port.portInitiatedTstamp = wallClock();
  Object.assign(service, { msisdn, activationFailed: false });
}

/** Another month begins today, with what is scheduled. What else the customer has stays. */
export function renew(customer: Customer) {
  const products = scheduleOf(customer).items.map(({ product }) => product);
  customer.nextRenewal = inDays(30);
  customer.usedData = 0;
  customer.serviceProducts = [
    ...products.map((product) => held(product, customer.nextRenewal!)),
    ...lastingProducts(customer),
  ];
  customer.loyaltyPoints += 1;
}

/** The day of the renewal: what was scheduled to happen happens. A plan that is still unpaid ends. */
export function endPeriod(customer: Customer, paymentId: number, luck = { refusesCharges: false }) {
  const schedule = scheduleOf(customer);
  const service = customer.service!;
  if (schedule.isPaused || !schedule.isEnabled || service.debtOutstanding) {
    schedule.isEnabled = false;
    customer.serviceProducts = lastingProducts(customer);
    Object.assign(service, { hasProducts: false, isScheduled: false });
    return;
  }
  if (!canCharge(customer, luck)) {
    failRenewal(customer);
    return;
  }
  pay(customer, linesOfSchedule(customer), paymentId);
  renew(customer);
}

export function failRenewal(customer: Customer) {
  const schedule = scheduleOf(customer);
  if (!schedule.isEnabled) throw new Refusal(400, 'No renewal is due');
  schedule.paymentRetries += 1;
  Object.assign(customer.service!, {
    debtOutstanding: total(linesOfSchedule(customer)),
    lastScheduledPaymentFailure: new Date().toISOString(),
  });
}
