/*
 * Drives the app in a browser against a sandbox back end and checks the ways in: password, PIN,
 * face, and the link for a new password. A test starts the app through `start`, often from the
 * shared signed-out state, and bends the sandbox beforehand or midway with slow replies, failing
 * calls or edited preferences. The outcome is read from the page and, where that can't tell
 * enough, from session storage, the request log or the customer's record. Order matters: a fault
 * or a delay has to be in place before the tap that sends the request, and lifted before the step
 * that should succeed.
 */
import type { Page } from '@playwright/test';
import {
  asked,
  awayForADay,
  button,
  customerOf,
  expect,
  follow,
  holdAnswer,
  home,
  logIn,
  openSetting,
  pressBack,
  tap,
  test,
} from './journey';

const PIN = '2580';
/**
 * Without `exact`, Playwright would also match a longer label that contains these letters, and
 * `fill` fails when it finds two fields.
 */
const pinField = (page: Page) => page.getByLabel('PIN', { exact: true });

/** Somebody whose session is over. */
const signedOut = { kept: { hasLoggedIn: 'true' } };

test('sign in, after three wrong passwords', async ({ start }) => {
  const app = await start(signedOut);
  await button(app, 'Log in').click();
  await expect(app.getByText('Please enter a valid email address')).toBeVisible();
  for (const password of ['Wrong1234', 'Wrong5678', 'Wrong9012']) {
    await logIn(app, 'Ada@demo.example', password);
    await expect(app.getByText('Your username or password was invalid')).toBeVisible();
  }
  // Besides the full stop, the small "a" differs from the address in the loop. The three refusals
  // before it mustn't bar the way either.
  await logIn(app, 'ada@demo.example.'); // as the account was made, or copied from the end of a sentence
  await expect(home(app)).toBeVisible();
});

test('two taps send one login, and no refusal shows beside a password that was corrected meanwhile', async ({
  start,
  sandbox,
}) => {
  const app = await start(signedOut);
  const password = app.getByLabel('Password', { exact: true });
  await app.getByLabel('Email address', { exact: true }).fill('ada@demo.example');
  await password.fill('Wrong1234');
  // The hold has to be there before the tap, as the request leaves at once. Nothing gets through
  // to the page until `answer()` is called.
  const answer = await holdAnswer(app, 'auth/login');
  // Both clicks run in one piece of script inside the page, with no pause between them. Two clicks
  // by Playwright would each wait for an enabled button, so the second could never come this
  // early.
  await button(app, 'Log in').evaluate((login: HTMLElement) => {
    for (const _ of [1, 2]) login.click();
  });
  // The held request still carries "Wrong1234". When its refusal arrives, it is about a password
  // that is no longer in the field.
  await password.fill('Demo1234');
  await expect(app.getByTestId('login-button-loading')).toBeVisible();
  answer();
  // Once the loading sign is gone, the refusal has been dealt with. Without this wait the next
  // check would pass simply because no answer had come yet.
  await expect(app.getByTestId('login-button-loading')).toBeHidden();
  await expect(app.getByText('Your username or password was invalid')).toBeHidden();
  await button(app, 'Log in').click();
  await expect(home(app)).toBeVisible();
  // One request for the double tap and one for the tap after the correction: 1 + 1 = 2. If both
  // early taps had sent one, the count would be 3.
  expect(asked(sandbox.world.log, 'POST auth/login')).toBe(2);
});

test('a password that was typed before a day away is gone, and the next one gets its answer', async ({ start }) => {
  const app = await start(signedOut);
  const password = app.getByLabel('Password', { exact: true });
  await password.fill('Demo1234');
  await awayForADay(app);
  await expect(password).toHaveValue('');
  // The day away mustn't make the app deaf to later replies: the refusal of this new attempt has
  // to reach the page.
  await logIn(app, 'ada@demo.example', 'Wrong1234');
  await expect(app.getByText('Your username or password was invalid')).toBeVisible();
});

test('the first login offers a PIN, which then opens the app', async ({ start, sandbox }) => {
  const app = await start(signedOut);
  await logIn(app, 'nina@demo.example');
  await button(app, 'Maybe later').click();
  await button(app, 'Create PIN').click();
  // Each pair is what to type and what has to show next. 2580 leads to the confirmation, 2581
  // doesn't match it, and the page then begins again with "Create your PIN", so the PIN has to be
  // typed twice more.
  for (const [pin, next] of [
    [PIN, 'Confirm your PIN'],
    ['2581', 'The PIN has to match'],
  ]) {
    await pinField(app).fill(pin);
    await expect(app.getByText(next)).toBeVisible();
  }
  await expect(app.getByText('Create your PIN')).toBeVisible();
  await pinField(app).fill(PIN);
  await expect(app.getByText('Confirm your PIN')).toBeVisible();
  // Slow replies keep the saving of the PIN going long enough to look at the Close button. The
  // delay starts only now, so the steps before it stay quick.
  sandbox.world.switches.delay = 300;
  await pinField(app).fill(PIN);
  await expect(button(app, 'Close')).toBeDisabled(); // else the PIN is set behind the customer's back
  await expect(app.getByText('Your PIN is set')).toBeVisible();
  sandbox.world.switches.delay = 0;
  await button(app, 'OK').click();
  await expect(home(app)).toBeVisible();
  // The whole object is turned into text, so the plain digits would be found under whatever key
  // they were stored.
  expect(JSON.stringify(customerOf(sandbox, 'nina').preferences)).not.toContain(PIN);

  // Setting the flag and reloading gives a locked app without a day having to pass, since session
  // storage survives a reload.
  await app.evaluate(() => sessionStorage.setItem('isLocked', 'true'));
  await app.reload();
  await pinField(app).fill('1111');
  await expect(app.getByText('The provided PIN is wrong')).toBeVisible();
  await expect(app.getByLabel('0 of 4')).toBeVisible(); // the next one can be typed before the message goes
  // Looked for a second time on purpose: the field is empty again while the message is still
  // there, and it is this overlap that counts.
  await expect(app.getByText('The provided PIN is wrong')).toBeVisible();
  await pinField(app).fill(PIN);
  await expect(home(app)).toBeVisible();
});

