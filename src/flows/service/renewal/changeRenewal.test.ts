import { sandboxForTests } from '../../../../sandbox/forTests';
import { endlessMusic, internationalCalls, plans, weekendCinema } from '../../../../sandbox/world/catalogue';
import { SDKContext } from '../../../client/SDKContext';
import { ErrorResponse, Failure, Product } from '../../../models/SDKModels';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import { makeRenewalChange } from './changeRenewal';

const sandbox = sandboxForTests();
afterEach(() => ServiceContext.getState().resetState());

const REMOVE = 'DELETE service/schedule/addons';
const ADD = 'POST service/schedule/addons';
const [small, medium] = plans.map(({ name }) => name!);
const [calls, music, cinema] = [internationalCalls, endlessMusic, weekendCinema].map(({ name }) => name!);

const renewing = (name: string) => sandbox.customer(name).schedule!.items.map(({ product }) => product.name);

/** Another plan with music, without the add-ons that there are. */
async function begin(name: string) {
  await sandbox.signIn(name);
  await ServiceContext.getState().hydrate();
  return makeRenewalChange({
    productsToSchedule: [plans[1], endlessMusic].map(Product.Construct),
    productsToUnschedule: ServiceContext.getState().scheduledProducts,
  });
}

test.each([
  ['goes well', null, 'changed', [medium, music]],
  ['is refused at the first step', [REMOVE, 'refused'], 'as before', [small, calls]],
  ['is refused at the second step', [ADD, 'refused'], 'as before', [small, calls]],
  ['loses the first answer', [REMOVE, 'lost'], 'as before', [small, calls]],
  ['loses the second answer', [ADD, 'lost'], 'changed', [medium, music]],
] as const)('a change that %s', async (_, mishap, kind, renewal) => {
  const change = await begin('idris');
  if (mishap) sandbox.goWrong(mishap[0], mishap[1], { times: 1 });
  expect(await change()).toMatchObject({ kind });
  expect(renewing('idris').sort()).toEqual([...renewal].sort());
});

/** The next request of this kind gets no answer. It is carried out when the result is called. */
function holdUp(operation: 'removeFromATUSchedule' | 'scheduleProducts') {
  const { clientRef } = SDKContext.getState();
  const client = clientRef.current;
  let arrive = async () => {};
  const held = jest.fn(client[operation] as (...sent: any[]) => any).mockImplementationOnce(async (...sent) => {
    arrive = async () => void (await (client[operation] as (...sent: any[]) => any)(...sent));
    return Failure(new ErrorResponse('', 0));
  });
  clientRef.current = { ...client, [operation]: held };
  return () => arrive();
}

test.each([
  ['removeFromATUSchedule', { kind: 'as before', lost: [] }, [small, calls]],
  ['scheduleProducts', { kind: 'changed' }, [medium, music]],
] as const)('after a late %s, another look leaves a whole renewal', async (operation, ending, renewal) => {
  const change = await begin('idris');
  const arrive = holdUp(operation);
  for (const _ of [1, 2]) expect(await change()).toEqual({ kind: 'open' });
  expect(renewing('idris')).toEqual([small, calls]);
  await arrive();
  expect(renewing('idris')).not.toEqual([small, calls]);
  expect(await change()).toEqual(ending);
  expect(renewing('idris').sort()).toEqual([...renewal].sort());
});

test('the second step of a change never falls on the next customer', async () => {
  const change = await begin('idris');
  const { clientRef } = SDKContext.getState();
  const client = clientRef.current;
  const removeFromATUSchedule: typeof client.removeFromATUSchedule = async (ids) => {
    const result = await client.removeFromATUSchedule(ids);
    await sandbox.signIn('ada');
    return result;
  };
  clientRef.current = { ...client, removeFromATUSchedule };
  expect(await change()).toEqual({ kind: 'changed' });
  expect(renewing('idris').sort()).toEqual([medium, music].sort());
  expect(renewing('ada')).toEqual([medium]);
});

test('the plan comes back even if an old add-on can’t, and the customer hears of that', async () => {
  const change = await begin('gus');
  sandbox.goWrong(ADD, 'refused', { times: 1 });
  const ending = await change();
  expect(ending.kind === 'as before' && ending.lost.map(({ name }) => name)).toEqual([cinema]);
  expect(renewing('gus')).toEqual([small]);
});

test('a renewal that can’t be put back is no simple failure, and the next try mends it', async () => {
  const change = await begin('idris');
  sandbox.goWrong(ADD);
  expect(await change()).toEqual({ kind: 'broken' });
  expect(renewing('idris')).toEqual([]);
  sandbox.goRight();
  expect(await change()).toEqual({ kind: 'as before', lost: [] });
  expect(renewing('idris')).toEqual([small, calls]);
});
