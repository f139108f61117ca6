/*
 * Plays journeys through the home and the tabs around it: what a customer is told first, what has
 * changed on a return, and what is said when something can't be read. A table makes one test per
 * customer out of headline, card text and way on. The other tests often alter the sandbox while
 * the app is open, by events, records or failing requests, and then change tabs, reload or return
 * so that the app reads again. Checks that something is absent mostly follow a check that the page
 * has arrived, since an empty page would pass them too.
 */
import type { Page } from '@playwright/test';
import { events } from '../sandbox/people/events';
import { letPass } from '../sandbox/world/time';
import {
  asked,
  button,
  customerOf,
  expect,
  holdAnswer,
  home,
  leaveAndReturn,
  logIn,
  openSetting,
  openTab,
  test,
} from './journey';

const planCard = (page: Page) => page.getByTestId('plan-card');

/** What each customer reads first, what the card says, and the way on that it offers, with the page there. */
for (const [name, headline, words, action, there] of [
  ['ada', 'You’re looking good', 'More data in 18 days'],
  ['lola', 'Need some more data?', 'You’re running low!', /^Upgrade your plan to/, 'Change plan'],
  ['umar', 'You’ve got plenty of data', /[1-9][\d.]*GBUsed/],
  ['paula', 'You’re looking good', 'scheduled to pause in 18 days', 'Cancel your pause', 'Resume your subscription?'],
  ['cora', 'You’re looking good', 'scheduled to cancel'],
  [
    'dan',
    'Your last payment didn’t go through',
    "because we couldn't process a payment",
    'Review and pay now',
    'Billing info',
  ],
  ['hana', 'You’re looking good', 'scheduled to pause today', 'Cancel your pause', 'Resume your subscription?'],
  ['ben', 'Still on break?', 'Your subscription is paused', 'Reactivate plan', 'Re-purchase plan'],
  ['sam', 'You’ve cancelled your subscription', 'no longer active', 'Re-purchase my subscription', 'Re-purchase plan'],
  [
    'uma',
    'Your last payment didn’t go through',
    'Your plan renewal payment failed',
    'Reactivate plan',
    'Re-purchase plan',
  ],
] as const) {
  test(`the home of ${name}`, async ({ start }) => {
    const app = await start({ signedInAs: name });
    await expect(app.getByRole('heading', { name: headline })).toBeVisible();
    // The words are a part of the card's text or a pattern for it. The texts of neighbouring
    // elements join without a blank, so "12.5GBUsed" matches, while a usage of 0 doesn't.
    await expect(planCard(app)).toContainText(words);
    // Rows without a way on end here, and their card may hold no button beyond the one for the
    // usage history.
    if (!action || !there) return expect(planCard(app).getByRole('button')).toHaveCount(1); // the usage history
    await planCard(app).getByRole('button', { name: action }).click();
    await expect(app.getByText(there, { exact: true })).toBeVisible();
  });
}

test('whoever comes back to the home sees what has happened meanwhile', async ({ start, sandbox }) => {
  const ada = customerOf(sandbox, 'ada');
  const app = await start({ signedInAs: 'ada' });
  // Waits for the old state first, so that what is read later is known to be a change and not the
  // first loading.
  await expect(planCard(app)).toContainText('72.0GB');
  // The events alter Ada's record while the home is open. Nothing is pressed until the tabs are
  // changed, and that is what has to bring the news.
  for (const event of ['Uses up the plan’s data', 'Uses up the data bank', 'Goes overseas, or comes back'])
    events[event].happen(ada, sandbox.world);
  await openTab(app, 'Service');
  await openTab(app, 'Home');
  await expect(planCard(app)).toContainText('You’ve run out of data');
  // Positions are measured once and without waiting, so the new text of the card has to be there
  // before. A smaller y lies higher: the offers have moved above the plan.
  const roaming = await app.getByTestId('card-offers').boundingBox();
  expect(roaming!.y).toBeLessThan((await planCard(app).boundingBox())!.y);
});

test('whoever comes back to the app in the next month sees what was used of unlimited data since', async ({
  start,
  sandbox,
}) => {
  const app = await start({ signedInAs: 'umar' });
  // Matches a text of digits and points alone that doesn't begin with 0, so there is some usage to
  // compare with.
  const used = planCard(app).getByText(/^[1-9][\d.]*$/);
  const before = await used.textContent();
  // Handed over as a function, so that the time passes when leaveAndReturn calls it and not before
  // the app has been left.
  await leaveAndReturn(app, () => letPass(customerOf(sandbox, 'umar'), 20, sandbox.world));
  await expect(used).not.toHaveText(before!);
});

