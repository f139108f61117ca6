/*
 * Takes customers through the life of a mobile plan and checks what they hold, what renews and
 * what they are charged. `ask` sends what the app would send, while `happen` brings about what no
 * request of the app does, such as the end of a month or a renewal that isn't paid. `plan` sums up
 * several replies in one line, which the longer tests compare after each step. Steps build on each
 * other within a test, so moving one changes the expectations after it.
 */
import { SDKContext } from '../src/client/SDKContext';
import { Product } from '../src/models/SDKModels';
import { sandboxForTests } from './forTests';
import { homeAddress } from './world/Customer';
import { GB } from './world/dataBank';
import { letPass } from './world/time';

const sandbox = sandboxForTests();
const { ask, happen } = sandbox;
// Refusals are expected in many of these tests, but none may be one that the sandbox logs as an
// error of the app.
afterEach(() => expect(sandbox.world.log.filter(({ isError }) => isError)).toEqual([]));

const signUp = {
  tnc: { revision: 'string' },
  relatedParty: {
    firstName: 'Lea',
    lastName: 'Life',
    email: 'lea@demo.example',
    password: 'Lea-1234',
    dob: '1990-05-17',
  },
  postalAddress: homeAddress,
  billingAddress: homeAddress,
  productOrderItems: [{ productId: 3, type: 'PLAN' }],
  promoCode: 'CREDIT5',
  simType: 'ESIM',
  sim: { msisdn: '', iccid: '', simChannel: 'NON_RETAIL', simType: 'ESIM', productId: null },
  externalId: null,
  payment: { nonce: 'paypal-nonce', deviceData: '{}' },
};
/**
 * Spread first into a request, so that fields written after it, such as `planUpgrade` or
 * `dupeRefId`, replace these.
 */
const purchase = { deviceData: '{}', planUpgrade: false, dupeRefId: null };

/** What the back end holds of the plan, in one line. */
async function plan() {
  // The result has three parts: ids of the products held, ids of those that renew, and names of
  // the flags that are set. In `10+3+50 | 3+10 | …` the ids stand in the order of the replies,
  // which the expectations therefore fix as well.
  const { data: service } = await ask('GET service');
  const { data: schedule } = await ask('GET service/schedule');
  const { data: held } = await ask('GET service/products?event=RECHARGE');
  const { isPaused, isEnabled, paymentRetries } = schedule;
  const flags = {
    isPaused,
    isEnabled,
    paymentRetries,
    hasProducts: service.hasProducts,
    isScheduled: service.isScheduled,
  };
  // Only truthy flags are named, so `paymentRetries` shows up when it isn't zero, but without its
  // number. With no flag set the line ends in a space after the last bar.
  const set = Object.entries(flags).filter(([, value]) => value);
  const ids = (products: { id: number }[]) => products.map(({ id }) => id).join('+');
  const renews = ids(schedule.items.map(({ product }: { product: { id: number } }) => product));
  return `${ids(held.products)} | ${renews} | ${set.map(([name]) => name).join(' ')}`;
}

