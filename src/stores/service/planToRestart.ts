import type { Product } from '../../models/SDKModels';
import type { ServiceContext } from './ServiceContext';

type Known = Pick<ReturnType<typeof ServiceContext.getState>, 'scheduledProducts' | 'availablePlan'>;

/** The plan that starts again after it has ended: the customer's own, else the one on offer. */
export const planToRestart = ({ scheduledProducts, availablePlan }: Known): Product =>
  scheduledProducts.find(({ rawType }) => rawType === 'PLAN') ?? availablePlan;
