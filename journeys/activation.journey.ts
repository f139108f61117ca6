/*
 * Plays the way from an ordered SIM or eSIM to a working service, with new numbers, numbers that
 * move from another provider, and failures on the way. Each test picks a customer whose order is
 * in the state it needs and works through the checklist on the home. What providers and networks
 * do is brought about with `happen` or by changing the world directly. The app learns of it when
 * the customer returns, so `comeBack` or `leaveAndReturn` goes with such a change. The screen and
 * the stored order are then compared.
 */
import type { Page } from '@playwright/test';
import { comeBack, customerOf, expect, happen, home, leaveAndReturn, type Sandbox, tap, test } from './journey';

/**
 * Playwright refuses to fill when several elements match, so the last one in the document is
 * taken.
 */
const fill = (app: Page, testID: string, text: string) => app.getByTestId(testID).last().fill(text);
/**
 * The search stays within the checklist and takes the exact text, because buttons on other pages
 * bear the same words, such as "Set up your eSIM".
 */
const row = (app: Page, name: string) => app.getByTestId('activation-checklist').getByText(name, { exact: true });

/**
 * Counts by request alone, whatever the answer was, so failed attempts count too.
 */
const sent = ({ world }: Sandbox, request: string) => world.log.filter((entry) => entry.request === request).length;

/**
 * The first press is on the row of the checklist, the second on the button of the page that it
 * opens. It returns without waiting for the outcome, so that callers can expect success as well as
 * failure.
 */
async function installESIM(app: Page) {
  await row(app, 'Set up your eSIM').click();
  await tap(app, 'Set up your eSIM');
}

test('an eSIM with a new number: from the order to the service', async ({ start, sandbox }) => {
  const nina = customerOf(sandbox, 'nina');
  const app = await start({ signedInAs: 'nina' });
  await expect(row(app, 'Verify your email')).toBeVisible();
  // The address is verified behind the app's back, so the row changes only after the return.
  nina.account.account.isEmailVerified = true;
  await comeBack(app);
  await expect(row(app, 'Email address verified')).toBeVisible();

  // Without Wi-Fi an eSIM can't be installed at all, so no way around is offered. The activation
  // further down gives the same warning but lets the customer proceed.
  sandbox.world.choices.wifi = 'failure';
  await row(app, 'Set up your eSIM').click();
  await expect(app.getByText('You must be connected to Wi-Fi to continue')).toBeVisible();
  await expect(app.getByText('Proceed anyway')).toBeHidden();
  await tap(app, 'Got it');
  sandbox.world.choices.wifi = 'success';

  // An answer that reports success but holds no order must end in an error and a report, not in an
  // installation. It is given once, so the second attempt reaches the sandbox.
  const nothing = { json: { data: { isESIM: true } } };
  await app.route('**/order/esim/allocate', (route) => route.fulfill(nothing), { times: 1 });
  await installESIM(app);
  await expect(app.getByText('Something went wrong')).toBeVisible();
  // The report travels apart from the screen and may come later than the error text, hence the
  // polling.
  await expect.poll(() => JSON.stringify(sandbox.world.reports)).toContain('API successful but order empty');
  await tap(app, 'Close');
  await installESIM(app);
  await tap(app, 'Go to your account');
  await expect(row(app, 'Your eSIM has been set up')).toBeVisible();

  sandbox.world.choices.wifi = 'failure';
  await row(app, 'Activate your tarvel service').click();
  await app.getByText('Proceed anyway').click();
  await expect(app.getByText('Activation in progress')).toBeVisible();
  await happen(sandbox, 'nina', 'Finish the activation');
  await comeBack(app);
  await expect(app.getByText('Your eSIM is active!')).toBeVisible();
  await tap(app, 'Done');
  await expect(app.getByText('Your eSIM is active!')).toBeHidden();
  await expect(home(app)).toBeVisible();
  expect(nina.preferences.hasCompletedActivationFlow).toBe(true);
  // Returning to the app while the activation runs must not ask for it a second time.
  expect(sent(sandbox, 'POST service/activate')).toBe(1);
});

