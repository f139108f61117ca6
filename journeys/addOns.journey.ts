/*
 * Drives the app in a browser through buying, scheduling, removing and being refused add-ons and
 * plan changes, and checks the outcome both in the texts on the page and in the state of the
 * sandbox. A typical test signs in a named customer, opens a summary page by a link, agrees and
 * presses the confirming button. Payments are collected by wrapping those steps in paidDuring and
 * comparing its list of amounts, while renewing gives the names that the next renewal holds.
 * Faults are armed, through goWrong or the browser's own routes, before the press that should meet
 * them.
 */
import type { Page } from '@playwright/test';
import { addBooster } from '../sandbox/world/allowances';
import { endlessMusic, internationalCalls, isPlan, plans, roamingBooster } from '../sandbox/world/catalogue';
import {
  customerOf,
  expect,
  follow,
  happen,
  holdAnswer,
  home,
  leaveAndReturn,
  openTab,
  pressBack,
  tap,
  test,
} from './journey';
import { consent, lookAgain, loseAnswer, open, paidDuring, renewing, salesReported } from './purchases';

async function agreeAnd(app: Page, button: string) {
  await consent(app);
  await tap(app, button);
}

const plan = '50GB mobile plan';
/**
 * Has to equal the catalogue's name to the letter, curly apostrophe included, since toEqual
 * compares whole strings.
 */
const calls = 'Unlimited Int’l calls & text';

test('international calls: without consent nothing happens; bought once, even with a double tap; removed', async ({
  start,
  sandbox,
}) => {
  const app = await start({ signedInAs: 'ada', link: open('IDDPurchaseSummaryPage') });
  // The press without consent and the double click both lie inside the callback, so a payment
  // caused by either would lengthen the list: [5, 5] instead of [5].
  const paid = await paidDuring(sandbox, 'ada', async () => {
    await expect(app.getByText('$5 today')).toBeVisible();
    await expect(app.getByText(/^\$45\/mth from/)).toBeVisible();
    await tap(app, 'Confirm & Pay');
    await consent(app);
    await app.getByRole('button', { name: 'Confirm & Pay' }).dblclick();
    await expect(app.getByText('You can now enjoy Unlimited International calls')).toBeVisible();
    await expect(app.getByText('This isn’t available at the moment')).toHaveCount(0); // beneath, which shows on the way out
    await tap(app, 'Ok, thanks');
    await expect(home(app)).toBeVisible();
  });
  expect(paid).toEqual([5]);
  expect(renewing(sandbox, 'ada')).toEqual([plan, calls]);

  await openTab(app, 'Service');
  await tap(app, 'Remove International Calls and Text');
  // The ids change while the question is already open, so the app confirms with ids that no longer
  // exist and gets an error. The second attempt, after Ok, has to work with the new ones.
  for (const item of customerOf(sandbox, 'ada').schedule!.items) item.id = `new ${item.id}`; // by another phone
  await tap(app, 'Yes, remove');
  await expect(app.getByText('We could not process your order.')).toBeVisible();
  await tap(app, 'Ok');
  await tap(app, 'Remove International Calls and Text');
  await tap(app, 'Yes, remove');
  // Waits until the question has gone before the sandbox is read: a plain expect on a value looks
  // once and does not try again.
  await expect(app.getByText('Are you sure?')).toBeHidden();
  expect(renewing(sandbox, 'ada')).toEqual([plan]);
});

test('international calls from the next renewal on cost nothing today', async ({ start, sandbox }) => {
  // Armed before the start because the app asks for the date while the page opens. One failure
  // only, so that a later request can still bring the date.
  sandbox.goWrong('GET service/schedule/date', 'refused', { times: 1 });
  const app = await start({ signedInAs: 'ada', link: open('IDDPurchaseSummaryPage') });
  await expect(app.getByText(/^Subscription renews in/)).toBeVisible(); // the date has come late
  await expect(app.getByRole('radio', { name: /^No rush/ })).toBeChecked();
  // Clicks the option even where it is already chosen, so it works from either state. The $45 are
  // $40 for the plan and $5 for the calls.
  const schedule = async () => {
    await app.getByRole('radio', { name: /^No rush/ }).click();
    await expect(app.getByText('$45 /mth')).toBeVisible();
    await agreeAnd(app, 'Confirm & Schedule');
  };
  const paid = await paidDuring(sandbox, 'ada', async () => {
    // A 504 leaves open whether the request was carried out, so the app has to show doubt and not
    // a refusal. The second attempt must then end with the calls in the renewal once, not twice.
    sandbox.goWrong('POST service/schedule/addons', 'refused', { status: 504, times: 1 }); // which is no answer
    await schedule();
    await expect(app.getByText('We don’t know yet if that went through')).toBeVisible();
    await tap(app, 'Ok, thanks');
    await expect(home(app)).toBeVisible();
    await follow(app, open('IDDPurchaseSummaryPage'));
    await schedule();
    await expect(app.getByText('will be automatically added to your subscription on')).toBeVisible();
  });
  // Neither attempt takes money, so the list is empty; a payment of nothing would show as [0].
  expect(paid).toEqual([]);
  expect(renewing(sandbox, 'ada')).toEqual([plan, calls]);
});

