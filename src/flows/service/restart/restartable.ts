import { hasPlanEnded } from '../../../models/SDKModels';
import { planToRestart } from '../../../stores/service/planToRestart';
import type { ServiceState } from '../purchase/PurchasePage';

export const canRestart = (service: ServiceState) =>
  hasPlanEnded(service.planState) && planToRestart(service).id !== null;
