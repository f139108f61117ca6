/*
 * Runs `beginESIMSwap` against the sandbox and compares two sides: the app's stores and the order
 * the sandbox holds. The table makes one request at a time go wrong; the last test changes the
 * customer while a swap is under way. The stores outlive a single test, so they are reset after
 * each.
 */
import { sandboxForTests } from '../../../../sandbox/forTests';
import { SWAPTypeEnum } from '../../../base/AppEnums';
import { ActivateContext } from '../../../stores/activate/ActivateContext';
import { OrderContext } from '../../../stores/order/OrderContext';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import { beginESIMSwap } from './beginESIMSwap';

const sandbox = sandboxForTests();
const resetStores = () => {
  for (const store of [ActivateContext, OrderContext, ServiceContext]) store.getState().resetState();
};
afterEach(resetStores);

// The columns are the name, the request that goes wrong, how it does so, and whether a swap has
// begun. Without a request the kind has no effect.
test.each([
  ['begins', null, 'refused', true],
  ['begins although the answer of the order got lost', 'PATCH order', 'lost', true],
  ['begins although the answer of the allocation got lost', 'POST order/esim/allocate', 'lost', true],
  ['begins although the end of the last one is refused', 'DELETE order/esim', 'refused', true],
  ['waits for the end of the last one', 'DELETE order/esim', 'lost', false],
  ['leaves everything as it was without a new eSIM', 'POST order/esim/allocate', 'refused', false],
] as const)('a swap to an eSIM %s', async (_, request, kind, isBegun) => {
  await sandbox.signIn('ada');
  await ActivateContext.getState().hydrate();
  const { service, order } = sandbox.customer('ada');
  // The number of the SIM held before. The service must still be on it at the end, because
  // beginning a swap allocates an eSIM but doesn't move the number.
  const held = order.sim!.iccid;
  // Only the first such request goes wrong, so a later check or clean-up can get through.
  if (request) sandbox.goWrong(request, kind, { times: 1 });
  expect((await beginESIMSwap(SWAPTypeEnum.PLASTIC2ESIM)).isOk()).toBe(isBegun);
  expect(OrderContext.getState().order.isSwappingESIM).toBe(isBegun);
  expect(sandbox.customer('ada').order.sim!.iccid === held).toBe(!isBegun);
  expect(service!.sim).toBe(held);
});

test('a swap begins for whoever asked for it, and not for somebody who signs in meanwhile', async () => {
  await sandbox.signIn('ada');
  await ActivateContext.getState().hydrate();
  // A copy, so that a change to the sandbox's own object would show in the comparison below.
  const others = { ...sandbox.customer('idris').order.sim! };
  // Keeps the swap under way while the stores are reset and the second customer signs in.
  sandbox.world.switches.delay = 60;
  const begun = beginESIMSwap(SWAPTypeEnum.PLASTIC2ESIM);
  resetStores();
  await sandbox.signIn('idris');
  expect((await begun).isOk()).toBe(true);
  expect(sandbox.customer('ada').order.sim).toMatchObject({
    isESIM: true,
    esimReplacementStatus: 'setup_with_removal',
  });
  expect(sandbox.customer('idris').order.sim).toEqual(others);
  expect(OrderContext.getState().order.responseData.sim).toEqual(others);
});
