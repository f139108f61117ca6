import { sandboxForTests } from './forTests';

const sandbox = sandboxForTests();
const { ask } = sandbox;
const login = { username: 'ada@demo.example', password: 'Demo1234' };
const errors = () =>
  sandbox.world.log.filter(({ isError }) => isError).map(({ request, note }) => `${request}: ${note}`);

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
  await sandbox.signIn('ada');
  expect((await ask(request, body)).status).toBeGreaterThanOrEqual(400);
  expect(errors()).toEqual([error]);
  expect(JSON.stringify(sandbox.world.log)).not.toContain('my-secret');
});

test('sessions end: access tokens by time, refresh tokens by use, all by a new password', async () => {
  expect((await ask('GET account')).status).toBe(401);
  const { data: session } = await ask('POST auth/login', login);
  const refresh = (refreshToken: string) => ask('POST auth/token/refresh', { refreshToken });
  const { data: next } = await refresh(session.refreshToken);
  expect((await refresh(session.refreshToken)).status).toBe(401);

  await ask('GET auth/reset-password?username=ada@demo.example');
  const resetToken = sandbox.world.outbox[0].link!.tarvel_app_custom_data;
  const reset = async (newPassword: string) =>
    (await ask('POST auth/reset-password', { resetToken, newPassword })).status;
  expect([await reset(login.password), await reset('Another-1'), await reset('Another-2')]).toEqual([409, 200, 404]);
  expect((await refresh(next.refreshToken)).status).toBe(401);

  sandbox.world.switches.tokenLife = 0;
  await sandbox.signIn('idris');
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect((await ask('GET account')).status).toBe(401);
  expect(errors()).toEqual([]);
});

test('the sixth try of a password is one too many, the right one included', async () => {
  const attempt = async (password: string) => (await ask('POST auth/login', { ...login, password })).code;
  for (let i = 0; i < 5; i += 1) expect(await attempt('wrong')).toBeUndefined();
  expect(await attempt(login.password)).toBe(2);
});

test('codes and links are refused when they are wrong, too old or somebody else’s', async () => {
  await sandbox.signIn('idris');
  await ask('GET service/otp?force=false');
  const others = sandbox.world.outbox[0].code!;
  await sandbox.signIn('ada');
  const check = async (otpToken: string) => (await ask('POST service/otp', { otpToken })).status;
  expect((await ask('GET account/otp')).status).toBe(412);
  expect(await check(others)).toBe(400);
  await ask('GET service/otp?force=false');
  expect(await check(sandbox.world.outbox[0].code!)).toBe(200);
  expect((await ask('GET account/otp')).status).toBe(200);

  await ask('GET service/otp?force=true');
  await ask('GET auth/verify-email');
  sandbox.world.expireMessages();
  const [email, sms] = sandbox.world.outbox;
  expect(await check(sms.code!)).toBe(410);
  const verifyToken = email.link!.tarvel_app_custom_data;
  expect((await ask('POST auth/verify-email', { verifyToken })).status).toBe(428);
  expect((await ask('GET account/otp')).status).toBe(412);
});

test('the number of a document chooses how the identity check ends', async () => {
  await sandbox.signIn('vera');
  const person = { firstName: 'Vera', lastName: 'Verify', email: 'vera@demo.example', dob: '1990-05-17' };
  const { data } = await ask('POST greenid/register', person);
  const { verificationId } = data.greenIdResponse.verificationResult;
  const save = async (sourceId: string, number: string) => {
    const inputFields = [{ name: `greenid_${sourceId}_number`, value: number }];
    const reply = await ask('PUT greenid/fields', { verificationId, sourceId, inputFields });
    const [licence] = reply.data.sourcesData;
    return `${reply.data.greenIdResponse.verificationResult.overallVerificationStatus} ${licence.attemptsRemaining}`;
  };
  expect(await save('nswregodvs', '1237')).toBe('IN_PROGRESS 2');
  expect(await save('waregodvs', '1239')).toBe('PENDING 1');
  await sandbox.happen('vera', 'Staff refuse the ID');
  expect((await ask('GET greenid/status?email=vera@demo.example')).data).toMatchObject({ status: 'REJECTED' });
  expect((await ask('GET account')).data.account.isVerified).toBe(false);
  expect(await save('passportdvs', '1231')).toBe('VERIFIED 1');
  expect((await ask('GET account')).data.account.isVerified).toBe(true);
  expect(await save('medicaredvs', '1238')).toBe('LOCKED_OUT 1');
});
