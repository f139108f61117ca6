/*
 * Plays a customer's way through the real stores, with a sandbox in place of the back end. The
 * tests act through the stores or the client, then compare what the stores hold with what the
 * sandbox's world has recorded. Switches and failing routes in the sandbox bring about delays,
 * refused cards and outages. All tests share the stores, so these are reset after each one.
 */
import { sandboxForTests } from '../../sandbox/forTests';
import { finishActivation } from '../../sandbox/world/changes';
import { DEMO_PASSWORD } from '../../sandbox/world/demoCustomers';
import { ESIMAllocateTypeEnum, ESIMStatusEnum, SIMTypeEnum } from '../base/AppEnums';
import { currentClient } from '../client/currentClient';
import { Address } from '../models/SDKModels';
import { AccountContext } from './account/AccountContext';
import { ActivateContext } from './activate/ActivateContext';
import { BuyContext } from './buy/BuyContext';
import { DashboardContext } from './dashboard/DashboardContext';
import { GreenIdContext } from './greenId/GreenIdContext';
import { OrderContext } from './order/OrderContext';
import { ServiceContext } from './service/ServiceContext';
import { untilAppReset } from './untilAppReset';

const sandbox = sandboxForTests();
const buy = () => BuyContext.getState();
/**
 * Serves both the reset and the search for leftovers: a store missing here would be neither
 * emptied nor searched.
 */
const stores = {
  AccountContext,
  ActivateContext,
  BuyContext,
  DashboardContext,
  GreenIdContext,
  OrderContext,
  ServiceContext,
};
/**
 * Emptying the stores does not stop replies still under way; `untilAppReset` is there to tell
 * those from newer ones.
 */
const resetAll = () => {
  untilAppReset.reset();
  for (const store of Object.values(stores)) store.getState().resetState();
};
afterEach(resetAll);

/**
 * Polls in real time, 100 times 20 ms or about two seconds at most, and then fails the test if the
 * state never came.
 */
const until = async (isReady: () => boolean) => {
  for (let i = 0; i < 100 && !isReady(); i += 1) await new Promise((resolve) => setTimeout(resolve, 20));
  expect(isReady()).toBe(true);
};

/**
 * Leaves the buy store with an order that is ready to place, and returns its plan. The plans come
 * with `hydrate`, so that has to be first. Tests pass different addresses, by which they find
 * their own customer in the sandbox.
 */
async function putTogetherAnOrder(email: string) {
  expect((await buy().hydrate()).isOk()).toBe(true);
  const [plan] = buy().onboardingDetails.plans;
  const address = Address.Construct(sandbox.customer('ada').account.postalAddress!);
  buy().selectSIMType(SIMTypeEnum.ESIM);
  buy().setOnboardingDetails({
    plan,
    useNewNumber: true,
    firstName: 'Noor',
    lastName: 'Nguyen',
    dob: '17/05/1990',
    email,
    password: DEMO_PASSWORD,
    residentialAddress: address,
    deliveryAddress: address,
    paymentDetails: { token: '', nonce: 'paypal-nonce', deviceData: '{}' },
  });
  // Nothing here requests the price: it has to follow from the choices made above.
  await until(() => buy().isPriceCurrent);
  return plan;
}