test('the tabs hide nothing that has the focus', async ({ start }) => {
  const app = await start({ signedInAs: 'ada' });
  // The card has to be filled before the focus starts to move, or there would be less to step
  // through.
  await expect(planCard(app)).toContainText('72.0GB');
  const focus = app.getByTestId('home').locator(':focus');
  // The upper edge of the part that holds the tabs. Whatever has the focus must end above it.
  const { y: foot } = (await home(app).boundingBox())!;
  const feet: number[] = [];
  for (let i = 0; i < 15; i++) {
    await app.keyboard.press('Tab');
    // The focus may also be outside the home's content, on a tab for instance. Such a step says
    // nothing here and is passed over.
    if (!(await focus.count())) continue;
    const { y, height } = (await focus.boundingBox())!;
    feet.push(y + height);
  }
  // The largest of no numbers is -Infinity, which would pass the next check without anything
  // having been measured.
  expect(feet.length).toBeGreaterThan(5);
  // An element at y 700 with a height of 48 ends at 748, and the lowest of these ends must not lie
  // beyond the edge of the tabs.
  expect(Math.max(...feet)).toBeLessThanOrEqual(foot);
});

test('a phone that is folded while the app is open shows whole pages', async ({ page, start }) => {
  await page.setViewportSize({ width: 700, height: 844 });
  const app = await start({ signedInAs: 'ada' });
  await expect(home(app)).toBeVisible();
  // The width changes while the app is running, so it has to adapt without a fresh start.
  await page.setViewportSize({ width: 344, height: 844 });
  // Without a ratio a single visible strip would do. The missing hundredth leaves room for
  // rounding.
  await expect(home(app)).toBeInViewport({ ratio: 0.99 });
});

test('new customers read how their forest begins, and nobody does whose trees can’t be read', async ({
  start,
  sandbox,
}) => {
  const begins = (app: Page) => app.getByText('Your forest starts here');
  const app = await start({ signedInAs: 'nina' });
  await openTab(app, 'Impact');
  await expect(begins(app)).toBeVisible();

  // Set before Ada logs in, so that her total fails from the first time it is asked for.
  sandbox.goWrong('GET service/loyalty/total');
  await openSetting(app, 'Logout');
  await logIn(app, 'ada@demo.example');
  await openTab(app, 'Impact');
  // The heading shows that the page is there. Without it, the next check would pass before
  // anything was drawn.
  await expect(app.getByRole('heading', { name: 'Our forest' })).toBeVisible();
  await expect(begins(app)).toBeHidden();
});

test('a plan that can’t be read looks like no other, and can be asked for again', async ({ start, sandbox }) => {
  sandbox.goWrong('GET service/products');
  const app = await start({ signedInAs: 'ada' });
  await expect(planCard(app)).toContainText('Something went wrong.');
  await expect(app.getByTestId('card-offers')).toBeHidden(); // the customer may have it all
  sandbox.goRight();
  await planCard(app).getByRole('button', { name: 'Try again' }).click();
  await expect(planCard(app)).toContainText('72.0GB');
  await expect(app.getByTestId('card-offers')).toBeVisible();
});

test('a paused plan costs what its restart will charge', async ({ start }) => {
  const app = await start({ signedInAs: 'ben' });
  await openTab(app, 'Service');
  // The name and the price stand in elements of their own, so their texts meet without a blank.
  await expect(app.getByTestId('service-ccLabel')).toContainText('50GB mobile plan$40/mth');
  await button(app, 'Re-start my subscription').click();
  await expect(app.getByTestId('restart')).toContainText('$40');
});

test('usage that can’t be read is not compared, and asked for again with the next reload', async ({
  start,
  sandbox,
}) => {
  sandbox.goWrong('GET service/history/usage/summary');
  const app = await start({ signedInAs: 'ada' });
  await openTab(app, 'Service');
  await expect(app.getByTestId('service-usage')).toContainText('Something went wrong.');
  // With one of the figures missing there is nothing to compare, so no percentage may appear
  // beside the error.
  await expect(app.getByTestId('service-usage')).not.toContainText('%');
  // This alone changes nothing on the page. The figures are asked for again when the tab is left
  // and opened once more.
  sandbox.goRight();
  await openTab(app, 'Home');
  await openTab(app, 'Service');
  await expect(app.getByTestId('service-usage')).toContainText('%');
});

