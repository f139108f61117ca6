/*
 * Checks how the sandbox turns requests down, and that a refusal has no side effect. One sandbox
 * serves all the tests: they sign a demo customer in, send requests with `ask`, and compare the
 * status, the body or the state of `sandbox.world` behind it. Mails and text messages are never
 * really received; codes and links are taken from the world's outbox, which has the newest message
 * first. The order of requests within a test matters, since most of them use up or invalidate
 * something that a later line relies on.
 */
import { sandboxForTests } from './forTests';
import { pause } from './world/pause';

const sandbox = sandboxForTests();
const { ask, happen } = sandbox;
const login = { username: 'ada@demo.example', password: 'Demo1234' };
/**
 * Flattens the logged errors to `request: note`, so that a test can compare them all at once. An
 * empty array means that the refusals in a test were ordinary ones and no fault of the app.
 */
const errors = () =>
  sandbox.world.log.filter(({ isError }) => isError).map(({ request, note }) => `${request}: ${note}`);

// Each row has a request, its body and the one error expected for it. Nested names are joined with
// dots and arrays add no index, so the `id` of the second product is reported as `products.id`.
// The query string is left out of the logged request.
test.each<[string, object | undefined, string]>([
  ['POST auth/login', { email: 'a', password: 'my-secret' }, 'POST auth/login: Unknown: email'],
  ['PATCH order', { portin: { birthDate: 'my-secret' } }, 'PATCH order: Unknown: portin.birthDate'],
  [
    'POST service/payment/products',
    { products: [{ productId: 1 }, { id: 'my-secret' }] },
    'POST service/payment/products: Unknown: products.id',
  ],
  ['POST service/activate', { sim: 'my-secret' }, 'POST service/activate: Unknown: sim'],
  ['GET service?code=my-secret', undefined, 'GET service: Unknown: code'],
  ['GET secrets?code=my-secret', undefined, 'GET /api/v3/secrets: Nothing answers this'],
  ['POST onboarding', {}, expect.stringMatching('POST onboarding: Broken')],
])('%s with names that no operation sends is an error of the app', async (request, body, error) => {
  const terminal = jest.spyOn(console, 'error').mockImplementation();
  await sandbox.signIn('ada');
  expect((await ask(request, body)).status).toBeGreaterThanOrEqual(400);
  expect(errors()).toEqual([error]);
  // One call with one argument: the terminal shows the same text as the log, and shows it once.
  expect(terminal.mock.calls).toEqual([[error]]);
  terminal.mockRestore();
  // Searches the whole log, not just its errors. Names may be logged, but what was sent under them
  // may be a password.
  expect(JSON.stringify(sandbox.world.log)).not.toContain('my-secret');
});

test('another website in the same browser can neither read nor change anything', async () => {
  const send = (Origin: string, method: string, path: string) =>
    fetch(`${sandbox.url}/sandbox/api/${path}`, { method, headers: { Origin } });
  // Serves as a marker: it has to survive the refused reset, which shows that the 403 stopped the
  // request itself and didn't merely withhold the reply.
  sandbox.customer('ada').password = 'Changed1';
  expect((await send('http://localhost:1', 'GET', 'customers')).status).toBe(403);
  expect((await send('http://localhost:1', 'POST', 'reset')).status).toBe(403);
  expect(sandbox.customer('ada').password).toBe('Changed1');
  expect((await send(sandbox.url, 'POST', 'reset')).status).toBe(200);
});

const refresh = (refreshToken: string) => ask('POST auth/token/refresh', { refreshToken });

