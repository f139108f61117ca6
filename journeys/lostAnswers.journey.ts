/*
 * Checks what the app says when a request has counted but its answer is lost or late. An entry in
 * `cases` tells how to send one request, what to expect and how the customer finds out; the loop
 * below makes two tests of it. In the `lost` one the app has to show what holds by itself. In the
 * `late` one it gives up by a clock that the test controls, shows a doubt, and `find` then goes on
 * as the customer would. The journeys after the loop cover outcomes that don't fit this pattern.
 */
import type { Page } from '@playwright/test';
import { DEMO_PASSWORD } from '../sandbox/world/demoCustomers';
import { sendVerification } from '../sandbox/world/messages';
import {
  asked,
  button,
  comeBack,
  customerOf,
  expect,
  follow,
  giveUp,
  hasCode,
  home,
  openSetting,
  openTab,
  type Sandbox,
  tap,
  test,
} from './journey';

type Case = {
  /**
   * Begins the title of both tests, as in "a new PIN counts although its answer gets lost".
   * Playwright refuses two tests of the same title in a file, so it must be unique.
   */
  what: string;
  /**
   * First name, used both to sign in and to find the customer in the sandbox.
   */
  customer: string;
  /**
   * Method and path as the log writes them. The same text tells `goWrong` which request to spoil
   * and `asked` which one to count, so it must fit both.
   */
  request: string;
  /** Up to the press that sends the request. */
  act(app: Page, sandbox: Sandbox): Promise<unknown>;
  /** What the app says when only the answer got lost, which is what holds. */
  says: string | RegExp;
  /** What it says when the back end takes too long, so that nobody knows yet. */
  doubts?: string;
  /** How the customer finds out what holds. */
  find?(app: Page, sandbox: Sandbox): Promise<unknown>;
};

/**
 * What a late answer should lead to wherever a case has no `doubts` of its own.
 */
const DOUBT = 'We don’t know yet if that went through';

const pinSwitch = (app: Page) => app.getByRole('switch', { name: '4-digit PIN code' });

/** The page that doesn't know leads to the home, which does as soon as the back end has come to the request. */
const findAtHome = (way: string, text: string) => async (app: Page) => {
  // `way` names the button that leaves the doubting page, and `text` is what the home shows once
  // the request has counted.
  await button(app, way).click();
  // One look may come too early, as the back end can still be busy. Each round goes to the
  // settings and back, which makes the home look again, and waits only three seconds so that
  // another round can follow.
  await expect(async () => {
    await comeBack(app);
    await expect(app.getByText(text)).toBeVisible({ timeout: 3000 });
  }).toPass();
};

async function enterPIN(app: Page) {
  const field = app.getByLabel('PIN', { exact: true });
  await field.fill('2580');
  // The same field takes the PIN twice. Without this wait, the second `fill` could still meet the
  // first question and the PIN would never be confirmed.
  await expect(app.getByText('Confirm your PIN')).toBeVisible();
  await field.fill('2580');
}

/**
 * The first opening has counted, so a second one must say so too instead of calling the link used
 * up. It counts on the message that `act` dealt with still being first in the outbox.
 */
async function openLinkAgain(app: Page, { world }: Sandbox) {
  await button(app, 'Ok').click();
  await follow(app, world.outbox[0].link);
  await expect(app.getByRole('heading', { name: 'Email address verified' })).toBeVisible();
}

/**
 * Ends with the press that sends `PUT service/sim`, so the mishap must be arranged before this is
 * called.
 */
async function switchSIM(app: Page) {
  await openTab(app, 'Settings');
  await button(app, 'Activate replacement SIM').click();
  await button(app, 'Enter manually').click();
  await app.getByTestId('sim-card-number').fill('89610300000000001234');
  await button(app, 'Activate SIM').click();
  await button(app, 'Confirm').click();
}