it('buys a plan, activates it with an eSIM and reaches the home', async () => {
  const plan = await putTogetherAnOrder('noor@demo.example');
  expect(buy().planSummary.data.totalAmount).toBe(plan.price);
  expect((await buy().onboard(buy().onboardingDetails)).isOk()).toBe(true);
  // An accepted order is emptied in the store, password included.
  expect(buy().onboardingDetails.email).toBeNull();

  const customer = sandbox.world.findByEmail('noor@demo.example')!;
  // The array must match in length, too, so a second charge would fail here.
  expect(customer.payments).toMatchObject([{ totalPrice: plan.price }]);
  const { link } = sandbox.world.outbox.find(({ to }) => to === customer.email)!;
  expect((await currentClient().activateVerifyEmail(link!.tarvel_app_custom_data)).isOk()).toBe(true);

  const activate = () => ActivateContext.getState();
  expect((await activate().hydrate()).isOk()).toBe(true);
  expect(activate().activateState.isEmailVerified).toBe(true);
  await OrderContext.getState().allocateESIM(ESIMAllocateTypeEnum.PRE_ACTIVATION);
  await OrderContext.getState().updateESIMStatus(ESIMStatusEnum.SUCCESS);
  await sandbox.happen('noor', 'Identity verified');
  expect((await currentClient().activateService()).isOk()).toBe(true);
  // The service was activated through the client, past the store, which therefore has to load
  // again.
  await activate().hydrate();
  expect(activate().service.isActivationInProgress).toBe(true);

  finishActivation(customer);
  expect(await ServiceContext.getState().hydrate()).toBe(true);
  expect(ServiceContext.getState()).toMatchObject({ planState: 'ACTIVE', myPlan: { id: plan.id } });
});

it('shows the price of the order as it stands, whatever arrives late', async () => {
  await putTogetherAnOrder('late@demo.example');
  const [small, medium, large] = buy().onboardingDetails.plans;
  // The medium plan's price takes 60 ms and the large one's comes without delay, so the older
  // answer arrives last.
  sandbox.world.switches.delay = 60;
  buy().setOnboardingDetails({ plan: medium });
  expect(buy().isPriceCurrent).toBe(false);
  sandbox.world.switches.delay = 0;
  buy().setOnboardingDetails({ plan: large });
  await until(() => buy().isPriceCurrent);
  // Outlasts the 60 ms, so the late price has had its chance to overwrite the newer one.
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(buy().planSummary.data.totalAmount).toBe(large.price);

  sandbox.goWrong('GET payment/total');
  buy().setOnboardingDetails({ plan: small });
  await until(() => !buy().planSummary.isLoading);
  // The failure leaves the large plan's total in `planSummary.data`, which must not pass for the
  // small plan's price.
  expect(buy().isPriceCurrent).toBe(false);
  sandbox.goRight();
  await buy().refreshPlanSummary();
  expect(buy().isPriceCurrent).toBe(true);
});

it('keeps the order when the card is refused', async () => {
  await putTogetherAnOrder('refused@demo.example');
  sandbox.world.switches.refusesCharges = true;
  const result = await buy().onboard(buy().onboardingDetails);
  expect(result.isOk()).toBe(false);
  expect(buy().errorOnboarding?.statusCode).toBe(406);
  // A refusal sets the error and leaves the details alone, so the customer need not enter them
  // again.
  expect(buy().onboardingDetails.email).toBe('refused@demo.example');
  expect(sandbox.world.findByEmail('refused@demo.example')).toBeUndefined();
});

it('keeps nothing of the last customer after a reset, and survives a back end that is out of order', async () => {
  // JSON leaves out functions, so this is the data of all the stores as one text.
  const held = () => JSON.stringify(Object.values(stores).map((store) => store.getState()));
  await sandbox.signIn('idris');
  await ActivateContext.getState().hydrate();
  await DashboardContext.getState().hydrate();
  await GreenIdContext.getState().register();
  // Without this check the search after the reset would also pass if nothing had ever been loaded.
  expect(held()).toMatch(/Idris/);
  resetAll();
  expect(held()).not.toMatch(/idris|0491570102|TREE102/i);

  sandbox.goWrong('GET service');
  expect((await ActivateContext.getState().hydrate()).isOk()).toBe(false);
  // A failed load must not count as hydrated, and the next try has to succeed without another
  // reset.
  expect(ActivateContext.getState().isHydrated).toBe(false);
  sandbox.goRight();
  expect((await ActivateContext.getState().hydrate()).isOk()).toBe(true);
});
