/*
 * Checks which plans planOffers lets through, in what order, and which plan it finds for the SIM.
 */
import { PlanProduct } from '../../../models/SDKModels';
import { planOffers } from './planOffers';

const plan = (id: number, price: number, planGrade: number, type = 'PLAN') =>
  PlanProduct.Construct({ id, price, planGrade, type });
const plans = [plan(2, 65, 3), plan(10, 5, 0, 'ADDON'), plan(3, 25, 1), plan(1, 40, 2)];

// For SIM 1 at 40, the plan at 25 drops out and grades 2 and 3 remain, hence [1, 2].
test.each([
  ['an online order', undefined, [3, 1, 2]],
  ['a SIM with the middle plan', 1, [1, 2]],
  ['a SIM whose plan is no longer sold', 77, [3, 1, 2]],
])('%s is offered plans only, by grade', (_, simProductId, ids) => {
  const { simPlan, offers } = planOffers(plans, simProductId);
  expect(offers.map(({ id }) => id)).toEqual(ids);
  expect(simPlan?.id).toBe(simProductId === 1 ? 1 : undefined);
});