const cases: Case[] = [
  {
    what: 'the switch to another SIM',
    customer: 'ada',
    request: 'PUT service/sim',
    act: switchSIM,
    says: 'New SIM is ready!',
  },
  {
    what: 'a security code',
    customer: 'ada',
    request: 'POST service/otp',
    async act(app) {
      await follow(app, { tarvel_app_screen_name: 'UseEmailVerifiedPage', tarvel_app_custom_data: 'unknown' });
      // The six digits fill themselves in. Going on before they are there would not send a whole
      // code.
      await expect(app.getByLabel('Enter security code')).toHaveValue(/^\d{6}$/);
      await button(app, 'Continue').click();
    },
    says: 'Something went wrong', // the page behind the code, whose link is none
    async find(app) {
      await button(app, 'Continue').click(); // the code is spent, but it has opened that page
      await expect(app.getByText('Something went wrong')).toBeVisible();
    },
  },
  {
    what: 'the link for the address given at purchase',
    customer: 'nina',
    request: 'POST auth/verify-email',
    async act(app, sandbox) {
      sendVerification(sandbox.world, customerOf(sandbox, 'nina'));
      await follow(app, sandbox.world.outbox[0].link);
    },
    says: 'Email address verified',
    find: openLinkAgain,
  },
  {
    what: 'the link for a new address',
    customer: 'ada',
    request: 'PUT account/email/otp',
    async act(app, { world }) {
      const ada = world.findByEmail('ada@demo.example')!;
      const to = 'ada@new.example';
      // Sets up by hand what asking for a new address leaves behind: the address that waits on the
      // account, a token that carries the same address, and the message with the link.
      ada.account.account.newUnverifiedEmail = to;
      const token = world.issue('email', ada, { data: to });
      const link = { tarvel_app_screen_name: 'UseEmailVerifiedPage', tarvel_app_custom_data: token };
      // The link is followed directly below, but `openLinkAgain` takes it from the outbox, so the
      // message has to be there as well.
      world.send({ kind: 'Email', to, subject: 'Confirm your new email address', link });
      await follow(app, link);
    },
    says: 'Email address verified',
    find: openLinkAgain,
  },
  {
    what: 'a new address',
    customer: 'ada',
    request: 'GET account/email/otp',
    async act(app) {
      await openSetting(app, 'Profile');
      await app.getByTestId('profile-email').click();
      await app.getByLabel('Email address', { exact: true }).fill('ada@new.example');
      await button(app, 'Send verification email').click();
    },
    says: 'Check your email',
    async find(app, sandbox) {
      const { account } = customerOf(sandbox, 'ada').account;
      // Waits for the sandbox to hold the new address. If the page were closed sooner, the profile
      // could rightly show the old one.
      await expect.poll(() => account.newUnverifiedEmail).toBe('ada@new.example');
      await button(app, 'Close').click();
      await expect(app.getByTestId('profile-email')).toContainText('ada@new.example');
    },
  },
  {
    what: 'a corrected address',
    customer: 'nina',
    request: 'PUT account/email',
    async act(app) {
      await button(app, /^Verify your email/).click();
      await button(app, 'Update email address').click();
      await app.getByLabel('Email address', { exact: true }).fill('nina@new.example');
      await button(app, 'Send verification email').click();
    },
    says: 'Check your email',
    async find(app) {
      // Only the first request was to go wrong, so sending the same address again gets a proper
      // answer.
      await button(app, 'Send verification email').click();
      await expect(app.getByText('Check your email')).toBeVisible();
    },
  },
  {
    what: 'another name',
    customer: 'ada',
    request: 'PATCH account',
    async act(app) {
      await openSetting(app, 'Profile');
      await app.getByTestId('profile-preferredName').click();
      await app.getByTestId('edit-input').fill('Addie');
      await button(app, 'Save').click();
    },
    says: 'Addie',
    async find(app, sandbox) {
      const { relatedParty } = customerOf(sandbox, 'ada').account;
      // As with the new address, the profile can show the name only after the sandbox has it.
      await expect.poll(() => relatedParty.preferredName).toBe('Addie');
      await button(app, 'Close').click();
      await expect(app.getByTestId('profile-preferredName')).toContainText('Addie');
    },
  },
  {
    what: 'a new PIN',
    customer: 'ada',
    request: 'POST account/preferences',
    async act(app) {
      // Opens the page by its link, while the new password below goes there through the settings.
      await follow(app, { tarvel_app_screen_name: 'SecurityPage' });
      await pinSwitch(app).click();
      await enterPIN(app);
    },
    says: 'Your PIN is set',
    async find(app) {
      // Names are matched exactly, capitals included: this page says "OK" where others say "Ok".
      await button(app, 'OK').click();
      await expect(pinSwitch(app)).toBeChecked();
    },
  },
  {
    what: 'a new password',
    customer: 'ada',
    request: 'POST auth/password',
    async act(app) {
      await openSetting(app, 'Security settings');
      await button(app, 'Change password').click();
      for (const [page, password] of [
        ['current-password', DEMO_PASSWORD],
        ['new-password', 'Fresh1234'],
      ]) {
        // Both pages call their field "Password", so the test id tells which page is meant. The
        // second "Next" is the press that sends the request.
        await app.getByTestId(page).getByLabel('Password', { exact: true }).fill(password);
        await button(app, 'Next').click();
      }
    },
    says: 'Password updated',
    doubts: 'Your new password may be set',
  },
  {
    what: 'another way to pay',
    customer: 'ada',
    request: 'POST service/payment/method',
    async act(app) {
      await follow(app, { tarvel_app_screen_name: 'ChangePaymentMethodStack' });
      await tap(app, 'Use PayPal');
      await tap(app, 'Agree & continue');
    },
    says: 'PayPal will now be used',
    async find(app) {
      await button(app, 'Ok').click();
      await expect(app.getByTestId('billing-info').getByText('PayPal account')).toBeVisible();
    },
  },
  {
    what: 'a replacement SIM',
    customer: 'ada',
    request: 'POST service/order/sim',
    async act(app, { world }) {
      await openSetting(app, 'Replace or swap your SIM');
      await app.getByText('I need a replacement physical SIM').click();
      await button(app, 'Confirm').click();
      // The message with the link comes of the press above, so the outbox is read only after the
      // page has spoken of it.
      await expect(app.getByText('Check your email')).toBeVisible();
      await follow(app, world.outbox[0].link);
      await button(app, 'Yes, order SIM').click();
    },
    says: 'Your SIM is on its way!',
  },
  {
    what: 'an eSIM that was set up',
    customer: 'nina',
    request: 'PATCH order',
    async act(app, sandbox) {
      // Changed after the start, so the app doesn't know yet. `comeBack` has the home look again,
      // and the entry for the eSIM can be pressed.
      customerOf(sandbox, 'nina').account.account.isEmailVerified = true;
      await comeBack(app);
      await app.getByTestId('todo-esim').click();
      await button(app, 'Set up your eSIM').click();
    },
    says: 'Your eSIM has been set up',
    doubts: 'Your eSIM has been set up', // the app reports it once more
  },
  {
    what: 'an activation',
    customer: 'shay',
    request: 'POST service/activate',
    async act(app, sandbox) {
      // Again a change behind the app's back, which `comeBack` lets it notice before the button is
      // pressed.
      customerOf(sandbox, 'shay').account.account.isEmailVerified = true;
      await comeBack(app);
      await button(app, 'Activate your tarvel SIM').click();
    },
    says: 'Activation in progress',
    find: findAtHome('Ok', 'Activation in progress'),
  },
  {
    what: 'a change of the order',
    customer: 'kit',
    request: 'PATCH order',
    async act(app) {
      await button(app, 'I need to make a change to my order').click();
      await app.getByTestId('change-NewNumber').getByRole('button').last().click();
      await button(app, 'Confirm').click();
    },
    says: 'Your order change is confirmed',
    find: findAtHome('Done', 'Activate your tarvel service'),
  },
  {
    what: 'a correction for the previous provider',
    customer: 'mia',
    request: 'POST portin/resubmit',
    async act(app) {
      await button(app, 'Review this info').click();
      await app.getByTestId('port-number-input').fill('0412345678');
      await button(app, 'Next').click();
      await app.getByTestId('prepaid-button').click();
      await app.getByTestId('port-dob-dob-input').fill('01/02/1980');
      await button(app, 'Confirm').click();
    },
    says: 'An SMS was sent to 0412 345 678',
    async find(app) {
      await button(app, 'Confirm').click(); // refused, since the first try has worked
      await expect(app.getByText('An SMS was sent to 0412 345 678')).toBeVisible();
    },
  },
  {
    what: 'the end of a swap to an eSIM',
    customer: 'ada',
    request: 'DELETE order/esim',
    async act(app, sandbox) {
      const { order } = customerOf(sandbox, 'ada');
      // Puts the order into the middle of a swap instead of walking through one. The home then
      // offers to cancel it, once `comeBack` has made it look.
      Object.assign(order.sim!, {
        esimReplacementStatus: 'setup_with_removal',
        esimActivationCode: 'LPA:1$host$1',
        iccid: '1',
      });
      await comeBack(app);
      await button(app, 'Cancel swap to eSIM').click();
      await button(app, 'Ok, please cancel').click();
    },
    says: 'You’re looking good',
    find: findAtHome('Ok', 'You’re looking good'),
  },
];

