/*
 * Tests awkward moments: a start without an answer, a lost connection, leaving a page while its
 * request is under way, answers in an unexpected form, and small screens. Faults and delays are
 * set just before the step that should meet them, and where nothing may happen the test waits
 * longer than the delay before it looks. Two tests share the table of requests, whose entries each
 * know the way to a page, the button that sends and the text that follows.
 */
import type { Page } from '@playwright/test';
import {
  awayForADay,
  button,
  customerOf,
  expect,
  follow,
  home,
  leaveAndReturn,
  openTab,
  pressBack,
  test,
} from './journey';
import { consent, open } from './purchases';

const PIN = '2580';
const security = { tarvel_app_screen_name: 'SecurityPage' };

test('a link is kept while the start gets no answer, and nobody is signed out', async ({ start, sandbox }) => {
  // Has no limit, so the refresh keeps failing until goRight. The app must not take this for the
  // end of the session, or the link to the security page would be lost with it.
  sandbox.goWrong('POST auth/token/refresh');
  const app = await start({ signedInAs: 'ada', link: security });
  await expect(app.getByText('Oh dear...')).toBeVisible();
  sandbox.goRight();
  await leaveAndReturn(app);
  await expect(app.getByText('Security', { exact: true })).toBeVisible();
});

test('a lock without reception waits for it, behind the page that says so', async ({ start, sandbox, context }) => {
  customerOf(sandbox, 'ada').preferences.PINCode = PIN;
  const app = await start({ signedInAs: 'ada' });
  await expect(home(app)).toBeVisible();
  // Goes offline before the absence, so that the app has to lock itself without any answer from
  // the network.
  await context.setOffline(true);
  await awayForADay(app);
  await app.waitForTimeout(1500); // as long as a return counts as one by a link
  await expect(app.getByText('No network.').last()).toBeVisible();
  // The page about the network hides the lock, so the flag in the session storage is what shows
  // that it is set.
  expect(await app.evaluate(() => sessionStorage.getItem('isLocked'))).toBe('true');
  await context.setOffline(false);
  await app.getByTestId('pin-code').locator('input').fill(PIN);
  await expect(home(app)).toBeVisible();
});

test('a security code that is closed while it is checked opens nothing later', async ({ start, sandbox }) => {
  const app = await start({ signedInAs: 'ada' });
  await expect(home(app)).toBeVisible();
  await follow(app, { tarvel_app_screen_name: 'ProfilePage' });
  const field = app.getByTestId('security-code-input');
  await expect(field).toBeVisible();
  // Waits until a message with a code has been sent; the find below relies on there being one.
  await expect.poll(() => sandbox.world.outbox.some(({ code }) => code)).toBe(true);
  // Set only now, so that just the check of the code is slow. The 1.5 seconds leave time to close
  // the page, and the 3 seconds further down outlast the answer.
  sandbox.world.switches.delay = 1500;
  await field.fill(sandbox.world.outbox.find(({ code }) => code)!.code!);
  await app.getByRole('button', { name: 'Continue' }).click();
  await app.getByTestId('nav-bar-modal-close').last().click();
  await app.waitForTimeout(3000);
  await expect(home(app)).toBeVisible();
  await expect(field).toBeHidden();
});

const press = (app: Page, name: string) => button(app, name).click();

/** Pages whose request leads somewhere: the way to them, the press that sends it, and what opens then. */
const requests = [
  {
    what: 'a promo code',
    // Expects the Settings tab, which both tests open first.
    async open(app: Page) {
      await press(app, 'Apply a promo code');
      await app.getByLabel('Promo Code', { exact: true }).fill('credit5');
    },
    send: 'Enter',
    opens: 'Code applied!',
  },
  {
    what: 'the number of another SIM',
    async open(app: Page) {
      await press(app, 'Activate replacement SIM');
      await press(app, 'Enter manually');
      await app.getByTestId('sim-card-number').fill('89610300000000001234');
    },
    send: 'Activate SIM',
    opens: 'Ready to switch SIMs?',
  },
  {
    what: 'a new card',
    async open(app: Page) {
      await follow(app, { tarvel_app_screen_name: 'ChangePaymentMethodStack' });
      // The code is not typed here: the field has to fill itself with six digits before Continue
      // is pressed.
      await expect(app.getByLabel('Enter security code')).toHaveValue(/^\d{6}$/);
      await press(app, 'Continue');
      await press(app, 'Use credit/debit card');
      await app.getByTestId('buy-creditcard-input-number').fill('5555 5555 5555 4444');
      await app.getByTestId('buy-creditcard-input-expiry').fill(`12/${String(new Date().getFullYear() + 1).slice(-2)}`);
      await app.getByTestId('buy-creditcard-input-cvv').fill('123');
    },
    send: 'Confirm',
    opens: 'Payment info updated!',
  },
];

