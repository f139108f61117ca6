/*
 * Allows a restart only for an ended plan whose product has an id.
 */
import { hasPlanEnded } from '../../../models/SDKModels';
import type { ServiceState } from '../purchase/PurchasePage';

export const canRestart = (service: ServiceState) =>
  hasPlanEnded(service.planState) && service.planToRestart.id !== null;
