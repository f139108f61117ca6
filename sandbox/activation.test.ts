/*
 * Runs the app's activation and service stores against a sandbox and checks which dashboard state
 * they derive from a customer's records. A test signs in as a named customer, changes the records
 * by requests (`ask`) or events (`happen`), and then hydrates the stores again or looks at the
 * replies and the sandbox's world. `ask` acts for whoever is signed in, while `happen` names its
 * customer. The stores outlive a single test, so they are reset after each one.
 */
import { SDKContext } from '../src/client/SDKContext';
import { ActivateContext } from '../src/stores/activate/ActivateContext';
import { ServiceContext } from '../src/stores/service/ServiceContext';
import { sandboxForTests } from './forTests';

const sandbox = sandboxForTests();
const { ask, happen } = sandbox;
// The second half makes a test fail when the sandbox logged an error, even if its own checks
// passed. Tests here provoke replies such as 404, 406 and 428 on purpose, so refusals like these
// must not be logged as errors.
afterEach(() => {
  for (const store of [ActivateContext, ServiceContext]) store.getState().resetState();
  expect(sandbox.world.log.filter(({ isError }) => isError)).toEqual([]);
});

/** What the app makes of the customer's records. */
async function state() {
  // The store keeps what it worked out at the last hydration. Tests change the records between two
  // calls, so each call has to hydrate before it reads.
  await ActivateContext.getState().hydrate();
  return ActivateContext.getState().activateState.dashboardStateEnum;
}

/** Does what an activation with an eSIM and a new number waits for. */
async function getESIMReady(name: string) {
  // The flag is set in the record itself, which spares the test the e-mail and its token. The two
  // requests below carry no name, so `name` must be the customer who is signed in. The eSIM is
  // allocated first, because the change of the order reports on that eSIM.
  sandbox.customer(name).account.account.isEmailVerified = true;
  await ask('POST order/esim/allocate', { type: 'pre-activation' });
  await ask('PATCH order', { sim: { esimStatus: 'success' } });
}

// Nothing happens between sign-in and check, so each row pins down the records that a customer
// starts with. Other tests build on these starting points: 'sid' waits for an SMS to be answered,
// 'mia' has a provider mismatch.
test.each([
  ['nina', 'NEW_NUMBER'],
  ['percy', 'PORT_NUMBER'],
  ['vera', 'NEW_NUMBER'],
  ['polly', 'NEW_NUMBER'],
  ['shay', 'NEW_NUMBER'],
  ['kit', 'PORT_NUMBER'],
  ['aki', 'NEW_NUMBER__ACTIVATION_IN_PROGRESS'],
  ['sid', 'PORT_NUMBER__PRE_PORTING__SMS_SENT'],
  ['wes', 'PORT_NUMBER__PRE_PORTING__ERROR_SMS_CODE_1'],
  ['zoe', 'PORT_NUMBER__PRE_PORTING__ERROR_SMS_CODE_2'],
  ['will', 'PORT_NUMBER__PRE_PORTING__WAITING'],
  ['pia', 'PORT_NUMBER__PORTING_IN_PROGRESS'],
  ['toby', 'PORT_NUMBER__ERROR_PORTING_TIMEOUT'],
  ['mia', 'PORT_NUMBER__ERROR_PROVIDER_MISMATCH'],
  ['max', 'ERROR_FATAL_MAX_RETRIES'],
  ['fay', 'ERROR_FATAL'],
  ['rae', 'ERROR_RETRY'],
  ['evan', 'PORT_NUMBER__ESIM_SETUP'],
  ['ada', 'NEW_NUMBER__ACTIVATED'],
])('%s shows %s', async (name, expected) => {
  await sandbox.signIn(name);
  expect(await state()).toBe(expected);
});