test('a purchase whose answer is lost is not paid twice, nor called refused', async ({ start, sandbox }) => {
  const app = await start({ signedInAs: 'ada', link: open('IDDPurchaseSummaryPage') });
  const paid = await paidDuring(sandbox, 'ada', async () => {
    await expect(app.getByText('$5 today')).toBeVisible();
    // Has to be in place before the press that sends the request. The payment itself does reach
    // the sandbox, as [5] shows, so the app must learn of it without that answer and without
    // paying again.
    await loseAnswer(app, 'service/payment/products');
    await agreeAnd(app, 'Confirm & Pay');
    await expect(app.getByText('You can now enjoy Unlimited International calls')).toBeVisible();
  });
  expect(paid).toEqual([5]);
});

test('the start of international calls stays as chosen when another purchase is answered meanwhile', async ({
  start,
}) => {
  const app = await start({ signedInAs: 'ada', link: open('AddDataModalPage') });
  // Gives back a function that lets the answer go. It is called only when the page for the calls
  // is open with its own choice made.
  const answer = await holdAnswer(app, 'service/payment/products');
  await tap(app, 'Confirm & Pay');
  await expect(app.getByText('Processing your order')).toBeVisible();
  await follow(app, open('IDDPurchaseSummaryPage'));
  await expect(app.getByText('$5 today')).toBeVisible();
  // The wait is set up before the answer is let go; otherwise the date could be loaded again
  // before anyone listens, and the await would run into its timeout.
  const reload = app.waitForResponse('**/service/schedule/date');
  answer();
  await reload;
  // The same price was visible before the reload, so this check and the next only tell something
  // because they come after it.
  await expect(app.getByText('$5 today')).toBeVisible();
  await expect(app.getByRole('radio', { name: /^Need it right away/ })).toBeChecked();
});

