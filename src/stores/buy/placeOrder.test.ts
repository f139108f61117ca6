/*
 * Checks that an order is placed once, and paid for once, however its answer goes astray. The
 * sandbox loses, delays or refuses answers, and the tests count the accounts that exist
 * afterwards. The result of onboard or checkOrder has three outcomes here: success, a failure with
 * details, and a failure whose details are undefined, which means that nobody knows yet. In that
 * last case checkOrder is called until the matter is settled.
 */
import { sandboxForTests } from '../../../sandbox/forTests';
import { Actioner, keyDefs } from '../../base/Actioner';
import { AppConfig } from '../../base/AppConfig';
import { localStorageService as storage } from '../../client/localStorageService';
import { SDKContext } from '../../client/SDKContext';
import { Address, OnboardingDetails } from '../../models/SDKModels';
import { BuyContext } from './BuyContext';

const sandbox = sandboxForTests();
const buy = () => BuyContext.getState();
const ORDER = 'POST onboarding';
const SIGN_IN = 'POST auth/login';

const accounts = (email: string) => sandbox.world.customers.filter((customer) => customer.email === email);

/**
 * Fills in a complete order for plan 1 and returns it as the store holds it, so tests can compare
 * it by identity with the one reported as placed.
 */
async function order(email: string) {
  await buy().hydrate(1);
  const address = Address.Construct(sandbox.customer('ada').account.postalAddress!);
  const details = { firstName: 'Ola', lastName: 'Order', dob: '17/05/1990', email, password: 'Once-upon-1' };
  buy().setOnboardingDetails({
    ...details,
    simType: 'ESIM' as never,
    residentialAddress: address,
    deliveryAddress: address,
    paymentDetails: { token: '', nonce: 'paypal-nonce' },
  });
  return buy().onboardingDetails;
}

beforeEach(() => buy().resetState());

test('an order whose answer gets lost stands', async () => {
  const placed = await order('lost@demo.example');
  sandbox.goWrong(ORDER, 'lost', { times: 1 });
  const result = await buy().onboard(placed);
  expect(result.getSuccess()?.order).toBe(placed);
  expect(accounts('lost@demo.example')).toHaveLength(1);
  // A successful order leaves the store with an empty one.
  expect(buy().onboardingDetails.email).toBe(OnboardingDetails.ConstructEmpty().email);
});

test('an order with a SIM from a shop tells the marketing service of no other one', async () => {
  await order('shop@demo.example');
  buy().setRetailSim({ simProductId: 1, msisdn: '0491000001', iccid: '89610300000000000001' });
  const told = jest.fn();
  // Listens from here on, because setRetailSim has just triggered this key itself. What could
  // still come is the choice of a default SIM when the order is emptied.
  const { remove } = Actioner.addListener(keyDefs.BUY_SELECT_SIM, told);
  const result = await buy().onboard(buy().onboardingDetails);
  remove();
  expect([result.isOk(), told.mock.calls]).toEqual([true, []]);
});

test('an order that reached the back end twice stands', async () => {
  const placed = await order('twice@demo.example');
  const { clientRef } = SDKContext.getState();
  const { onboard } = clientRef.current;
  // Sends the order twice and passes on the second answer, which meets the account made by the
  // first. The original function was taken out beforehand, so this one doesn't call itself.
  clientRef.current = { ...clientRef.current, onboard: (details) => onboard(details).then(() => onboard(details)) };
  expect((await buy().onboard(placed)).getSuccess()?.order).toBe(placed);
  expect(accounts('twice@demo.example')).toHaveLength(1);
});

test('while nobody can tell, the order is not sent again', async () => {
  const placed = await order('unknown@demo.example');
  sandbox.goWrong(ORDER, 'lost', { times: 1 });
  const { world } = sandbox;
  const takeNonce = world.takeNonce.bind(world);
  // Sign-in must fail only once the payment has begun. Hooking into the nonce gives that moment,
  // while the order itself still goes through.
  world.takeNonce = (nonce) => {
    sandbox.goWrong(SIGN_IN); // from the payment on
    return takeNonce(nonce);
  };
  const result = await buy().onboard(placed);
  Object.assign(world, { takeNonce });
  // Undefined details stand for an unknown outcome, not for a refusal.
  expect([result.isOk(), result.getFailure()]).toEqual([false, undefined]);
  sandbox.goRight();
  expect((await buy().checkOrder()).isOk()).toBe(true);
  expect(accounts('unknown@demo.example')).toHaveLength(1);
});

