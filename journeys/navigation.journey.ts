/*
 * Follows pages as they pile up, and checks what lies on top after links, the back button, closing
 * and failed drawing. Clicks with `trial: true` press nothing: Playwright only waits until the
 * element could be pressed, which fails while something covers it, so they show that a page is on
 * top. The last journey spoils an answer on its way to the app and mends it later, so the order of
 * its steps matters.
 */
import { awayForADay, button, customerOf, expect, follow, home, openSetting, openTab, test } from './journey';

test('pages open by name, over each other and back; one with secrets waits for a security code', async ({ start }) => {
  const app = await start({ signedInAs: 'ada' });
  const tab = home(app).getByRole('tab', { name: 'Home' });
  const changePassword = app.getByText('Change password');
  const code = app.getByLabel('Enter security code');
  await tab.click({ trial: true });

  await follow(app, { tarvel_app_screen_name: 'SecurityPage' });
  await changePassword.click({ trial: true });
  await follow(app, { tarvel_app_screen_name: 'ResetPasswordNewPasswordPage', tarvel_app_custom_data: 'token' });
  await expect(app.getByText('Create New Password')).toBeVisible();
  await app.goBack(); // the browser's button plays the phone's

  // A real click waits until nothing covers the row, so this also shows that the page above has
  // gone.
  await changePassword.click();
  await expect(code).toBeVisible();
  await app.goBack();
  await expect(code).toBeHidden();
  await changePassword.click();
  await expect(code).toHaveValue(/^\d{6}$/); // test builds fill it in
  await app.getByRole('button', { name: 'Continue' }).click();
  // Asks about the screen, not the document, as a page beneath another may well stay in the
  // document.
  await expect(changePassword).not.toBeInViewport();

  // The security page is already open beneath. One step back from here must reach the home, so the
  // link may not leave the password page or a second security page in between.
  await follow(app, { tarvel_app_screen_name: 'SecurityPage' });
  await changePassword.click({ trial: true });
  await app.goBack();
  await tab.click({ trial: true });
});

test('the back button closes the support chat, not the page beneath', async ({ app }) => {
  await app.getByRole('button', { name: 'Get a tarvel SIM' }).click();
  await app.getByRole('button', { name: 'Get started' }).click();
  await app.getByRole('button', { name: 'Need help?' }).click();
  await expect(app.getByText('Support chat')).toBeVisible();
  await app.goBack();
  await expect(app.getByText('Support chat')).toBeHidden();
  await app.getByText('Choose your plan').click({ trial: true });
});

test('the back button closes the help, which leads on to the support chat', async ({ start }) => {
  const app = await start({ signedInAs: 'ada' });
  await openTab(app, 'Settings');
  const help = app.getByText('Help & Support');
  await help.click();
  await expect(app.getByText('tarvel FAQs')).toBeVisible();
  await app.goBack();
  await expect(app.getByText('tarvel FAQs')).toBeHidden();
  await help.click();
  await button(app, 'Close').last().dblclick(); // the second tap is not meant for the tab beneath
  // Within reach only if the double tap has left the settings open.
  await help.click();
  await app.getByText('Chat to us').click();
  await expect(app.getByText('Support chat')).toBeVisible();
});

test('pages that can’t be drawn take only themselves away, until a new start finds better texts', async ({
  start,
  page,
  sandbox,
}) => {
  // Needed much later, when the app asks for the PIN after a day away.
  customerOf(sandbox, 'ada').preferences.PINCode = '2580';
  await page.route('**/products?*', async (route) => {
    const response = await route.fetch();
    // Puts an object where a text belongs. The answer is still valid JSON, so it loads as usual
    // and the trouble starts only when a page draws it.
    await route.fulfill({ response, body: (await response.text()).replaceAll('"International Roaming"', '{}') });
  });
  const app = await start({ signedInAs: 'ada' });
  const failure = app.getByText('Oh dear...').filter({ visible: true });
  await expect(failure).toBeVisible();
  const reports = sandbox.world.reports as { service: string; call: string }[];
  const told = () => reports.filter(({ call }) => ['exception', 'error'].includes(call)).map(({ service }) => service);
  // Reports may arrive after the page has shown its failure, hence the polling. Further ones do no
  // harm, as only these two services must be among them.
  await expect.poll(told).toEqual(expect.arrayContaining(['error reporter', 'crash reports']));

  await openSetting(app, 'International Roaming');
  await expect(failure).toBeVisible();
  // The failed page is left once by its own button and once by the phone's, and the settings
  // beneath have to work after both.
  await button(app, 'Ok').click();
  await button(app, 'International Roaming').click();
  await expect(failure).toBeVisible();
  await app.goBack();
  await openTab(app, 'Service');
  // A page that doesn't draw the spoiled text has to work as before.
  await app.getByText('Plan info').click({ trial: true });

  await awayForADay(app);
  await app.getByTestId('pin-code').locator('input').fill('2580');
  // The texts are still spoiled, so coming back alone doesn't help.
  await expect(failure).toBeVisible();
  // Has to come before "Try again", which would otherwise fetch the spoiled texts once more.
  await page.unroute('**/products?*');
  await button(app, 'Try again').click();
  await expect(app.getByText('Grow your tarvel wallet')).toBeVisible();
});