/**
 * The keys are also the kinds of mishap that `goWrong` takes, and the texts end the titles of the
 * tests.
 */
const mishaps = {
  lost: 'counts although its answer gets lost',
  late: 'is not called refused when its answer comes too late',
};

for (const { what, customer, request, act, says, doubts = DOUBT, find } of cases)
  for (const mishap of ['lost', 'late'] as const)
    test(`${what} ${mishaps[mishap]}`, async ({ start, sandbox, page }) => {
      // Must come before the app is opened, so that its timers run by this clock, which `giveUp`
      // moves on by ten seconds. A lost answer needs no such wait.
      if (mishap === 'late') await page.clock.install();
      // With a valid code nobody would be asked for one, and the case about the security code
      // would never send its request.
      if (request !== 'POST service/otp') hasCode(customerOf(sandbox, customer));
      const app = await start({ signedInAs: customer });
      await expect(home(app)).toBeVisible();
      // The start may have sent the same request already, so only a higher count than this shows
      // that the one from `act` has come in.
      const before = asked(sandbox.world.log, request);
      // Once only: whatever the app or `find` sends afterwards gets its proper answer.
      sandbox.goWrong(request, mishap, { times: 1 });
      await act(app, sandbox);
      if (mishap === 'late') await giveUp(app, sandbox);
      // Pages lie over each other and may hold the same text, on which a plain locator would fail.
      // The last one is the newest.
      await expect(app.getByText(mishap === 'lost' ? says : doubts).last()).toBeVisible();
      // The app has already said what holds, so there is nothing left to find out.
      if (mishap === 'lost') return;
      // The app can give up before the back end has come to the request. Looking sooner would find
      // the old state.
      await expect.poll(() => asked(sandbox.world.log, request)).toBeGreaterThan(before);
      await find?.(app, sandbox);
    });