// Within this loop open is the function of the entry and hides the one imported from purchases.
for (const { what, open, send, opens } of requests) {
  test(`whoever goes back while ${what} is checked has changed nothing, and is led nowhere`, async ({
    start,
    sandbox,
  }) => {
    const lola = customerOf(sandbox, 'lola');
    const app = await start({ signedInAs: 'lola' });
    await openTab(app, 'Settings');
    await open(app);
    // Kept as text because the customer is a live object: compared with itself later, it would be
    // equal whatever had changed.
    const before = JSON.stringify([lola.usedCodes, lola.payment]);
    // Comes after the way to the page, which it would slow down too. Going back has to happen
    // within these 700 milliseconds, while the request is still pending.
    sandbox.world.switches.delay = 700;
    await press(app, send);
    await app.goBack();
    await app.waitForTimeout(3000);
    await expect(app.getByText(opens)).toBeHidden();
    expect(JSON.stringify([lola.usedCodes, lola.payment])).toBe(before);
  });
}

test('whoever presses something else while a promo code or a new card is taken still learns that it was', async ({
  start,
  sandbox,
}) => {
  // Picks by position and skips the SIM in the middle, so the order of the table matters here.
  const [promoCode, , newCard] = requests;
  const app = await start({ signedInAs: 'lola' });
  await openTab(app, 'Settings');
  await promoCode.open(app);
  sandbox.world.switches.delay = 1000;
  // Listens before it presses, so the request cannot slip by unnoticed. Only once it has left does
  // the test go back, which makes sure that the code is really redeemed.
  await Promise.all([app.waitForRequest('**/service/promo/code/redeem'), press(app, promoCode.send)]);
  await pressBack(app);
  await expect.poll(() => customerOf(sandbox, 'lola').usedCodes).toEqual(['CREDIT5']);
  // The code already counts as used, yet entering it again must still end in the news that it was
  // applied, not in a refusal.
  await promoCode.open(app);
  await press(app, promoCode.send);
  await expect(app.getByText(promoCode.opens)).toBeVisible();

  await newCard.open(app);
  await press(app, newCard.send);
  // With force the click skips Playwright's check that the button can receive it, so it is sent
  // even while something covers the page.
  await app.getByRole('button', { name: 'What is the CVC?' }).click({ force: true });
  await expect(app.getByText(newCard.opens)).toBeVisible();
});

test('an answer that can’t be drawn leads home, and not back to the button that sends the request again', async ({
  start,
}) => {
  const app = await start({ signedInAs: 'ada', link: open('IDDPurchaseSummaryPage') });
  await app.getByRole('radio', { name: /^No rush/ }).click();
  await consent(app);
  // A 400 usually tells why a request was refused, but here the message is an object and not a
  // text. The app therefore has to show doubt, and going back must not uncover the button again.
  await app.route('**/service/schedule/addons', (route) => route.fulfill({ status: 400, json: { message: {} } }));
  await press(app, 'Confirm & Schedule');
  const doubt = app.getByText('We don’t know yet if that went through');
  await expect(doubt).toBeVisible();
  await app.goBack();
  await expect(doubt).toBeVisible();
  await press(app, 'Ok');
  await expect(home(app)).toBeVisible();
});

test('a schedule that lacks a product leaves all but the plan in use', async ({ page, start }) => {
  // Has to be in place before the start, when the schedule is first read. The pattern ends at
  // schedule, so requests such as service/schedule/date still get their real answers.
  await page.route('**/service/schedule', (route) => route.fulfill({ json: { data: { items: [{ id: 1 }] } } }));
  const app = await start({ signedInAs: 'ada' });
  await expect(app.getByText('Something went wrong.').first()).toBeVisible();
  await openTab(app, 'Settings');
  await expect(button(app, 'Logout')).toBeVisible();
});

test.describe('on a small phone', () => {
  test.use({ viewport: { width: 375, height: 667 } });

  test('a page shows its buttons beside long texts, also when a short wait came before', async ({ start }) => {
    const app = await start({ signedInAs: 'nina' });
    await app.getByTestId('activation-checklist').getByText('Verify your email', { exact: true }).click();
    // Asks for the whole button to be visible as the page stands: this check does not scroll,
    // whereas a click would.
    await expect(button(app, 'Update email address')).toBeInViewport({ ratio: 1 });
    await press(app, 'Resend');
    await expect(button(app, 'Ok')).toBeInViewport({ ratio: 1 });
  });
});
