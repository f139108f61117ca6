import { SIMTypeEnum } from '../../../base/AppEnums';
import type { Order } from '../../../models/SDKModels';

const MOST_ATTEMPTS = 10;

type Known = {
  /** The order's eSIM is in a phone. */
  isInstalled: boolean;
  platform: 'ios' | 'android';
  /** Android asks for the confirmation code, so customers see it first. */
  hasSeenCode: boolean;
};

type SetupStep = 'allocate' | 'showCode' | 'install' | 'report' | 'giveUp' | 'fail' | 'leave';

/** What comes next on the way to an eSIM in this phone. */
export function nextStep(order: Order, { isInstalled, platform, hasSeenCode }: Known): SetupStep {
  const sim = order.simCardDetails;
  if (isInstalled) return 'report';
  if (order.simType !== SIMTypeEnum.ESIM && !order.isSwappingESIM) return 'leave'; // it was changed on another phone
  if (!sim?.esimActivationCode) return order.isSwappingESIM ? 'fail' : 'allocate';
  if (sim.esimAttempts >= MOST_ATTEMPTS) return 'giveUp';
  return platform === 'android' && !hasSeenCode ? 'showCode' : 'install';
}
