import { PlanStateEnum, type Product } from '../../../models/SDKModels';
import type { ServiceState } from '../../common/purchase/PurchasePage';

const ended = [PlanStateEnum.SUSPENDED, PlanStateEnum.SUSPENDED_PAUSE, PlanStateEnum.SUSPENDED_PAYMENT];

/** The plan that starts again: the customer's own, else the one on offer. */
export const planToRestart = ({ scheduledProducts, availablePlan }: ServiceState): Product =>
  scheduledProducts.find(({ rawType }) => rawType === 'PLAN') ?? availablePlan;

export const canRestart = (service: ServiceState) =>
  service.planState !== undefined && ended.includes(service.planState) && planToRestart(service).id !== null;
