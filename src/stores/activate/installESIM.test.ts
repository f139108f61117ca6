/*
 * Installs eSIMs against the sandboxed back end, with a mock in place of the phone's own
 * installer. The tests follow where a result ends up: in the order of whoever began, in the
 * phone's list of unreported eSIMs, and in the service when a number moves along. Nina is signed
 * in with an allocated eSIM before each test; `signInWithESIM` resets the stores first, so a test
 * can change customers halfway.
 */
import { sandboxForTests } from '../../../sandbox/forTests';
import { ESIMAllocateTypeEnum } from '../../base/AppEnums';
import { SimCardDetails } from '../../models/SDKModels';
import * as phone from '../../native/esim';
import { OrderContext } from '../order/OrderContext';
import { ServiceContext } from '../service/ServiceContext';
import { untilAppReset } from '../untilAppReset';
import { ActivateContext } from './ActivateContext';
import { installESIM, isInstalled } from './installESIM';

// The pauses between reports would add up to 7 seconds (1 + 2 + 4); here they end at once.
jest.mock('../../base/wait', () => ({ ...jest.requireActual('../../base/wait'), wait: async () => {} }));

jest.mock('../../native/esim', () => ({
  EsimSetupResultStatus: jest.requireActual('../../native/esim/types').EsimSetupResultStatus,
  isEsimSupported: async () => true,
  setupEsim: jest.fn(),
}));
const { Success, Fail } = phone.EsimSetupResultStatus;
const install = jest.mocked(phone.setupEsim as () => Promise<phone.EsimSetupResultStatus>);

const sandbox = sandboxForTests();
const resetStores = () => {
  untilAppReset.reset();
  for (const store of [ActivateContext, OrderContext, ServiceContext]) store.getState().resetState();
};
afterEach(resetStores);

/** Gives somebody who signs in an eSIM, which waits to be installed. */
async function signInWithESIM(name: string, type = ESIMAllocateTypeEnum.PRE_ACTIVATION) {
  resetStores();
  await sandbox.signIn(name);
  // This reload also sends reports still owed for an eSIM that is installed on this phone.
  await ActivateContext.getState().hydrate();
  await OrderContext.getState().allocateESIM(type);
}
beforeEach(async () => {
  await signInWithESIM('nina');
  install.mockReset().mockResolvedValue(Success);
});
const simOf = (name: string) => sandbox.customer(name).order.sim!;

it.each(['installed', 'failed'])(
  'notes in the order of whoever began an installation how it ended: %s',
  async (outcome) => {
    // A copy, because the sandbox's own record could change in place and would then equal itself.
    const others = { ...simOf('vera') };
    // The other customer signs in while the phone is still installing, so the result arrives in a
    // foreign session.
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
    // With the status cleared, only the phone's list could still call it installed. A success has
    // left that list once reported, and a failure never entered it.
    const anew = SimCardDetails.Construct({ ...simOf('nina'), esimStatus: null });
    expect(await isInstalled(anew)).toBe(false); // the back end may let her install it again
  },
);

it.each(['before', 'during'])('leaves an eSIM alone that another phone has installed %s its own try', async (when) => {
  const succeedElsewhere = () => Object.assign(simOf('nina'), { esimStatus: 'success' });
  if (when === 'before') succeedElsewhere();
  // Reached only in the `during` case; in the other one the order already shows the success. The
  // failure is followed by a new look at the order, so the result is `installed` and no failed
  // attempt is counted.
  install.mockImplementation(async () => {
    succeedElsewhere();
    return Fail; // as phones answer when it is in use
  });
  expect(await installESIM()).toBe('installed');
  expect(simOf('nina')).toMatchObject({ esimStatus: 'success', esimAttempts: 0 });
});