test('a subscription runs, changes, pauses, lapses and starts again', async () => {
  const { data: session } = await ask('POST onboarding', signUp);
  // Lea isn't signed in with `signIn`; the session from the sign-up goes into the app's own state
  // instead, and the requests after it are made as her.
  SDKContext.getState().authenticateHALMAdapter(session);
  expect((await ask('GET service')).status).toBe(404);
  const [{ link }] = sandbox.world.outbox;
  await ask('POST auth/verify-email', { verifyToken: link!.tarvel_app_custom_data });
  await ask('POST order/esim/allocate', { type: 'pre-activation' });
  await ask('PATCH order', { sim: { esimStatus: 'success' } });
  await happen('lea', 'Identity verified');
  await ask('POST service/activate');
  // The first activation is still under way, so a second one is refused.
  expect((await ask('POST service/activate')).status).toBe(422);
  expect((await ask('GET service/schedule/date')).status).toBe(404); // not even an empty date before the activation
  await happen('lea', 'Finish the activation');
  // The 5 in the wallet come from the promo code given at the sign-up, and are paid in once the
  // service is active.
  expect((await ask('GET service')).data).toMatchObject({ walletBalance: 5, status: 'ACTIVE' });

  const all = 'isEnabled hasProducts isScheduled';
  // Product 50 is held without having been ordered, and isn't among those that renew.
  expect(await plan()).toBe(`3+50 | 3 | ${all}`);

  // Add international calls, then a bigger plan at once, then the small one from the next month.
  await ask('POST service/payment/products', { ...purchase, products: [{ productId: 10, isAtu: true }] });
  expect(await plan()).toBe(`10+3+50 | 3+10 | ${all}`);
  const { data: price } = await ask('GET payment/total?products=2&planUpgrade=true&event=RECHARGE');
  // The price is asked before the upgrade is bought, and the newest payment must then show the
  // same amount.
  expect(price.finalPayment.totalAmount).toBe(39.9);
  await ask('POST service/payment/products', {
    ...purchase,
    planUpgrade: true,
    products: [{ productId: 2, isAtu: true }],
  });
  expect(sandbox.world.findByEmail('lea@demo.example')!.payments[0].totalPrice).toBe(39.9);
  // The bigger plan replaces 3 at once, both in what is held and in what renews, and the add-on 10
  // stays in both.
  expect(await plan()).toBe(`2+10+50 | 10+2 | ${all}`);
  await ask('POST service/schedule/addons', { productIds: [3], isChangePlan: false, isPlanUpgrade: false });
  const { data: schedule } = await ask('GET service/schedule');
  // The first item is the add-on 10, which is why only plan 3 is left to renew. What is held
  // doesn't change until the month ends.
  await ask(`DELETE service/schedule/addons?scheduleIds=${schedule.items[0].id}`);
  expect(await plan()).toBe(`2+10+50 | 3 | ${all}`);
  await happen('lea', 'End the month');
  expect(await plan()).toBe(`3+50 | 3 | ${all}`);

  // Pause.
  await ask('POST service/schedule/pause', { isPaused: true });
  // A pause only marks the plan: it stays usable for the rest of the month. After that the plan is
  // gone from what is held, but still listed to renew.
  expect(await plan()).toBe(`3+50 | 3 | isPaused ${all}`);
  await happen('lea', 'End the month');
  expect(await plan()).toBe('50 | 3 | isPaused');
  await ask('POST service/payment/products', { ...purchase, products: [{ productId: 3, isAtu: true }] });
  expect(await plan()).toBe(`3+50 | 3 | ${all}`);
  // The three are the first month, the renewal, and the plan bought after the pause. Neither the
  // upgrade within a month nor the paused month adds one.
  expect((await ask('GET service/loyalty/total')).data.loyaltyPoints).toBe(3); // a tree for each month that was paid

  // Cancel: the plan stays known, so that it can be bought again.
  await ask('DELETE service/schedule');
  // Cancelling clears `isEnabled` and `isScheduled` at once, while the products stay until the end
  // of the month.
  expect(await plan()).toBe('3+50 | 3 | hasProducts');
  await happen('lea', 'End the month');
  expect(await plan()).toBe('50 | 3 | ');
  await ask('POST service/payment/products', { ...purchase, products: [{ productId: 1, isAtu: true }] });

  // A renewal that isn't paid, then is, then isn't until the month is over.
  await happen('lea', 'Renewal not paid');
  expect((await ask('GET service')).data).toMatchObject({ debtOutstanding: 40 });
  // An unpaid renewal takes nothing away yet; it adds a debt and `paymentRetries`. Only when the
  // month ends with the debt still open is the plan lost, as the last lines show.
  expect(await plan()).toBe(`1+50 | 1 | isEnabled paymentRetries hasProducts isScheduled`);
  const due = sandbox.world.findByEmail('lea@demo.example')!;
  // Set to a fixed day so that the check below can tell where the new month starts: it has to be
  // counted from the payment, not from the renewal that was missed.
  due.nextRenewal = '2026-01-01T09:00:00+11:00';
  await ask('POST service/payment/outstanding', { deviceData: '{}', dupeRefId: null });
  expect(Date.parse(due.nextRenewal)).toBeGreaterThan(Date.now() + 29 * 86400000);
  expect(await plan()).toBe(`1+50 | 1 | ${all}`);
  await happen('lea', 'Renewal not paid');
  await happen('lea', 'End the month');
  expect(await plan()).toBe('50 | 1 | paymentRetries');
});

