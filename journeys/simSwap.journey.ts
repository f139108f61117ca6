/*
 * Takes customers through changing a SIM: a lost card, a move to an eSIM and on to a new phone,
 * and changes to an order that isn't active yet. The swaps begin with `askForSIM`, which ends on
 * the page that the e-mailed link opens; `finishSwap` and `installESIM` then do what is left on
 * the home's checklist. Tests keep a reference to the customer's record and compare it with what
 * the app shows. Some also change that record behind the app's back, to see how a page with
 * outdated knowledge behaves.
 */
import type { Page } from '@playwright/test';
import { customerOf, expect, follow, openTab, type Sandbox, tap, test } from './journey';

/**
 * Looks inside the checklist only, because the same words can stand elsewhere: "Set up your eSIM"
 * is a row here and also a button.
 */
const row = (app: Page, name: string) => app.getByTestId('swap-checklist').getByText(name, { exact: true });

/** Asks for another SIM, and opens the link of the e-mail that comes. */
async function askForSIM(app: Page, { world }: Sandbox, reason: string) {
  await openTab(app, 'Settings');
  await tap(app, 'Replace or swap your SIM');
  await app.getByText(reason, { exact: true }).last().click();
  await tap(app, 'Confirm');
  // The outbox is read only after this text shows. Earlier, its first entry could be missing, or
  // be the e-mail of a previous call in the same test.
  await expect(app.getByText('Check your email')).toBeVisible();
  await follow(app, world.outbox[0].link);
}

test('a lost SIM is replaced by post', async ({ start, sandbox }) => {
  // Fetched once and read again after the app has made its calls, so this has to stay the very
  // object that the sandbox changes.
  const ada = customerOf(sandbox, 'ada');
  const app = await start({ signedInAs: 'ada' });
  await askForSIM(app, sandbox, 'I need a replacement physical SIM');
  await expect(app.getByText('Replace your physical SIM?').last()).toBeVisible();
  await tap(app, 'Yes, order SIM');
  await expect(app.getByText('Your SIM is on its way!')).toBeVisible();
  await tap(app, 'Ok');

  await openTab(app, 'Settings');
  await tap(app, 'Activate replacement SIM');
  // Kept as text: as a JavaScript number, twenty digits would lose the exact last ones.
  const card = '89610300000000005678';
  await app.getByTestId('camera-barcode').last().fill(card);
  await app.getByTestId('camera-barcode').last().press('Enter');
  await tap(app, 'Activate SIM');
  await expect(app.getByText('Ready to switch SIMs?')).toBeVisible();
  await tap(app, 'Confirm');
  await expect(app.getByText('New SIM is ready!')).toBeVisible();
  // The service and the order have to name the same card. Checking one alone would miss a switch
  // that was only half done.
  expect(ada.service!.sim).toBe(card);
  expect(ada.order.sim!.iccid).toBe(card);
});

async function installESIM(app: Page) {
  // The row opens the step, the button of the same name does it, and the last tap returns to the
  // home. Whether the checklist then goes is left to the caller to check, as a test may make the
  // end of the swap fail.
  await row(app, 'Set up your eSIM').click();
  await tap(app, 'Set up your eSIM');
  await tap(app, 'Go to your account');
}

/** Does the steps of the swap's home that are left. */
async function finishSwap(app: Page) {
  // Needs an eSIM that is set up in the order and a checklist on which the activation is still
  // open. Where a physical SIM is replaced, its removal has to be ticked off before.
  await row(app, 'Activate your tarvel service').click();
  await tap(app, 'Confirm');
  await expect(app.getByText('Your new eSIM is now activated')).toBeVisible();
  await tap(app, 'Ok');
  // Once the number has moved there is nothing left to cancel, so the offer has to go before the
  // eSIM is installed.
  await expect(app.getByText('Cancel swap to eSIM')).toBeHidden();
  await installESIM(app);
  await expect(app.getByTestId('swap-checklist')).toBeHidden();
}

