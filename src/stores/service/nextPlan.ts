import { willPlanPause } from '../../models/SDKModels';
import type { ServiceContext } from './ServiceContext';

type Known = Pick<
  ReturnType<typeof ServiceContext.getState>,
  'service' | 'planState' | 'hasScheduledPlan' | 'myScheduledPlan'
>;

/** The plan that the next renewal brings, if it is another one. */
export const nextPlan = ({ service, planState, hasScheduledPlan, myScheduledPlan }: Known) =>
  service.isScheduled && hasScheduledPlan && !willPlanPause(planState) ? myScheduledPlan : null;