test('a refresh can be repeated until what it gave is first used, since its reply may have got lost', async () => {
  const { token, refreshToken } = sandbox.world.signIn(sandbox.customer('ada'));
  // Both requests carry the same refresh token, and each gets a usable pair of its own. The access
  // token from before stops working at once.
  const [{ data: first }, { data: second }] = await Promise.all([refresh(refreshToken), refresh(refreshToken)]);
  expect(() => sandbox.world.signedIn(token)).toThrow('Not signed in');
  const { data: third } = await refresh(first.refreshToken);
  // The first pair has now been used to get the third, so the original refresh token is spent. The
  // first pair's own refresh token can still be repeated, because nothing that it gave has been
  // used yet.
  expect((await refresh(refreshToken)).status).toBe(401);
  expect((await refresh(first.refreshToken)).status).toBe(200);
  // More than a look: accepting the third pair's token counts as its first use. That is why the
  // refresh that gave 200 just above gives 401 just below.
  for (const pair of [second, third]) expect(sandbox.world.signedIn(pair.token)).toBe(sandbox.customer('ada'));
  expect((await refresh(first.refreshToken)).status).toBe(401);
});

test('no password can be used again', async () => {
  await sandbox.signIn('ada');
  const change = async (currentPassword: string, newPassword: string) =>
    (await ask('POST auth/password', { currentPassword, newPassword })).status;
  // The password in use counts as used, just like the earlier one in the last line. The current
  // password is right each time, so only the new one can cause the 409.
  expect(await change(login.password, login.password)).toBe(409);
  expect(await change(login.password, 'Another-1')).toBe(200);
  expect(await change('Another-1', login.password)).toBe(409);
});

test('sessions end: access tokens by time, all by a new password', async () => {
  expect((await ask('GET account')).status).toBe(401);
  const { data: session } = await ask('POST auth/login', login);

  await ask('GET auth/reset-password?username=ada@demo.example');
  const resetToken = sandbox.world.outbox[0].link!.tarvel_app_custom_data;
  const reset = async (newPassword: string) =>
    (await ask('POST auth/reset-password', { resetToken, newPassword })).status;
  // The calls run one after another. The refused password leaves the reset token usable, the
  // accepted one uses it up, and so the third finds nothing: 409, 200, 404.
  expect([await reset(login.password), await reset('Another-1'), await reset('Another-2')]).toEqual([409, 200, 404]);
  expect((await refresh(session.refreshToken)).status).toBe(401);

  // Has to be set before the sign-in, whose token then expires at once. The short wait puts the
  // clock past that moment.
  sandbox.world.switches.tokenLife = 0;
  await sandbox.signIn('idris');
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect((await ask('GET account')).status).toBe(401);
  expect(errors()).toEqual([]);
});

test('the sixth try of a password is one too many, the right one included', async () => {
  const attempt = async (password: string) => (await ask('POST auth/login', { ...login, password })).code;
  for (let i = 0; i < 5; i += 1) expect(await attempt('wrong')).toBeUndefined();
  // After five wrong passwords even the right one gets code 2, whereas the wrong ones came back
  // without a code.
  expect(await attempt(login.password)).toBe(2);
});

test('codes and links are refused when they are wrong, too old or somebody else’s', async () => {
  await sandbox.signIn('idris');
  await ask('GET service/otp?force=false');
  // Idris's code and link are collected first, so that Ada can try them while they are still fresh
  // and only their owner is wrong.
  const others = sandbox.world.outbox[0].code!;
  await ask('GET account/email/otp?email=idris@new.example');
  const { tarvel_app_custom_data: othersLink } = sandbox.world.outbox[0].link!;
  await sandbox.signIn('ada');
  expect((await ask('PUT account/email/otp', { verifyToken: othersLink })).status).toBe(417);
  const check = async (otpToken: string) => (await ask('POST service/otp', { otpToken })).status;
  expect((await ask('GET account/otp')).status).toBe(412);
  const { data: open } = await ask('GET account/limited');
  const person = { firstName: 'Ada', lastName: 'Active', email: login.username };
  // `toEqual` allows no further fields, so before a security code is entered the reply gives no
  // more of the person than name and email.
  expect(open).toEqual({ account: expect.anything(), relatedParty: person });
  expect(await check(others)).toBe(400);
  await ask('GET service/otp?force=false');
  expect(await check(sandbox.world.outbox[0].code!)).toBe(200);
  expect((await ask('GET account/otp')).status).toBe(200);

  await ask('GET service/otp?force=true');
  await ask('GET auth/verify-email');
  sandbox.world.expireMessages();
  // The email was asked for last and therefore comes first. Both messages are expired together,
  // yet the code gives 410 and the link 428.
  const [email, sms] = sandbox.world.outbox;
  expect(await check(sms.code!)).toBe(410);
  const verifyToken = email.link!.tarvel_app_custom_data;
  expect((await ask('POST auth/verify-email', { verifyToken })).status).toBe(428);
  expect((await ask('GET account/otp')).status).toBe(412);
});

