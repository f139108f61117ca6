/*
 * Checks what somebody without a mouse or touch relies on: where the focus lands when a press
 * can't go on, when something opens over a page and when it closes, and how single keys choose,
 * tick and edit. Journeys that take `app` begin as somebody new; the others sign ada in through
 * `start`. Whatever a journey changes on the customer comes before `start`, so that the app finds
 * it with its first requests.
 */
import { button, customerOf, expect, hasCode, openTab, test } from './journey';

test('buttons that can’t go on lead to the first field that is missing something', async ({ app }) => {
  await app.getByRole('button', { name: 'Log in' }).click();
  const email = app.getByLabel('Email address', { exact: true });
  // Playwright waits for a button to be enabled before it clicks, so this also needs the button to
  // stay enabled while the form is empty.
  await app.getByTestId('login-button').click();
  await expect(email).toBeFocused();
  await email.fill('ada@demo.example');
  await app.getByTestId('login-button').click();
  await expect(app.getByLabel('Password', { exact: true })).toBeFocused();
});

test('Escape closes a modal page from its field too, and only what lies on top', async ({ start, sandbox }) => {
  // Fifteen minutes from now (900,000 ms), the same as `hasCode` sets, so that no security code
  // comes between the profile and its field.
  customerOf(sandbox, 'ada').otpExpiry = new Date(Date.now() + 900_000).toISOString();
  const app = await start({ signedInAs: 'ada' });
  await openTab(app, 'Settings');
  await app.getByRole('button', { name: 'Profile', exact: true }).click();
  await app.getByTestId('profile-email').click();
  const field = app.getByLabel('Email address', { exact: true });
  await expect(field).toBeFocused();
  // A bare modal dialog stands for whatever may lie on top. The browser itself closes it on
  // Escape, and the app's page must not take that same key for its own.
  await app.evaluate(() => document.body.appendChild(document.createElement('dialog')).showModal());
  await app.keyboard.press('Escape');
  await expect(app.locator('dialog')).toBeHidden();
  await expect(field).toBeVisible();
  // Pressed on the field, which `press` focuses first, so this holds wherever the closed dialog
  // has left the focus.
  await field.press('Escape');
  await expect(field).toBeHidden();
});

test('the help takes the focus, and gives it back when Escape closes it', async ({ start }) => {
  const app = await start({ signedInAs: 'ada' });
  // `press` focuses the button before it sends the key, so there is a focus to give back later.
  await button(app, 'Help').press('Enter');
  await expect(app.getByRole('dialog')).toBeFocused();
  await app.keyboard.press('Escape');
  await expect(app.getByRole('dialog')).toBeHidden();
  await expect(button(app, 'Help')).toBeFocused();
});

test('the focus passes over what the welcome page has hidden', async ({ app }) => {
  await app.getByRole('button', { name: 'Get a tarvel SIM' }).press('Enter');
  // The Tab below goes to whatever page is there at that moment and waits for nothing, so the new
  // page must have come first.
  await expect(app.getByText('How to switch to tarvel')).toBeVisible();
  await app.keyboard.press('Tab');
  await expect(app.getByRole('button', { name: 'Get started' })).toBeFocused();
});

test('the space key chooses and ticks', async ({ app }) => {
  await app.getByRole('button', { name: 'Get a tarvel SIM' }).click();
  await app.getByRole('button', { name: 'Get started' }).click();
  await app.getByRole('button', { name: 'Choose', exact: true }).first().click();
  const byPost = app.getByRole('radio', { name: 'Send me a tarvel SIM card' });
  // Nothing is clicked here: `press` only focuses the radio and sends the key, so the tick can
  // come from the space alone.
  await byPost.press(' ');
  await expect(byPost).toBeChecked();
});

test('a number is corrected where the cursor stands, also when the field was full', async ({ app }) => {
  await app.getByRole('button', { name: 'Activate your SIM' }).click();
  await app.getByText('I bought my SIM in store').click();
  await app.getByRole('button', { name: 'Get started' }).click();
  await app.getByRole('button', { name: 'Enter code manually' }).click();
  const field = app.getByRole('textbox', { name: 'SIM Number' });
  await field.press('End'); // behind the digits that are there already
  // The typed number starts from its first digit again, yet the digits that were there must not
  // end up in it twice.
  await field.pressSequentially('89610300000000001234');
  await expect(field).toHaveValue('89610300000000001234');
  // The cursor goes behind 89. With 20 digits the field is full, so the first 7 must change
  // nothing; Backspace then takes the 9 and the second 7 takes its place: 8961… becomes 8761…. If
  // the cursor jumped to the end, the last 4 would go instead.
  for (const key of ['Home', 'ArrowRight', 'ArrowRight', '7', 'Backspace', '7']) await field.press(key);
  await expect(field).toHaveValue('87610300000000001234');
  // Busy phones hand several keys over at once.
  for (const typed of ['8961030000', '896103000089610300', '8961030000896103000012']) await field.fill(typed);
  // The last of these is 8961030000 with 896103000012 behind it, a number begun anew after its own
  // first digits. The ten in front go and the twelve stay, although all 22 together are more than
  // fit.
  await expect(field).toHaveValue('896103000012');
});

test('a page that closes gives the focus back to the row that opened it', async ({ start, sandbox }) => {
  hasCode(customerOf(sandbox, 'ada'));
  const app = await start({ signedInAs: 'ada' });
  await openTab(app, 'Settings');
  // Locators look anew at each use, so `email` can be made before its page is open.
  const [profile, email] = [button(app, 'Profile'), app.getByTestId('profile-email')];
  await app.keyboard.press('Tab'); // a mouse has no use for the focus
  await profile.press('Enter');
  await email.press('Enter');
  // Each page hands the focus to its own opener: Escape here to the email row, Back below to the
  // Profile button.
  await app.getByLabel('Email address', { exact: true }).press('Escape');
  await expect(email).toBeFocused();
  await button(app, 'Back').press('Enter');
  await expect(profile).toBeFocused();
});
