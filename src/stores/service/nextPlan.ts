import { willPlanPause } from '../../models/SDKModels';
import type { ServiceContext } from './ServiceContext';

type Store = ReturnType<typeof ServiceContext.getState>;

/** The plan that the next renewal brings, if it is another one. */
export const nextPlan = ({ service, planState, hasScheduledPlan, myScheduledPlan }: Store) =>
  service.isScheduled && hasScheduledPlan && !willPlanPause(planState) ? myScheduledPlan : null;