test('a purchase is charged once, however often it is sent', async () => {
  await sandbox.signIn('ada');
  const buy = async (dupeRefId: string) =>
    (
      await ask('POST service/payment/products', {
        ...purchase,
        dupeRefId,
        products: [{ productId: 20, isAtu: false }],
      })
    ).status;
  // The parts up to `-B` tell one purchase from another; the `-A` parts after them differ between
  // tries of the same purchase.
  const opened = '1.0.0.7|20261201101500000-LP|20261201101600000-B';
  const before = sandbox.customer('ada').payments.length;
  sandbox.world.switches.refusesCharges = true;
  // A refused charge doesn't use up the reference, so the next try with the same beginning goes
  // through. The third is then a repeat and gets 409, while the fourth begins differently and
  // counts as new.
  expect(await buy(`${opened}|20261201101700000-A`)).toBe(406);
  sandbox.world.switches.refusesCharges = false;
  expect(await buy(`${opened}|20261201101700000-A|20261201101800000-A`)).toBe(200);
  expect(await buy(`${opened}|20261201101900000-A`)).toBe(409);
  expect(await buy('1.0.0.7|20261201102000000-LP|20261201102100000-B|20261201102200000-A')).toBe(200);
  // Four requests, two charges. The difference is taken because Ada may have payments from before.
  expect(sandbox.customer('ada').payments.length - before).toBe(2);

  await happen('ada', 'Renewal not paid');
  const payDebt = async () =>
    (
      await ask('POST service/payment/outstanding', {
        deviceData: '{}',
        dupeRefId: '1.0.0.7|20261202090000000-LP|20261202090100000-B',
      })
    ).status;
  // The calls run in turn with the same reference, so the second is refused as a repeat instead of
  // being charged.
  expect([await payDebt(), await payDebt()]).toEqual([200, 409]);
});

test('what is announced for the next renewal is charged, and an upgrade leaves the add-ons', async () => {
  await sandbox.signIn('idris');
  const { data: upgrade } = await ask('GET payment/total?products=2&planUpgrade=true&event=RECHARGE');
  expect(upgrade.finalPayment.promotionalText[1]).toBe('Then $69.90 each month.');
  // Asked before the month ends, to compare the announcement with the charge that follows. The
  // upgrade above was only priced, not bought, so it has no part in the 20.
  const { data: next } = await ask('GET service/schedule/amount');
  await happen('idris', 'End the month');
  expect([next.totalAmount, sandbox.customer('idris').payments[0].totalPrice]).toEqual([20, 20]);
});

test('weeks pass: the renewal comes nearer, is charged on its day, and the next one is a month later', async () => {
  await sandbox.signIn('ada');
  const days = (from: number, to: number) => Math.round((to - from) / 86400000);
  const weeks = [];
  for (let week = 0; week < 4; week += 1) {
    const { nextRenewal, payments } = sandbox.customer('ada');
    const now = Date.now();
    // Each row holds the days until the renewal, the days since the newest payment, and the number
    // of payments.
    weeks.push([days(now, Date.parse(nextRenewal!)), days(Date.parse(payments[0].tstamp), now), payments.length]);
    await happen('ada', 'A week passes');
  }
  const [[, , paid]] = weeks;
  // The third week begins 4 days before the renewal and so passes it by 3. Hence the last row:
  // paid 3 days ago, one payment more, and 27 of 30 days to go.
  expect(weeks).toEqual([
    [18, 0, paid],
    [11, 7, paid],
    [4, 14, paid],
    [27, 3, paid + 1],
  ]);
});

