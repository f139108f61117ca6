/*
 * Runs the shared client against a simulated back end and checks how it gets through expired
 * tokens, security-code requests and a lost connection. Before each test a client with a mocked
 * forced logout is put in place and a customer signs in through the sandbox. The tests then upset
 * the sandbox or `RootContext`, call operations, and compare the results with the request log and
 * the credentials held in `SDKContext`. The refs, the sandbox and the navigator are shared by all
 * tests, so the order of setup steps matters.
 */
import { sandboxForTests } from '../../sandbox/forTests';
import { NavigationService } from '../base/NavigationService';
import { createClient } from './Client';
import { localStorageService } from './localStorageService';
import { RootContext } from './RootContext';
import { SDKContext } from './SDKContext';

const sandbox = sandboxForTests();
/**
 * Taking these out once is enough: the refs stay the same objects and only their `current`
 * changes.
 */
const { clientRef, halmAuthCredentialsRef, otpAuthenticatorRef, clearHALMAdapterAuthentication } =
  SDKContext.getState();
/**
 * A function, because each sign-in, refresh or connection change puts a new client into the ref; a
 * client kept in a constant would go on with its old tokens.
 */
const client = () => clientRef.current;
const sent = (request: string) => sandbox.world.log.filter((entry) => entry.request === request);

const forcedLogout = jest.fn();
// The callback goes in before the sign-in. Later rebuilds spread the current config, so the mock
// stays in place when tokens change.
beforeEach(async () => {
  forcedLogout.mockClear();
  clientRef.current = createClient({ ...client().config, forceLogoutCb: forcedLogout });
  await sandbox.signIn('ada');
});

/**
 * The default argument is evaluated at each call, so all five operations come from one client and
 * start with the same token. Four read and one writes, which shows that a write is sent again too.
 */
const askForMuch = ({ getService, getOrder, getAccount, getATUSchedule, updatePreferredName } = client()) =>
  Promise.all([getService(), getOrder(), getAccount(), getATUSchedule(), updatePreferredName('Addie', true)]);

describe('when the access token has run out', () => {
  beforeEach(() => sandbox.world.expireAccessTokens());

  test('parallel requests share one refresh and are sent again', async () => {
    const results = await askForMuch();
    expect(results.map((result) => result.isOk())).toEqual([true, true, true, true, true]);
    expect(sent('POST auth/token/refresh')).toHaveLength(1);
    expect(sandbox.customer('ada').account.relatedParty.preferredName).toBe('Addie');
    // The new pair must reach both places: the ref in memory, from which the client is rebuilt,
    // and the storage.
    expect((await localStorageService.getHALMAuthCredentials()).getSuccess()!).toEqual(halmAuthCredentialsRef.current);
  });

  test('a refusal that arrives after the refresh uses its tokens', async () => {
    // Holds on to the client built with the expired token. Its first call refreshes and replaces
    // the one in `clientRef`, so the second call comes from an outdated client and must still not
    // cause a second refresh.
    const before = client();
    await before.getService();
    expect((await before.getOrder()).isOk()).toBe(true); // as if it had been on its way all the time
    expect(sent('POST auth/token/refresh')).toHaveLength(1);
  });

  test('a refused refresh signs the customer out once', async () => {
    sandbox.world.signOutEverywhere(sandbox.customer('ada'));
    const results = await askForMuch();
    // Each caller gets its own 401, although the five share one refresh and one forced logout.
    expect(results.map((result) => result.getFailure()?.statusCode)).toEqual([401, 401, 401, 401, 401]);
    expect(sent('POST auth/token/refresh')).toHaveLength(1);
    expect(forcedLogout).toHaveBeenCalledTimes(1);
  });

  // An unanswered refresh says nothing about whether the tokens are still good, so callers see 503
  // instead of 401 and the pair is kept for the next request.
  test('a refresh without an answer signs nobody out, and the next request tries again', async () => {
    sandbox.goWrong('POST auth/token/refresh');
    const results = await askForMuch();
    expect(results.map((result) => result.getFailure()?.statusCode)).toEqual([503, 503, 503, 503, 503]);
    expect(forcedLogout).not.toHaveBeenCalled();
    sandbox.goRight();
    expect((await client().getService()).isOk()).toBe(true);
  });

  test.each(['accepted', 'refused'])('a refresh that is %s after a logout changes nothing', async (answer) => {
    // Storage is emptied by hand because `clearHALMAdapterAuthentication` only resets the ref and
    // the client. A token found there at the end could then only come from the late refresh.
    await localStorageService.clearHALMAuthCredentials();
    const { world } = sandbox;
    const refresh = world.refresh.bind(world);
    // Logging out inside the refresh fixes the timing: the request left while signed in, and its
    // answer finds the ref null. `isSignedInWith` then no longer matches the old refresh token.
    world.refresh = (token) => {
      clearHALMAdapterAuthentication(); // the customer leaves while the back end thinks
      return refresh(answer === 'accepted' ? token : 'spent');
    };
    expect((await client().getService()).getFailure()?.statusCode).toBe(401);
    Object.assign(world, { refresh });
    expect(halmAuthCredentialsRef.current).toBeNull();
    expect(client().config.halmAuthToken).toBeNull();
    expect(await localStorageService.getHALMAuthToken()).toBeNull();
    expect(forcedLogout).not.toHaveBeenCalled();
  });
});

