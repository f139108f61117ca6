/*
 * Runs the activation store against a sandboxed back end and judges it by what that back end
 * received and holds: requests counted in its log, and customers' records read or changed
 * directly. A test signs somebody in, calls the store's operations and injects trouble with
 * `goWrong`, a delay or a request sent beforehand. The stores are shared by the tests here, so
 * they are reset after each one.
 */
import { sandboxForTests } from '../../../sandbox/forTests';
import { ESIMAllocateTypeEnum } from '../../base/AppEnums';
import type { AppNavigation } from '../../base/routeParams';
import { OrderContext } from '../order/OrderContext';
import { ServiceContext } from '../service/ServiceContext';
import { ActivateContext } from './ActivateContext';

const sandbox = sandboxForTests();
const activate = () => ActivateContext.getState();
const navigate = jest.fn();
const navigation = { navigate } as unknown as AppNavigation;

afterEach(() => {
  navigate.mockReset();
  for (const store of [ActivateContext, OrderContext, ServiceContext]) store.getState().resetState();
});

/**
 * The count is cumulative within a test, so later expectations include the requests of earlier
 * steps.
 */
const sent = (request: string) => sandbox.world.log.filter((entry) => entry.request === request).length;

/** Nothing is left to do but the activation. */
async function signInReady() {
  await sandbox.signIn('shay');
  await activate().hydrate();
  // Changed at the back end after the reload. `activateService` doesn't look at the account in the
  // stores before it sends the request.
  sandbox.customer('shay').account.account.isEmailVerified = true;
}

describe('the activation', () => {
  it('is requested once, however often it is asked for', async () => {
    await signInReady();
    // Both calls begin before either is answered, so the second joins the first one's request, yet
    // each gets the result.
    const results = await Promise.all([activate().activateService(navigation), activate().activateService(navigation)]);
    expect(results.map((result) => result.isOk())).toEqual([true, true]);
    expect(sent('POST service/activate')).toBe(1);
    expect(navigate).not.toHaveBeenCalled();
  });

  it('succeeds when it was carried out but the answer says otherwise', async () => {
    await signInReady();
    // Activates past the store, so that the store's own request comes second. Its refusal has to
    // be overruled by reading the service.
    await sandbox.ask('POST service/activate');
    const onSuccess = jest.fn();
    expect((await activate().activateService(navigation, onSuccess)).isOk()).toBe(true);
    expect(onSuccess).toHaveBeenCalled();
    expect(navigate).not.toHaveBeenCalled();
    expect(activate().service.isActivationInProgress).toBe(true);
  });

  it('says why it was refused', async () => {
    await sandbox.signIn('shay');
    expect((await activate().activateService(navigation)).isOk()).toBe(false);
    expect(navigate).toHaveBeenCalledWith('DynamicModalPage', {
      hideDismiss: true,
      config: expect.objectContaining({ title: 'Oh dear...', subtitle: expect.stringContaining('your order') }),
    });
  });
});

it('counts the SIM and the old number as taken although the answers got lost', async () => {
  await sandbox.signIn('percy');
  const iccid = '89610300000000001234';
  const port = { msisdn: '0412345678', planType: 'PREPAID', birthdate: '1990-05-17' };
  // Without `times` the fault lasts for both PATCH requests below. Each is found to have worked by
  // reading the order again.
  sandbox.goWrong('PATCH order', 'lost');
  expect((await activate().validateActivateSIMCard(iccid)).isOk()).toBe(true);
  expect((await activate().setPlanType(port)).isOk()).toBe(true);
  sandbox.goWrong('GET sim/validate', 'refused', { status: 404 }); // as one that is in use
  expect((await activate().validateActivateSIMCard(iccid)).isOk()).toBe(true);
  // The order holds the SIM ending in 1234, so for the one ending in 5678 the refusal stands.
  expect((await activate().validateActivateSIMCard('89610300000000005678')).isOk()).toBe(false);
});

it('puts a SIM into the order of whoever typed its number, also when somebody else signs in meanwhile', async () => {
  await sandbox.signIn('polly');
  // Keeps the validation under way while the stores are reset and percy signs in. The session
  // taken at its start still leads to polly's order.
  sandbox.world.switches.delay = 60;
  const taken = activate().validateActivateSIMCard('89610300000000001234');
  for (const store of [ActivateContext, OrderContext, ServiceContext]) store.getState().resetState();
  await sandbox.signIn('percy');
  expect((await taken).isOk()).toBe(true);
  expect(sandbox.customer('polly').order.sim!.iccid).toBe('89610300000000001234');
  expect(sandbox.customer('percy').order.sim!.iccid).toBeNull();
});

it('shares a reload that runs, and begins a new one after a change', async () => {
  await sandbox.signIn('percy');
  await Promise.all([activate().refresh(), activate().refresh()]);
  expect(sent('GET order/latest')).toBe(1);

  sandbox.world.switches.delay = 40;
  // This reload is still running when the number changes. `hydrate` must not join it, and its late
  // end must not put the old number back, which is why it is awaited before the check.
  const before = activate().refresh();
  await new Promise((resolve) => setTimeout(resolve, 20));
  sandbox.world.switches.delay = 0;
  sandbox.customer('percy').order.portin!.msisdn = '0412345678';
  await activate().hydrate();
  await before;
  expect(activate().order.portingDetails?.msisdn).toBe('0412345678');
  // One shared by the two refreshes, one for `before` and one for `hydrate`.
  expect(sent('GET order/latest')).toBe(3);
});

it('ends a swap to another eSIM once the number runs on that one, or when none was allocated', async () => {
  await sandbox.signIn('ada');
  const { order, service } = sandbox.customer('ada');
  Object.assign(service!, { simType: 'ESIM', esimSetup: true });
  // Makes an order look like a swap whose new eSIM is set up, so that only the serials decide
  // whether it is finished.
  const swap = { isESIM: true, esimStatus: 'success', esimReplacementStatus: 'setup_no_removal' };
  const allocate = () => OrderContext.getState().allocateESIM(ESIMAllocateTypeEnum.SWAP);
  const endings = async () => {
    await activate().hydrate();
    return sent('DELETE order/esim');
  };
  const first = order.sim!;
  await ServiceContext.getState().getService();
  await allocate();
  const second = order.sim!;
  // The order names the first eSIM again while its status already says success. Without the
  // comparison with `replacedSIM` this would pass for a finished swap.
  order.sim = { ...first, ...swap }; // the back end may show the new one late
  expect(await endings()).toBe(0);
  order.sim = { ...second, ...swap };
  service!.sim = second.iccid!;
  expect(await endings()).toBe(1);

  await allocate();
  // The refused allocation leaves the number on the second eSIM. The swap can be ended only if
  // that one no longer counts as the one to be replaced; the 2 includes the DELETE from before.
  sandbox.goWrong('POST order/esim/allocate', 'refused');
  await allocate();
  order.sim = { ...second, ...swap };
  expect(await endings()).toBe(2);
});
