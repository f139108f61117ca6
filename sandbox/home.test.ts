/*
 * Checks what the app's home screen knows about a customer: allowances, roaming boosters, the
 * state of the plan and promo codes. Tests cause events with `happen` or send requests with `ask`,
 * then load the app's service store afresh through `home`, so they see the sandbox's data as the
 * app would. The store is shared between the tests and reset after each one.
 */
import { ServiceContext } from '../src/stores/service/ServiceContext';
import { sandboxForTests } from './forTests';

const sandbox = sandboxForTests();
const { ask, happen } = sandbox;
// Runs after each test, so a test also fails when the sandbox has logged an error that the test
// itself didn't notice.
afterEach(() => {
  ServiceContext.getState().resetState();
  expect(sandbox.world.log.filter(({ isError }) => isError)).toEqual([]);
});

async function home() {
  // Loads again on each call, as the store would otherwise still hold the state from before the
  // last event.
  await ServiceContext.getState().hydrate();
  return ServiceContext.getState();
}
const buyBooster = () =>
  ask('POST service/payment/products', {
    deviceData: '{}',
    planUpgrade: false,
    dupeRefId: null,
    products: [{ productId: 30, isAtu: false }],
  });

test('data runs out: first most of it, then each source', async () => {
  await sandbox.signIn('rosa');
  /** GB left in the plan, the data bank and the boosters. */
  const left = async () => {
    const { myPlan, myDataBank, activeIntlRoamingBoosters } = await home();
    const data = [myPlan, myDataBank!, ...activeIntlRoamingBoosters].map((own) => own.usageAllowanceRemaining('DATA'));
    return data.join(' ');
  };
  await buyBooster();
  expect(await left()).toBe('30.0 42.0 3.6 4.0');
  // The steps build on each other, so their order matters. The first empties the booster with 3.6
  // GB, which from then on stands last with 0.0; the second leaves 1 GB in each source that still
  // had more.
  const seen: [string, string][] = [
    ['Uses up a roaming booster', '30.0 42.0 4.0 0.0'],
    ['Uses most of the data', '1.0 1.0 1.0 0.0'],
    ['Uses up the plan’s data', '0.0 1.0 1.0 0.0'],
    ['Uses up the data bank', '0.0 0.0 1.0 0.0'],
  ];
  for (const [event, expected] of seen) {
    await happen('rosa', event);
    expect([event, await left()]).toEqual([event, expected]);
  }
});

test('boosters stand side by side until their own days, also beyond the month and the plan', async () => {
  await sandbox.signIn('rosa');
  const held = async () => (await home()).activeIntlRoamingBoosters.map(({ id }) => id);
  // The week between the two purchases makes the boosters end on different days: after a second
  // week the first is gone and the other remains.
  await happen('rosa', 'A week passes');
  const [first] = await held();
  await buyBooster();
  const [, second] = await held();
  expect([first, second]).toEqual([expect.any(Number), expect.any(Number)]);
  expect(second).not.toBe(first);
  await happen('rosa', 'A week passes');
  expect(await held()).toEqual([second]);
  // Without the schedule the plan isn't renewed, so the end of the month suspends it while the
  // second booster lives on.
  await ask('DELETE service/schedule');
  await happen('rosa', 'End the month');
  expect(await held()).toEqual([second]);
  expect((await home()).planState).toBe('SUSPENDED');
});

test('a blocked SIM can’t get roaming until it works again', async () => {
  await sandbox.signIn('ada');
  // The event is a toggle: the first round blocks the SIM, the second makes it work again.
  for (const expected of [false, true]) {
    await happen('ada', 'The SIM is blocked, or works again');
    expect((await home()).canPurchaseIntlRoamingBooster).toBe(expected);
  }
});

test('a promo code works once for each customer', async () => {
  const verify = async (code: string) =>
    (await ask(`GET campaigns?code=${code}&event=POST-ACTIVATION&simChannel=NON_RETAIL`)).status;
  const redeem = async (campaignCode: string) => (await ask('POST service/promo/code/redeem', { campaignCode })).status;
  await sandbox.signIn('ada');
  expect([await verify('CREDIT5'), await redeem('CREDIT5')]).toEqual([200, 200]);
  // After one use both the check and the redeeming fail; that idris can still check the code shows
  // that uses are counted by customer.
  expect([await verify('CREDIT5'), await redeem('CREDIT5')]).toEqual([400, 400]);
  await sandbox.signIn('idris');
  expect(await verify('CREDIT5')).toBe(200);
});

test('customers can look up their own code for friends, and not use it', async () => {
  await sandbox.signIn('ben');
  const code = sandbox.customer('ben').service!.rafCode;
  const statuses = [];
  for (const event of ['BUY', 'RECHARGE', 'POST-ACTIVATION'])
    statuses.push((await ask(`GET campaigns?code=${code}&event=${event}`)).status);
  expect(statuses).toEqual([200, 404, 404]);
  // The price preview must refuse the customer's own code too, not just the campaign look-up.
  expect((await ask(`GET payment/total?products=1&event=RECHARGE&code=${code}`)).status).toBe(404);
});