// A 401 from the login itself must not be taken for an expired token. One failed login and no
// refresh prove that the request was neither repeated nor answered with new tokens.
test('a wrong password counts once, also while somebody is signed in', async () => {
  const result = await client().login('ada@demo.example', 'wrong');
  expect(result.getFailure()?.message).toBe('Your username or password was invalid');
  expect(sandbox.world.failedLogins.get('ada@demo.example')).toBe(1);
  expect(sent('POST auth/token/refresh')).toHaveLength(0);
});

describe('when the back end asks for a security code', () => {
  const dispatch = jest.fn();
  // `otpRedirectCb` reads this ref to decide whether the customer may be asked.
  const giveService = (isActivationCompleted: boolean) =>
    NavigationService.injectRefs({ serviceRef: { current: { isActivationCompleted } } });
  beforeEach(() => {
    dispatch.mockClear();
    // The undefined state means that no page is open, so `otpRedirectCb` doesn't stop early at an
    // already open code page, and `dispatch` records the navigation.
    NavigationService.setTopLevelNavigator({ isReady: () => true, getState: () => undefined, dispatch } as any);
  });

  test('the customer gives it and goes on', async () => {
    giveService(true);
    expect((await client().getAccountOTP()).getFailure()?.statusCode).toBe(412);
    expect(dispatch).toHaveBeenCalledTimes(1);
    const { name, params } = dispatch.mock.calls[0][0].payload;
    expect(name).toBe('OTPCodeInputModalPage');

    await client().getOTPCode();
    const code = sandbox.world.outbox[0].code!;
    expect((await client().verifyOTPCode('000000')).getFailure()?.message).toMatch(/doesn't look right/);
    // Plays the part of the page: `onSuccess` is the function that `otpRedirectCb` passed along,
    // and it opens the gate until the given expiry.
    params.onSuccess((await client().verifyOTPCode(code)).getSuccess()!.tokenExpiry);
    expect(otpAuthenticatorRef.current.shouldBlock('ProfilePage')).toBe(false);
    expect((await client().getAccountOTP()).isOk()).toBe(true);
    SDKContext.getState().resetState();
    expect(otpAuthenticatorRef.current.shouldBlock('ProfilePage')).toBe(true);
  });

  test('nobody is asked before the service is active', async () => {
    giveService(false);
    expect((await client().getAccountOTP()).getFailure()?.statusCode).toBe(412);
    expect(dispatch).not.toHaveBeenCalled();
  });
});

test('offline nothing is sent, and the customer is still signed in afterwards', async () => {
  // Drops the requests of the sign-in, so that an empty log later means that nothing was sent
  // offline.
  sandbox.world.log = [];
  RootContext.setState({ isConnected: false });
  const offline = await client(); // an object that can be awaited: nothing about it waits for ever
  expect((await offline.getService()).getFailure()).toMatchObject({ message: 'Network Error', statusCode: 503 });
  expect(sandbox.world.log).toEqual([]);
  // The rebuild keeps the tokens in its config, which is why no new sign-in is needed.
  RootContext.setState({ isConnected: true });
  expect((await client().getService()).isOk()).toBe(true);
});
