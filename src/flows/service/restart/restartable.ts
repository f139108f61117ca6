import { PlanStateEnum } from '../../../models/SDKModels';
import { planToRestart } from '../../../stores/service/planToRestart';
import type { ServiceState } from '../purchase/PurchasePage';

const ended = [PlanStateEnum.SUSPENDED, PlanStateEnum.SUSPENDED_PAUSE, PlanStateEnum.SUSPENDED_PAYMENT];

export const canRestart = (service: ServiceState) =>
  service.planState !== undefined && ended.includes(service.planState) && planToRestart(service).id !== null;
