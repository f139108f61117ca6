/*
 * Runs the client against a sandbox back end and compares what its methods answer with what the
 * demo customers should get. A table covers one request family per row; the tests after it deal
 * with missing data, time-outs, simultaneous writes and error reports. Most sign a customer in
 * first and then fetch the client from the shared SDKContext, whose state carries the credentials.
 * Failures are provoked by sandbox switches, by goWrong or by a replaced fetch. After each test
 * the sandbox's log must hold no entry marked as an error, and spies are undone.
 */
import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';
import { DateTime } from 'luxon';
import { sandboxForTests } from '../../sandbox/forTests';
import { DEMO_PASSWORD } from '../../sandbox/world/demoCustomers';
import { Actioner, keyDefs } from '../base/Actioner';
import { AppConfig } from '../base/AppConfig';
import { ESIMAllocateTypeEnum, ESIMStatusEnum, SIMTypeEnum } from '../base/AppEnums';
import { LegalTypeEnum, type Result, UsageEvent, UsageType } from '../models/SDKModels';
import * as errorReporter from '../native/errorReporter';
import { appInfo } from './appInfo';
import { type Client, createClient } from './Client';
import { SDKContext } from './SDKContext';

const sandbox = sandboxForTests();
/**
 * The ref object is taken once for the whole file, so the store has to change its `current` and
 * never swap the ref itself.
 */
const { clientRef } = SDKContext.getState();
/**
 * Read anew at each call, because signing in can change which client the ref holds. Keep the
 * result in a variable only where the earlier client is wanted.
 */
const client = () => clientRef.current;
/**
 * Unwraps a Result that has to be a success. A failure is thrown as JSON, so the test output shows
 * its status and message; rows that expect a failure call getFailure() themselves.
 */
const answerOf = async <Value>(request: Promise<Result<Value, any>>) => {
  const result = await request;
  if (!result.isOk()) throw new Error(JSON.stringify(result.getFailure()));
  return result.getSuccess() as Value;
};

beforeAll(() => {
  // The sample settings name the entries that the sandbox has.
  const { EXPO_PUBLIC_CONTENT_IDS } = parseEnv(readFileSync(`${__dirname}/../../.env`, 'utf8'));
  // Merged into the existing object, so whoever already holds AppConfig.contentful sees the ids
  // too, and settings that the JSON doesn't name keep their values.
  Object.assign(AppConfig.contentful, JSON.parse(EXPO_PUBLIC_CONTENT_IDS!));
});
/** Names and paths that the back end does not know are faults of the app. */
afterEach(() => expect(sandbox.world.log.filter(({ isError }) => isError)).toEqual([]));
// Puts back the real fetch and error reporter after tests that spy on them. Fake timers aren't
// covered by this, so a test that installs them has to end them itself.
afterEach(() => jest.restoreAllMocks());

const month = { startDate: DateTime.now().minus({ days: 20 }), endDate: DateTime.now() };

