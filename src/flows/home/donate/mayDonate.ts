import { MIN_DATA_TO_DONATE_IN_GB } from '../../../base/constants';
import { PlanStateEnum } from '../../../models/SDKModels';

const { SUSPENDED, SUSPENDED_PAUSE, SUSPENDED_PAYMENT } = PlanStateEnum;
const suspended: unknown[] = [SUSPENDED, SUSPENDED_PAUSE, SUSPENDED_PAYMENT];

/** Whether enough is banked, in gigabytes as shown, and the plan is running. */
export const mayDonate = (availableData: string, planState?: unknown) =>
  Number(availableData) >= MIN_DATA_TO_DONATE_IN_GB && !suspended.includes(planState);
