import type { PlanProduct, Product } from '../../../models/SDKModels';

const gradeOf = ({ planGrade }: PlanProduct) => planGrade ?? 0;

/** The plans to choose from. A SIM from a shop has paid for a plan already: cheaper ones are not offered. */
export function planOffers(plans: PlanProduct[], simProductId?: Product['id']) {
  const simPlan = simProductId ? plans.find(({ responseData }) => responseData.id === simProductId) : undefined;
  const offers = plans
    .filter(({ rawType, price }) => rawType === 'PLAN' && (!simPlan || price >= simPlan.price))
    .sort((a, b) => gradeOf(a) - gradeOf(b));
  return { simPlan, offers };
}

/** The plans that cost at least as much, the cheapest first. */
export const plansByPrice = (plans: PlanProduct[], least = 0) =>
  plans.filter(({ rawType, price }) => rawType === 'PLAN' && price >= least).sort((a, b) => a.price - b.price);