// The methods are destructured from the client in these rows, so they must work without `this`.
// Answers go through toEqual, which lets a row use matchers such as expect.any(String) where the
// exact value doesn't matter.
test.each<[family: string, customer: string, ask: (client: Client) => Promise<unknown>, answer: unknown]>([
  ['sign-in', 'ada', async ({ validatePassword }) => answerOf(validatePassword(DEMO_PASSWORD)), true],
  [
    'account',
    'ada',
    async ({ getAccount, getMarketingPreferences }) => [
      (await answerOf(getAccount())).firstName,
      await answerOf(getMarketingPreferences()),
    ],
    ['Ada', { email: { isEnabled: true }, push: { isEnabled: false }, sms: { isEnabled: false } }],
  ],
  [
    'order and activation',
    'nina',
    async ({ allocateESIM, updateESIMStatus, getOrder }) => {
      const { iccid } = await answerOf(allocateESIM(ESIMAllocateTypeEnum.PRE_ACTIVATION));
      // Asking a second time must give the same eSIM, not use up another one: both ICCIDs are
      // compared below.
      const again = await answerOf(allocateESIM(ESIMAllocateTypeEnum.PRE_ACTIVATION));
      // Has to come before getOrder, whose isESIMSetup is expected to be true after this report.
      await answerOf(updateESIMStatus(ESIMStatusEnum.SUCCESS));
      return [again.iccid === iccid, (await answerOf(getOrder())).isESIMSetup];
    },
    [true, true],
  ],
  [
    'promotions',
    'ada',
    async ({ verifyPromoCode }) => [
      (await answerOf(verifyPromoCode('welcome10'))).amount,
      (await verifyPromoCode('expired')).getFailure(),
      (await verifyPromoCode(undefined)).getFailure()?.statusCode,
    ],
    ['-$10', expect.objectContaining({ message: 'Sorry, that code has expired', statusCode: 417 }), 0],
  ],
  ['chat', 'ada', ({ getFreshchatToken }) => answerOf(getFreshchatToken('u1')), { token: 'chat-token-of-u1' }],
  ['push', 'ada', ({ registerPush }) => answerOf(registerPush('phone')), true],
  ['payment', 'ada', ({ getPaymentToken }) => answerOf(getPaymentToken()), expect.any(String)],
  [
    'porting',
    'ada',
    async ({ verifyPhoneNumber }) => (await verifyPhoneNumber('0400000999')).getFailure()?.message,
    'This phone number is not available for porting',
  ],
  [
    'products',
    'ada',
    async ({ getRechargeProducts, getPlanSummary }) => {
      const [plan] = await answerOf(getRechargeProducts());
      // Compares two answers with each other, so the row holds whatever the first plan costs: a
      // summary of that plan alone must total its price.
      return (await answerOf(getPlanSummary([plan.id!], null, 'RECHARGE'))).totalAmount === plan.price;
    },
    true,
  ],
  [
    'service',
    'idris',
    async ({ getService, getBillingHistory, getUsageHistory, getUsagePeriods, getWalletHistory, getNetworkState }) => [
      (await answerOf(getService())).isActivationCompleted,
      (await answerOf(getBillingHistory())).content.map(({ value }) => value),
      (
        await answerOf(
          getUsageHistory({ ...month, usageType: UsageType.DOMESTIC, usageEvent: UsageEvent.CALLS, page: 0 }),
        )
      ).content.map(({ title }) => title),
      (await answerOf(getUsagePeriods())).content.length,
      (await answerOf(getWalletHistory(0))).content.map(({ value }) => value),
      (await answerOf(getNetworkState())).services.length,
    ],
    [true, ['$30.00', '$30.00'], ['Call', 'Call'], 7, ['+ $10.00'], 5],
  ],
  [
    'SIM replacement',
    'ada',
    async ({ triggerSIMSwapEmail, confirmSIMSwap }) => {
      await answerOf(triggerSIMSwapEmail());
      // The email must have been asked for first, since the link is taken from the sandbox's
      // outbox. Its custom data is the token that confirmSIMSwap takes; a made-up one must fail
      // with the message below.
      const { link } = sandbox.world.outbox[0];
      await answerOf(confirmSIMSwap(link!.tarvel_app_custom_data));
      return (await confirmSIMSwap('made up')).getFailure()?.message;
    },
    'This link is invalid.\nTry again with a different one.',
  ],
  [
    'identity check',
    'vera',
    async ({ getGreenIdStatus, registerGreenId, getGreenIdFields }) => {
      const { hasStarted } = await answerOf(getGreenIdStatus('vera@demo.example'));
      const customer = { firstName: 'Vera', lastName: 'Verify', email: 'vera@demo.example', dob: '1990-05-17' };
      // The status is read before this registration, hence hasStarted is false. The id returned
      // here is needed to ask for the fields.
      const { verificationId } = await answerOf(registerGreenId(customer));
      const { fields } = await answerOf(getGreenIdFields(verificationId, 'passportdvs'));
      return [hasStarted, fields.passport.length];
    },
    [false, 6],
  ],
  ['SIM query', 'ada', async ({ checkSim }) => (await checkSim('89610300000000010000')).getFailure()?.statusCode, 404],
  [
    'content',
    'ada',
    async ({ getLegalContent, getSIMPage, getReferAFriendPage, getPromoText, getAsset }) => [
      (await answerOf(getLegalContent(LegalTypeEnum.PRIVACY))).key,
      (await answerOf(getSIMPage(SIMTypeEnum.ESIM))).headline,
      (await answerOf(getReferAFriendPage())).items.length > 0,
      await answerOf(getPromoText(AppConfig.contentful.promoGlobal)),
      (await getSIMPage('unknown' as SIMTypeEnum)).isOk(), // no setting names its entry
      (await getAsset('nothing')).getFailure()?.message,
      (await getLegalContent('nothing' as LegalTypeEnum)).getFailure()?.message,
    ],
    [
      'privacy-policy',
      expect.any(String),
      true,
      expect.any(String),
      false,
      'Not found',
      'Could not find legal content for key: nothing',
    ],
  ],
  [
    'address look-up',
    'ada',
    async ({ config }) => {
      // Address look-up needs a key, so a second client is made from a copy of the settings; the
      // shared client keeps its own.
      const { getAddressSuggestions, getAddress } = createClient({ ...config, psmaAPIKey: 'key' });
      const [first] = await answerOf(getAddressSuggestions('18 wattle'));
      // An id with path characters, such as '../address', must end in a failure and not reach
      // another address of the service.
      return [(await answerOf(getAddress(first.id))).postcode, (await getAddress('../address')).getFailure()?.message];
    },
    ['2007', 'Cannot find address with id.'],
  ],
  ['id look-up', 'ada', ({ awsIdLookUp }) => answerOf(awsIdLookUp('a/b?c@demo.example')), expect.any(String)],
])('%s', async (_, customer, ask, answer) => {
  // Must precede client(), so that `ask` gets the client of the customer who has just signed in.
  await sandbox.signIn(customer);
  expect(await ask(client())).toEqual(answer);
});

