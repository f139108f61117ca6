/*
 * Activates a SIM bought in a shop: reads or types its number, goes through the answers to
 * unusable numbers, and checks which plans and prices follow. The credit on the SIM decides what
 * is offered, so the journeys look for it to tell whether a SIM is in effect. The last two make
 * sure that it has no effect once the customer has turned away from it.
 */
import { expect, test } from './journey';

/**
 * The first ten of the twenty digits; each journey adds the other ten.
 */
const number = '8961030000';

test('a SIM from a shop, with a wrong number first', async ({ app, sandbox }) => {
  await app.getByRole('button', { name: 'Activate your SIM' }).click();
  await app.getByText('I bought my SIM in store').click();
  await app.getByRole('button', { name: 'Get started' }).click();
  await app.getByRole('button', { name: 'Scan SIM number' }).click();
  await app.getByTestId('camera-barcode').fill('8961 0300 0012 3456 0000');
  await app.getByTestId('camera-barcode').press('Enter');

  const field = app.getByRole('textbox', { name: 'SIM Number' });
  const confirm = () => app.getByRole('button', { name: 'Confirm' }).click();
  await expect(app.getByText('Looking good!')).toBeVisible();
  // Each row has the last ten digits, the text that must appear, and the button that closes it. In
  // the first row the page repeats the digits themselves.
  for (const [digits, answer, close] of [
    ['0123450000', '0123450000', 'Try again'],
    ['0000010001', 'SIM card is still locked', 'Okay'],
    ['0000020001', 'Your SIM card was ordered online', 'Close'],
  ]) {
    await field.fill(number + digits);
    await confirm();
    await expect(app.getByText(answer)).toBeVisible();
    await app.getByRole('button', { name: close }).click();
    // The message has to be gone before the next round, or it would cover the field.
    await expect(app.getByText(answer)).toBeHidden();
  }
  // Confirms the number left over from the last row, so the error comes from the failing request
  // and not from a new entry.
  sandbox.goWrong('GET sim/query');
  await confirm();
  await expect(app.getByText('Something went wrong.')).toBeVisible();
  sandbox.goRight();
  await field.fill(`${number}0000000001`);
  await confirm();

  await expect(app.getByTestId('sim-credit')).toContainText('$40 credit for first month');
  await expect(app.getByTestId('plan-3-choose')).toBeHidden(); // cheaper than what is paid already
  // The credit of 40 covers this plan's first month entirely. The upgrade below costs 24.90, which
  // is what goes beyond the credit.
  await expect(app.getByTestId('plan-1')).toContainText('Pay $0 for your first month, $40/mth thereafter.');
  await app.getByRole('button', { name: 'Upgrade' }).click();
  await expect(app.getByTestId('buy-plan-summary-footer')).toContainText('$24.90');
  await expect(app.getByText('Send me a tarvel SIM card')).toBeHidden();
});

test('a SIM that is accepted after its customer has gone back changes nothing', async ({ app, sandbox }) => {
  await app.getByRole('button', { name: 'Activate your SIM' }).click();
  await app.getByText('I bought my SIM in store').click();
  await app.getByRole('button', { name: 'Get started' }).click();
  const byHand = app.getByRole('button', { name: 'Enter code manually' });
  await byHand.click();
  await app.getByRole('textbox', { name: 'SIM Number' }).fill(`${number}0000000001`);
  // The delay makes sure that Back is pressed before the SIM is accepted.
  sandbox.world.switches.delay = 800;
  // Listening begins before Confirm, so that the reply can't slip by.
  const reply = app.waitForResponse(/sim\/query/);
  await app.getByRole('button', { name: 'Confirm' }).click();
  await app.getByRole('button', { name: 'Back' }).click();
  // Only when the reply has arrived in full does the check below mean anything: the late
  // acceptance has had its chance to move the customer on.
  await (await reply).finished();
  await byHand.click();
  await expect(app.getByRole('textbox', { name: 'SIM Number' })).toBeFocused();
  await expect(app.getByTestId('sim-credit')).toBeHidden();
});

test('somebody who thinks better of it gets an ordinary order', async ({ start }) => {
  const link = { simNumber: `${number}0000000001` };
  const app = await start({
    link: { tarvel_app_screen_name: 'RetailChoosePlanPage', tarvel_app_custom_data: JSON.stringify(link) },
  });
  await expect(app.getByTestId('sim-credit')).toBeVisible();
  await app.getByRole('button', { name: 'Back' }).click();
  await app.getByRole('button', { name: 'Get a tarvel SIM' }).click();
  await app.getByRole('button', { name: 'Get started' }).click();
  await expect(app.getByText('Choose your plan')).toBeVisible();
  // This plan was hidden while the SIM's credit applied. Its return shows that the order no longer
  // depends on the SIM.
  await expect(app.getByTestId('plan-3-choose')).toBeVisible();
});
