/*
 * Plays browser journeys through what a customer has used, paid, donated and forwarded, with a
 * sandbox answering the app. A test starts the app as a named customer, often straight on one
 * screen by a link, and presses what the customer would press. Proof comes from two sides: from
 * what the page shows, and from the sandbox's own request log and customer records. Faults are
 * switched on with goWrong before the step that should meet them, and end with goRight or after a
 * set number of times.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { asked, button, customerOf, expect, giveUp, home, test } from './journey';

/**
 * Playwright refuses to click when a locator matches several elements, so a back button that lies
 * hidden on another page must not count.
 */
const back = (app: Page) => app.getByTestId('buy-nav-back-button').filter({ visible: true });
/**
 * The parameter's name becomes the key of the link, so renaming it would change what the app is
 * started with.
 */
const link = (tarvel_app_screen_name: string) => ({ tarvel_app_screen_name });

test('a month of usage: data by the day, calls and messages one by one', async ({ start, sandbox }) => {
  const { log } = sandbox.world;
  const app = await start({ signedInAs: 'ada' });
  await button(app, 'Usage history').click();
  await button(app, 'Continue').click(); // test builds fill the code in by themselves
  // A locator searches anew at each use, so the same one finds the days of the new period after
  // the filter has changed.
  const days = app.getByRole('list', { name: 'Total data used' }).getByRole('listitem');
  await expect(days.first()).toBeVisible();

  // The first period has already been asked for by now. Taking this count off the later one leaves
  // the requests that the filter caused.
  const before = asked(log, 'GET service/history/usage');
  await button(app, 'Filters').click();
  await app.getByRole('radio').nth(3).click(); // the month before
  await back(app).click();
  // Counting starts at 0, so this is the thirtieth day. It has to be waited for, because the count
  // on the next line is read once and not tried again.
  await expect(days.nth(29)).toBeVisible();
  expect(asked(log, 'GET service/history/usage') - before).toBe(4); // each page once
  const chart = app.getByRole('list', { name: 'Total data used' }).locator('..'); // takes the press for all days
  // The point is measured from the corner of the list's parent and has to fall on the sixth day,
  // nth(5). A different width or padding of the chart would make it hit another day.
  await chart.click({ position: { x: 47, y: 80 } });
  const day = await days.nth(5).getAttribute('aria-label');
  // A label of the form "A: B" gives the parts "A" and "B", and both have to stand on the page as
  // texts of their own.
  for (const part of day!.split(': ')) await expect(app.getByText(part, { exact: true })).toBeVisible();

  const rows = app.getByTestId('usage-scrollview');
  await app.getByRole('tab', { name: 'Calls' }).click();
  await expect(rows.getByText('Call', { exact: true }).first()).toBeVisible();
  await app.getByRole('tab', { name: 'SMS' }).click();
  await expect(rows.getByText('Total SMS sent')).toBeVisible();
  await expect(rows.getByText('SMS', { exact: true }).first()).toBeVisible();
  // The absence of calls is checked after the messages have shown up, since a list that is still
  // empty would pass as well.
  await expect(rows.getByText('Call', { exact: true })).toHaveCount(0);
});

test('usage that can’t be read is asked for a few times, and then when the customer says so', async ({
  start,
  sandbox,
}) => {
  const { log } = sandbox.world;
  const app = await start({ signedInAs: 'ada' });
  await expect(home(app)).toBeVisible();
  sandbox.goWrong('GET service/history/usage');
  await button(app, 'Usage history').click();
  await button(app, 'Continue').click();
  await expect(app.getByText('Something went wrong.')).toBeVisible();
  // A failure must not be passed off as a month without usage.
  await expect(app.getByText('No usage to display.')).toHaveCount(0);
  // Leaves time for a fourth request to show itself. Without the wait, 3 could be just a moment on
  // the way to more.
  await app.waitForTimeout(3000);
  expect(asked(log, 'GET service/history/usage')).toBe(3);
  sandbox.goRight();
  await button(app, 'Try again').click();
  await expect(app.getByRole('listitem').first()).toBeVisible();

  // This fault hits the total alone: the thirty days still arrive, and the total turns into a
  // button that asks again.
  sandbox.goWrong('GET service/history/usage/summary');
  await button(app, 'Filters').click();
  await app.getByRole('radio').nth(3).click();
  await back(app).click();
  const total = app.getByRole('button', { name: 'Total data used' });
  await expect(total).toContainText('Try again');
  await expect(app.getByRole('listitem').nth(29)).toBeVisible();
  sandbox.goRight();
  await total.click();
  // The first digit has to be 1 to 9, so "12.5 GB" matches and "0.0 GB" doesn't.
  await expect(app.getByText(/^[1-9][\d.]* GB$/).last()).toBeVisible();
  await expect(total).toHaveCount(0);
});