test('a number is brought over, with every mishap on the way', async () => {
  await sandbox.signIn('sid');
  // The order matters, as each event starts from what the one before left behind. The hours, for
  // example, can only end for a switch that the right answer has set going.
  const seen: [string, string][] = [
    ['SMS answered wrongly', 'PORT_NUMBER__PRE_PORTING__ERROR_SMS_CODE_1'],
    ['SMS answered rightly', 'PORT_NUMBER__PORTING_IN_PROGRESS'],
    ['The porting hours end', 'PORT_NUMBER__PRE_PORTING__WAITING'],
    ['The porting hours begin', 'PORT_NUMBER__PORTING_IN_PROGRESS'],
    ['The old provider knows other details', 'PORT_NUMBER__ERROR_PROVIDER_MISMATCH'],
  ];
  for (const [event, expected] of seen) {
    await happen('sid', event);
    // The event is compared along with the state only so that a failure names the step at which it
    // happened.
    expect([event, await state()]).toEqual([event, expected]);
  }
  // The resubmission takes the switch out of the mismatch and carries a new number. The service
  // must show that number afterwards. The failure count is 1 although an SMS was answered wrongly
  // and the hours ended as well: of these mishaps, only the mismatch is counted.
  await ask('POST portin/resubmit', { port: { msisdn: '0491570006', birthdate: '1980-02-01', portinType: 'PREPAID' } });
  expect(await state()).toBe('PORT_NUMBER__PORTING_IN_PROGRESS');
  expect((await ask('GET service')).data).toMatchObject({ portin: { msisdn: '0491570006', portFailureCount: 1 } });
  await happen('sid', 'Finish the activation');
  expect(await state()).toBe('PORT_NUMBER__ACTIVATED');
});

test('a service is activated once every step of the checklist is done', async () => {
  // A refusal with 428 carries the list of open steps, so its message is returned. Other replies
  // are told apart by their status alone.
  const activate = async () => {
    const { status, message } = await ask('POST service/activate');
    return status === 428 ? message : status;
  };
  await sandbox.signIn('vera');
  const steps = ['verify the email address', 'prove the identity', 'give a SIM', 'install the eSIM'];
  expect(await activate()).toBe(`Still to do: ${steps.join(', ')}`);
  await happen('vera', 'Identity verified');
  expect((await ask('GET greenid/status?email=vera@demo.example')).data).toMatchObject({ verified: true });
  await getESIMReady('vera');
  expect(await activate()).toBe(200);
  // The same request a second time is refused with 422, since the activation is already under way.
  expect(await activate()).toBe(422);

  // A number that is kept is brought over before its eSIM is installed, and with the previous provider's help.
  await sandbox.signIn('kit');
  sandbox.customer('kit').account.account.isEmailVerified = true;
  await ask('POST order/esim/allocate', { type: 'pre-activation' });
  expect(await activate()).toBe('Still to do: give the previous provider’s details');
  await ask('PATCH order', { portin: { portinType: 'PREPAID' } });
  expect(await activate()).toBe(200);
});

test.each([
  ['open', 'PORT_NUMBER__PORTING_IN_PROGRESS'],
  ['closed', 'PORT_NUMBER__PRE_PORTING__WAITING'],
] as const)('after the SMS a switch follows the porting hours: %s', async (portingHours, expected) => {
  // The switch has to be set before the SMS is answered, because the answer decides whether
  // porting starts or waits.
  sandbox.world.switches.portingHours = portingHours;
  await sandbox.signIn('sid');
  await happen('sid', 'SMS answered rightly');
  expect(await state()).toBe(expected);
});

// The customers differ in how they get their SIM, and all of them are signed in before they have
// activated anything.
test.each([
  ['posted SIM', 'polly', 200],
  ['SIM from a shop', 'shay', 404],
  ['eSIM', 'nina', 404],
])('only a SIM that is posted has a day of delivery: %s', async (_, name, status) => {
  await sandbox.signIn(name);
  expect((await ask('GET order/eta')).status).toBe(status);
});

test('a new number can fail, and still be finished', async () => {
  await sandbox.signIn('aki');
  await happen('aki', 'Activation failed');
  expect(await state()).toBeUndefined(); // which the home takes for a failure
  // The failure isn't final: the same event that completes a running activation also completes a
  // failed one.
  await happen('aki', 'Finish the activation');
  expect(await state()).toBe('NEW_NUMBER__ACTIVATED');
});