test('the next customer on the phone sees nothing of the last one', async ({ start, sandbox }) => {
  const app = await start({ signedInAs: 'idris' });
  // Seen here first, so that its absence at the end means that it has gone, and not that it is
  // never shown.
  await expect(app.getByText('Unlimited international calls & text')).toBeVisible();
  await openSetting(app, 'Logout');
  await app.getByLabel('Email address', { exact: true }).fill('lola@demo.example');
  await app.getByLabel('Password', { exact: true }).fill('Demo1234');
  // Read before the next login, so the one logout in the log has to be that of Idris.
  expect(sandbox.world.log.filter(({ request }) => request === 'DELETE auth/logout')).toHaveLength(1);
  await button(app, 'Log in').click();
  await expect(app.getByText('Hey Lola,')).toBeVisible();
  // Idris left from the settings, but the next customer has to begin on the home tab.
  await expect(home(app).getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
  await expect(planCard(app)).toContainText('0491 570 131');
  await expect(app.getByText(/Idris|Unlimited international calls & text/)).toHaveCount(0);
});

test('a promo code counts once, also when its answer is lost', async ({ start, sandbox }) => {
  const lola = customerOf(sandbox, 'lola');
  const app = await start({ signedInAs: 'lola' });
  await openSetting(app, 'Apply a promo code');
  const code = app.getByLabel('Promo Code', { exact: true });
  // Without a limit on the times, a second attempt would lose its answer too. The app has to find
  // out in another way that the code has counted.
  sandbox.goWrong('POST service/promo/code/redeem', 'lost');
  // Holds back the answer about the code, so that the second press of Enter falls into the time
  // when the first is still being dealt with.
  const answer = await holdAnswer(app, 'campaigns?*CREDIT5*');
  // Typed in small letters, but asked for and kept as CREDIT5.
  await code.fill('credit5');
  await code.press('Enter');
  await code.press('Enter');
  // It shows for two seconds, which a test can miss on a busy machine: so the page itself looks.
  const isApplied = app.waitForFunction(() => document.body.textContent?.includes('Code applied!'));
  // Let go only now that the page is being watched, or the short message could have come and gone
  // before.
  answer();
  await isApplied;
  expect(asked(sandbox.world.log, 'POST service/promo/code/redeem')).toBe(1);
  // A code that had counted twice would stand in this list twice.
  expect(lola.usedCodes).toEqual(['CREDIT5']);
  await openTab(app, 'Home');
  await expect(app.getByTestId('card-wallet')).toContainText('$5');
});

test('a promo code counts although the connection was lost meanwhile', async ({ start, sandbox, context }) => {
  const app = await start({ signedInAs: 'lola' });
  await openSetting(app, 'Apply a promo code');
  sandbox.goWrong('POST service/promo/code/redeem', 'late');
  const code = app.getByLabel('Promo Code', { exact: true });
  await code.fill('credit5');
  // The wait has to be set up together with the press, as the request may leave at once. Cutting
  // the connection before it has left would keep the code from the sandbox.
  await Promise.all([app.waitForRequest('**/service/promo/code/redeem'), code.press('Enter')]);
  await context.setOffline(true);
  await expect(app.getByText('No network.')).toBeVisible();
  // The sandbox counts the code while the app is offline, so the connection returns to a fact that
  // the app doesn't know yet.
  await expect.poll(() => customerOf(sandbox, 'lola').usedCodes).toEqual(['CREDIT5']);
  await context.setOffline(false);
  await expect(app.getByText('Code applied!')).toBeVisible();
});

test('notifications are offered once, and never over a login page', async ({ start, sandbox }) => {
  const polly = customerOf(sandbox, 'polly');
  const app = await start({ signedInAs: 'polly', isOfferedPush: true });
  await button(app, 'Allow notifications').click();
  await expect(button(app, 'Allow notifications')).toBeHidden();
  expect(polly.preferences.hasSeenPushPermission).toBe(true);

  // Makes the offer due again, so that after the reload only the login page can be what holds it
  // back.
  polly.preferences.hasSeenPushPermission = false;
  await app.reload();
  await openSetting(app, 'Logout');
  await expect(app.getByTestId('login')).toBeVisible();
  // Gives a late offer time to appear, as the check for its absence would otherwise pass at once.
  await app.waitForTimeout(5500);
  await expect(button(app, 'Allow notifications')).toBeHidden();
  // Still false, so no offer was ticked off that the customer hadn't seen.
  expect(polly.preferences.hasSeenPushPermission).toBe(false);
});

test('two quick clicks close a notice, and press nothing beneath it', async ({ start }) => {
  const app = await start({ signedInAs: 'polly', isOfferedPush: true });
  await button(app, 'Not now').dblclick(); // right over the tabs
  await expect(button(app, 'Not now')).toBeHidden();
  // Had the second click reached the tabs beneath, another one could be selected now.
  await expect(home(app).getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
});