test('a choice made before the periods are there counts once they are', async ({ start, sandbox }) => {
  const app = await start({ signedInAs: 'ada' });
  await button(app, 'Usage history').click();
  await expect(button(app, 'Continue')).toBeEnabled();
  // Set once the button is enabled, so that the slowness begins with the answers that follow the
  // press.
  sandbox.world.switches.delay = 1500;
  await button(app, 'Continue').click();
  await button(app, 'Filters').click();
  await app.getByText('International Roaming').last().click();
  // Requests go out in their own time, so the log is polled until one is there, and the delay
  // stays on until then.
  await expect.poll(() => asked(sandbox.world.log, 'GET service/history/usage')).toBeGreaterThan(0);
  sandbox.world.switches.delay = 0;
  await back(app).click();
  await expect(app.getByRole('heading', { name: 'International Roaming' })).toBeVisible();
  await expect(app.getByRole('list', { name: 'No usage to display.' })).toBeVisible(); // Ada has been nowhere
});

test('a friend gets a link with the code, and the wallet tells what came of it', async ({ start, sandbox }) => {
  const app = await start({ signedInAs: 'ada', link: link('ReferFriendPage') });
  await button(app, 'Share your code').click();
  const message = await app.getByRole('dialog').locator('p').textContent();
  // The link has to be the last word of the message. Even a blank after it would leave an empty
  // last part, which URL refuses with an error.
  const { searchParams } = new URL(message!.split(/\s/).at(-1)!);
  expect(searchParams.get('tarvel_app_screen_name')).toBe('BuyPlanSummaryPage');
  const code = customerOf(sandbox, 'ada').service!.rafCode;
  // Compared as text, so the order of the keys counts: planId comes before code. The search
  // parameters have already undone the link's escaping.
  expect(searchParams.get('tarvel_app_custom_data')).toBe(JSON.stringify({ planId: 1, code }));
  await app.getByRole('dialog').getByRole('button', { name: 'Share' }).click();

  await button(app, 'Your tarvel wallet history').click();
  const { wallet } = customerOf(sandbox, 'ada');
  expect(wallet.length).toBeGreaterThan(5); // more than a page
  // The expected number comes from the customer's record, and toHaveCount keeps looking until the
  // credits of later pages have been added.
  await expect(app.getByText('Referral credit', { exact: false })).toHaveCount(
    wallet.filter(({ entryType }) => entryType === 'credit').length,
  );
});

test('banked data becomes a tree, once, even when the answer gets lost', async ({ start, sandbox }) => {
  // Triples the time limit, as the wait for the thanks may take 20 seconds by itself.
  test.slow();
  const ada = customerOf(sandbox, 'ada');
  // Kept as a number, because ada is the sandbox's own record and changes when the tree is
  // planted.
  const before = ada.donatedPoints;
  const app = await start({ signedInAs: 'ada', link: link('DonateDataPage') });
  await expect(app.getByText('You currently have 42.0GB in your data bank.')).toBeVisible();
  // The loss happens once, so a repeated request gets its answer. If the repeat counted as a new
  // donation, the points would rise by 2 and not by 1.
  sandbox.goWrong('POST service/donate/tree', 'lost', { times: 1 });
  await button(app, 'Donate 20GB now').click();
  await expect(app.getByText('Thank you!')).toBeVisible({ timeout: 20_000 });
  expect(ada.donatedPoints - before).toBe(1);
  await button(app, 'Continue').click();
  await expect(app.getByText('20GB donated for one extra tree')).toBeVisible();
});

test('a donation without an answer is no failure, and the data bank tells what became of it', async ({
  start,
  sandbox,
  page,
}) => {
  // The clock has to be replaced before the app starts, or timers that the app has already set
  // would go on running in real time.
  await page.clock.install();
  const app = await start({ signedInAs: 'ada', link: link('DonateDataPage') });
  sandbox.goWrong('POST service/donate/tree', 'late', { times: 1 });
  await button(app, 'Donate 20GB now').click();
  await giveUp(app, sandbox);
  await expect(app.getByText('We don’t know yet if that went through')).toBeVisible();
  await expect.poll(() => asked(sandbox.world.log, 'POST service/donate/tree')).toBe(1);
  await button(app, 'Continue').click();
  // 42.0GB less the donated 20GB makes 22.0GB: the donation has counted, although the app was
  // never told so.
  await expect(app.getByText('You currently have 22.0GB in your data bank')).toBeVisible();
});

test('before the activation there is nothing to donate yet, which is no failure', async ({ start }) => {
  const app = await start({ signedInAs: 'nina', link: link('DonateDataPage') });
  await expect(app.getByText('You currently have 0.0GB in your data bank')).toBeVisible();
  await expect(button(app, 'Donate 20GB now')).toBeDisabled();
});