// Each pair is a customer and a part of the reason shown. Idris already has the calls in the
// renewal, which later tests rely on too.
for (const [name, reason] of [
  ['idris', 'you won’t need to buy another one.'],
  ['ben', 'your subscription is currently paused or cancelled.'],
]) {
  test(`${name} can’t buy international calls, and reads why`, async ({ start }) => {
    const app = await start({ signedInAs: name, link: open('IDDPurchaseSummaryPage') });
    await expect(app.getByText(reason)).toBeVisible();
    // Covers both Confirm & Pay and Confirm & Schedule. It comes after the reason is visible, as a
    // count of 0 would also hold on a page that has not loaded yet.
    await expect(app.getByRole('button', { name: /^Confirm/ })).toHaveCount(0);
    await tap(app, 'Ok');
    await expect(app.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
  });
}

test('a roaming booster is bought, used up and expires', async ({ start, sandbox }) => {
  const app = await start({ signedInAs: 'ada' });
  const paid = await paidDuring(sandbox, 'ada', async () => {
    await openTab(app, 'Service');
    await tap(app, 'Get International Roaming');
    await tap(app, 'Get it now');
    await expect(app.getByText('$20 now')).toBeVisible();
    await agreeAnd(app, 'Confirm & Pay');
    await expect(app.getByText('You can now stay connected while overseas')).toBeVisible();
    await tap(app, 'Ok, thanks');
    await expect(home(app)).toBeVisible();
  });
  expect(paid).toEqual([20]);
  expect(renewing(sandbox, 'ada')).toEqual([plan]);

  // A locator is looked up afresh at each use, so this one serves before and after the booster is
  // used up.
  const booster = app.getByTestId('roaming-booster');
  await lookAgain(app, 'IntlRoamingProductPage');
  await expect(booster.getByText('4/4GB')).toBeVisible();
  // Changes the sandbox behind the app's back, so the app has to leave and return before the card
  // can go from 4/4GB to 0/4GB.
  await happen(sandbox, 'ada', 'Uses up a roaming booster');
  await leaveAndReturn(app);
  await expect(booster.getByText('0/4GB')).toBeVisible();
  for (const _ of [1, 2]) await happen(sandbox, 'ada', 'A week passes');
  await leaveAndReturn(app);
  await expect(app.getByTestId('card-usage')).toHaveCount(0); // on the home beneath
  // The page that was left open still shows the used booster after two weeks; the offer for $20 is
  // expected only after lookAgain.
  await expect(booster.getByText('0/4GB')).toBeVisible();
  await lookAgain(app, 'IntlRoamingProductPage');
  await expect(app.getByText('$20 now')).toBeVisible();
});

test('a booster whose answer a link leads away from is not offered again as if it were unpaid', async ({
  start,
  sandbox,
}) => {
  const app = await start({ signedInAs: 'ada', link: open('IntlRoamingPurchaseSummaryPage') });
  const paid = await paidDuring(sandbox, 'ada', async () => {
    await expect(app.getByText('$20 now')).toBeVisible();
    const answer = await holdAnswer(app, 'service/payment/products');
    await agreeAnd(app, 'Confirm & Pay');
    await expect(app.getByText('Processing your order')).toBeVisible();
    // The order matters: the link leads away while the payment is pending, the answer arrives
    // under the other page, and only then does the test go back. The $20 offer there would invite
    // a second payment.
    await follow(app, open('IDDPurchaseSummaryPage'));
    await expect(app.getByText('$5 today')).toBeVisible();
    answer();
    await pressBack(app);
    await expect(app.getByText('Your payment went through')).toBeVisible();
    await tap(app, 'Ok');
    await expect(home(app)).toBeVisible();
  });
  expect(paid).toEqual([20]);
});

test('a refused booster is no success, though another phone has just bought one', async ({ start, sandbox }) => {
  const app = await start({ signedInAs: 'ada', link: open('IntlRoamingPurchaseSummaryPage') });
  await expect(app.getByText('$20 now')).toBeVisible();
  // Puts a booster in the account just before the refusal. An app that took any new booster as
  // proof of its own purchase would show success here.
  addBooster(customerOf(sandbox, 'ada'), roamingBooster);
  sandbox.goWrong('POST service/payment/products', 'refused', { status: 406 });
  await agreeAnd(app, 'Confirm & Pay');
  await expect(app.getByText('Please check your payment details')).toBeVisible();
});

test('a charge without an answer that isn’t there yet is neither done nor refused', async ({ start, sandbox }) => {
  const app = await start({ signedInAs: 'ada', link: open('IntlRoamingPurchaseSummaryPage') });
  const paid = await paidDuring(sandbox, 'ada', async () => {
    await expect(app.getByText('$20 now')).toBeVisible();
    // The request is dropped in the browser and never reaches the sandbox, so nothing is paid,
    // unlike the lost answer further up, where the payment counts. To the app both look alike.
    await app.route('**/service/payment/products', (route) => route.abort(), { times: 1 });
    await agreeAnd(app, 'Confirm & Pay');
    await expect(app.getByText('We don’t know yet if that went through')).toBeVisible();
    await tap(app, 'Go to billing info');
    await expect(app.getByText('Billing history', { exact: true })).toBeVisible();
  });
  expect(paid).toEqual([]);
  expect(salesReported(sandbox)).toBe(0);
  addBooster(customerOf(sandbox, 'ada'), roamingBooster); // the charge has come through after all
  await leaveAndReturn(app);
  // Asks repeatedly, since the app reports the sale some time after the return. The count goes
  // from 0 to 1 only once the booster is in the account.
  await expect.poll(() => salesReported(sandbox)).toBe(1);
});

/** From the news of another plan to its summary. */
async function openNewPlan(app: Page, id: number) {
  await tap(app, 'Review plan');
  await app.getByTestId(`new-plan-${id}-select`).click();
}

test('another plan from the next renewal on, with one add-on kept, one dropped and one added, and called off', async ({
  start,
  sandbox,
}) => {
  const small = '20GB mobile plan';
  const music = endlessMusic.name!;
  // Gives gus a second add-on, so that one can be kept (the calls), one dropped (Weekend cinema)
  // and one added (the music).
  customerOf(sandbox, 'gus').schedule!.items.push({ id: 9001, product: internationalCalls });
  expect(renewing(sandbox, 'gus')).toEqual([small, calls, 'Weekend cinema']);

  const app = await start({ signedInAs: 'gus', link: open('NewPlanAvailablePage') });
  const paid = await paidDuring(sandbox, 'gus', async () => {
    await openNewPlan(app, 1);
    await expect(app.getByText('$45 /mth')).toBeVisible();
    await app.getByTestId('change-plan-summary-addon-0-add-button').click();
    // $40 for the plan and $5 for the calls make $45; the music adds $4.50.
    await expect(app.getByText('$49.50 /mth')).toBeVisible();
    await agreeAnd(app, 'Confirm');
    await expect(app.getByText('Your new tarvel plan will start on')).toBeVisible();
    await tap(app, 'Go to dashboard');
  });
  expect(paid).toEqual([]);
  expect(renewing(sandbox, 'gus')).toEqual([plan, music, calls]);

  await expect(app.getByRole('tab', { name: 'Service', selected: true })).toBeVisible();
  await app.getByTestId('service-cancelScheduledPlan').getByText('Cancel').click();
  await expect(app.getByText(`${calls} ($5/mth) and ${music} ($4.50/mth)`)).toBeVisible();
  await tap(app, 'Yes, cancel');
  await expect(app.getByText('Your scheduled plan change has been cancelled.')).toBeVisible();
  // Calling off brings back the small plan but not the old add-ons: the music stays and the cinema
  // does not return. The month then costs 25 + 4.50 + 5 = 34.50.
  expect(renewing(sandbox, 'gus')).toEqual([small, music, calls]);
  expect(await paidDuring(sandbox, 'gus', () => happen(sandbox, 'gus', 'End the month'))).toEqual([34.5]);
});

test('a change of plan that is called off leaves the plan that staff have given meanwhile', async ({
  start,
  sandbox,
}) => {
  const ada = customerOf(sandbox, 'ada');
  // Sets up a scheduled change of plan by hand, items and flag together, before the app starts and
  // reads them.
  ada.schedule!.items = [{ id: 9001, product: plans[0] }];
  ada.service!.isScheduled = true;
  const app = await start({ signedInAs: 'ada' });
  await openTab(app, 'Service');
  await app.getByTestId('service-cancelScheduledPlan').getByText('Cancel').click();
  // Alters the current plan in place while the question is open, so the app still remembers the
  // former one. If calling off sent that one back, the renewal would not name plans[2].
  Object.assign(ada.serviceProducts.find(isPlan)!, plans[2]);
  await tap(app, 'Yes, cancel');
  await expect(app.getByText('Your scheduled plan change has been cancelled.')).toBeVisible();
  expect(renewing(sandbox, 'ada')).toEqual([plans[2].name]);
});

test('a renewal that has changed is changed again only once it has been read', async ({ start, sandbox }) => {
  const app = await start({ signedInAs: 'idris' });
  const service = app.getByTestId('service');
  // The faults below are armed without a limit, so goRight has to come before Try again, or the
  // new attempt would fail as well.
  const readAgain = async () => {
    await expect(service).toContainText('Something went wrong.');
    sandbox.goRight();
    await service.getByText('Try again').first().click();
  };
  await openTab(app, 'Service');
  await tap(app, 'Remove International Calls and Text');
  // Only the reading of the schedule fails; the removal itself gets through. The app then holds a
  // renewal that it knows to be outdated, and Review plan has to offer another reading instead of
  // a summary.
  sandbox.goWrong('GET service/schedule');
  await tap(app, 'Yes, remove');
  await expect(app.getByText('Are you sure?')).toBeHidden();
  await follow(app, open('NewPlanAvailablePage'));
  await tap(app, 'Review plan');
  await readAgain();

  await follow(app, open('NewPlanAvailablePage'));
  await openNewPlan(app, 1);
  sandbox.goWrong('GET service/schedule');
  await agreeAnd(app, 'Confirm');
  await tap(app, 'Go to dashboard');
  await readAgain();
  await expect(app.getByTestId('service-cancelScheduledPlan')).toBeVisible();
  expect(renewing(sandbox, 'idris')).toEqual([plan]); // the calls abroad stay away
});

test('a change of plan that fails halfway leaves the old renewal, and can be tried again', async ({
  start,
  sandbox,
}) => {
  const app = await start({ signedInAs: 'idris', link: open('NewPlanAvailablePage') });
  await openNewPlan(app, 1);
  // Drops the calls from the new plan, which takes the sum from $45 to $40.
  await app.getByTestId('change-plan-summary-product-0').getByRole('button').click();
  await expect(app.getByText('$40 /mth')).toBeVisible();
  // Refuses only the request for the add-ons. The sandbox must then still hold both the old plan
  // and its calls, not a mixture of old and new.
  sandbox.goWrong('POST service/schedule/addons', 'refused', { times: 1 });
  await agreeAnd(app, 'Confirm');
  await expect(app.getByText('Failed!')).toBeVisible();
  expect(renewing(sandbox, 'idris')).toEqual(['20GB mobile plan', calls]);

  await tap(app, 'Ok');
  await agreeAnd(app, 'Confirm');
  await expect(app.getByText('Your new tarvel plan will start on')).toBeVisible();
  expect(renewing(sandbox, 'idris')).toEqual([plan]);
});