test('a posted SIM with a new number is scanned and works', async ({ start, sandbox }) => {
  const polly = customerOf(sandbox, 'polly');
  polly.account.account.isEmailVerified = true;
  const app = await start({ signedInAs: 'polly' });
  await row(app, 'Activate your tarvel SIM').click();
  // In the browser the barcode is typed into a field in place of the camera, and Enter hands it
  // over.
  await fill(app, 'camera-barcode', '89610300000000001234');
  await app.getByTestId('camera-barcode').press('Enter');
  await tap(app, 'Activate SIM');
  await expect(app.getByText('Activation in progress')).toBeVisible();
  await happen(sandbox, 'polly', 'Finish the activation');
  await comeBack(app);
  await expect(app.getByText('Your SIM is alive!')).toBeVisible();
});

test('a SIM from a shop needs no scan', async ({ start, sandbox }) => {
  customerOf(sandbox, 'shay').account.account.isEmailVerified = true;
  const app = await start({ signedInAs: 'shay' });
  // The press on the row is enough here: neither a barcode nor a further button comes before the
  // progress.
  await row(app, 'Activate your tarvel SIM').click();
  await expect(app.getByText('Activation in progress')).toBeVisible();
});

test('a prepaid number moves to a posted SIM', async ({ start, sandbox }) => {
  const percy = customerOf(sandbox, 'percy');
  percy.account.account.isEmailVerified = true;
  const app = await start({ signedInAs: 'percy' });

  await row(app, 'Add previous provider info').click();
  await fill(app, 'port-number-input', '0412345999');
  await tap(app, 'Next');
  await expect(app.getByText('This phone number is not available for porting')).toBeVisible();
  await fill(app, 'port-number-input', '0412345678');
  await tap(app, 'Next');
  await app.getByTestId('previous-provider-input').click();
  await app.getByText('Outback Telecom').click();
  await tap(app, 'Next');
  expect(percy.order.portin?.msisdn).not.toBe('0412345678'); // nothing is stored without its proof
  await app.getByTestId('prepaid-button').click();
  // The day comes first on the screen and the year first in the order: 25/12/1990 is stored as
  // 1990-12-25.
  await fill(app, 'port-dob-dob-input', '25/12/1990');
  await tap(app, 'Confirm');
  await expect(row(app, 'Previous provider info added')).toBeVisible();
  expect(percy.order.portin).toMatchObject({ msisdn: '0412345678', portinType: 'PREPAID', birthdate: '1990-12-25' });

  await row(app, 'Scan your tarvel SIM').click();
  await tap(app, 'Enter manually');
  await fill(app, 'sim-card-number', '89610300000000001234');
  await tap(app, 'Activate SIM');
  await expect(row(app, 'tarvel SIM scanned')).toBeVisible();

  await row(app, 'Switch your number to tarvel').click();
  // The slow answer leaves a second in which the switch is under way and the link to the terms can
  // still be pressed. `force` skips Playwright's check whether something covers the link. The text
  // about the SMS must come all the same.
  sandbox.world.switches.delay = 1000;
  await tap(app, 'Start the switch');
  await app.getByRole('link', { name: 'Porting Terms and Conditions' }).click({ force: true }); // too late to read them
  await expect(app.getByText('An SMS was sent to 0412 345 678')).toBeVisible();
  sandbox.world.switches.delay = 0;
  await happen(sandbox, 'percy', 'SMS answered rightly');
  await comeBack(app);
  await expect(app.getByText('In progress...')).toBeVisible();
  await happen(sandbox, 'percy', 'Finish the activation');
  await comeBack(app);
  await expect(app.getByText('Your SIM is good to go!')).toBeVisible();
});