test('too many sign-ins don’t make a placed order a refused one', async () => {
  const placed = await order('patient@demo.example');
  sandbox.goWrong(ORDER, 'lost', { times: 1 });
  // The check for a lost order signs in as the new customer, and five failed attempts on record
  // make the back end turn that down.
  sandbox.world.failedLogins.set('patient@demo.example', 5);
  expect((await buy().onboard(placed)).getFailure()).toBeUndefined();
  const changed = placed.update({ email: 'impatient@demo.example' });
  expect((await buy().onboard(changed)).isOk()).toBe(false);
  // The first order is still open, so the changed one was not sent and made no account.
  expect(accounts('impatient@demo.example')).toHaveLength(0);
  sandbox.world.failedLogins.clear();
  expect((await buy().checkOrder()).isOk()).toBe(true);
});

describe('an order that got no answer in time', () => {
  const { PAYMENT_REQUEST_TIMEOUT } = AppConfig;
  // The setting is held as text, hence the conversion.
  const waitAtMost = (time: number) => Object.assign(AppConfig, { PAYMENT_REQUEST_TIMEOUT: String(time) });
  afterEach(() => Object.assign(AppConfig, { PAYMENT_REQUEST_TIMEOUT }));

  test('is found once it is carried out, and no other one is paid for', async () => {
    waitAtMost(3000); // it must be there within a few times that
    const first = await order('late@demo.example');
    sandbox.goWrong(ORDER, 'late', { times: 1 });
    const result = await buy().onboard(first);
    expect([result.isOk(), result.getFailure()]).toEqual([false, undefined]);
    let next = await buy().onboard(first.update({ email: 'other@demo.example' }));
    // Goes on while the outcome is unknown and stops at a success or at a failure with details.
    // The success must be that of the first order, although the second was the last one handed in.
    while (!next.isOk() && !next.getFailure()) next = await buy().checkOrder();
    expect(next.getSuccess()?.order.email).toBe('late@demo.example');
    expect(accounts('other@demo.example')).toHaveLength(0);
  });

  test('has failed when it isn’t there long after, however often the customer has asked', async () => {
    waitAtMost(1000);
    const placed = await order('never@demo.example');
    // The order isn't carried out, but a 502 doesn't tell the app so.
    sandbox.goWrong(ORDER, 'refused', { status: 502, times: 1 });
    let result = await buy().onboard(placed);
    for (let asked = 0; !result.getFailure(); asked += 1) {
      // With 50 ms between questions, this gives up after at least five seconds of waiting.
      if (asked > 100) throw new Error('The customer never hears that the order has failed');
      await new Promise((resolve) => setTimeout(resolve, 50));
      result = await buy().checkOrder();
    }
    // Once the failure is certain the same order may be sent again, and it makes exactly one
    // account.
    expect((await buy().onboard(placed)).isOk()).toBe(true);
    expect(accounts('never@demo.example')).toHaveLength(1);
  });
});

test('the next start offers the log-in while an order is placed, but not after a refusal', async () => {
  await storage.setHasLoggedIn(false);
  const taken = await order('ada@demo.example');
  const { world } = sandbox;
  let whilePlaced: Promise<boolean> | undefined;
  const findByEmail = world.findByEmail.bind(world);
  // Reads the flag while the back end is handling the order. The promise is kept and awaited
  // later, as this function has to answer at once.
  world.findByEmail = (email) => {
    whilePlaced = storage.getHasLoggedIn();
    return findByEmail(email);
  };
  const result = await buy().onboard(taken);
  Object.assign(world, { findByEmail });
  expect(result.getFailure()?.statusCode).toBe(400);
  // The flag was true while the order was under way and is false again after the 400.
  expect([await whilePlaced, await storage.getHasLoggedIn()]).toEqual([true, false]);
});
