/*
 * Takes a new customer through an order in the browser, from the choice of a plan through personal
 * details and payment to the last summary, and then looks up the result in the sandbox. The
 * helpers follow that path: choosePlan, giveDetails, a way of paying, then agreeAndPay, and as a
 * rule each expects the page on which the one before it ends. orderOf finds the order by its
 * e-mail address, so every test that calls it uses an address of its own. Several tests arm faults
 * or change shared data between these steps to see how the order copes.
 */
import type { Page } from '@playwright/test';
import { plans } from '../sandbox/world/catalogue';
import { button, customerOf, expect, home, leaveAndReturn, type Sandbox, tap, test } from './journey';

/**
 * The second number passes the card form and is turned down only when the order is paid, which the
 * test on the small phone relies on.
 */
const card = { good: '4111 1111 1111 1111', refused: '4000 0000 0000 0341' };

/**
 * Takes the last match because earlier pages can stay in the document beneath, with fields of the
 * same test id.
 */
const fill = (app: Page, testID: string, text: string) => app.getByTestId(testID).last().fill(text);

async function choosePlan(app: Page, position: number) {
  await tap(app, 'Get a tarvel SIM');
  await tap(app, 'Get started');
  await app.getByRole('button', { name: 'Choose', exact: true }).nth(position).click();
}

/**
 * With keptNumber the old number is typed on a page of its own, which needs one more Next; without
 * it that page does not come.
 */
async function giveDetails(app: Page, email: string, keptNumber?: string) {
  await tap(app, 'Next');
  await fill(app, 'buy-email-input', email);
  await tap(app, 'Agree & Next');
  await fill(app, 'buy-password-input', 'Secret123');
  await tap(app, 'Next');
  await app.getByText(keptNumber ? 'Keep my current number' : 'I’d like a new number').click();
  if (keptNumber) {
    await fill(app, 'buy-current-number-input', keptNumber);
    await tap(app, 'Next');
  }
  // Typed with a macron and a trailing space, and the last name with a curly apostrophe. The
  // account is expected to hold Noor and O'Brien, the latter with a straight one.
  await fill(app, 'buy-first-name-input', 'Nōor ');
  await tap(app, 'Next');
  await fill(app, 'buy-last-name-input', 'O’Brien');
  await tap(app, 'Next');
  // 17 can only be a day, so this date fixes the order as day, month, year.
  await fill(app, 'buy-dob-input', '17/05/1990');
  await tap(app, 'Next');
  await app.getByLabel('Your address').first().click();
  await pickAddress(app, '18 wattle', '18 Wattle Street');
  await tap(app, 'Next');
}

async function pickAddress(app: Page, typed: string, found: string) {
  await fill(app, 'address-lookup-input', typed);
  // A name given as a string matches any part of the button's name, so the street is enough to
  // find the full address.
  await app.getByRole('button', { name: found }).last().click();
}

async function fillCard(app: Page, number: string) {
  await fill(app, 'buy-creditcard-input-number', number);
  // December of next year keeps the card valid whenever the tests run: in 2031 this gives 12/32.
  await fill(app, 'buy-creditcard-input-expiry', `12/${String(new Date().getFullYear() + 1).slice(-2)}`);
  await fill(app, 'buy-creditcard-input-cvv', '123');
  await tap(app, 'Confirm');
}

/** What the camera would read is typed in the browser. */
async function scanCard(app: Page, number: string) {
  await tap(app, 'SCAN');
  await app.getByTestId('card-scanner-number').click();
  // The scanner has to hide while there is no network and come back by itself afterwards, since
  // SCAN is not pressed again before its field is filled.
  await app.context().setOffline(true);
  await expect(app.getByText('No network.')).toBeVisible();
  await expect(app.getByTestId('card-scanner-number')).toBeHidden(); // it lies over all pages
  await app.context().setOffline(false);
  await fill(app, 'card-scanner-number', `${number} 12/30`);
  await app.getByTestId('card-scanner-number').press('Enter');
  // Number and expiry were typed as one text; the number field of the form must receive the first
  // part alone.
  await expect(app.getByTestId('buy-creditcard-input-number')).toHaveValue(number);
}