test('a number moves to an eSIM, and later to that of a new phone', async ({ start, sandbox }) => {
  const ada = customerOf(sandbox, 'ada');
  const app = await start({ signedInAs: 'ada' });
  await askForSIM(app, sandbox, 'Swap my physical SIM for an eSIM');
  await tap(app, 'Set up your eSIM');
  await row(app, 'Remove your physical tarvel SIM').click();
  await tap(app, 'That’s done');
  // The first activation fails, and the row has to stay on the list: `finishSwap` taps the same
  // one again after the choice is back to "success".
  sandbox.world.choices.wifi = 'failure'; // this phone couldn't take the eSIM yet
  await row(app, 'Activate your tarvel service').click();
  await tap(app, 'Got it');
  sandbox.world.choices.wifi = 'success';
  await finishSwap(app);
  // A string, so it keeps its value when the order gets another eSIM. The checks after the
  // cancelled and the finished replacement both compare with it.
  const first = ada.order.sim!.iccid;
  expect(ada.service).toMatchObject({ sim: first, simType: 'ESIM', esimSetup: true });

  await askForSIM(app, sandbox, 'I need a new eSIM for my new device');
  await tap(app, 'Set up your eSIM');
  await app.getByText('Cancel my replacement eSIM').click();
  await tap(app, 'Ok, please cancel');
  await expect(app.getByTestId('swap-checklist')).toBeHidden();
  // Cancelling has to leave the number where it was and also put the earlier eSIM back into the
  // order.
  expect(ada.service!.sim).toBe(first);
  expect(ada.order.sim!.iccid).toBe(first);

  await askForSIM(app, sandbox, 'I’ve lost my phone');
  await tap(app, 'Set up your eSIM');
  await finishSwap(app);
  expect(ada.order.sim!.iccid).not.toBe(first);
  expect(ada.service).toMatchObject({ sim: ada.order.sim!.iccid, simType: 'ESIM', esimSetup: true });
});

test('nothing takes away the eSIM that the number has moved to', async ({ start, sandbox }) => {
  const ada = customerOf(sandbox, 'ada');
  const app = await start({ signedInAs: 'ada' });
  await askForSIM(app, sandbox, 'Swap my physical SIM for an eSIM');
  await tap(app, 'Set up your eSIM');
  await app.getByText('Cancel swap to eSIM').click();
  // The order names the new eSIM already, though the number hasn't moved to it yet.
  const { iccid } = ada.order.sim!;
  // Done between opening the question and answering it, so the app asks to cancel a swap that has
  // gone through. The answer mustn't remove this eSIM.
  Object.assign(ada.service!, { sim: iccid, simType: 'ESIM', esimSetup: false }); // a switch that came through late
  await tap(app, 'Ok, please cancel');
  await expect(row(app, 'tarvel service activated')).toBeVisible();
  await expect(app.getByText('Cancel swap to eSIM')).toBeHidden();

  await follow(app, sandbox.world.outbox[0].link);
  const followed = () => sandbox.world.log.filter(({ request }) => request.endsWith('/token/status')).length;
  // One request from the link in `askForSIM` and one from following it again make 2. Only then is
  // it worth checking that the page of the link has gone.
  await expect.poll(followed).toBe(2);
  await expect(app.getByText('Making the change')).toBeHidden();
  await expect(row(app, 'Set up your eSIM')).toBeVisible();
  // The link was followed for a second time, yet it mustn't order another eSIM: the number on
  // record is the one from before.
  expect(ada.order.sim).toMatchObject({ iccid, esimReplacementStatus: 'setup_with_removal' });

  await openTab(app, 'Settings');
  await tap(app, 'Replace or swap your SIM');
  await expect(app.getByText('I need a replacement eSIM')).toBeVisible();
  // The number is on an eSIM by now, so a replacement eSIM is offered. The way to a physical SIM
  // stays closed while the swap is unfinished.
  await expect(app.getByText('Swap my eSIM for a physical SIM')).toBeHidden();
  await tap(app, 'Close');
  await openTab(app, 'Home');

  // Only the first request to end the swap fails. The home's second one gets through, and the
  // checklist can go.
  sandbox.goWrong('DELETE order/esim', 'refused', { times: 1 });
  await installESIM(app);
  await expect(app.getByTestId('swap-checklist')).toBeHidden(); // the home asks once more for the end of the swap
});

test('a phone that was left open doesn’t begin a swap anew that another has finished', async ({ start, sandbox }) => {
  const ada = customerOf(sandbox, 'ada');
  const app = await start({ signedInAs: 'ada' });
  await askForSIM(app, sandbox, 'Swap my physical SIM for an eSIM');
  await tap(app, 'Set up your eSIM');
  await row(app, 'Remove your physical tarvel SIM').click();
  const finished = { ...ada.order.sim!, esimReplacementStatus: undefined, esimStatus: 'success' };
  // The record gets a copy. If it shared the object with `finished`, a change made by the back end
  // would alter both, and the comparison at the end could never fail.
  ada.order.sim = { ...finished };
  Object.assign(ada.service!, { sim: finished.iccid, simType: 'ESIM', esimSetup: true });
  // The page still shows the step as open. Its tap comes after the swap was finished elsewhere and
  // mustn't change the order.
  await tap(app, 'That’s done');
  await expect(app.getByTestId('swap-checklist')).toBeHidden();
  // `toEqual` treats a field that is undefined like one that is absent, so it doesn't matter which
  // of the two the record has for `esimReplacementStatus`.
  expect(ada.order.sim).toEqual(finished);
});