describe('the identity check', () => {
  let verificationId: string;
  beforeEach(async () => {
    await sandbox.signIn('vera');
    const person = { firstName: 'Vera', lastName: 'Verify', email: 'vera@demo.example', dob: '1990-05-17' };
    const { data } = await ask('POST greenid/register', person);
    verificationId = data.greenIdResponse.verificationResult.verificationId;
  });

  /** Sends a document, and says in one line what the check makes of it. */
  async function save(sourceId: string, number: string, surname = 'Verify') {
    // Input names contain the source, as in `greenid_passportdvs_number`.
    const fields = { number, givenname: 'Vera', surname };
    const inputFields = Object.entries(fields).map(([name, value]) => ({ name: `greenid_${sourceId}_${name}`, value }));
    const { status, data } = await ask('PUT greenid/fields', { verificationId, sourceId, inputFields });
    // A refusal comes back as the bare status, so a test can compare `save` with either a number
    // or a line of text.
    if (status !== 200) return status;
    const { overallVerificationStatus } = data.greenIdResponse.verificationResult;
    const change = data.greenIdNameChangeRequired ? ', new name' : '';
    return `${overallVerificationStatus}, ${data.sourcesData[0].attemptsRemaining} licences left${change}`;
  }
  const account = async () => (await ask('GET account')).data;

  test('takes a document after others that failed, and then no more', async () => {
    expect(await save('nswregodvs', '1237')).toBe('IN_PROGRESS, 2 licences left');
    expect(await save('waregodvs', '1239')).toBe('PENDING, 1 licences left');
    expect((await account()).account.isVerified).toBe(false);
    // The two failures brought the count from 2 to 1 although they name different sources; the
    // success leaves it at 1. The surname differs from the registered one, and the account takes
    // it over.
    expect(await save('passportdvs', '1231', 'Vow')).toBe('VERIFIED_WITH_CHANGES, 1 licences left, new name');
    expect(await account()).toMatchObject({ account: { isVerified: true }, relatedParty: { lastName: 'Vow' } });
    expect(await save('passportdvs', '1231')).toBe(400);
  });

  // The rows hold functions because the table is built before `beforeEach` has signed Vera in and
  // set `verificationId`.
  test.each<[string, () => unknown]>([
    ['staff refused the ID', async () => [await save('waregodvs', '9'), await happen('vera', 'Staff refuse the ID')]],
    ['it was locked', () => save('waregodvs', '8')],
  ])('takes nothing once %s', async (_, end) => {
    await end();
    expect(await save('passportdvs', '1231')).toBe(400);
    expect((await account()).account.isVerified).toBe(false);
  });

  test('has verified the customer even when its reply gets lost', async () => {
    // The `catch` keeps a request that fails later from surfacing as an unhandled rejection. The
    // app can still learn the result by asking for the status.
    const reply = save('passportdvs', '1236').catch(() => {});
    expect(await Promise.race([reply, pause(300)])).toBeUndefined();
    const { data } = await ask('GET greenid/status?email=vera@demo.example');
    expect(data).toMatchObject({ status: 'VERIFIED', verified: true });
    expect((await account()).account.isVerified).toBe(true);
  });
});