test('whoever logs out and closes the app before the back end has answered is signed out', async ({ start }) => {
  const app = await start({ signedInAs: 'ada' });
  // Playwright leaves a request pending when its handler neither continues, fulfils nor aborts it.
  await app.route('**/auth/logout', () => {}); // no answer comes
  // The wait begins before the tap. If it began afterwards, the request could already have gone,
  // and the wait would run into its time limit.
  await Promise.all([app.waitForRequest('**/auth/logout'), openSetting(app, 'Logout')]);
  // Read while the log-out is still unanswered, so the token has to go without waiting for the
  // reply.
  expect(await app.evaluate(() => sessionStorage.getItem('halmRefreshToken'))).toBeNull();
});

test('the phone’s back button declines the offers', async ({ start, sandbox }) => {
  const app = await start(signedOut);
  await logIn(app, 'nina@demo.example');
  await expect(button(app, 'Activate')).toBeVisible();
  await app.goBack();
  await expect(button(app, 'Create PIN')).toBeVisible();
  await app.goBack();
  await expect(home(app)).toBeVisible();
  const { preferences } = customerOf(sandbox, 'nina');
  // Going back has to be stored as an answer, and not merely close the page. Only these two fields
  // are compared; others may hold anything.
  expect(preferences).toMatchObject({ isFirstLogin: false, bioAuthEnabled: false });
});

test('preferences that can’t be read lead to no offer, since declining it would remove a PIN', async ({
  start,
  sandbox,
}) => {
  const app = await start(signedOut);
  // Switched on before the log-in, because the app reads the preferences after it. It can't tell
  // then which offers are still due, and has to go straight home.
  sandbox.goWrong('GET account/preferences');
  await logIn(app, 'nina@demo.example');
  await expect(home(app)).toBeVisible();
});

test('the tenth wrong PIN leaves only the password, also after a restart', async ({ start, sandbox }) => {
  customerOf(sandbox, 'ada').preferences.PINCode = PIN;
  // Session storage holds text, hence '9' and not 9. One more wrong PIN makes ten.
  const app = await start({ signedInAs: 'ada', kept: { isLocked: 'true', wrongPINCount: '9' } });
  await expect(app.getByText('Type your PIN')).toBeVisible();
  // The PIN typed next is the right one, but it can't be compared. Were the attempt counted, 9 + 1
  // = 10 would shut the PIN page here already.
  sandbox.goWrong('GET account/preferences');
  await pinField(app).fill(PIN);
  await expect(app.getByText('Something went wrong')).toBeVisible(); // not checked, not counted
  sandbox.goRight();
  await expect(app.getByText('Type your PIN')).toBeVisible();
  await pinField(app).fill('1111');
  await expect(app.getByText('Too many wrong PINs')).toBeVisible();
  await app.reload();
  await expect(app.getByText('Too many wrong PINs')).toBeVisible();
  await button(app, 'Log in with password').click();
  await logIn(app, 'ada@demo.example');
  await expect(home(app)).toBeVisible();
  // A log-in by password sets the count back, so the next lock doesn't start at ten.
  expect(await app.evaluate(() => sessionStorage.getItem('wrongPINCount'))).toBe('0');
});

test('Face ID opens a locked app, and the PIN does when it is cancelled', async ({ start, sandbox }) => {
  Object.assign(customerOf(sandbox, 'ada').preferences, { PINCode: PIN, bioAuthEnabled: true });
  const app = await start({ signedInAs: 'ada', kept: { isLocked: 'true' } });
  await app.getByText('Cancel').click();
  await pinField(app).fill(PIN);
  await expect(home(app)).toBeVisible();
  await app.evaluate(() => sessionStorage.setItem('isLocked', 'true'));
  await app.reload();
  await app.getByText('Look at the phone').click();
  await expect(home(app)).toBeVisible();
});