async function agreeAndPay(app: Page) {
  const consent = app.getByTestId('buy-summary-consent').last();
  // Clicks only an empty box, as a second click would withdraw the consent; so the function can
  // run again after a refused payment. The position is near the left edge, not the centre where a
  // click lands by default.
  if ((await consent.getAttribute('aria-checked')) !== 'true') await consent.click({ position: { x: 8, y: 20 } });
  await tap(app, 'Confirm & Pay');
}

/** The one order that this customer has placed, with what it cost. */
function orderOf({ world }: Sandbox, email: string) {
  // Uses filter and a length check rather than find, so that an order placed twice fails here
  // instead of passing as its first copy. The payments are checked in the same way.
  const placed = world.customers.filter((customer) => customer.email === email);
  expect(placed).toHaveLength(1);
  const [{ order, payments, payment, account }] = placed;
  expect(payments).toHaveLength(1);
  const products = (order.purchasedProducts ?? []).map(({ name }) => name);
  return { order, products, paid: payments[0].totalPrice, by: payment.paymentType, account };
}

test('an eSIM with a new number, paid by card, with a promo code', async ({ app, sandbox }) => {
  await choosePlan(app, 1);
  await tap(app, 'Add Promo or Referral Code');
  await app.getByRole('textbox').last().fill('welcome10\u200b'); // web pages hide such signs in what is copied
  await tap(app, 'Enter');
  // The code takes $10 off the $40 plan, though it is typed in small letters.
  await expect(app.getByText('$30 today')).toBeVisible();
  await giveDetails(app, 'esim@new.example');
  await app.getByText('Use credit/debit card').click();
  // Searches all reports as one JSON text, so the test does not depend on how deep the name of the
  // page lies in them.
  await expect.poll(() => JSON.stringify(sandbox.world.reports)).toContain('"screen_name":"BuyCreditCardDetailPage"');
  await scanCard(app, card.refused);
  // Filling replaces what the scanner left in the field, so the good card is the one kept, as the
  // 1111 below shows.
  await fillCard(app, card.good);
  await expect(app.getByText('•••• •••• •••• 1111')).toBeVisible();
  await tap(app, 'Change payment method');
  await app.getByText('Use credit/debit card').last().click();
  await expect(app.getByText('Payment details').last()).toBeInViewport();
  // Leaves the form and the choice of payment without entering anything. The order is paid
  // straight afterwards, so the card given before must still be in place.
  await tap(app, 'Back');
  await tap(app, 'Back');
  await agreeAndPay(app);
  await expect(app.getByText('Welcome to tarvel!')).toBeVisible();
  const { order, products, paid, by } = orderOf(sandbox, 'esim@new.example');
  expect({ products, paid, by }).toEqual({ products: ['50GB mobile plan'], paid: 30, by: 'CREDIT_CARD' });
  expect(order.sim?.isESIM).toBe(true);
  await tap(app, 'Go to your account');
  await expect(home(app)).toBeVisible();
});

test('an e-mail address that is corrected while the page goes on is the one that counts', async ({ app }) => {
  await choosePlan(app, 1);
  await tap(app, 'Next');
  const field = app.getByTestId('buy-email-input');
  await field.fill('old@new.example');
  await app.route(
    '**/id-lookup/**',
    async (route) => {
      // Runs while the look-up of the old address is held up: the field changes first, then the
      // request goes on. Its answer therefore concerns an address that no longer stands in the
      // field, and the page must not move on with it.
      await field.fill('right@new.example');
      await route.continue();
    },
    { times: 1 },
  );
  await tap(app, 'Agree & Next');
  await expect(field).toHaveValue('right@new.example');
  await button(app, 'Agree & Next').click();
  await expect(app.getByText('right@new.example')).toBeVisible();
});

