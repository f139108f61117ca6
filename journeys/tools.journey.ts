/*
 * Browser tests that drive the app and the sandbox's own page by visible text and roles. Where an
 * outcome must reach the customer's record, the test first waits for the page to change and then
 * reads the record straight from the sandbox.
 */
import { button, customerOf, expect, follow, home, openDevMenu, test } from './journey';

test('a tester activates a service from the developer menu', async ({ start, sandbox }) => {
  const app = await start({ signedInAs: 'aki' });
  await openDevMenu(app);
  await expect(app.getByText(/^Last hydration @/)).toBeVisible();
  await app.getByRole('button', { name: 'Trigger success' }).click();
  // This wait retries until the menu's line is gone. The check of the record below looks only
  // once, so without the wait it could run before the click has taken effect.
  await expect(app.getByText(/^Last hydration @/)).toBeHidden();
  expect(customerOf(sandbox, 'aki').service!.status).toBe('ACTIVE');
});

test('the gallery shows all controls', async ({ page, sandbox }) => {
  await page.goto(`${sandbox.url}/app/?gallery`);
  await expect(page.getByRole('heading', { name: 'The house style' })).toBeVisible();
});

test('the sandbox’s page answers the SMS about a switch', async ({ page, sandbox }) => {
  await page.goto(`${sandbox.url}/sandbox/`);
  const { msisdn } = customerOf(sandbox, 'sid').service!;
  const sms = page.getByRole('row', { name: `SMS to ${msisdn}` });
  await sms.getByRole('button', { name: '7305' }).click();
  // The answer buttons vanish once the SMS is answered, which again holds back the single look at
  // the record.
  await expect(sms.getByRole('button')).toHaveCount(0);
  expect(customerOf(sandbox, 'sid').service!.portin!.prePortSuccessTstamp).toBeTruthy();
});

test('whoever finds no answer about eSIMs gets help', async ({ start, sandbox }) => {
  // Set before the start, so that it holds whenever the app asks.
  sandbox.world.choices['esim support'] = 'failure';
  const app = await start({ signedInAs: 'ada' });
  await expect(home(app)).toBeVisible();
  await follow(app, { tarvel_app_screen_name: 'ConfirmReplacementSIMPage', journey_type: 'physical_esim' });
  await button(app, 'Confirm').click();
  await button(app, 'Find out more about compatibility').click();
  await app.getByRole('button', { name: 'Chat to us' }).click();
  await expect(app.getByText('tarvel FAQs')).toBeVisible();
  await expect(app.getByText('Setting up your eSIM')).toBeHidden();
});