test('Face ID asks nobody who has gone on to another page', async ({ page, start, sandbox }) => {
  customerOf(sandbox, 'ada').preferences.bioAuthEnabled = true;
  // Runs in the page before the app's own scripts, so it has to be added before `start`. It looks
  // every 20 ms; while the link is missing `link?.click()` does nothing, and once it is there the
  // timer stops and the click follows in the same turn.
  await page.addInitScript(() => {
    const going = setInterval(() => {
      const link = document.querySelector<HTMLElement>('[data-testid="login-forgot-password"]');
      if (link) clearInterval(going);
      link?.click(); // at once: half a second later the page asks
    }, 20);
  });
  const app = await start({ signedInAs: 'ada', kept: { isLocked: 'true' } });
  await expect(app.getByTestId('reset-password-email-input')).toBeVisible();
  // A check that something is hidden passes at once, so the time at which the question would come
  // has to go by first.
  await app.waitForTimeout(1500);
  await expect(app.getByText('Look at the phone')).toBeHidden();
});

// Makes two tests: one opens the help from the log-in page, the other from the page for a
// forgotten password behind it.
for (const isFurtherOn of [false, true])
  test(`help on a locked phone opens nobody’s conversations${isFurtherOn ? ', nor does that of the next page' : ''}`, async ({
    start,
    sandbox,
  }) => {
    customerOf(sandbox, 'ada').preferences.PINCode = PIN;
    const app = await start({ signedInAs: 'ada', kept: { isLocked: 'true' } });
    await button(app, 'Log in with password').click();
    if (isFurtherOn) await button(app, 'Forgot your password?').click();
    await button(app, 'Help').click();
    await tap(app, /Chat to us/);
    const reports = sandbox.world.reports as { service: string; call: string }[];
    // A function, so that `poll` filters the reports anew on each try and sees those that came in
    // meanwhile.
    const calls = () => reports.filter(({ service }) => service === 'chat').map(({ call }) => call);
    await expect.poll(calls).toContain('open');
    // Keeps only the calls about the user. From "set user", "open", "reset user", "set user" the
    // last two kept are "reset user" and "set user": whoever was known before is dropped before
    // the chat gets its user.
    const users = calls().filter((call) => call.endsWith('user'));
    expect(users.slice(-2)).toEqual(['reset user', 'set user']);
  });

test('reset a forgotten password by the link in the e-mail', async ({ start, sandbox }) => {
  const app = await start(signedOut);
  await button(app, 'Forgot your password?').click();
  await app.getByTestId('reset-password-email-input').fill('ada@demo.example');
  await button(app, 'Send email').click();
  await expect(app.getByText('Email sent')).toBeVisible();

  // Loads the app afresh with the link's fields as its query. A field `tarvel_app_screen_name` of
  // "SecurityPage", for example, becomes `tarvel_app_screen_name=SecurityPage`.
  await app.goto(`${sandbox.url}/app/?${new URLSearchParams(sandbox.world.outbox[0].link)}`);
  const password = app.getByTestId('buy-password-input');
  await password.fill('Demo1234');
  await button(app, 'Next').click();
  await expect(app.getByText('Sorry, you can’t use a previous password')).toBeVisible();
  await password.fill('Fresh1234');
  sandbox.goWrong('POST auth/reset-password');
  await button(app, 'Next').click();
  await expect(app.getByText('Something went wrong')).toBeVisible();
  // The same password goes out again without being retyped, so a failed call mustn't be taken for
  // a refusal of the password.
  sandbox.goRight();
  await button(app, 'Next').click(); // nothing is wrong with the password
  await expect(app.getByText('Password updated')).toBeVisible();
  await button(app, 'Ok').click();
  await logIn(app, 'ada@demo.example', 'Fresh1234');
  await expect(home(app)).toBeVisible();
});

test('a wrong password, and what went wrong on the way to its reset, are forgotten after it', async ({
  start,
  sandbox,
}) => {
  const app = await start(signedOut);
  await logIn(app, 'ada@demo.example', 'Wrong1234');
  await expect(app.getByText('Your username or password was invalid')).toBeVisible();
  await button(app, 'Forgot your password?').click();
  await expect(app.getByTestId('reset-password-email-input')).toHaveValue('ada@demo.example');
  // Makes the first attempt fail, so that there is an error which the form could still show when
  // the customer comes back to it.
  sandbox.goWrong('GET auth/reset-password');
  await button(app, 'Send email').click();
  await expect(app.getByText('Something went wrong')).toBeVisible();
  sandbox.goRight();
  await button(app, 'Send email').click();
  await expect(app.getByText('Email sent')).toBeVisible();
  await app.goBack();
  await expect(button(app, 'Send email')).toBeVisible();
  await expect(app.getByText('Something went wrong')).toBeHidden();

  await follow(app, sandbox.world.outbox[0].link);
  await app.getByTestId('buy-password-input').fill('Fresh1234');
  await button(app, 'Next').click();
  await expect(app.getByText('Password updated')).toBeVisible();
  await pressBack(app); // the link is used up
  // The address is kept, to save typing it again, while the old password and its refusal have to
  // be gone.
  await expect(app.getByLabel('Email address', { exact: true }).last()).toHaveValue('ada@demo.example');
  await expect(app.getByLabel('Password', { exact: true })).toHaveValue('');
  await expect(app.getByText('Your username or password was invalid')).toBeHidden();
});
