/*
 * Plays customers who prove who they are, change their e-mail address and apply a promo code, in a
 * browser against a sandbox. A test prepares the customer in `sandbox.world`, starts the app and
 * then compares the screen with what the world has stored, logged or sent. Expectations on the
 * page wait, while those on the world look once, so a visible result has to come before them.
 * Faults set with `goWrong` last until `goRight`, unless they are given a number of times.
 */
import { sendVerification } from '../sandbox/world/messages';
import { button, customerOf, expect, follow, hasCode, home, openSetting, pressBack, test } from './journey';

test('a page with personal details opens once the code from the SMS is in', async ({ page, start, sandbox }) => {
  // The phone's clock is ahead by more than the code counts.
  await page.addInitScript(() => {
    // The real function is taken out first. If the new one called `Date.now()` itself, it would
    // call itself without end. The shift is 20 × 60,000 ms, so 20 minutes.
    const { now } = Date;
    Date.now = () => now() + 20 * 60_000;
  });
  const app = await start({ signedInAs: 'ada' });
  await expect(home(app)).toBeVisible();
  await follow(app, { tarvel_app_screen_name: 'ProfilePage' });
  const code = app.getByLabel('Enter security code');
  // Test builds fill the code in by themselves.
  await expect(code).toHaveValue(/^\d{6}$/);
  // This waits until the six digits are in, or they could arrive late and replace the wrong code.
  await code.fill('000000');
  await button(app, 'Continue').click();
  await expect(app.getByText("This code doesn't look right")).toBeVisible();

  sandbox.goWrong('GET service/otp');
  await button(app, 'Send me another code').click();
  await expect(app.getByText('Something went wrong')).toBeVisible();
  // A check for something hidden passes at once if it has not appeared yet, so the error must be
  // on the screen first.
  await expect(button(app, 'Sent!')).toBeHidden();
  sandbox.goRight();
  await button(app, 'Send me another code').click();
  await expect(button(app, 'Sent!')).toBeVisible();

  await code.fill(sandbox.world.outbox[0].code!);
  await button(app, 'Continue').click();
  await expect(app.getByText('Account number')).toBeVisible();
});

test('the address given at purchase is verified by its link, however often it is opened', async ({
  start,
  sandbox,
}) => {
  const nina = customerOf(sandbox, 'nina');
  // The message goes out before the start, because the app is to be opened by its link.
  sendVerification(sandbox.world, nina);
  const { link } = sandbox.world.outbox[0];
  const app = await start({ signedInAs: 'nina', link });
  const news = app.getByRole('heading', { name: 'Email address verified' }); // the home beneath says so, too
  await expect(news).toBeVisible();
  expect(nina.account.account.isEmailVerified).toBe(true);
  await button(app, 'Go to your account').click();
  await expect(home(app)).toBeVisible();
  await follow(app, link); // spent, but what it asks for holds
  await expect(news).toBeVisible();
});

test('an address that is not verified yet is corrected once, however often its e-mail fails', async ({
  start,
  sandbox,
}) => {
  const nina = customerOf(sandbox, 'nina');
  const app = await start({ signedInAs: 'nina' });
  await button(app, /^Verify your email/).click();
  await expect(app.getByText('nina@demo.example')).toBeVisible();
  await button(app, 'Update email address').click();
  await app.getByLabel('Email address', { exact: true }).fill('nina@new.example');
  // Only the sending fails, while the new address is stored. The second press must therefore send
  // the e-mail without storing the address again, which the single `PUT` in the log proves.
  sandbox.goWrong('GET auth/verify-email');
  await button(app, 'Send verification email').click();
  await expect(app.getByText('Something went wrong')).toBeVisible();
  sandbox.goRight();
  await button(app, 'Send verification email').click();
  await expect(app.getByText('Check your email')).toBeVisible();
  expect(nina.email).toBe('nina@new.example');
  expect(sandbox.world.log.filter(({ request }) => request === 'PUT account/email')).toHaveLength(1);
  expect(sandbox.world.outbox[0].to).toBe('nina@new.example');
  await button(app, 'Ok').click();
  await expect(home(app)).toBeVisible();
});

test('a new address counts once its link was opened', async ({ start, sandbox }) => {
  const ada = hasCode(customerOf(sandbox, 'ada'));
  const app = await start({ signedInAs: 'ada' });
  await openSetting(app, 'Profile');
  await app.getByTestId('profile-email').click();
  const email = app.getByLabel('Email address', { exact: true });
  const send = button(app, 'Send verification email');
  await email.fill('nina@demo.example');
  await send.click();
  await expect(app.getByText('This email address already has an account with us')).toBeVisible();
  await email.fill('ada@new.con');
  // The ending .con brings a warning, not a refusal: the next press sends the same address all the
  // same.
  await send.click();
  await expect(app.getByText('Looks like you’ve ended with .con')).toBeVisible();
  sandbox.world.switches.delay = 1000;
  // The wait is set up together with the press, so the request can't slip by. The delay of a
  // second then keeps it open while the customer presses back.
  await Promise.all([app.waitForRequest('**/account/email/otp*'), send.click()]);
  await pressBack(app); // leads nowhere, so that the customer learns that it was sent
  await expect(app.getByText('Check your email')).toBeVisible();
  sandbox.world.switches.delay = 0;
  expect(ada.email).toBe('ada@demo.example');
  await pressBack(app);
  await app.getByTestId('profile-email').click();
  await expect(app.getByText('Verify your email address')).toBeVisible();
  await pressBack(app); // no form lies beneath
  // A trial click checks that the row could be pressed, without pressing it. It would fail if a
  // form still covered the profile.
  await app.getByTestId('profile-email').click({ trial: true });

  await follow(app, sandbox.world.outbox[0].link);
  await expect(app.getByText('Email address verified')).toBeVisible();
  expect(ada.email).toBe('ada@new.con');
});

test('a promo code is checked once, however often it is sent', async ({ start, sandbox }) => {
  const app = await start({ signedInAs: 'ada' });
  await openSetting(app, 'Apply a promo code');
  const code = app.getByLabel('Promo Code', { exact: true });
  await code.fill('nonsense');
  // The slow answer keeps the first check open while Enter is pressed again. Without it the second
  // press might come after the answer and count as a new check.
  sandbox.world.switches.delay = 500;
  await code.press('Enter');
  await code.press('Enter');
  await expect(app.getByText("Sorry, that code doesn't exist")).toBeVisible();
  expect(sandbox.world.log.filter(({ request, status }) => request === 'GET campaigns' && status === 404)).toHaveLength(
    1,
  );
  await code.fill('credit5 '); // as keyboards suggest it
  await expect(code).toHaveValue('CREDIT5 ');
  // It fails once, so the same code goes through at the next press without `goRight`.
  sandbox.goWrong('GET campaigns', 'refused', { times: 1 });
  await code.press('Enter');
  await expect(app.getByText('Something went wrong')).toBeVisible();
  await code.press('Enter'); // nothing is wrong with the code
  await expect(app.getByText('Code applied!')).toBeVisible();
  await app.goBack();
  await expect(app.getByText('Code applied!')).toBeHidden();
  await expect(code).toBeHidden();
  await expect(home(app)).toBeVisible();
});
