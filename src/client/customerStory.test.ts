/*
 * Follows one customer through the real client against the sandbox back end, from order to second
 * login. The steps share one session and one sandbox world, so each depends on those before it and
 * their order matters. Where the back end would act by itself, the test changes the world
 * directly.
 */
import { sandboxForTests } from '../../sandbox/forTests';
import { finishActivation } from '../../sandbox/world/changes';
import { ESIMAllocateTypeEnum, ESIMStatusEnum, SIMTypeEnum } from '../base/AppEnums';
import { Address, OnboardingDetails, PlanProduct, Product } from '../models/SDKModels';
import { SDKContext } from './SDKContext';

const sandbox = sandboxForTests();
const { clientRef, authenticateHALMAdapter, clearHALMAdapterAuthentication } = SDKContext.getState();

it('signs up, verifies, activates, buys a pack, pauses, logs out and logs in', async () => {
  const email = 'story@demo.example';
  const password = 'Once-upon-1';
  // Read anew for each call: signing in and out replaces the client, and one kept from the start
  // would still be signed out.
  const client = () => clientRef.current;
  const bank = async () => (await client().getServiceProducts()).getSuccess()!.find(Product.IsDataBank)!;

  const products = (await client().getProducts()).getSuccess()!;
  const address = Address.Construct(sandbox.customer('ada').account.postalAddress!);
  const order = OnboardingDetails.Construct({
    plan: PlanProduct.Construct(products.find(Product.IsPlan)!.responseData),
    firstName: 'Stella',
    lastName: 'Story',
    dob: '17/05/1990',
    email,
    password,
    simType: SIMTypeEnum.ESIM,
    deliveryMethod: null,
    residentialAddress: address,
    deliveryAddress: address,
    paymentDetails: { token: '', nonce: 'paypal-nonce' },
  });
  authenticateHALMAdapter((await client().onboard(order)).getSuccess()!);

  const { link } = sandbox.world.outbox[0];
  expect((await client().activateVerifyEmail(link!.tarvel_app_custom_data)).isOk()).toBe(true);
  // The same link a second time must be refused, with a message of its own.
  expect((await client().activateVerifyEmail(link!.tarvel_app_custom_data)).getFailure()?.message).toBe(
    'This email was already verified.',
  );

  // The customer is signed in but has no service yet, hence 404 here and not the 401 that follows
  // the logout.
  expect((await client().getService()).getFailure()?.statusCode).toBe(404);
  await client().allocateESIM(ESIMAllocateTypeEnum.PRE_ACTIVATION);
  await client().updateESIMStatus(ESIMStatusEnum.SUCCESS);
  await sandbox.happen('story', 'Identity verified');
  expect((await client().activateService()).isOk()).toBe(true);
  // The request above only starts the activation; this completes it, so that the next query can
  // find it completed.
  finishActivation(sandbox.world.findByEmail(email)!);
  expect((await client().getService()).getSuccess()?.isActivationCompleted).toBe(true);

  const before = (await bank()).dataBankBalance;
  const packs = (await client().getProducts('RECHARGE')).getSuccess()!;
  const pack = packs.find(({ responseData }) => responseData.planCode === 'TARVELDATA10')!;
  expect((await client().purchaseProducts([{ productId: pack.id!, isAtu: false }])).isOk()).toBe(true);
  // Compares the growth, 10,485,760, and not the balance itself, so what the plan brought along
  // doesn't matter.
  expect((await bank()).dataBankBalance - before).toBe(10 * 1048576);

  await client().pausePlan();
  expect((await client().getATUSchedule()).getSuccess()?.isPaused).toBe(true);

  // Logout goes first, while the client still holds its session; clearing then leaves a client
  // that gets 401.
  await client().logout();
  clearHALMAdapterAuthentication();
  expect((await client().getService()).getFailure()?.statusCode).toBe(401);
  authenticateHALMAdapter((await client().login(email, password)).getSuccess()!);
  // The pause was set in the earlier session, so it must be held by the back end and not by the
  // client.
  expect((await client().getATUSchedule()).getSuccess()?.isPaused).toBe(true);
  // Holds only as long as the refusals provoked above, such as the 404 and the 401, are not logged
  // as errors.
  expect(sandbox.world.log.filter(({ isError }) => isError)).toEqual([]);
});
