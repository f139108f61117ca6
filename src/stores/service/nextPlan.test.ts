/*
 * Signs in to the sandbox, rewrites the customer's schedule and checks which plan nextPlan reports
 * for the renewal.
 */
import { sandboxForTests } from '../../../sandbox/forTests';
import { plans } from '../../../sandbox/world/catalogue';
import { nextPlan } from './nextPlan';
import { ServiceContext } from './ServiceContext';

const sandbox = sandboxForTests();
afterEach(() => ServiceContext.getState().resetState());

// The customer is on plans[1], so scheduling it is no change, and a paused schedule hides even
// plans[0]. A null result reads as undefined through ?.id.
it.each([
  ['another plan', plans[0], {}, plans[0].id],
  ['the same plan', plans[1], {}, undefined],
  ['another plan, but pauses before', plans[0], { isPaused: true }, undefined],
])('knows of a subscription that is to renew with %s', async (_, product, change, id) => {
  await sandbox.signIn('ada');
  const schedule = sandbox.customer('ada').schedule!;
  Object.assign(schedule, change, { items: [{ id: 1, product }] });
  await ServiceContext.getState().hydrate();
  expect(nextPlan(ServiceContext.getState())?.id).toBe(id);
});