test('a SIM card sent elsewhere, with the old number, paid by PayPal', async ({ app, sandbox }) => {
  await choosePlan(app, 0);
  await app.getByText('Send me a tarvel SIM card').click();
  await giveDetails(app, 'post@new.example', '0491570006');
  await tap(app, 'Choose');
  // A second address, apart from the one in giveDetails: at the end this is the postal address,
  // and Wattle Street stays the billing address.
  await pickAddress(app, '12 jetty', '12 Jetty Road');
  await tap(app, 'Confirm');
  await app.getByText('Use PayPal').click();
  // Backing out of PayPal must leave the choice open, so that the same button works a second time.
  await tap(app, 'Cancel');
  await app.getByText('Use PayPal').click();
  await tap(app, 'Agree & continue');
  await expect(app.getByText('PayPal account')).toBeVisible();
  await agreeAndPay(app);
  await expect(app.getByText('Welcome to tarvel!')).toBeVisible();
  const { order, paid, by, account } = orderOf(sandbox, 'post@new.example');
  expect({ paid, by }).toEqual({ paid: 25, by: 'PAYPAL_ACCOUNT' });
  expect(order).toMatchObject({ sim: { isESIM: false }, portin: { msisdn: '0491570006' } });
  expect(account.postalAddress?.formattedAddress).toContain('Jetty Road');
  expect(account.billingAddress?.formattedAddress).toContain('Wattle Street');
  expect(account.relatedParty).toMatchObject({ firstName: 'Noor', lastName: "O'Brien" });
});

test.describe('on a small phone', () => {
  test.use({ viewport: { width: 375, height: 667 } });
  test('a refused card costs nothing, and a good one takes its place, also after the end of a promo code', async ({
    app,
    sandbox,
  }) => {
    const friend = customerOf(sandbox, 'ada').service!;
    await choosePlan(app, 2);
    await tap(app, 'Add Promo or Referral Code');
    await app.getByRole('textbox').last().fill(friend.rafCode!);
    await tap(app, 'Enter');
    await giveDetails(app, 'refused@new.example');
    await app.getByText('Use credit/debit card').click();
    await fillCard(app, card.refused);
    // The code ends after the order has taken it and before it is paid. The second payment has to
    // go through all the same, for 64.90.
    friend.rafCode = 'ENDED';
    await agreeAndPay(app);
    await expect(app.getByText("Sorry, that didn't go through")).toBeVisible();
    // A refused payment must leave no customer behind; a leftover would also break orderOf below,
    // which allows exactly one.
    expect(sandbox.world.findByEmail('refused@new.example')).toBeUndefined();
    await tap(app, 'Ok');
    // A ratio of 1 asks for the whole element to be in view, not just an edge of it.
    await expect(app.getByTestId('buy-summary-payment')).toBeInViewport({ ratio: 1 }); // it says what is missing
    await tap(app, 'Add A Payment Method');
    await fillCard(app, card.good);
    await agreeAndPay(app);
    await expect(app.getByText('Welcome to tarvel!')).toBeVisible();
    expect(orderOf(sandbox, 'refused@new.example').paid).toBe(64.9);
  });
});

test('whoever comes back to an order pays the price that its last page names', async ({ app, sandbox }) => {
  await choosePlan(app, 1);
  await giveDetails(app, 'return@new.example');
  await app.getByText('Use credit/debit card').click();
  await fillCard(app, card.good);
  const footer = app.getByTestId('buy-summary-footer');
  await expect(footer).toContainText('$40 / mth');
  const { price } = plans[1];
  // The catalogue is shared by all tests in the same process, so the price has to be put back even
  // when a check fails; otherwise later orders would cost 45 instead of 40.
  try {
    // The price rises while the app is away. The footer has to name $45 on return, and exactly
    // that has to be paid.
    await leaveAndReturn(app, () => Object.assign(plans[1], { price: 45 }));
    await expect(footer).toContainText('$45 / mth');
    await agreeAndPay(app);
    await expect(app.getByText('Welcome to tarvel!')).toBeVisible();
  } finally {
    Object.assign(plans[1], { price });
  }
  expect(orderOf(sandbox, 'return@new.example').paid).toBe(45);
});

