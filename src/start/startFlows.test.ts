/*
 * Runs the start flows against the sandbox back end and checks which page opens, what was
 * requested, and whether the session outlives the flow. The first group asks decideStartFlow for a
 * flow and compares the function it returns; the later groups run the flows and read the opened
 * pages. The tests share one SDKContext, one storage and one sandbox, so state is reset after each
 * test.
 */
import { sandboxForTests } from '../../sandbox/forTests';
import { createClient } from '../client/Client';
import { localStorageService as storage } from '../client/localStorageService';
import { SDKContext } from '../client/SDKContext';
import * as chat from '../native/chat';
import { ServiceContext } from '../stores/service/ServiceContext';
import { decideStartFlow } from './decideStartFlow';
import { openedPages } from './forTests';
import { lockIfDue } from './lock';
import { resetAppState } from './resetAppState';
import { buyFlow, dashboardFlow, forceLogoutCb, loginFlow } from './startFlows';

const sandbox = sandboxForTests();
const pages = openedPages();
const { halmAuthCredentialsRef } = SDKContext.getState();
const sent = (request: string) => sandbox.world.log.filter((entry) => entry.request === request);
/**
 * Negative hours give a time ahead of now: hoursAgo(-1) is now plus 3,600,000 ms, which stands for
 * a clock that was set back.
 */
const hoursAgo = (hours: number) => Date.now() - hours * 3600 * 1000;

/** What the phone keeps of a customer who signed in before. */
const signedIn = () => storage.setHALMAuthCredentials(sandbox.world.signIn(sandbox.customer('ada')));

afterEach(async () => {
  await resetAppState();
  // Left as they are, these stored values would steer the next test: with setHasLoggedIn(true),
  // somebody new would get loginFlow instead of buyFlow.
  await Promise.all([
    storage.setHasLoggedIn(false),
    storage.clearAppStateTstampBG(),
    storage.setLockTimeoutDuration(86400),
  ]);
});

describe('what the customer sees first', () => {
  // lockIfDue goes first because the decision depends on the lock: a customer with good tokens
  // still gets loginFlow while the app is locked.
  const decide = () => lockIfDue().then(decideStartFlow);
  const cases: [string, () => unknown, () => unknown][] = [
    ['somebody new', () => {}, buyFlow],
    ['somebody who logged out', () => storage.setHasLoggedIn(true), loginFlow],
    ['half a sign-in', () => storage.setHALMAuthToken('token'), buyFlow],
    ['a customer', signedIn, dashboardFlow],
    ['a locked app', () => signedIn().then(() => storage.setIsLocked(true)), loginFlow],
    ['away for an hour', () => signedIn().then(() => storage.setAppStateTstampBG(hoursAgo(1))), dashboardFlow],
    ['away for a day', () => signedIn().then(() => storage.setAppStateTstampBG(hoursAgo(24))), loginFlow],
    ['a clock that was set back', () => signedIn().then(() => storage.setAppStateTstampBG(hoursAgo(-1))), loginFlow],
  ];
  test.each(cases)('%s', async (_, prepare, flow) => {
    await prepare();
    expect(await decide()).toBe(flow);
  });

  test('a day away locks the app until it is opened again', async () => {
    await signedIn();
    await storage.setAppStateTstampBG(hoursAgo(30));
    await decide();
    // With the time stamp gone, the second decision can get loginFlow only from the lock that the
    // first one left in storage.
    await storage.clearAppStateTstampBG();
    expect(await decide()).toBe(loginFlow);
  });

  test.each(['refused', 'lost'] as const)('tokens are kept when their renewal was %s', async (kind) => {
    await signedIn();
    sandbox.goWrong('POST auth/token/refresh', kind);
    // Null means that no flow could be chosen; the dashboardFlow below, without another sign-in,
    // proves that the tokens are still stored.
    expect(await decideStartFlow()).toBeNull();
    sandbox.goRight();
    expect(await decideStartFlow()).toBe(dashboardFlow);
  });

  test('tokens that are no longer good are dropped, and the chat forgets whose they were', async () => {
    await signedIn();
    sandbox.world.signOutEverywhere(sandbox.customer('ada'));
    const forget = jest.spyOn(chat, 'resetUser');
    expect(await decideStartFlow()).toBe(loginFlow);
    expect(await storage.getHALMRefreshToken()).toBeNull();
    expect(forget).toHaveBeenCalled();
  });
});

