/*
 * Checks which requests the order store sends for a SIM swap, and what it and the sandbox back end
 * hold after an eSIM's status changes. Tests sign a customer in, hydrate the store, act, and
 * compare the log or the stored SIM.
 */
import { sandboxForTests } from '../../../sandbox/forTests';
import { ESIMReplacementStatusEnum, ESIMStatusEnum } from '../../base/AppEnums';
import { OrderContext } from './OrderContext';

const sandbox = sandboxForTests();
const order = () => OrderContext.getState();
afterEach(() => order().resetState());

/**
 * Leaves reads out, since a swap may reload the order first. The order of the remaining requests
 * is kept.
 */
const changes = () =>
  sandbox.world.log.filter(({ request }) => !request.startsWith('GET')).map((entry) => entry.request);

const card = '89610300000000001234';
const swap = { isESIM: true, esimReplacementStatus: 'setup_with_removal' };

it.each<[string, object, string | null, string[]]>([
  ['to the eSIM that was allocated', { ...swap, esimActivationCode: 'LPA:1$host$1' }, null, ['PUT service/esim']],
  ['to an eSIM that is still to be allocated', swap, null, ['POST order/esim/allocate', 'PUT service/esim']],
  ['to a SIM card by its number', { isESIM: false }, card, ['PUT service/sim']],
  ['to a SIM card while a swap to an eSIM is open', swap, card, ['PUT service/sim']],
])('moves the service %s', async (_, sim, simNumber, requests) => {
  await sandbox.signIn('ada');
  Object.assign(sandbox.customer('ada').order.sim!, sim);
  await order().hydrate();
  // Forgets what signing in and hydrating sent, so that just the swap's own requests are compared.
  sandbox.world.log.length = 0;
  expect((await order().performSIMSwap(simNumber)).isOk()).toBe(true);
  expect(changes()).toEqual(requests);
});

it('counts failed installations, and reports a success once', async () => {
  await sandbox.signIn('nina');
  await order().hydrate();
  await order().allocateESIM('pre-activation' as never);
  await order().updateESIMStatus(ESIMStatusEnum.FAILED);
  // Counts on from the first reply, which was merged into the held SIM: 0 + 1, then 1 + 1.
  await order().updateESIMStatus(ESIMStatusEnum.FAILED);
  expect(sandbox.customer('nina').order.sim).toMatchObject({ esimStatus: 'failed', esimAttempts: 2 });
  await order().updateESIMStatus(ESIMStatusEnum.SUCCESS);
  sandbox.world.log.length = 0;
  // The held SIM already says success, so the store answers by itself and sends nothing.
  expect((await order().updateESIMStatus(ESIMStatusEnum.SUCCESS)).isOk()).toBe(true);
  expect(changes()).toEqual([]);
});

it('remembers which swap is under way', async () => {
  await sandbox.signIn('ada');
  await order().hydrate();
  const [status] = Object.values(ESIMReplacementStatusEnum);
  await order().updateESIMReplacementStatus(status);
  expect(order().order.simCardDetails?.responseData.esimReplacementStatus).toBe(status);
  expect(sandbox.customer('ada').order.sim?.esimReplacementStatus).toBe(status);
});
