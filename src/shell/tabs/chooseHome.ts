import type { Service } from '../../models/SDKModels';

type Known = {
  /** Whether the number is on its way to a new eSIM. */
  isSwappingESIM: boolean;
  service: Pick<Service, 'isActivationCompleted' | 'lastScheduledPaymentFailureDate'>;
  /** Whether the customer has seen that the service works. */
  hasCompletedActivationFlow: boolean;
  /** Whether the back end could say so; null until it was asked. */
  isActivationFlowKnown: boolean | null;
};

/** A customer whose preferences can't be read has most likely seen it: most services are older than a day. */
export function chooseHome({ isSwappingESIM, service, hasCompletedActivationFlow, isActivationFlowKnown }: Known) {
  if (isSwappingESIM) return 'swap';
  if (!service.isActivationCompleted) return 'activate';
  if (service.lastScheduledPaymentFailureDate) return 'use'; // the greeting would say that all is well
  if (hasCompletedActivationFlow || isActivationFlowKnown === false) return 'use';
  return isActivationFlowKnown ? 'activated' : 'activate';
}
