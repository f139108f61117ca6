import type { Customer } from './Customer';
import { inBusinessDays } from './dates';
import { Refusal } from './Refusal';

/** A number of the kind that is never given to anybody. */
export const mobileOf = (id: number) => `0491570${String(id).slice(-3)}`;

/** The number that a demo customer had with the previous provider. */
export const oldMobileOf = (id: number) => mobileOf(id + 500);

/** The number that an eSIM of this customer gets. */
export const numberFor = ({ id, service, order }: Customer) => service?.msisdn ?? order.portin?.msisdn ?? mobileOf(id);

/** Any 20 digits make a SIM card, but for those that end in 0000. */
export function findSIM(text = '') {
  const digits = text.replace(/\D/g, '');
  if (digits.length < 13 || digits.length > 20 || digits.endsWith('0000')) throw new Refusal(404, 'No such SIM');
  return { sim: digits, msisdn: `0491${digits.slice(-6)}` };
}

/** When a SIM that is posted today arrives. */
export const deliveryDays = () => ({ minDate: inBusinessDays(1), maxDate: inBusinessDays(3) });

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

export const trackingPage = '/sandbox/website/track/TVL1024';

/** A SIM card goes to the customer by post. Its number and serial are known when it has arrived. */
export function orderPhysicalSIM(customer: Customer) {
  customer.order = {
    ...customer.order,
    status: 'ORDERED',
    trackingUrl: null,
    eta: deliveryDays(),
    deliveryAddress: customer.account.postalAddress,
    sim: { isESIM: false, simChannel: 'NON_RETAIL', msisdn: null, iccid: null },
    isActivated: false,
  };
}

/** A swap that is cancelled leaves the customer with the SIM in use; one that is finished with the new SIM, which is the same. */
export function closeESIMSwap({ order, service }: Customer) {
  if (!order.sim?.esimReplacementStatus) throw new Refusal(500, 'There is no swap to end');
  order.sim.esimReplacementStatus = undefined;
  if (!service || service.sim === order.sim.iccid) return;
  const isESIM = service.simType === 'ESIM';
  const { simChannel, msisdn, sim: iccid } = service;
  order.sim = { isESIM, simChannel, msisdn, iccid, esimStatus: isESIM ? 'success' : null };
}