test('the invoice of a payment is shown and saved', async ({ start, sandbox }) => {
  const app = await start({ signedInAs: 'ada', link: link('BillingHistoryListPage') });
  // The first attempt to read the invoice fails, which keeps the download disabled until the
  // customer has asked again.
  sandbox.goWrong('GET service/history/payment/:paymentId/pdf', 'refused', { times: 1 });
  await app.getByText('10GB data pack').first().click();
  await expect(button(app, 'Download')).toBeDisabled();
  await button(app, 'Try again').click();
  // Browsers that can't show the file download it, too.
  const download = app.waitForEvent('download', (one) => /^tvl-invoice-\d+\.pdf$/.test(one.suggestedFilename()));
  // The wait for the download was begun before this press, since an event that fires while nobody
  // listens is missed.
  await button(app, 'Download').click();
  // Latin-1 turns each byte into one character, so a binary file can be searched as text without
  // any byte getting lost.
  expect(await readFile(await (await download).path(), 'latin1')).toContain('10GB data pack');
  await back(app).click();

  await button(app, 'Filters').click();
  await app.getByRole('radio').nth(1).click();
  await back(app).click();
  await expect(app.getByText('10GB data pack')).toHaveCount(0);
  // An empty list would also have no data packs, so another payment has to be there to show that
  // the filter chose.
  await expect(app.getByText('50GB mobile plan').first()).toBeVisible();
});

test('a long history reads on while it is scrolled', async ({ start, sandbox }) => {
  const ada = customerOf(sandbox, 'ada');
  // Copies of one payment under the numbers 9000 to 9039, which keep them apart. They have to be
  // in place before the app starts and reads them.
  ada.payments = Array.from({ length: 40 }, (_, i) => ({ ...ada.payments[0], paymentId: 9000 + i }));
  const app = await start({ signedInAs: 'ada', link: link('BillingHistoryListPage') });
  const list = app.getByTestId('billing-history-scrollview');
  // The wheel turns whatever lies under the pointer, so the pointer has to be over the list first.
  await list.hover();
  // Scrolls by 300 pixels, looks for 50 milliseconds whether all 40 are there, and starts over
  // without a pause for up to a minute.
  await expect(async () => {
    await app.mouse.wheel(0, 300);
    await expect(list.getByRole('button')).toHaveCount(40, { timeout: 50 });
  }).toPass({ intervals: [0], timeout: 60_000 });
});

test('calls are forwarded once the network has taken the change', async ({ start, sandbox }) => {
  const { network } = customerOf(sandbox, 'ada');
  // Searches the services at each call, so a look after a change sees the state of that moment.
  const rule = (name: string) => network.services.find(({ serviceName }) => serviceName === name)!;
  const app = await start({ signedInAs: 'ada', link: link('PhoneServicePage') });
  const callerId = app.getByRole('switch', { name: 'Caller ID' });
  await expect(callerId).toBeChecked();
  await callerId.click();
  await expect(callerId).toBeHidden(); // nothing else can be changed meanwhile
  // Waits for the switch to come back and be off. Only then is the sandbox's rule read, because
  // that check isn't repeated.
  await expect(callerId).not.toBeChecked();
  expect(rule('CALLER_ID').isEnabled).toBe(false);

  await button(app, 'Voicemail & Call forwarding').click();
  await app.getByText('All calls').click();
  await app.getByRole('switch', { name: 'To another number' }).click();
  await app.getByLabel('Forwarding number').fill('0412345678');
  await button(app, 'Save').click();
  // The country code 61 takes the place of the leading 0: 0412345678 becomes 61412345678, and is
  // shown in groups.
  await expect(app.getByText('61 412 345 678')).toBeVisible();
  await expect(app.getByRole('switch', { name: 'To another number' })).toBeChecked();
  expect(rule('CF_UNCONDITIONAL')).toMatchObject({ isEnabled: true, attributes: { fmsisdn: '61412345678' } });
  expect(rule('CF_NO_ANSWER').isEnabled).toBe(false);
});

test('call forwarding that can’t be read is neither on nor off, and is read again', async ({ start, sandbox }) => {
  sandbox.goWrong('GET service/network/status');
  const app = await start({ signedInAs: 'ada', link: link('PhoneServicePage') });
  await button(app, 'Voicemail & Call forwarding').click();
  const rules = app.getByTestId('voicemail-forwarding');
  // The rules have to be on the page before the states are counted, as a page not yet drawn would
  // show none either.
  await expect(rules).toContainText('All calls');
  await expect(rules.getByText(/^(ON|OFF)$/)).toHaveCount(0);
  sandbox.goRight();
  // The state is read again when the page is opened anew, so the test leaves it and returns.
  await app.goBack();
  await button(app, 'Voicemail & Call forwarding').click();
  await expect(rules.getByText(/^(ON|OFF)$/)).toHaveCount(4);
});