describe('the home page', () => {
  test.each([
    ['ada', 'GET account/limited', 'GET portin/config'],
    ['aki', 'GET portin/config', 'GET account/limited'],
  ])('opens when the stores of %s are loaded', async (name, needed, needless) => {
    await sandbox.signIn(name);
    await dashboardFlow();
    expect(pages.names()).toEqual(['TabHome']);
    expect(sent(needed)).not.toHaveLength(0);
    expect(sent(needless)).toHaveLength(0);
  });

  test('gives way to the error page when the account can’t be loaded', async () => {
    await sandbox.signIn('ada');
    sandbox.goWrong('GET account/limited');
    await dashboardFlow();
    expect(pages.names()).toEqual(['ErrorModalPage']);
  });

  test('gives way to the error page when a store can’t read a record', async () => {
    await sandbox.signIn('ada');
    // Failed client calls usually resolve a failed Result; this one rejects, so thrown errors have
    // to lead to the error page too.
    jest.spyOn(SDKContext.getState().clientRef.current, 'getOrder').mockRejectedValue(new TypeError('No such record'));
    await dashboardFlow();
    expect(pages.names()).toEqual(['ErrorModalPage']);
  });

  test('opens as it should when the service answers only the third time', async () => {
    await sandbox.signIn('ada');
    sandbox.goWrong('GET service', 'refused', { times: 2 });
    await dashboardFlow();
    expect(pages.names()).toEqual(['TabHome']);
    expect(ServiceContext.getState()).toMatchObject({ isHydrated: true, isActivationFlowKnown: true });
  });

  test('doesn’t open for somebody who has left meanwhile', async () => {
    await sandbox.signIn('ada');
    // Not awaited, so the reset lands while the home's stores are still loading; awaiting it here
    // would open TabHome before anybody left.
    const flow = dashboardFlow();
    await resetAppState();
    await flow;
    expect(pages.names()).toEqual([]);
  });
});

describe('the login', () => {
  // Each row gives the stored preferences, the parameters of the login, the expected page and
  // whether the session survives. A forced login skips reading the preferences, so the PIN 2580
  // doesn't save that session.
  test.each([
    ['a PIN', { PINCode: '2580', bioAuthEnabled: true }, {}, 'PINCodePage', true],
    ['the phone’s sensor', { bioAuthEnabled: true }, {}, 'LoginPage', true],
    ['nothing', {}, {}, 'LoginPage', false],
    ['a PIN, when the password is asked for', { PINCode: '2580' }, { forceDefaultLoginFlow: true }, 'LoginPage', false],
  ])('of a customer who unlocks with %s', async (_, preferences, params, page, staysSignedIn) => {
    Object.assign(sandbox.customer('ada').preferences, preferences);
    await sandbox.signIn('ada');
    await ServiceContext.getState().getService();
    // Read before the flow, because a logout empties the ref; the last check needs the token to
    // show that the back end ended the session as well.
    const token = halmAuthCredentialsRef.current!.token;
    await loginFlow(params);
    expect(pages.last()).toMatchObject({ name: page, params });
    expect(halmAuthCredentialsRef.current !== null).toBe(staysSignedIn);
    expect(await storage.getIsLocked()).toBe(staysSignedIn);
    expect(ServiceContext.getState().service.isActivationCompleted).toBe(staysSignedIn);
    if (!staysSignedIn) expect(() => sandbox.world.signedIn(token)).toThrow('Not signed in');
  });

  test('signs nobody out because their PIN could not be asked for', async () => {
    sandbox.customer('ada').preferences.PINCode = '2580';
    await sandbox.signIn('ada');
    // Called without a kind, this mishap counts as an outage: chooseLoginPage returns null, and
    // loginFlow shows the error page with the credentials untouched.
    sandbox.goWrong('GET account/preferences');
    await loginFlow();
    expect(pages.names()).toEqual(['ErrorModalPage']);
    expect(halmAuthCredentialsRef.current).not.toBeNull();
  });

  test('keeps nobody out whose PIN the back end refuses to tell', async () => {
    await sandbox.signIn('ada');
    // A refusal with status 500 is an answer, not an outage, so chooseLoginPage falls back to the
    // PIN page although it never learned whether a PIN exists.
    sandbox.goWrong('GET account/preferences', 'refused', { status: 500 });
    await loginFlow();
    expect(pages.names()).toEqual(['PINCodePage']); // from where the password leads on
    expect(halmAuthCredentialsRef.current).not.toBeNull();
  });

  test('of somebody who is signed out asks the back end nothing', async () => {
    await loginFlow();
    expect(pages.names()).toEqual(['LoginPage']);
    expect(sandbox.world.log).toEqual([]);
  });

  test('follows a forced logout once, also when the login itself met the refusal', async () => {
    const { clientRef } = SDKContext.getState();
    clientRef.current = createClient({ ...clientRef.current.config, forceLogoutCb });
    await sandbox.signIn('ada');
    sandbox.world.signOutEverywhere(sandbox.customer('ada'));
    const onLogin = () => {};
    // The refused read of the preferences calls forceLogoutCb while loginFlows is 1, so it resets
    // the app but starts no second login. The page therefore keeps this onLogin; a login started
    // by the callback would have passed the default one.
    await loginFlow({ onLogin });
    expect(pages.names()).toEqual(['LoginPage']);
    expect(pages.last().params.onLogin).toBe(onLogin);
  });
});
