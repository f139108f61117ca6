import { MIN_DATA_TO_DONATE_IN_GB } from '../../../base/constants';
import { hasPlanEnded, type PlanStateEnum } from '../../../models/SDKModels';

/** Whether enough is banked, in gigabytes as shown, and the plan is running. */
export const mayDonate = (availableData: string, planState?: PlanStateEnum) =>
  Number(availableData) >= MIN_DATA_TO_DONATE_IN_GB && !hasPlanEnded(planState);