// The statuses are for `WELCOME10`, `HALF` and `CREDIT5`, in this order. Sam appears twice to show
// that the event decides: without a purchase the first two codes get 428, but with `RECHARGE` they
// are accepted although his plan has ended. `CREDIT5` is accepted each time.
test.each([
  ['a plan that runs', 'ada', 'POST-ACTIVATION', [428, 428, 200]],
  ['a plan that has ended', 'sam', 'POST-ACTIVATION', [428, 428, 200]],
  ['a plan that starts again', 'sam', 'RECHARGE', [200, 200, 200]],
  ['an order', 'ada', 'BUY', [200, 200, 200]],
])('codes that make a plan cheaper need one to be bought: %s', async (_, name, event, expected) => {
  await sandbox.signIn(name);
  const verify = async (code: string) => (await ask(`GET campaigns?code=${code}&event=${event}`)).status;
  expect([await verify('WELCOME10'), await verify('HALF'), await verify('CREDIT5')]).toEqual(expected);
});

test('the data bank takes what is left of a month, and lasts for years', async () => {
  await sandbox.signIn('ada');
  letPass(sandbox.customer('ada'), 800, sandbox.world);
  // Goes through the app's own client instead of `ask`, so the app's reading of the reply is
  // tested along with the balance.
  const products = (await SDKContext.getState().clientRef.current.getServiceProducts()).getSuccess()!;
  expect(products.find(Product.IsDataBank)!.dataBankBalance).toBe((42 + 30) * GB);
});

test('a donated tree is one of the customer’s trees', async () => {
  await sandbox.signIn('ada');
  await ask('POST service/donate/tree', { data: { dataToDonate: 20 * 1048576 } });
  expect((await ask('GET service/loyalty/total')).data).toEqual({ loyaltyPoints: 15, donatedPoints: 1 });
});

test('an add-on that is sold no longer renews until it is taken off', async () => {
  await sandbox.signIn('gus');
  const all = 'isEnabled hasProducts isScheduled';
  expect(await plan()).toBe(`3+11+50 | 3+11 | ${all}`);
  const { data: price } = await ask('GET payment/total?products=3,11&event=ATU&svcId=1');
  // The add-on's 3 are still part of the price of a renewal, even though buying it anew gives 400
  // below.
  expect(price.finalPayment.originalAmount).toBe(25 + 3);
  const products = [{ productId: 11, isAtu: true }];
  expect((await ask('POST service/payment/products', { ...purchase, products })).status).toBe(400);
  const { data: schedule } = await ask('GET service/schedule');
  await ask('DELETE service/schedule/addons?scheduleIds='); // nothing to take off is no fault
  // The second item is the add-on 11, as the line from `plan` above lists 3 before it.
  await ask(`DELETE service/schedule/addons?scheduleIds=${schedule.items[1].id}`);
  await happen('gus', 'End the month');
  expect(await plan()).toBe(`3+50 | 3 | ${all}`);
});

// Two causes with two remedies. For Ada the switch makes charges fail, and paying again is enough
// once it is off. For Ewa the switch is off all along, so it takes a new payment method, and
// sending that settles the debt without a separate payment.
test.each([
  ['the charge is refused', 'ada', true, 'POST service/payment/outstanding', { dupeRefId: null }],
  ['the card has expired', 'ewa', false, 'POST service/payment/method', { nonce: 'paypal-nonce' }],
])('a renewal fails when %s, and is paid later', async (_, name, refusesCharges, request, body) => {
  await sandbox.signIn(name);
  sandbox.world.switches.refusesCharges = refusesCharges;
  await happen(name, 'End the month');
  expect((await ask('GET service')).data).toMatchObject({ debtOutstanding: 40, hasProducts: true });
  // Trying again changes nothing while the cause remains.
  expect((await ask('POST service/payment/outstanding', { deviceData: '{}', dupeRefId: null })).status).toBe(406);
  sandbox.world.switches.refusesCharges = false;
  expect((await ask(request, { deviceData: '{}', ...body })).status).toBe(200);
  expect((await ask('GET service')).data).toMatchObject({ debtOutstanding: 0, hasProducts: true });
});

test.each(['hana', 'uma'])('a new card pays nothing for %s, whose plan has ended or will pause', async (name) => {
  await sandbox.signIn(name);
  expect((await ask('POST service/payment/method', { deviceData: '{}', nonce: 'paypal-nonce' })).status).toBe(200);
  // The debt stays at 40, unlike Ewa's above, which a new payment method settles.
  expect((await ask('GET service')).data).toMatchObject({ debtOutstanding: 40 });
});
