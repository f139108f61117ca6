/*
 * Opens pages by link while the app is in different states: just starting, running, signed out,
 * locked, or in need of a security code. `start` puts the link into the address that the app is
 * opened with, while `follow` posts it to the page that already runs. Both name the page in
 * `tarvel_app_screen_name`, and the journeys then check that it shows once nothing stands in its
 * way.
 */
import type { Page } from '@playwright/test';
import {
  asked,
  button,
  customerOf,
  expect,
  follow,
  hasCode,
  home,
  logIn,
  openSetting,
  pressBack,
  test,
  turnClock,
} from './journey';

const security = { tarvel_app_screen_name: 'SecurityPage' };

test('a link that starts the app opens its page over the home page', async ({ start }) => {
  const app = await start({ signedInAs: 'ada', link: security });
  await expect(app.getByText('Security', { exact: true })).toBeVisible();
  await app.goBack();
  await expect(home(app)).toBeVisible();
});

test('a link in the running app opens its page, also from the help, and loads all once', async ({ start, sandbox }) => {
  const app = await start({ signedInAs: 'ada' });
  await button(app, 'Help').click();
  await expect(app.getByRole('dialog')).toBeVisible();
  // What the start has asked for must not count. The list is replaced, so the count below reads
  // `world.log` afresh.
  sandbox.world.log = [];
  await follow(app, { tarvel_app_screen_name: 'TabImpact' });
  await expect(app.getByRole('tab', { name: 'Impact', selected: true })).toBeVisible();
  expect(asked(sandbox.world.log, 'GET service')).toBe(1);
  await button(app, 'Help').click();
  await follow(app, security);
  await expect(app.getByText('Security', { exact: true })).toBeVisible();
  await expect(app.getByRole('dialog')).toBeHidden();
});

test('a link waits for the sign-in', async ({ start }) => {
  // No tokens are kept, only that somebody has logged in before, so the app opens at the login
  // that `logIn` fills in.
  const app = await start({ kept: { hasLoggedIn: 'true' }, link: { tarvel_app_screen_name: 'TabImpact' } });
  await logIn(app, 'ada@demo.example');
  await expect(app.getByRole('tab', { name: 'Impact', selected: true })).toBeVisible();
});

// Makes three tests: the PIN, the face with a PIN and the face without one. `unlock` gathers the
// two functions in which they differ.
for (const { how, preferences, ...unlock } of [
  {
    how: 'the PIN, whose keyboard stays open',
    preferences: { PINCode: '2580' },
    isAsked: (app: Page) => expect(app.getByLabel('PIN', { exact: true })).toBeFocused(),
    // Types into whatever has the focus, without focusing the field as `fill` would. So it fails
    // when the link has taken the focus away.
    prove: (app: Page) => app.keyboard.type('2580'),
  },
  ...[{ PINCode: '2580', bioAuthEnabled: true }, { bioAuthEnabled: true }].map((preferences) => ({
    how: `the face, ${preferences.PINCode ? 'with' : 'without'} a PIN`,
    preferences,
    isAsked: (app: Page) => expect(app.getByText('Look at the phone')).toBeVisible(),
    prove: (app: Page) => app.getByText('Look at the phone').click(),
  })),
]) {
  test(`a link that meets the lock leads on after ${how}`, async ({ start, sandbox }) => {
    Object.assign(customerOf(sandbox, 'ada').preferences, preferences);
    const app = await start({ signedInAs: 'ada', kept: { isLocked: 'true' } });
    await unlock.isAsked(app);
    const questions = () => sandbox.world.log.filter(({ request }) => request === 'GET account/preferences').length;
    const before = questions();
    await follow(app, { tarvel_app_screen_name: 'TabImpact' });
    // A further request for the preferences shows that the link has got to the app while it was
    // still locked. Unlocking sooner would test an ordinary link.
    await expect.poll(questions).toBeGreaterThan(before);
    // The log tells only that the request has come in. The app needs a moment more to deal with
    // the answer.
    await app.waitForTimeout(500);
    await unlock.prove(app);
    await expect(app.getByRole('tab', { name: 'Impact', selected: true })).toBeVisible();
  });
}

test('the security code that a link asks for can be closed, also over a page whose own has run out', async ({
  start,
  sandbox,
}) => {
  const ada = hasCode(customerOf(sandbox, 'ada'));
  const app = await start({ signedInAs: 'ada' });
  await openSetting(app, 'Profile');
  await expect(app.getByText('Account number')).toBeVisible();
  // The code must run out on both sides: the sandbox forgets it here, and 20 minutes on the app's
  // clock pass the 15 that `hasCode` gave.
  ada.otpExpiry = null;
  await turnClock(app, 20);
  await follow(app, { tarvel_app_screen_name: 'ChangePaymentMethodStack' });
  const code = app.getByLabel('Enter security code');
  await expect(code).toBeVisible();
  await pressBack(app);
  await expect(code).toBeHidden();
  // This row belongs to the settings, so the profile page has gone along with the code.
  await expect(button(app, 'Profile')).toBeInViewport();
});
