import { SIMTypeEnum, SWAPTypeEnum } from '../../../base/AppEnums';
import type { Order, Service } from '../../../models/SDKModels';

/** From which kind of SIM to which, as links and pages hand it on. */
export type Journey = `${SWAPTypeEnum}`;

const { ESIM2ESIM, PLASTIC2ESIM, ESIM2PLASTIC, PLASTIC2PLASTIC, ESIM2PLASTIC_CHANGEMIND } = SWAPTypeEnum;

const { ESIM, PLASTIC } = SIMTypeEnum;

export const journeys: Record<Journey, { from: SIMTypeEnum; to: SIMTypeEnum }> = {
  [ESIM2ESIM]: { from: ESIM, to: ESIM },
  [PLASTIC2ESIM]: { from: PLASTIC, to: ESIM },
  [ESIM2PLASTIC]: { from: ESIM, to: PLASTIC },
  [PLASTIC2PLASTIC]: { from: PLASTIC, to: PLASTIC },
  [ESIM2PLASTIC_CHANGEMIND]: { from: ESIM, to: PLASTIC },
};

export const isJourney = (text: unknown): text is Journey => Object.hasOwn(journeys, String(text));

type OrderOfSwap = Pick<Order, 'simCardDetails' | 'isSwappingESIM'>;
type ServiceOfSwap = Pick<Service, 'sim' | 'simType' | 'isActive' | 'isActivationCompleted'>;

/** Whether the service runs on the eSIM that was ordered for it. Without an activation code there is none yet. */
export function isSwitched({ simCardDetails: sim }: OrderOfSwap, service: ServiceOfSwap) {
  return Boolean(sim?.iccid && sim.esimActivationCode && sim.iccid === service.sim);
}

/** A swap can be given up only while the SIM in use works: later there would be none. */
export const canCancelSwap = (order: OrderOfSwap, service: ServiceOfSwap) =>
  service.isActivationCompleted && !isSwitched(order, service);

type Asked = {
  journey: unknown;
  order: OrderOfSwap;
  service: ServiceOfSwap;
  /** Whether an order before its activation can still be changed. */
  canChangeOrder: boolean;
};

/** `go on`: the home shows the remaining steps of a swap. `refuse`: this SIM can't be replaced so. */
export type LinkStep = 'new eSIM' | 'physical SIM' | 'go on' | 'refuse';

/** What the link of a confirmation e-mail does. It may be old, opened twice, or meant for the SIM before this one. */
export function linkStep({ journey, order, service, canChangeOrder }: Asked): LinkStep {
  if (!isJourney(journey)) return 'refuse';
  if (journey === ESIM2PLASTIC_CHANGEMIND) return canChangeOrder ? 'physical SIM' : 'refuse';
  const { from, to } = journeys[journey];
  // The number is on an eSIM that no phone has yet. Any other order would take that away.
  if (to === ESIM && service.isActive && !service.isActivationCompleted) return 'go on';
  if (to === ESIM && order.isSwappingESIM && !canCancelSwap(order, service)) return 'go on';
  if (!service.isActivationCompleted || service.simType !== from) return 'refuse';
  return to === ESIM ? 'new eSIM' : 'physical SIM';
}
