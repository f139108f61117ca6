import type { Page } from '@playwright/test';
import { expect, follow, home, openDevMenu, test } from './journey';
import { consent, happen, loseAnswer, open, paidDuring, renewing, tap } from './purchases';

async function agreeAnd(app: Page, button: string) {
  await consent(app);
  await tap(app, button);
}

const plan = '50GB mobile plan';
const calls = 'Unlimited Int’l calls & text';

test('international calls: without consent nothing happens; bought once, even with a double tap; removed', async ({
  start,
  sandbox,
}) => {
  const app = await start({ signedInAs: 'ada', link: open('IDDPurchaseSummaryPage') });
  const paid = await paidDuring(sandbox, 'ada', async () => {
    await expect(app.getByText('$5 today')).toBeVisible();
    await expect(app.getByText(/^\$45\/mth from/)).toBeVisible();
    await tap(app, 'Confirm & Pay');
    await consent(app);
    await app.getByRole('button', { name: 'Confirm & Pay' }).dblclick();
    await expect(app.getByText('You can now enjoy Unlimited International calls')).toBeVisible();
    await tap(app, 'Ok, thanks');
    await expect(home(app)).toBeVisible();
  });
  expect(paid).toEqual([5]);
  expect(renewing(sandbox, 'ada')).toEqual([plan, calls]);

  await openDevMenu(app);
  await tap(app, 'IDDRemoveModalPage');
  await tap(app, 'Yes, remove');
  await expect(app.getByText('Are you sure?')).toBeHidden();
  expect(renewing(sandbox, 'ada')).toEqual([plan]);
});

test('international calls from the next renewal on cost nothing today', async ({ start, sandbox }) => {
  const app = await start({ signedInAs: 'ada', link: open('IDDPurchaseSummaryPage') });
  const paid = await paidDuring(sandbox, 'ada', async () => {
    await app.getByRole('radio', { name: /^No rush/ }).click();
    await expect(app.getByText('$45 /mth')).toBeVisible();
    await agreeAnd(app, 'Confirm & Schedule');
    await expect(app.getByText('will be automatically added to your subscription on')).toBeVisible();
  });
  expect(paid).toEqual([]);
  expect(renewing(sandbox, 'ada')).toEqual([plan, calls]);
});

test('a purchase whose answer is lost is not paid twice, nor called refused', async ({ start, sandbox }) => {
  const app = await start({ signedInAs: 'ada', link: open('IDDPurchaseSummaryPage') });
  const paid = await paidDuring(sandbox, 'ada', async () => {
    await expect(app.getByText('$5 today')).toBeVisible();
    await loseAnswer(app, 'service/payment/products');
    await agreeAnd(app, 'Confirm & Pay');
    await expect(app.getByText('You can now enjoy Unlimited International calls')).toBeVisible();
  });
  expect(paid).toEqual([5]);
});

test('who has international calls already, or a paused plan, is told so', async ({ start }) => {
  const app = await start({ signedInAs: 'idris', link: open('IDDPurchaseSummaryPage') });
  await expect(app.getByText('you won’t need to buy another one.')).toBeVisible();
  await expect(app.getByRole('button', { name: /^Confirm/ })).toHaveCount(0);
  await tap(app, 'Ok');
  await expect(app.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
});

test('a roaming booster is bought, used up and expires', async ({ start, sandbox }) => {
  const app = await start({ signedInAs: 'ada' });
  const paid = await paidDuring(sandbox, 'ada', async () => {
    await openDevMenu(app);
    await tap(app, 'IntlRoamingInfoModalPage');
    await tap(app, 'Get it now');
    await expect(app.getByText('$20 now')).toBeVisible();
    await agreeAnd(app, 'Confirm & Pay');
    await expect(app.getByText('You can now stay connected while overseas')).toBeVisible();
    await tap(app, 'Ok, thanks');
    await expect(home(app)).toBeVisible();
  });
  expect(paid).toEqual([20]);
  expect(renewing(sandbox, 'ada')).toEqual([plan]);

  const booster = app.getByTestId('roaming-booster');
  /** The app reads the service when it starts. */
  const lookAgain = async () => {
    await app.reload();
    await expect(home(app)).toBeVisible();
    await follow(app, open('IntlRoamingProductPage'));
  };
  await lookAgain();
  await expect(booster.getByText('4/4GB')).toBeVisible();
  await happen(sandbox, 'ada', 'Uses up a roaming booster');
  await lookAgain();
  await expect(booster.getByText('0/4GB')).toBeVisible();
  for (const _ of [1, 2]) await happen(sandbox, 'ada', 'A week passes');
  await lookAgain();
  await expect(app.getByText('$20 now')).toBeVisible();
});

test('a charge without an answer that isn’t there yet is neither done nor refused', async ({ start, sandbox }) => {
  const app = await start({ signedInAs: 'ada', link: open('IntlRoamingPurchaseSummaryPage') });
  const paid = await paidDuring(sandbox, 'ada', async () => {
    await expect(app.getByText('$20 now')).toBeVisible();
    await app.route('**/service/payment/products', (route) => route.abort(), { times: 1 });
    await agreeAnd(app, 'Confirm & Pay');
    await expect(app.getByText('We don’t know yet if that went through')).toBeVisible();
    await tap(app, 'Go to billing info');
    await expect(app.getByText('Billing history')).toBeVisible();
  });
  expect(paid).toEqual([]);
});
