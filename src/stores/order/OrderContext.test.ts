import { sandboxForTests } from '../../../sandbox/forTests';
import { ESIMReplacementStatusEnum, ESIMStatusEnum } from '../../base/AppEnums';
import { OrderContext } from './OrderContext';

const sandbox = sandboxForTests();
const order = () => OrderContext.getState();
afterEach(() => order().resetState());

const changes = () =>
  sandbox.world.log.filter(({ request }) => !request.startsWith('GET')).map((entry) => entry.request);

it.each<[string, { isESIM: boolean; esimReplacementStatus?: string }, string | null, string]>([
  [
    'to the eSIM that was allocated',
    { isESIM: true, esimReplacementStatus: 'setup_with_removal' },
    null,
    'PUT service/esim',
  ],
  ['to a SIM card by its number', { isESIM: false }, '89610300000000001234', 'PUT service/sim'],
  [
    'to a SIM card while a swap to an eSIM is open',
    { isESIM: true, esimReplacementStatus: 'setup_no_removal' },
    '89610300000000001234',
    'PUT service/sim',
  ],
])('moves the service %s', async (_, sim, simNumber, request) => {
  await sandbox.signIn('ada');
  Object.assign(sandbox.customer('ada').order.sim!, sim);
  await order().hydrate();
  sandbox.world.log.length = 0;
  expect((await order().performSIMSwap(simNumber)).isOk()).toBe(true);
  expect(changes()).toEqual([request]);
});

it('counts failed installations, and reports a success once', async () => {
  await sandbox.signIn('nina');
  await order().hydrate();
  await order().allocateESIM('pre-activation' as never);
  await order().updateESIMStatus(ESIMStatusEnum.FAILED);
  await order().updateESIMStatus(ESIMStatusEnum.FAILED);
  expect(sandbox.customer('nina').order.sim).toMatchObject({ esimStatus: 'failed', esimAttempts: 2 });
  await order().updateESIMStatus(ESIMStatusEnum.SUCCESS);
  sandbox.world.log.length = 0;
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