test('a postpaid number moves outside the porting hours, and its eSIM follows', async ({ start, sandbox }) => {
  const kit = customerOf(sandbox, 'kit');
  kit.account.account.isEmailVerified = true;
  // The hours are closed before the start, so the app meets them closed from its first request on.
  sandbox.world.switches.portingHours = 'closed';
  const app = await start({ signedInAs: 'kit' });

  await row(app, 'Add previous provider info').click();
  await tap(app, 'Next');
  await app.getByTestId('previous-provider-input').click();
  await app.getByText('Other', { exact: true }).click();
  await tap(app, 'Next');
  await expect(app.getByText("the type of plan you're on with your previous provider.")).toBeVisible();
  await app.getByTestId('postpaid-button').click();
  // The hyphen is refused on the form. Without it the same number is accepted, and small letters
  // are stored as capitals: ab12 becomes AB12.
  await fill(app, 'port-account-input', 'ab-12');
  await tap(app, 'Confirm');
  await expect(app.getByText('Please remove any spaces or special characters')).toBeVisible();
  await fill(app, 'port-account-input', 'ab12');
  // The form must keep its entries through the failure, since the second press on "Confirm" sends
  // them without filling anything in again.
  sandbox.goWrong('PATCH order');
  await tap(app, 'Confirm');
  await expect(app.getByText('Something went wrong.')).toBeVisible();
  sandbox.goRight();
  await tap(app, 'Confirm');
  await expect(row(app, 'Previous provider info added')).toBeVisible();
  expect(kit.order.portin).toMatchObject({ portinType: 'POSTPAID', accountNumber: 'AB12' });

  await row(app, 'Switch your number to tarvel').click();
  await expect(app.getByText('from 8am AEST on Mon-Fri')).toBeVisible();
  sandbox.goWrong('POST order/esim/allocate');
  await tap(app, 'Start the switch');
  await expect(app.getByText('Oh dear...')).toBeVisible();
  expect(kit.service).toBeFalsy(); // without an eSIM the number stays where it is
  sandbox.goRight();
  await tap(app, 'Ok');
  await tap(app, 'Start the switch');
  await expect(app.getByText('Reply to our SMS')).toBeVisible();
  // The SMS is answered while the app is away, so the new state has to show upon the return.
  await leaveAndReturn(app, () => happen(sandbox, 'kit', 'SMS answered rightly'));
  await expect(app.getByText('We got your response!')).toBeVisible();
  // The order matters: the switch was asked for outside the hours, so they have to begin before
  // the activation can finish.
  await happen(sandbox, 'kit', 'The porting hours begin');
  await happen(sandbox, 'kit', 'Finish the activation');
  await comeBack(app);
  await expect(row(app, 'Your number has switched')).toBeVisible();

  // For a number that moves, the eSIM is installed after the switch, so this has to follow the row
  // that reports it.
  await installESIM(app);
  await tap(app, 'Go to your account');
  await expect(app.getByText('Your eSIM is active!')).toBeVisible();
});

test('details that the previous provider refused are corrected', async ({ start, sandbox }) => {
  const mia = customerOf(sandbox, 'mia');
  const app = await start({ signedInAs: 'mia' });
  await tap(app, 'Review this info');
  await fill(app, 'port-number-input', '0412345678');
  await tap(app, 'Next');
  await app.getByTestId('prepaid-button').click();
  await fill(app, 'port-dob-dob-input', '01/02/1980');
  sandbox.goWrong('POST portin/resubmit');
  await tap(app, 'Confirm');
  await expect(app.getByText('Something went wrong.')).toBeVisible();
  sandbox.goRight();
  // The wait is set up before the press, or a quick answer could be missed. The network is cut
  // only once this answer is there, so the page has to close while the app is offline.
  const lastAnswer = app.waitForResponse(/portin\/config/);
  await tap(app, 'Confirm');
  await lastAnswer;
  await app.context().setOffline(true);
  await expect(app.getByText('No network.')).toBeVisible();
  await app.context().setOffline(false);
  await expect(app.getByTestId('port-dob-dob-input')).toBeHidden(); // it leads home all the same
  await expect(app.getByText('An SMS was sent to 0412 345 678')).toBeVisible();
  // `toEqual` allows no further details, unlike `toMatchObject` in the tests above: nothing of
  // what the provider refused may remain beside the new entries.
  expect(mia.order.portin).toEqual({ msisdn: '0412345678', portinType: 'PREPAID', birthdate: '1980-02-01' });
});

test('an eSIM that the phone refuses gives way to a new one after ten failures', async ({ start, sandbox }) => {
  const evan = customerOf(sandbox, 'evan');
  // The old SIM is kept at hand, because the order later holds another one and their numbers are
  // compared.
  const failed = evan.order.sim!;
  // With nine failures behind it, the next one still offers another try, and the one after that
  // ends in "too many attempts". This saves the test from failing ten times on the screen.
  failed.esimAttempts = 9;
  sandbox.world.choices.esim = 'failure';
  const app = await start({ signedInAs: 'evan' });
  await installESIM(app);
  await expect(app.getByText('things are taking longer than expected')).toBeVisible();
  await tap(app, 'Try again');
  await installESIM(app);
  await expect(app.getByText('Oops, too many attempts')).toBeVisible();
  await tap(app, 'Try again');
  await expect(row(app, 'Set up your eSIM')).toBeVisible();
  expect(evan.order.sim?.iccid).not.toBe(failed.iccid);

  sandbox.world.choices.esim = 'success';
  await installESIM(app);
  await tap(app, 'Go to your account');
  await expect(app.getByText('Your eSIM is active!')).toBeVisible();
  expect(evan.service?.sim).toBe(evan.order.sim?.iccid); // the number has moved along
});