// One report and three retries make four tries. Three answers of 504 are outlasted by the fourth;
// without `times` all four fail and the outcome stays `open`. A 400 is final and isn't retried.
it.each([
  ['lost once', 'lost', { times: 1 }, 'installed'],
  ['without an answer for a moment', 'refused', { status: 504, times: 3 }, 'installed'],
  ['without an answer', 'refused', { status: 504 }, 'open'],
  ['refused', 'refused', { status: 400 }, 'refused'],
] as const)('with a report that is %s it is made up for by the next reload', async (_, kind, how, outcome) => {
  sandbox.goWrong('PATCH order', kind, how);
  expect(await installESIM()).toBe(outcome);
  sandbox.goRight();
  // The phone has kept the serial, so the reload can send the report without installing again.
  await ActivateContext.getState().hydrate();
  expect(simOf('nina').esimStatus).toBe('success');
});

it('installs nothing twice, whoever else has installed an eSIM on this phone', async () => {
  // Leaves two unreported serials on one phone. Evan's must be added to nina's, not replace it.
  for (const name of ['nina', 'evan']) {
    await signInWithESIM(name);
    sandbox.goWrong('PATCH order', 'refused', { status: 400 });
    expect(await installESIM()).toBe('refused');
    sandbox.goRight();
  }
  const held = { ...simOf('nina') };
  // Signing in is enough to make up for the report; the call after it finds the eSIM installed, so
  // the count stays at one installation for each customer.
  await signInWithESIM('nina');
  expect(simOf('nina')).toMatchObject({ iccid: held.iccid, esimStatus: 'success' });
  expect(await installESIM()).toBe('installed');
  expect(install).toHaveBeenCalledTimes(2);
});

// With a 401 the order can't be read, so it ends before the number is moved. With null only the
// stores are emptied, and the requests still work.
it.each([
  ['ends', 'nothing is installed', 401, 0],
  ['is given up', 'the number goes along all the same', null, 1],
] as const)('when the session %s meanwhile, %s', async (_, __, status, times) => {
  await signInWithESIM('ada', ESIMAllocateTypeEnum.SWAP);
  if (status) sandbox.goWrong('GET order/latest', 'refused', { status });
  // Not awaited, so that the reset falls into the running installation, which has to go on with
  // the service it picked up at its start.
  const installed = installESIM();
  resetStores();
  await installed;
  expect(install).toHaveBeenCalledTimes(times);
  expect(sandbox.customer('ada').service!.sim === simOf('ada').iccid).toBe(times > 0);
});

// A refused move is passed over only if the service has no SIM, its activation isn't completed and
// the refusal is about the input. The first row meets all three; each of the others breaks one.
it.each([
  ['may lie on no SIM yet', 'installed', 'evan', 400, undefined],
  ['could be moved a moment later', 'refused', 'evan', 429, undefined],
  ['lies on another SIM', 'refused', 'evan', 400, '89610300000000000000'],
  ['is in use', 'refused', 'ada', 400, undefined],
])('a number that can’t be moved and %s: %s', async (_, outcome, name, status, sim) => {
  // Set before signing in, so that the reload brings it into the store.
  sandbox.customer(name).service!.sim = sim;
  await signInWithESIM(name, ESIMAllocateTypeEnum.SWAP);
  sandbox.goWrong('PUT service/esim', 'refused', { status });
  expect(await installESIM()).toBe(outcome);
  expect(install).toHaveBeenCalledTimes(outcome === 'installed' ? 1 : 0);
});

it('installs an eSIM that the order doesn’t show yet', async () => {
  // Changed only at the back end. The store still has the eSIM from the allocation, which steps in
  // when the order read shows no serial.
  Object.assign(simOf('nina'), { iccid: null, esimActivationCode: null });
  expect(await installESIM()).toBe('installed');
  expect(simOf('nina').esimStatus).toBe('success');
});

it('installs no eSIM of a swap that another phone has cancelled', async () => {
  Object.assign(sandbox.customer('ada').service!, { simType: 'ESIM' });
  await signInWithESIM('ada', ESIMAllocateTypeEnum.SWAP);
  simOf('ada').esimReplacementStatus = 'setup_no_removal';
  // Sent past the store, which goes on showing the eSIM. Only the order read at the start of the
  // installation reveals that it is gone.
  expect((await OrderContext.getState().currentSession().client.cancelESIMSwap()).isOk()).toBe(true);
  await installESIM();
  expect(install).not.toHaveBeenCalled();
});
