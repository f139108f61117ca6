import { sandboxForTests } from '../../../sandbox/forTests';
import { ESIMAllocateTypeEnum } from '../../base/AppEnums';
import * as phone from '../../native/esim';
import { OrderContext } from '../order/OrderContext';
import { ServiceContext } from '../service/ServiceContext';
import { ActivateContext } from './ActivateContext';
import { installESIM, unreportedESIM } from './installESIM';

jest.mock('../../native/esim', () => ({
  EsimSetupResultStatus: jest.requireActual('../../native/esim/types').EsimSetupResultStatus,
  isEsimSupported: async () => true,
  setupEsim: jest.fn(),
}));
const { Success, Fail } = phone.EsimSetupResultStatus;
const install = jest.mocked(phone.setupEsim as () => Promise<phone.EsimSetupResultStatus>);

const sandbox = sandboxForTests();
const resetStores = () => {
  for (const store of [ActivateContext, OrderContext, ServiceContext]) store.getState().resetState();
};
afterEach(resetStores);

/** Nina has an eSIM, which waits to be installed. */
beforeEach(async () => {
  await sandbox.signIn('nina');
  await ActivateContext.getState().hydrate();
  await OrderContext.getState().allocateESIM(ESIMAllocateTypeEnum.PRE_ACTIVATION);
  install.mockReset().mockResolvedValue(Success);
});
const simOf = (name: string) => sandbox.customer(name).order.sim!;

it.each(['installed', 'failed'])(
  'notes in the order of whoever began an installation how it ended: %s',
  async (outcome) => {
    const others = { ...simOf('vera') };
    install.mockImplementation(async () => {
      resetStores();
      await sandbox.signIn('vera');
      await ActivateContext.getState().hydrate();
      return outcome === 'installed' ? Success : Fail;
    });
    expect(await installESIM()).toBe(outcome);
    expect(simOf('nina').esimStatus).toBe(outcome === 'installed' ? 'success' : 'failed');
    expect(simOf('vera')).toEqual(others);
    expect(OrderContext.getState().order.responseData.sim).toEqual(others);
    expect(await unreportedESIM()).toBeNull();
  },
);

it('leaves an eSIM alone that another phone has installed meanwhile', async () => {
  simOf('nina').esimStatus = 'success';
  install.mockResolvedValue(Fail); // as phones answer when it is in use
  expect(await installESIM()).toBe('installed');
  expect(simOf('nina')).toMatchObject({ esimStatus: 'success', esimAttempts: 0 });
});

it.each([
  ['lost', {}, 'installed'],
  ['refused', { status: 500 }, 'open'],
  ['refused', { status: 400 }, 'refused'],
] as const)('after a report that is %s (%o) the installation is %s, and not done twice', async (kind, how, outcome) => {
  sandbox.goWrong('PATCH order', kind, { times: 1, ...how });
  expect(await installESIM()).toBe(outcome);
  expect(await installESIM()).toBe('installed');
  expect(install).toHaveBeenCalledTimes(1);
});