test('an eSIM that is there already gets the number that the order changes to', async () => {
  await sandbox.signIn('kit');
  const { msisdn: old } = sandbox.customer('kit').order.portin!;
  // The first allocation ties the eSIM to the number that is brought along. The order then changes
  // to a new number, and `getESIMReady` allocates once more with the same type. The service must
  // end up with a number that isn't the old one, and the order's SIM must name the same number as
  // the service.
  expect((await ask('POST order/esim/allocate', { type: 'pre-activation' })).data.msisdn).toBe(old);
  await ask('PATCH order', { activationType: 'NEW_NUMBER' });
  await getESIMReady('kit');
  await ask('POST service/activate');
  const { msisdn } = (await ask('GET service')).data;
  expect(msisdn).toMatch(/^04\d{8}$/);
  expect(msisdn).not.toBe(old);
  expect((await ask('GET order/latest')).data.sim.msisdn).toBe(msisdn);
});

test('a new service is ready by itself, unless somebody was faster', async () => {
  // The time is in seconds: 60 here matches the 60,000 milliseconds that the clock is moved on
  // below.
  sandbox.world.switches.activationTime = 60;
  await sandbox.signIn('nina');
  await getESIMReady('nina');
  // The clock is replaced before the activation, so that the sandbox's timer is set on the false
  // one. With `advanceTimers` that clock also moves along with real time, and requests that depend
  // on timers don't hang.
  jest.useFakeTimers({ advanceTimers: true });
  await ask('POST service/activate');
  await happen('nina', 'Finish the activation');
  // By now the activation has been finished by hand, and the timer fires late. It must leave the
  // result alone and, because of the check after each test, log no error.
  jest.advanceTimersByTime(60_000);
  jest.useRealTimers();
  expect(await state()).toBe('NEW_NUMBER__ACTIVATED');
});

// Without an event the timer completes the switch. In the other two rows something happens while
// the timer is running, and the state that it brought must survive the 60 seconds.
test.each([
  ['is over by itself', undefined, 'PORT_NUMBER__ACTIVATED'],
  ['waits for the porting hours', 'The porting hours end', 'PORT_NUMBER__PRE_PORTING__WAITING'],
  ['has failed', 'The old provider knows other details', 'PORT_NUMBER__ERROR_PROVIDER_MISMATCH'],
])('some time after the SMS a switch %s', async (_, event, expected) => {
  sandbox.world.switches.activationTime = 60;
  await sandbox.signIn('sid');
  jest.useFakeTimers({ advanceTimers: true });
  // The answer starts the wait, so the false clock must be in place before it.
  await happen('sid', 'SMS answered rightly');
  if (event) await happen('sid', event);
  jest.advanceTimersByTime(60_000);
  jest.useRealTimers();
  expect(await state()).toBe(expected);
});

test('the SMS about a switch comes again after the first wrong answer, and to a corrected number', async () => {
  // Lists the receivers of the messages that can still be answered for a customer: those whose
  // `portOf` holds the customer's id.
  const open = (name: string) => {
    const { id } = sandbox.customer(name);
    return sandbox.world.outbox.filter(({ portOf }) => portOf === id).map(({ to }) => to);
  };
  const { msisdn } = sandbox.customer('sid').service!;
  await happen('sid', 'SMS answered wrongly');
  expect(sandbox.world.outbox[0]).toMatchObject({ to: msisdn, subject: expect.stringContaining('7305') });
  expect(open('sid')).toEqual([msisdn]); // the first one can't be answered any more
  // The second wrong answer brings no further SMS. A right answer then has nothing to refer to,
  // and the event is rejected.
  await happen('sid', 'SMS answered wrongly');
  await expect(happen('sid', 'SMS answered rightly')).rejects.toThrow('can’t happen');

  await sandbox.signIn('mia');
  expect(open('mia')).toEqual([]);
  // After the mismatch no message was open. The corrected number gets one of its own, sent to
  // 0412345678 and not to the old number.
  await ask('POST portin/resubmit', { port: { msisdn: '0412345678', birthdate: '1980-02-01', portinType: 'PREPAID' } });
  expect(open('mia')).toEqual(['0412345678']);
});

