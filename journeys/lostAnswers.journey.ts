import type { Page } from '@playwright/test';
import { sendVerification } from '../sandbox/world/messages';
import { button, customerOf, expect, follow, home, openDevMenu, openTab, type Sandbox, test } from './journey';

type Case = {
  what: string;
  customer: string;
  request: string;
  /** Up to the press that sends the request. */
  act(app: Page, sandbox: Sandbox): Promise<unknown>;
  /** What the app says then, which is what holds. */
  says: string | RegExp;
};

async function enterPIN(app: Page) {
  const field = app.getByLabel('PIN', { exact: true });
  await field.fill('2580');
  await expect(app.getByText('Confirm your PIN')).toBeVisible();
  await field.fill('2580');
}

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
      await expect(app.getByLabel('Enter security code')).toHaveValue(/^\d{6}$/);
      await button(app, 'Continue').click();
    },
    says: 'Something went wrong', // the page behind the code, whose link is none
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
  },
  {
    what: 'the link for a new address',
    customer: 'ada',
    request: 'PUT account/email/otp',
    async act(app, { world }) {
      const ada = world.findByEmail('ada@demo.example')!;
      ada.account.account.newUnverifiedEmail = 'ada@new.example';
      const token = world.issue('email', ada, { data: 'ada@new.example' });
      await follow(app, { tarvel_app_screen_name: 'UseEmailVerifiedPage', tarvel_app_custom_data: token });
      await expect(app.getByLabel('Enter security code')).toHaveValue(/^\d{6}$/);
      await button(app, 'Continue').click();
    },
    says: 'Email address verified',
  },
  {
    what: 'a corrected address',
    customer: 'nina',
    request: 'PUT account/email',
    async act(app) {
      await openDevMenu(app);
      await app.getByText('VerifyEmailStack').click();
      await button(app, 'Update email address').click();
      await app.getByLabel('Email address', { exact: true }).fill('nina@new.example');
      await button(app, 'Send verification email').click();
    },
    says: 'Check your email',
  },
  {
    what: 'a new PIN',
    customer: 'ada',
    request: 'POST account/preferences',
    async act(app) {
      await follow(app, { tarvel_app_screen_name: 'SecurityPage' });
      await app.getByRole('switch', { name: '4-digit PIN code' }).click();
      await enterPIN(app);
    },
    says: 'Your PIN is set',
  },
];

for (const { what, customer, request, act, says } of cases) {
  test(`${what} counts although its answer gets lost`, async ({ start, sandbox }) => {
    const app = await start({ signedInAs: customer });
    await expect(home(app)).toBeVisible();
    sandbox.goWrong(request, 'lost', { times: 1 });
    await act(app, sandbox);
    await expect(app.getByText(says).last()).toBeVisible();
  });
}

test('a page that comes in place of an answer has set no PIN', async ({ start, sandbox }) => {
  const app = await start({ signedInAs: 'ada' });
  await openTab(app, 'Settings');
  await follow(app, { tarvel_app_screen_name: 'SecurityPage' });
  await app.getByRole('switch', { name: '4-digit PIN code' }).click();
  sandbox.goWrong('POST account/preferences', 'page');
  await enterPIN(app);
  await expect(app.getByText('Something went wrong')).toBeVisible();
  await expect(app.getByText('Your PIN is set')).toBeHidden();
  expect(customerOf(sandbox, 'ada').preferences.PINCode).toBeUndefined();
});

test('whoever can’t know whether the new password counts is told so', async ({ start, sandbox }) => {
  const app = await start({ kept: { hasLoggedIn: 'true' } });
  await button(app, 'Forgot your password?').click();
  await app.getByTestId('reset-password-email-input').fill('ada@demo.example');
  await button(app, 'Send email').click();
  await expect(app.getByText('Email sent')).toBeVisible();
  await follow(app, sandbox.world.outbox[0].link);
  sandbox.goWrong('POST auth/reset-password', 'lost', { times: 1 });
  await app.getByTestId('buy-password-input').fill('Fresh12345');
  await button(app, 'Next').click();
  await expect(app.getByText('Your new password may be set')).toBeVisible();
});

test('whoever can’t know whether the number has moved is told so', async ({ start, sandbox }) => {
  const app = await start({ signedInAs: 'ada' });
  sandbox.goWrong('PUT service/sim', 'refused', { status: 500 });
  await switchSIM(app);
  await expect(app.getByText('We don’t know yet if that went through')).toBeVisible();
});