test('a PIN that is taken off too late for an answer goes from the settings all the same', async ({
  start,
  sandbox,
  page,
}) => {
  await page.clock.install();
  customerOf(sandbox, 'ada').preferences.PINCode = '2580';
  const app = await start({ signedInAs: 'ada' });
  await openSetting(app, 'Security settings');
  sandbox.goWrong('POST account/preferences', 'late', { times: 1 });
  await pinSwitch(app).click();
  await giveUp(app, sandbox);
  const doubt = app.getByText(DOUBT);
  await expect(doubt).toBeVisible();
  // Nothing is pressed from here on: the switch has to go off and the doubt has to leave by
  // themselves.
  await expect(pinSwitch(app)).not.toBeChecked();
  await expect(doubt).toBeHidden();
});

test('a page that comes in place of an answer has set no PIN', async ({ start, sandbox }) => {
  const app = await start({ signedInAs: 'ada' });
  await openTab(app, 'Settings');
  await follow(app, { tarvel_app_screen_name: 'SecurityPage' });
  await pinSwitch(app).click();
  // Here the request must not have counted, unlike one whose answer is lost.
  sandbox.goWrong('POST account/preferences', 'page');
  await enterPIN(app);
  await expect(app.getByText(DOUBT)).toBeVisible();
  await expect(app.getByText('Your PIN is set')).toBeHidden();
  // Looks into the sandbox itself, since a doubt on the screen doesn't tell whether a PIN was
  // stored.
  expect(customerOf(sandbox, 'ada').preferences.PINCode).toBeUndefined();
});

test('whoever can’t know whether the new password counts is told so', async ({ start, sandbox }) => {
  const app = await start({ kept: { hasLoggedIn: 'true' } });
  await button(app, 'Forgot your password?').click();
  await app.getByTestId('reset-password-email-input').fill('ada@demo.example');
  await button(app, 'Send email').click();
  await expect(app.getByText('Email sent')).toBeVisible();
  await follow(app, sandbox.world.outbox[0].link);
  // In the cases above, a lost answer still ends with the app saying what holds. Here it has to
  // admit that it can't tell.
  sandbox.goWrong('POST auth/reset-password', 'lost', { times: 1 });
  await app.getByTestId('buy-password-input').fill('Fresh12345');
  await button(app, 'Next').click();
  await expect(app.getByText('Your new password may be set')).toBeVisible();
});

test('whoever can’t know whether the number has moved is told so', async ({ start, sandbox }) => {
  const app = await start({ signedInAs: 'ada' });
  // An answer does come this time, but a 500 doesn't tell whether the switch was made, so a plain
  // failure would claim too much.
  sandbox.goWrong('PUT service/sim', 'refused', { status: 500 });
  await switchSIM(app);
  await expect(app.getByText(DOUBT)).toBeVisible();
});