test('an eSIM keeps its failed installations until it is replaced', async () => {
  await sandbox.signIn('nina');
  const allocate = (type: string) => ask('POST order/esim/allocate', { type });
  const { data: first } = await allocate('pre-activation');
  await ask('PATCH order', { sim: { esimStatus: 'failed', esimAttempts: 10 } });
  const again = await allocate('pre-activation');
  // The refusal still carries the eSIM: the same `iccid` and all 10 attempts. Asking again with
  // the same type therefore doesn't clear the count, whereas 'sim-swap' brings an eSIM with no
  // status and 0 attempts.
  expect(again).toMatchObject({ status: 406, data: { iccid: first.iccid, esimAttempts: 10 } });
  expect((await allocate('sim-swap')).data).toMatchObject({ esimStatus: null, esimAttempts: 0 });
});

/** The link of the e-mail that confirms a new SIM. */
async function orderToken(journeyType: string) {
  // The request makes the sandbox send the e-mail, and the newest message stands first in the
  // outbox. Read the token before anything else is sent.
  await ask(`GET service/order/sim?journeyType=${journeyType}`);
  const { link } = sandbox.world.outbox[0];
  expect(link).toMatchObject({ tarvel_app_screen_name: 'SIMComingPage', journey_type: journeyType });
  return link!.tarvel_app_custom_data;
}

test('a SIM card is swapped for an eSIM, once the first try was called off', async () => {
  await sandbox.signIn('ada');
  const { sim: old } = sandbox.customer('ada').service!;
  // One full beginning of a swap, run twice below. It deletes what an earlier try left on the
  // order before it marks the replacement and allocates an eSIM, whose `iccid` it returns.
  const start = async () => {
    await ask(`GET service/order/sim/token/status?orderToken=${await orderToken('physical_esim')}`);
    await ask('DELETE order/esim');
    await ask('PATCH order', { sim: { esimReplacementStatus: 'setup_with_removal' } });
    return (await ask('POST order/esim/allocate', { type: 'sim-swap' })).data.iccid;
  };
  await start();
  await ask('DELETE order/esim');
  // Calling the swap off midway puts the card that is in use back on the order.
  expect((await ask('GET order/latest')).data.sim).toMatchObject({ isESIM: false, iccid: old });

  const iccid = await start();
  // From here the service runs on the new eSIM, but `esimSetup` stays false until the request that
  // reports the setup complete.
  await ask('PUT service/esim');
  expect((await ask('GET service')).data).toMatchObject({ sim: iccid, esimSetup: false });
  await ask('PATCH order', { sim: { esimStatus: 'success' } });
  await ask('PUT service/esim/setup/status/complete');
  // The same request that called off the first try now follows a completed swap. It must keep the
  // new eSIM on the order and remove only the mark of the replacement.
  await ask('DELETE order/esim');
  const { data: order } = await ask('GET order/latest');
  expect(order.sim).toMatchObject({ isESIM: true, iccid, esimStatus: 'success' });
  expect(order.sim).not.toHaveProperty('esimReplacementStatus');
  expect((await ask('GET service')).data).toMatchObject({ sim: iccid, simType: 'ESIM', esimSetup: true });
  const { tarvel_app_custom_data: spent } = sandbox.world.outbox[0].link!; // opened again, it would begin another swap
  expect((await ask(`GET service/order/sim/token/status?orderToken=${spent}`)).status).toBe(404);
});

