import { SIMTypeEnum } from '../../../base/AppEnums';
import type { Order } from '../../../models/SDKModels';

const MOST_ATTEMPTS = 10;

type Known = {
  /** The serial of the eSIM that this phone has installed without anybody having been told. */
  installed: string | null;
  platform: 'ios' | 'android';
  /** Android asks for the confirmation code, so customers see it first. */
  hasSeenCode: boolean;
  /** An eSIM was allocated just now. */
  isAllocated: boolean;
};

type SetupStep = 'allocate' | 'showCode' | 'install' | 'report' | 'giveUp' | 'fail';

/** What comes next on the way to an eSIM in this phone. */
export function nextStep(order: Order, { installed, platform, hasSeenCode, isAllocated }: Known): SetupStep {
  const sim = order.simCardDetails;
  const isESIM = order.simType === SIMTypeEnum.ESIM;
  if (isESIM && (order.isESIMSetup || (sim?.iccid && sim.iccid === installed))) return 'report';
  if (!isESIM || !sim?.esimActivationCode) return order.isSwappingESIM || isAllocated ? 'fail' : 'allocate';
  if (sim.esimAttempts >= MOST_ATTEMPTS) return 'giveUp';
  return platform === 'android' && !hasSeenCode ? 'showCode' : 'install';
}