test('another plan at the end leads back to the order, though the terms are opened meanwhile', async ({ app }) => {
  await choosePlan(app, 1);
  await giveDetails(app, 'plan@new.example');
  await app.getByText('Use credit/debit card').click();
  await fillCard(app, card.good);
  await tap(app, 'Change plan');
  await app.getByRole('radio', { name: /^20GB/ }).click();
  await button(app, 'Change Plan').click();
  // Opens the terms while the change of plan is still under way, so that it finishes behind them.
  // Closing them has to reveal the order with its new plan.
  await button(app, 'Terms & Conditions').click();
  await app.waitForTimeout(5000); // longer than the change takes
  await tap(app, 'Close');
  await expect(app.getByTestId('buy-summary-plan')).toContainText('20GB');
  await expect(button(app, 'Confirm & Pay')).toBeVisible();
});

test('an order outlives lost answers, and a lost connection on its last page', async ({ app, sandbox }) => {
  await choosePlan(app, 1);
  await giveDetails(app, 'offline@new.example');
  await app.getByText('Use credit/debit card').click();
  sandbox.goWrong('GET payment/token', 'refused', { times: 1 });
  await fillCard(app, card.good);
  await expect(app.getByText('There seems to be a problem here')).toBeVisible();
  // Nothing is typed again here: the form must have kept the card after the failed request for a
  // token.
  await tap(app, 'Confirm');
  await expect(app.getByText('Nearly done')).toBeVisible();
  sandbox.goWrong('POST auth/name/validate', 'refused', { times: 1 });
  await tap(app, 'First name Noor');
  await tap(app, 'Edit');
  await expect(app.getByText('Something went wrong')).toBeVisible();
  // The check of the name fails once, so the same press has to succeed the second time.
  await tap(app, 'Edit');
  await expect(button(app, 'First name Noor')).toBeInViewport();
  await button(app, /^Email/).click();
  await fill(app, 'edit-email-input', 'right@new.example');
  // Holds the look-up of the new address until find is called, which lets the check below see the
  // page move on without its answer. The empty function only gives the variable a value before the
  // promise replaces it.
  let find = () => {};
  const isFound = new Promise<void>((resolve) => (find = resolve));
  await app.route('**/id-lookup/**', (route) => isFound.then(() => route.continue()), { times: 1 });
  await tap(app, 'Edit');
  await expect(button(app, /right@new.example/)).toBeInViewport(); // nobody waits for the marketing service
  find();
  const reports = sandbox.world.reports as { service: string; call: string }[];
  const told = () => reports.filter(({ service }) => service === 'marketing').map(({ call }) => call);
  const profiles = () => told().filter((call) => ['user', 'e-mail'].includes(call));
  // The first pair belongs to the address given at the start, the second to the corrected one. The
  // order counts too, and the list is filtered anew at each attempt because reports come in late.
  await expect.poll(profiles).toEqual(['user', 'e-mail', 'user', 'e-mail']); // each address in its own
  await app.context().setOffline(true);
  await expect(app.getByText('No network.')).toBeVisible();
  await app.context().setOffline(false);
  // Paying has to wait until the page about the lost network, which covers the order, has gone.
  await expect(app.getByText('No network.')).toBeHidden();
  await agreeAndPay(app);
  await expect(app.getByText('Welcome to tarvel!')).toBeVisible();
  expect(orderOf(sandbox, 'right@new.example').paid).toBe(40);
});

test('an order whose answer gets lost is placed and paid once', async ({ app, sandbox }) => {
  // Triples the time allowed for the test, to leave room for the 40 seconds that the welcome may
  // take.
  test.slow();
  await choosePlan(app, 1);
  await giveDetails(app, 'lost@new.example');
  await app.getByText('Use credit/debit card').click();
  await fillCard(app, card.good);
  // The order is carried out but its answer does not arrive. If the app simply sent it again as a
  // new one, orderOf would find two customers or two payments.
  sandbox.goWrong('POST onboarding', 'lost', { times: 1 });
  await agreeAndPay(app);
  await expect(app.getByText('Welcome to tarvel!')).toBeVisible({ timeout: 40_000 }); // as long as a payment may take
  expect(orderOf(sandbox, 'lost@new.example').paid).toBe(40);
});