test('an eSIM whose report got lost is not installed twice', async ({ start, sandbox }) => {
  const evan = customerOf(sandbox, 'evan');
  const app = await start({ signedInAs: 'evan' });
  // The phone installs the eSIM, but each report of it gets a 504. The app therefore can't tell
  // whether the order knows of the installation.
  sandbox.goWrong('PATCH order', 'refused', { status: 504 }); // which is no answer
  await installESIM(app);
  await expect(app.getByText('Getting all set up')).toBeVisible();
  // A report goes out after the installation, so one in the log shows that the phone is done.
  // Cutting the network sooner could stop the allocation instead.
  await expect.poll(() => sent(sandbox, 'PATCH order')).toBeGreaterThan(0); // the phone has installed it
  await app.context().setOffline(true);
  await expect(app.getByText('We don’t know yet if that went through')).toBeVisible();
  await app.context().setOffline(false);
  sandbox.goRight();
  sandbox.world.choices.esim = 'failure'; // as a phone answers when it has the eSIM already
  await tap(app, 'Ok');
  // The report leaves no text on the screen to wait for, so the stored service is polled. Only
  // then is the missing row a proof and not just a home that is still loading.
  await expect.poll(() => evan.service!.esimSetup).toBe(true); // the home has reported it
  await expect(row(app, 'Set up your eSIM')).toBeHidden();
});

test.describe('on Android', () => {
  // The app tells Android by the browser's user agent. Inside `describe` the setting holds for
  // this group alone.
  test.use({ userAgent: 'Mozilla/5.0 (Linux; Android 15)' });
  test('the customer sees the confirmation code first', async ({ start, sandbox }) => {
    customerOf(sandbox, 'evan');
    const app = await start({ signedInAs: 'evan' });
    await row(app, 'Set up your eSIM').click();
    // A step with the code comes before the installation here, so `installESIM` doesn't fit. The
    // customer looks at the code, goes back and installs only then.
    await tap(app, 'Next');
    await expect(app.getByText('4821')).toBeVisible();
    await app.goBack();
    await tap(app, 'Set up your eSIM');
    await tap(app, 'Go to your account');
    await expect(app.getByText('Your eSIM is active!')).toBeVisible();
  });
});

test('each state before the activation has its card', async ({ start, sandbox }) => {
  // Each customer stands for one state of an order, and the text is what the home must show for
  // it. A new state needs a customer in the sandbox and a line here.
  const cards = {
    aki: 'Activation in progress',
    sid: 'Reply to our SMS',
    wes: 'The code you responded with appears to be wrong.',
    zoe: 'The code you sent us contained a mistake a second time.',
    will: 'We got your response!',
    pia: 'In progress...',
    toby: 'Hmmm....',
    mia: "Previous provider info didn't match",
    max: 'Oops, too many failed attempts',
    fay: 'For some reason we couldn’t switch your number',
    rae: 'Activation progressing',
  };
  const app = await start();
  // A start that is still going on would put its own entries in place of the customer's.
  await expect(app.getByRole('button', { name: 'Get a tarvel SIM' })).toBeVisible();
  for (const [name, text] of Object.entries(cards)) {
    const { token, refreshToken } = sandbox.world.signIn(customerOf(sandbox, name));
    // The function runs in the page and sees none of the test's variables, so the tokens are
    // handed over as an argument.
    await app.evaluate(
      (tokens) => {
        // Entries of the customer before would otherwise remain beside the new tokens, and one
        // state could colour the next.
        sessionStorage.clear();
        Object.assign(sessionStorage, tokens);
      },
      { halmAuthToken: token, halmRefreshToken: refreshToken },
    );
    // Loading the page anew makes the app start again and read the tokens. The session storage
    // outlasts this, as the tab stays the same.
    await app.goto(`${sandbox.url}/app/`);
    await expect(app.getByText(text)).toBeVisible();
  }
});