test('the version is asked for without the customer’s sign-in', async () => {
  // Cuts one slash off the end, so a base URL ending in `api/` becomes one ending in `api`. The
  // client has to join host and path correctly without it.
  AppConfig.VERSION_HOST = client().config.baseURL.replace(/\/$/, ''); // as operators may write it
  sandbox.world.switches.update = 'offered';
  await sandbox.signIn('ada');
  expect(await answerOf(client().checkVersion(appInfo))).toMatchObject({ updateRequired: true, forceUpgrade: false });
});

test('a date that can’t be read is a failure, not a date to show', async () => {
  await sandbox.signIn('ada');
  sandbox.customer('ada').nextRenewal = 'soon';
  // Status 0 marks a failure that didn't come as an HTTP error status: here the reply arrived but
  // its date is unreadable. Time-outs and bodies that aren't JSON are expected to give 0 as well.
  expect((await client().getNextRechargeDate()).getFailure()?.statusCode).toBe(0);
});

test('what the back end leaves out is neither a number nor a failure', async () => {
  await sandbox.signIn('ada');
  // JSON drops properties that are undefined, whereas null is kept, so this covers both a missing
  // field and an empty one.
  Object.assign(sandbox.customer('ada'), { loyaltyPoints: undefined, donatedPoints: undefined, preferences: null });
  const { getLoyaltyPointsTotal, getDonatedPoints, getHasCompletedActivationFlow } = client();
  const answers = [getLoyaltyPointsTotal(), getDonatedPoints(), getHasCompletedActivationFlow()];
  // Unknown points must come out as null, not as 0 or NaN; a missing activation flag counts as
  // false.
  expect(await Promise.all(answers.map((answer) => answerOf<unknown>(answer)))).toEqual([null, null, false]);
});

/**
 * Builds a new Response for each call, since a body can be read only once and the tests send
 * several requests. The body may be null because a Response with status 204 refuses any other,
 * even an empty string.
 */
const answer = (status: number, body: string | null) =>
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response(body, { status }));

test.each([
  [404, '{"message":"There is none yet"}'],
  [204, null],
  [200, '{"data":null}'],
])('who has no service, card or preferences yet may be told so by %s %s', async (status, body) => {
  answer(status, body);
  const { getService, getPaymentMethod, getAccountStorage, getGreenIdStatus } = client();
  // All three replies must look the same to the caller: a 204 or a 200 with null data is turned
  // into a failure with status 404.
  expect((await getService()).getFailure()?.statusCode).toBe(404);
  // Having no card is a success with no payment type, unlike having no service, which is a
  // failure.
  expect((await answerOf(getPaymentMethod())).paymentType).toBeFalsy();
  if (status !== 404) expect(await answerOf(getAccountStorage())).toEqual({});
  expect((await getGreenIdStatus('')).isOk()).toBe(false); // a check that waits for staff would begin anew
});

test.each([
  [500, '{"data":null}', 500],
  [200, 'OK', 0],
])('%s %s doesn’t mean that there is none yet', async (status, body, statusCode) => {
  answer(status, body);
  const { getService, getPaymentMethod, getAccountStorage } = client();
  // An empty map of preferences would be written back with the next change, and so delete the PIN.
  const results = await Promise.all([getService(), getPaymentMethod(), getAccountStorage()]);
  // A 500 keeps its status even though its body says `data: null`, and the text OK with status 200
  // gives 0 because it isn't JSON. None of the three methods may take either for an empty answer.
  expect(results.map((result) => result.getFailure()?.statusCode)).toEqual([statusCode, statusCode, statusCode]);
});