test('a SIM card comes by post: a replacement, or instead of an eSIM that was never used', async () => {
  // What both kinds of order have in common: a card on its way has no `iccid` yet, as the customer
  // enters it on arrival. Only `originType` tells a replacement from a change of mind before
  // activation.
  const posted = { status: 'ORDERED', isActivated: false, sim: { isESIM: false, iccid: null } };
  await sandbox.signIn('ada');
  const token = await orderToken('physical_physical');
  expect(await ask('POST service/order/sim', { orderToken: token, channel: 'APP' })).toMatchObject({ status: 200 });
  expect((await ask('GET order/latest')).data).toMatchObject({ ...posted, originType: 'SIM_SWAP' });
  await happen('ada', 'A week passes');
  expect((await ask('GET order/latest')).data).toMatchObject({ ...posted, status: 'ARRIVED' });
  const use = async (iccid?: string | null) => (await ask('PUT service/sim', { iccid })).status;
  const { sim: old } = sandbox.customer('ada').service!;
  // Two refusals: 404 for a card that the sandbox doesn't accept, 409 for one that another
  // customer's service uses. Neither may touch the SIM in use, which the next line checks.
  expect([await use('89610300000000000000'), await use(sandbox.customer('idris').service!.sim)]).toEqual([404, 409]);
  expect((await ask('GET service')).data.sim).toBe(old);
  expect(await use('89610300000000001234')).toBe(200);
  expect((await ask('GET order/latest')).data).toMatchObject({ isActivated: true });

  await sandbox.signIn('nina');
  const change = async (text: string) =>
    (await ask('POST order/sim/change', { orderToken: text, simType: 'PHYSICAL' })).status;
  expect(await change('made up')).toBe(404);
  expect(await change(await orderToken('esim_physical_change_mind'))).toBe(200);
  expect((await ask('GET order/latest')).data).toMatchObject({ ...posted, originType: 'ACTIVATION' });
});

test('the link for a new SIM is nobody else’s', async () => {
  await sandbox.signIn('lola');
  const token = await orderToken('physical_physical');
  const requests: [string, object?][] = [
    [`GET service/order/sim/token/status?orderToken=${token}`],
    [`GET account/address?orderToken=${token}`],
    ['PATCH account/address', { orderToken: token }],
    ['POST order/sim/change', { orderToken: token, simType: 'PHYSICAL' }],
    ['POST service/order/sim', { orderToken: token, channel: 'APP' }],
  ];
  const statuses = async () => {
    const found = [];
    // One after the other, so that the statuses come from a fixed order of requests; some of them
    // change records.
    for (const [request, body] of requests) found.push((await ask(request, body)).status);
    return found;
  };
  await sandbox.signIn('ada');
  // Ada tries first. That lola still gets 200 afterwards shows that the refused requests didn't
  // use up the token.
  expect(await statuses()).toEqual([404, 404, 404, 404, 404]);
  await sandbox.signIn('lola');
  // The last two are left out of the comparison, since both order a card with the same token and
  // so depend on each other.
  expect((await statuses()).slice(0, 3)).toEqual([200, 200, 200]);
});

test('the test-support service reads codes and moves activations on', async () => {
  // Calls the helper with the token of the customer who is signed in to the app, so it needs a
  // `signIn` before. Without a body, `JSON.stringify` gives undefined, which `fetch` accepts for a
  // GET.
  const help = async (request: string, body?: object) => {
    const [method, path] = request.split(' ');
    const Authorization = `Bearer ${SDKContext.getState().halmAuthCredentialsRef.current!.token}`;
    const reply = await fetch(`${sandbox.url}/helper/${path}`, {
      method,
      headers: { Authorization },
      body: JSON.stringify(body),
    });
    return (await reply.json()).data;
  };
  await sandbox.signIn('pia');
  await ask('GET service/otp?force=false');
  expect(await help('GET get-otp-token')).toEqual({ code: sandbox.world.outbox[0].code });
  const { msisdn } = sandbox.customer('pia').service!;
  await help('POST update-port-status', { msisdn, event: 'PORT_FAIL' });
  expect(await state()).toBe('ERROR_FATAL');

  await sandbox.signIn('aki');
  await help('POST complete-activation', { msisdn: sandbox.customer('aki').service!.msisdn });
  expect(await state()).toBe('NEW_NUMBER__ACTIVATED');

  // Aki is still signed in; the address in the request picks nina.
  const { token: verifyToken } = await help('GET verify-email-token?email=nina@demo.example');
  expect((await ask('POST auth/verify-email', { verifyToken })).status).toBe(200);
});
