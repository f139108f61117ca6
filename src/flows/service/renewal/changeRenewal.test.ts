/*
 * Runs plan changes against a sandbox back end and checks both the ending reported and what really
 * renews afterwards. A change has two requests, one that removes add-ons and one that schedules
 * products, and the tests disturb either of them: refused, unanswered, late, or cut off in
 * between. Several call the same change function again, as "Check again" does on the page.
 */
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
/**
 * Names of the first two plans. The customer idris starts with small and calls, and the change
 * asks for medium and music.
 */
const [small, medium] = plans.map(({ name }) => name!);
const [calls, music, cinema] = [internationalCalls, endlessMusic, weekendCinema].map(({ name }) => name!);

/**
 * Reads the sandbox's own record and not the app's store, so it shows what renews even when the
 * app hasn't learned of it.
 */
const renewing = (name: string) => sandbox.customer(name).schedule!.items.map(({ product }) => product.name);

/** Another plan with music, without the add-ons that there are. */
async function begin(name: string) {
  // The order matters: the store must be filled for this customer before scheduledProducts is read
  // from it.
  await sandbox.signIn(name);
  await ServiceContext.getState().hydrate();
  return makeRenewalChange({
    productsToSchedule: [plans[1], endlessMusic].map(Product.Construct),
    productsToUnschedule: ServiceContext.getState().scheduledProducts,
  });
}

// Each row holds a mishap, the kind of ending and the names that renew then. A mishap strikes
// once, so the requests that follow, such as those that restore the add-ons, get through.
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
  // Both sides are sorted, since the order of the items doesn't matter; the expected row is copied
  // first, because sort works in place.
  expect(renewing('idris').sort()).toEqual([...renewal].sort());
});

test('customers keep a plan if the app is closed between the two requests', async () => {
  const change = await begin('idris');
  const { clientRef } = SDKContext.getState();
  // Stands for closing the app: the second request is never sent nor answered, and the wait ends
  // as soon as it would have been. The change can't finish, so it isn't awaited.
  await new Promise<void>((close) => {
    const scheduleProducts = () => new Promise<never>(() => close());
    clientRef.current = { ...clientRef.current, scheduleProducts };
    void change();
  });
  // The first step has already taken the add-on, but the plan itself is still there.
  expect(renewing('idris')).toEqual([small]);
});

/** The next request of this kind gets no answer. It is carried out when the result is called. */
function holdUp(operation: 'removeFromATUSchedule' | 'scheduleProducts') {
  const { clientRef } = SDKContext.getState();
  const client = clientRef.current;
  // Does nothing until a request has been held.
  let arrive = async () => {};
  // Only the first call is held and answered with a failure of status 0; later calls fall through
  // to the real operation.
  const held = jest.fn(client[operation] as (...sent: any[]) => any).mockImplementationOnce(async (...sent) => {
    arrive = async () => void (await (client[operation] as (...sent: any[]) => any)(...sent));
    return Failure(new ErrorResponse('', 0));
  });
  clientRef.current = { ...client, [operation]: held };
  // Wrapped in a function because arrive is replaced later; returning it directly would hand out
  // the empty one.
  return () => arrive();
}

test.each([
  ['removeFromATUSchedule', { kind: 'as before', lost: [] }, [small, calls]],
  ['scheduleProducts', { kind: 'changed' }, [medium, music]],
] as const)('after a late %s, another look leaves a whole renewal', async (operation, ending, renewal) => {
  const change = await begin('idris');
  const arrive = holdUp(operation);
  // Two looks in a row must both stay open and leave the renewal alone while the held request is
  // still on its way.
  for (const _ of [1, 2]) expect(await change()).toEqual({ kind: 'open' });
  expect(renewing('idris')).toEqual([small, calls]);
  await arrive();
  // The late request has now altered the renewal. After a late removal, for example, calls is
  // gone, and the next look has to bring it back, with nothing lost.
  expect(renewing('idris')).not.toEqual([small, calls]);
  expect(await change()).toEqual(ending);
  expect(renewing('idris').sort()).toEqual([...renewal].sort());
});

test('the second step of a change never falls on the next customer', async () => {
  const change = await begin('idris');
  const { clientRef } = SDKContext.getState();
  const client = clientRef.current;
  // Signs in another customer after the first step has been answered and before the second is
  // sent.
  const removeFromATUSchedule: typeof client.removeFromATUSchedule = async (ids) => {
    const result = await client.removeFromATUSchedule(ids);
    await sandbox.signIn('ada');
    return result;
  };
  clientRef.current = { ...client, removeFromATUSchedule };
  expect(await change()).toEqual({ kind: 'changed' });
  expect(renewing('idris').sort()).toEqual([medium, music].sort());
  // If the second step used whoever is signed in, music would turn up here.
  expect(renewing('ada')).toEqual([medium]);
});

test('customers hear of an old add-on that can’t come back', async () => {
  const change = await begin('gus');
  sandbox.goWrong(ADD, 'refused', { times: 1 });
  const ending = await change();
  // The check of the kind also narrows the type, so that lost can be read; any other ending gives
  // false and fails the comparison.
  expect(ending.kind === 'as before' && ending.lost.map(({ name }) => name)).toEqual([cinema]);
  expect(renewing('gus')).toEqual([small]);
});

test('another look mends a change that was refused while nobody could tell what renews', async () => {
  const change = await begin('idris');
  sandbox.goWrong(ADD, 'refused', { times: 1 });
  const { clientRef } = SDKContext.getState();
  const client = clientRef.current;
  // With the schedule unreadable, the change can't tell what renews after the refusal, so it has
  // to end open.
  clientRef.current = { ...client, getATUSchedule: async () => Failure(new ErrorResponse('', 503)) };
  expect(await change()).toEqual({ kind: 'open' });
  // The schedule can be read again, and the same change function restores calls.
  clientRef.current = client;
  expect(await change()).toEqual({ kind: 'as before', lost: [] });
  expect(renewing('idris')).toEqual([small, calls]);
});

test('a refused change leaves the plan that another phone has chosen meanwhile', async () => {
  const change = await begin('idris');
  // Sent before goWrong is set, so that the refusal meets the change's own request and not this
  // one.
  await sandbox.ask(ADD, { productIds: [plans[2].id], isChangePlan: true, isPlanUpgrade: false });
  sandbox.goWrong(ADD, 'refused', { times: 1 });
  expect(await change()).toEqual({ kind: 'as before', lost: [] });
  // The add-on is restored beside the other phone's plan; small doesn't come back.
  expect(renewing('idris').sort()).toEqual([plans[2].name, calls].sort());
});