test('a reply that takes too long is a failure', async () => {
  sandbox.world.switches.delay = 300;
  // The limit of 50 ms lies well below the sandbox's delay of 300 ms, so the client gives up
  // first.
  const { getProducts } = createClient({ ...client().config, requestTimeout: 50 });
  expect((await getProducts()).getFailure()).toMatchObject({ statusCode: 0, detail: '' });
});

test('an identity check may take 20 seconds', async () => {
  // Only timers such as setTimeout are faked. The listed functions stay real, so that promises and
  // network traffic can move on while the test steps the clock. This must come before the request,
  // or its time-out would run on a real timer.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask', 'performance', 'Date'] });
  sandbox.world.switches.delay = 30000;
  const ended = jest.fn();
  const request = client().getGreenIdStatus('ada@demo.example');
  request.then(ended);
  await jest.advanceTimersByTimeAsync(19900);
  expect(ended).not.toHaveBeenCalled();
  // 19900 + 200 = 20100 ms, just past the limit of 20000 and still short of the reply at 30000.
  // The failure is therefore the client's own, and here it has status 499, not 0.
  await jest.advanceTimersByTimeAsync(200);
  expect((await request).getFailure()?.statusCode).toBe(499);
  jest.useRealTimers();
});

test('preferences written together lose nothing', async () => {
  await sandbox.signIn('ada');
  // Keeps the client from ahead of the second authentication, while client() below reads the ref
  // again, so writes from both sides of it are mixed.
  const before = client();
  SDKContext.getState().authenticateHALMAdapter(SDKContext.getState().halmAuthCredentialsRef.current!);
  // The four calls start without waiting for one another. As the whole map is written back with a
  // change, a write based on an old copy would wipe out the keys of the others.
  const results = await Promise.all([
    before.setAccountStorage({ PINCode: '1234' }),
    client().setAccountStorage({ bioAuthEnabled: true }),
    client().clearAccountStorageKey('hasSeenPushPermission'),
    before.setHasCompletedActivationFlow(false),
  ]);
  expect(results.every((result) => result.isOk())).toBe(true);
  // Compares the whole map: the three written values must be there together, and
  // hasSeenPushPermission must be gone.
  expect(sandbox.customer('ada').preferences).toEqual({
    isFirstLogin: false,
    hasCompletedActivationFlow: false,
    PINCode: '1234',
    bioAuthEnabled: true,
  });
});

test('a failed request is reported with its message and the reply', async () => {
  const reported = jest.fn();
  // Has to be registered before the request, as the report is made while the request fails.
  Actioner.addListenerToErrorKeys(reported);
  sandbox.goWrong('GET products');
  await client().getProducts();
  expect(reported).toHaveBeenCalledWith({
    actionKey: keyDefs.ERROR,
    name: 'GET products',
    message: 'The service answered with status 429',
    code: 'ERR_REFUSED',
    response: expect.objectContaining({ status: 429 }),
  });
});

test('what error reports learn of requests holds no secret', async () => {
  // The spies still call the real functions and only record the arguments. They are set before
  // signing in, so that the sign-in's own requests are examined too.
  const told = [jest.spyOn(errorReporter, 'breadcrumb'), jest.spyOn(errorReporter, 'captureException')];
  await sandbox.signIn('ada');
  await client().validatePassword('My-current-1');
  await client().resetPassword({ newPassword: 'My-next-1', resetToken: 'reset-1' });
  await client().awsIdLookUp('somebody@else.example');
  sandbox.goWrong('GET auth/password/validate');
  await client().validatePassword('My-current-1');
  // Nothing should answer at this port, so the request fails without any reply. That covers error
  // reports made from a connection failure, beside the refused request above.
  await createClient({ ...client().config, awsBaseURL: 'http://127.0.0.1:1' }).awsIdLookUp('somebody@else.example');

  const { token, refreshToken } = SDKContext.getState().halmAuthCredentialsRef.current!;
  const reports = told.flatMap(({ mock }) => mock.calls.flat());
  // Both forms are needed: JSON.stringify leaves out an Error's message, and String turns a plain
  // object into [object Object].
  const everything = reports.map((report) => JSON.stringify(report) + String(report)).join();
  // Proves that the path and the failure were really recorded; with nothing recorded, the checks
  // for secrets below would pass without meaning anything.
  expect(everything).toContain('auth/password/validate');
  expect(everything).toContain('Out of order');
  // Only the part before the @ is searched for, so the address is also found when it is
  // URL-encoded, with %40 in place of the @.
  for (const secret of [DEMO_PASSWORD, 'My-current-1', 'My-next-1', 'reset-1', 'somebody', token, refreshToken]) {
    expect(everything).not.toContain(secret);
  }
});