test('whoever looks up another address can go back, or follow the link once more', async ({ start, sandbox }) => {
  const app = await start({ signedInAs: 'nina' });
  await app.getByText('I need to make a change to my order').last().click();
  await app.getByTestId('change-SwitchToPlastic').getByRole('button').last().click();
  await tap(app, 'Confirm');
  await expect(app.getByText('Check your email')).toBeVisible();
  const link = sandbox.world.outbox[0].link;
  const lookUp = app.getByTestId('address-lookup-input');
  // The second round follows the link while the address search is still open, and has to land on
  // the page before it.
  for (const _ of ['first', 'once more']) {
    await follow(app, link);
    await expect(lookUp).toBeHidden();
    await app.getByTestId('delivery-elsewhere').getByRole('button').last().click();
    await expect(lookUp).toBeVisible();
  }
  // One step back closes the search and the next leaves the delivery page. Had the second visit
  // been stacked on the first, the next step would lead to the old search and not to the e-mail
  // page.
  await app.goBack();
  await expect(lookUp).toBeHidden();
  await expect(app.getByText('Delivery address', { exact: true })).toBeVisible();
  await app.goBack();
  await expect(app.getByText('Check your email')).toBeVisible();
});

test('an order is changed before its activation', async ({ start, sandbox, page }) => {
  const nina = customerOf(sandbox, 'nina');
  // Has to come before `start`, so that the app's timers run on this clock and can be moved
  // forward below.
  await page.clock.install();
  const app = await start({ signedInAs: 'nina' });
  await app.getByText('I need to make a change to my order').last().click();
  await app.getByTestId('change-KeepNumber').getByRole('button').last().click();
  await app.getByTestId('change-number-input').last().fill('0491 570 888');
  await tap(app, 'Confirm');
  await expect(app.getByText('Your order change is confirmed')).toBeVisible();
  await tap(app, 'Go to your account');
  // Typed as "0491 570 888" and stored without the spaces.
  expect(nina.order.portin).toMatchObject({ msisdn: '0491570888' });

  await app.getByText('I need to make a change to my order').last().click();
  await app.getByTestId('change-NewNumber').getByRole('button').last().click();
  await tap(app, 'Confirm');
  await tap(app, 'Go to your account');
  // Holds for null as well as for undefined: what counts is that no number is left to bring over.
  expect(nina.order.portin).toBeFalsy();

  await app.getByText('I need to make a change to my order').last().click();
  await app.getByTestId('change-SwitchToPlastic').getByRole('button').last().click();
  await tap(app, 'Confirm');
  await expect(app.getByText('Check your email')).toBeVisible();
  await follow(app, sandbox.world.outbox[0].link);
  await app.getByTestId('delivery-elsewhere').getByRole('button').last().click();
  await app.getByTestId('address-lookup-input').fill('18 wattle');
  await tap(app, /^18 Wattle Street/);
  await tap(app, 'Confirm');
  await expect(app.getByText('Confirm delivery')).toBeVisible();
  // Marks the end of the log. With 40 entries so far, `slice(40)` shows only the 41st and later
  // ones, so an earlier read of the same kind can't satisfy the check.
  const read = sandbox.world.log.length;
  await page.clock.fastForward('01:00'); // the home beneath reloads, and knows the old address
  await expect.poll(() => sandbox.world.log.slice(read).map(({ request }) => request)).toContain('GET portin/config');
  // The reload underneath mustn't put the old address back in place of the one just chosen.
  await expect(app.getByTestId('card-delivery')).toContainText('18 Wattle Street');
  await tap(app, 'Switch to Physical SIM');
  await expect(app.getByText('Your SIM is on its way!')).toBeVisible();
  await tap(app, 'Ok');
  // After the order is changed, the pages that led there have to be gone, and not wait beneath the
  // home.
  await expect(app.getByText('Check your email')).toBeHidden();
  expect(nina.order).toMatchObject({ status: 'ORDERED', sim: { isESIM: false } });
  expect(nina.order.deliveryAddress?.formattedAddress).toContain('18 Wattle Street');
});
