/*
 * Plays customers who change, pause, cancel, restart and pay for plans in a browser page, and
 * compares what the page says with what the sandbox has on record. Steps that could cost money run
 * inside paidDuring, which lists the payments added meanwhile, so a double charge shows as a
 * second entry. A failure is arranged before the tap that is to meet it; without a limit of times
 * it stays until goRight. The catalogue's plans are shared with the sandbox, so the journey that
 * alters a price must put it back.
 */
import type { Page } from '@playwright/test';
import { plans } from '../sandbox/world/catalogue';
import { buy } from '../sandbox/world/purchases';
import {
  button,
  comeBack,
  customerOf,
  expect,
  follow,
  happen,
  holdAnswer,
  home,
  leaveAndReturn,
  logIn,
  tap,
  test,
} from './journey';
import { consent, lookAgain, loseAnswer, open, paidDuring, renewing, salesReported } from './purchases';

/**
 * These are compared whole with the product names in the customer's schedule. The numbers in the
 * test ids don't follow the size: pick 3 ends in the small plan, pick 2 in the large one.
 */
const small = '20GB mobile plan';
const medium = '50GB mobile plan';
const large = 'Unlimited data mobile plan';

/**
 * Returns when Next can be pressed, so a caller knows that the choice has been taken up before it
 * goes on.
 */
const pick = async (app: Page, id: number) => {
  await app.getByTestId(`plan-${id}-pick`).click();
  await expect(app.getByRole('button', { name: 'Next', exact: true })).toBeEnabled();
};

test('a dearer plan starts today, a cheaper one with the next renewal', async ({ start, sandbox }) => {
  const app = await start({ signedInAs: 'ada', link: open('UpgradePlanPage') });
  const today = await paidDuring(sandbox, 'ada', async () => {
    // This first choice is given up again by going back twice. Only the second one may count,
    // which the single payment and the large plan below confirm.
    await pick(app, 3);
    await app.goBack(); // to the plans
    await expect(app.getByRole('heading', { name: 'Your current plan' })).toBeInViewport();
    await app.goBack(); // and out
    await tap(app, 'Change my plan');
    await pick(app, 2);
    await expect(app.getByTestId('switch-plan-today').getByText('$24.90')).toBeVisible();
    await tap(app, 'Next');
    await expect(app.getByText('Enjoy your additional data starting today')).toBeVisible();
  });
  // One entry means one charge. A charge for the abandoned choice would make the list longer.
  expect(today).toEqual([24.9]);
  // The dearer plan is in the schedule at once, not first at the month's end.
  expect(renewing(sandbox, 'ada')).toEqual([large]);
  await leaveAndReturn(app); // such as to the bank
  await tap(app, 'Go to your account');
  const news = app.getByText("You've just upgraded to the Unlimited mobile plan for $24.90");
  await expect(news).toBeVisible();
  await leaveAndReturn(app);
  // The news is for one visit: the first return shows it, and the next must not repeat it.
  await expect(news).toBeHidden();

  await follow(app, open('UpgradePlanPage'));
  // Waiting for a plan that is on offer comes first. On a page still loading, the count of zero
  // below would hold for the wrong reason.
  await expect(app.getByTestId('plan-1-pick')).toBeVisible();
  await expect(app.getByTestId('plan-2-pick')).toHaveCount(0);
  const later = await paidDuring(sandbox, 'ada', async () => {
    await pick(app, 3);
    await expect(app.getByText('$0 today')).toBeVisible();
    await tap(app, 'Next');
    await expect(app.getByText('You will automatically move to your new plan')).toBeVisible();
  });
  // Nothing today means no payment at all, not a payment of 0, which would give [0].
  expect(later).toEqual([]);
  // The schedule names the cheaper plan already, though the dearer one has been paid for this
  // month.
  expect(renewing(sandbox, 'ada')).toEqual([small]);
  // The month's end brings the first charge at the new price: the full 25, with nothing set off
  // against it.
  expect(await paidDuring(sandbox, 'ada', () => happen(sandbox, 'ada', 'End the month'))).toEqual([25]);
});

test('a subscription pauses, goes on, is cancelled, lapses, and starts again with a promo code', async ({
  start,
  sandbox,
}) => {
  const app = await start({ signedInAs: 'ada', link: open('PlanProductPage') });
  const paid = await paidDuring(sandbox, 'ada', async () => {
    await tap(app, 'Pause my subscription');
    // The button that asks and the one that confirms have the same name, so each attempt takes two
    // taps. The refusal is set between them and holds once, which lets the second attempt through.
    sandbox.goWrong('POST service/schedule/pause', 'refused', { times: 1 });
    await tap(app, 'Pause my subscription');
    await expect(app.getByText('Could not pause your subscription')).toBeVisible();
    await tap(app, 'Dismiss');
    await tap(app, 'Pause my subscription');
    await tap(app, 'Pause my subscription');
    await tap(app, 'Resume my subscription');
    // Read while the question is still open. It shows that the pause was stored, and that asking
    // to resume doesn't lift it yet.
    expect(customerOf(sandbox, 'ada').schedule!.isPaused).toBe(true);
    await tap(app, 'Yes, resume');
    // The record below is read once, without waiting, so the page has to show first that the
    // resuming is through.
    await expect(app.getByRole('button', { name: 'Pause my subscription', exact: true })).toBeVisible();
    expect(customerOf(sandbox, 'ada').schedule!.isPaused).toBe(false);

    await follow(app, open('PhoneServicePage'));
    await tap(app, 'Cancel my service');
    // A refused pause was reported as a plain failure above. A 504 leaves the outcome open, so the
    // page must say that it doesn't know.
    sandbox.goWrong('DELETE service/schedule', 'refused', { status: 504, times: 1 }); // which is no answer
    await tap(app, 'Yes, cancel my service');
    await expect(app.getByText('We don’t know yet if that went through')).toBeVisible();
    await tap(app, 'Dismiss');
    await tap(app, 'Cancel my service');
    // Reading the products fails from here until goRight. The cancelling itself must still go
    // through, while the card admits that it can't show the result.
    sandbox.goWrong('GET service/products');
    await tap(app, 'Yes, cancel my service');
    // The tap returns before the record has changed, so the record is polled.
    await expect.poll(() => customerOf(sandbox, 'ada').schedule!.isEnabled).toBe(false);
    await expect(app.getByTestId('phone-service')).toContainText('Something went wrong.');
    sandbox.goRight();
    // The service has to answer again before the month ends. With the schedule switched off, the
    // end of the month charges nothing, and the list stays empty.
    await happen(sandbox, 'ada', 'End the month');
  });
  expect(paid).toEqual([]);

  await lookAgain(app, 'PlanRepurchaseSummaryPage');
  const again = await paidDuring(sandbox, 'ada', async () => {
    await expect(app.getByText('$40 / mth, renews each month.')).toBeVisible();
    await tap(app, 'Add Promo or Referral Code');
    // Typed in small letters here, in capitals in the last journey's link. Both bring the 40 down
    // to 30.
    await app.getByLabel('Promo Code').fill('welcome10');
    await app.getByLabel('Promo Code').press('Enter');
    await expect(app.getByText('$30 today')).toBeVisible();
    await expect(app.getByText('Code applied!')).toBeHidden();
    // This tap must not pay. If it did, the list below would hold more than the one payment of 30.
    await tap(app, 'Confirm & Pay'); // without consent
    await consent(app);
    await tap(app, 'Confirm & Pay');
    await expect(app.getByText('Your new subscription starts today.')).toBeVisible();
  });
  expect(again).toEqual([30]);
  expect(renewing(sandbox, 'ada')).toEqual([medium]);
  await tap(app, 'Go to your account');
  await expect(home(app)).toBeVisible();
});

test('who pauses the plan in place of cancelling it, and taps on, keeps the service', async ({ start, sandbox }) => {
  const app = await start({ signedInAs: 'ada', link: open('PhoneServicePage') });
  await tap(app, 'Cancel my service');
  await tap(app, 'Pause my subscription instead');
  // The page itself taps: on a busy machine nobody else is as fast as a finger.
  await button(app, 'Pause my subscription').evaluate(async (own) => {
    // The place is measured once, before the first click. Later clicks go to the same spot,
    // whatever has moved there by then, as those of a finger would.
    const { x, y } = own.getBoundingClientRect();
    // The count falls only after a round that finds the button gone from the page. If the first
    // click removes it within the 300 ms, the count goes 3, 2, 1, 0: one click on the button and
    // two on what took its place. While the button stays, the clicking goes on.
    for (let more = 3; more; more -= Number(!own.isConnected)) {
      // The click goes to the element on top at that point, not to the button itself, so it can
      // hit a different button that has slid under the finger.
      (document.elementFromPoint(x + 40, y + 20) as HTMLElement).click();
      await new Promise((done) => setTimeout(done, 300));
    }
  });
  await expect(button(app, 'Yes, cancel my service')).toBeVisible();
  // Both flags matter: paused shows that the first tap worked, enabled that none of the further
  // taps cancelled the service.
  expect(customerOf(sandbox, 'ada').schedule).toMatchObject({ isPaused: true, isEnabled: true });
});

test('who has paid for a restart can’t pay again while the plan can’t be read', async ({ start, sandbox }) => {
  const app = await start({ signedInAs: 'ben', link: open('PlanRepurchaseSummaryPage') });
  const paid = await paidDuring(sandbox, 'ben', async () => {
    await consent(app);
    // Set after the consent and before the payment, so that the charge succeeds and the reading of
    // the service after it fails.
    sandbox.goWrong('GET service');
    await tap(app, 'Confirm & Pay');
    await tap(app, 'Go to your account');
    await expect(app.getByTestId('plan-card')).toContainText('Something went wrong.');
    await follow(app, open('PlanRepurchaseSummaryPage'));
    // Without the plan the page can't know that a restart is paid for already, so it must show the
    // failure in place of an offer.
    await expect(app.getByTestId('restart')).toContainText('Something went wrong.');
    sandbox.goRight();
    const notForSale = app.getByText('This isn’t available at the moment');
    // Either text will do for the click. If the app's own try came first, the button is gone, and
    // waiting for it alone would hang.
    await app.getByTestId('restart').getByText('Try again').or(notForSale).click(); // the app also tries by itself
    await expect(notForSale).toBeVisible();
  });
  // A single 40: the second visit to the page charged nothing.
  expect(paid).toEqual([40]);
});

test('a renewal that could not be charged is paid with another card', async ({ start, sandbox }) => {
  const app = await start({ signedInAs: 'ewa' });
  await expect(home(app)).toBeVisible();
  await happen(sandbox, 'ewa', 'End the month'); // the card has expired
  await lookAgain(app, 'BillingInfoPage');
  // Counting starts after the month has ended. Neither the failed renewal nor the refused try
  // below may appear as a payment.
  const paid = await paidDuring(sandbox, 'ewa', async () => {
    await tap(app, 'Pay now');
    await expect(app.getByText("Sorry, that didn't go through")).toBeVisible();
    await tap(app, 'Ok');
    await tap(app, 'Update and retry payment');
    // The journey types no code. It waits until the field holds six digits by itself, and only
    // then goes on.
    await expect(app.getByLabel('Enter security code')).toHaveValue(/^\d{6}$/);
    await tap(app, 'Continue');
    await tap(app, 'Use credit/debit card');
    await app.getByTestId('buy-creditcard-input-number').fill('5555 5555 5555 4444');
    // The card always expires in December of next year, so the journey doesn't age. Run in 2030,
    // it types 12/31.
    await app.getByTestId('buy-creditcard-input-expiry').fill(`12/${String(new Date().getFullYear() + 1).slice(-2)}`);
    await app.getByTestId('buy-creditcard-input-cvv').fill('123');
    await tap(app, 'Confirm');
    await expect(app.getByText('Payment info updated!')).toBeVisible();
    await tap(app, 'Thanks');
  });
  expect(paid).toEqual([40]);
  await expect(home(app)).toBeVisible();
});

test('a new way to pay: after a security code, and with a lost answer', async ({ start, sandbox }) => {
  const app = await start({ signedInAs: 'ada', link: open('ChangePaymentMethodStack') });
  await expect(app.getByLabel('Enter security code')).toHaveValue(/^\d{6}$/);
  await tap(app, 'Continue');
  // Run twice: first into the 412, which leads back to the security code, then into a lost answer.
  const payByPayPal = async () => {
    await tap(app, 'Use PayPal');
    await tap(app, 'Agree & continue');
  };
  sandbox.goWrong('POST service/payment/method', 'refused', { status: 412, times: 1 });
  await payByPayPal();
  await expect(app.getByLabel('Enter security code')).toHaveValue(/^\d{6}$/);
  await tap(app, 'Continue');
  await expect(app.getByText('Doing a thing...')).toBeHidden();
  // The change is stored but its reply is cut off. The message below must still appear, so the app
  // has to find out by other means that it worked.
  await loseAnswer(app, 'service/payment/method');
  await payByPayPal();
  await expect(app.getByText('PayPal will now be used')).toBeVisible();
  expect(customerOf(sandbox, 'ada').payment.paymentType).toBe('PAYPAL_ACCOUNT');

  // The slow replies keep the reload that follows Thanks under way when the network goes, one line
  // later.
  sandbox.world.switches.delay = 500;
  await tap(app, 'Thanks');
  await app.context().setOffline(true);
  const lost = app.getByText('No network.');
  await expect(lost).toBeVisible();
  // Checked on both sides of this wait, because the failed reload must not take the notice away
  // while the phone is still offline.
  await app.waitForTimeout(1000); // the reload has failed by now
  await expect(lost).toBeVisible();
  await app.context().setOffline(false);
  await expect(lost).toBeHidden();
  // The message was closed before the network went. Coming back must not bring it up again.
  await expect(app.getByText('PayPal will now be used')).toBeHidden();
});

test('nobody pays a price that couldn’t be loaded, or for a plan that runs already', async ({ start, sandbox }) => {
  // Set before the app starts, as the link opens the page that asks for the price straight away.
  sandbox.goWrong('GET payment/total', 'refused', { status: 500 });
  const app = await start({ signedInAs: 'ada', link: open('AddDataModalPage') });
  await expect(app.getByText('Product not found.')).toBeVisible();
  // Without a price there must be no paying button at all, not even a disabled one.
  await expect(app.getByRole('button', { name: 'Confirm & Pay' })).toHaveCount(0);
  sandbox.goRight();
  await tap(app, 'Try again');
  await expect(app.getByText('$10 today')).toBeVisible();
  // Ada's plan is running, so the page for a restart has nothing to sell her.
  await follow(app, open('PlanRepurchaseSummaryPage'));
  await expect(app.getByText('This isn’t available at the moment')).toBeVisible();
  await tap(app, 'Ok');
  await expect(app.getByText('This isn’t available at the moment')).toBeHidden();
  await expect(app.getByTestId('plan-card')).toBeVisible();
});

test('whoever comes back to an open purchase pays the price that the page names', async ({ start, sandbox }) => {
  const app = await start({ signedInAs: 'ada', link: open('UpgradePlanPage') });
  // Kept for the finally below. Other journeys in the same process read the same plans, and would
  // find 70 if this one failed halfway and didn't restore it.
  const { price } = plans[2];
  const paid = await paidDuring(sandbox, 'ada', async () => {
    await pick(app, 2);
    await leaveAndReturn(app, async () => {
      // Changed in place while the customer is away, after the plan was picked at the old price.
      Object.assign(plans[2], { price: 70 });
      // The phone wakes before its line: no reply comes until the price has been asked for twice.
      const answer = await holdAnswer(app, 'service');
      // Both price requests are cut off, and the second one releases the held reply of the
      // service. So the service answers when the price has failed twice, and a third request for
      // the price is no longer caught by the route.
      let tries = 0;
      await app.route(
        '**/payment/total?*',
        async (route) => {
          await route.abort();
          tries += 1;
          if (tries === 2) answer();
        },
        { times: 2 },
      );
    });
    // The new 70 less the 40 of the running plan. At the old price it would have been 24.90, and
    // the payment below must match what the page says now.
    await expect(app.getByText('$30 today')).toBeVisible();
    await expect(app.getByTestId('switch-plan-card')).toContainText('$70/mth');
    await tap(app, 'Next');
    await expect(app.getByText('Enjoy your additional data starting today')).toBeVisible();
  }).finally(() => Object.assign(plans[2], { price }));
  expect(paid).toEqual([30]);
});

test('a plan that another phone has just restarted is not sold again', async ({ start, sandbox }) => {
  const app = await start({ signedInAs: 'ben' });
  await expect(button(app, 'Reactivate plan')).toBeVisible();
  // Bought directly on the record, so the app hears nothing of it. The button has to be visible
  // first: an app that read the restarted plan would not offer it.
  buy(customerOf(sandbox, 'ben'), [{ product: plans[1], isAtu: true }], false);
  await button(app, 'Reactivate plan').click();
  await expect(app.getByText('This isn’t available at the moment')).toBeVisible();
});

test('whoever buys when the session has ended logs in and is told of no payment', async ({ start, sandbox }) => {
  const app = await start({ signedInAs: 'ada', link: open('AddDataModalPage') });
  await expect(app.getByText('$10 today')).toBeVisible();
  // The session ends after the price has been shown, so paying is what runs into it, not the
  // loading of the page.
  sandbox.world.signOutEverywhere(customerOf(sandbox, 'ada'));
  await tap(app, 'Confirm & Pay');
  await logIn(app, 'ada@demo.example');
  // The greeting is awaited first. Otherwise the missing message could simply mean that the page
  // wasn't there yet.
  await expect(app.getByText('Hey Ada,')).toBeVisible();
  await expect(app.getByText("Sorry, that didn't go through")).toBeHidden();
});

/** Every button that pays: where it stands, its name, what it costs, and what a success says. */
const payments = [
  {
    what: 'a data pack',
    name: 'ada',
    page: 'AddDataModalPage',
    button: 'Confirm & Pay',
    cost: 10,
    success: 'Awesome!',
  },
  { what: 'a dearer plan', name: 'ada', page: 'UpgradePlanPage', button: 'Next', cost: 24.9, success: 'Awesome!' },
  {
    what: 'a restart',
    name: 'ben',
    page: 'PlanRepurchaseSummaryPage',
    button: 'Confirm & Pay',
    cost: 40,
    success: 'Awesome!',
  },
  {
    what: 'an open renewal',
    name: 'dan',
    page: 'BillingInfoPage',
    button: 'Pay now',
    cost: 40,
    success: 'tarvel subscription renewed!',
  },
];

/**
 * The path to which a page's button pays. Only the open renewal has its own; the journeys use it
 * to catch precisely the paying request.
 */
const request = (page: string) =>
  page === 'BillingInfoPage' ? 'service/payment/outstanding' : 'service/payment/products';

/** Everything before the button that pays. */
async function goToButton(app: Page, page: string) {
  // The data pack and the open renewal need no preparation. A journey may call this twice on one
  // page, since consent leaves a ticked box alone.
  if (page === 'UpgradePlanPage') await pick(app, 2);
  if (page === 'PlanRepurchaseSummaryPage') await consent(app);
}

// Within the loop, button is the label from the table and hides the imported helper of that name.
for (const { what, name, page, button, cost, success } of payments) {
  test(`${what} is paid once: with two taps, and with a lost answer`, async ({ start, sandbox }) => {
    const app = await start({ signedInAs: name, link: open(page) });
    const paid = await paidDuring(sandbox, name, async () => {
      await goToButton(app, page);
      // Only the first request loses its answer. One sent by the second tap, or by a new try,
      // would get through, and if it were charged too the list would be [cost, cost].
      await loseAnswer(app, request(page));
      await app.getByRole('button', { name: button, exact: true }).last().dblclick();
      await expect(app.getByText(success)).toBeVisible();
    });
    expect(paid).toEqual([cost]);
  });

  test(`${what} whose charge comes late is paid once, though the customer tries again`, async ({ start, sandbox }) => {
    const app = await start({ signedInAs: name, link: open(page) });
    const paid = await paidDuring(sandbox, name, async () => {
      await goToButton(app, page);
      // The request arrives when the app has given up on it and read the service again.
      let arrive = () => {};
      // Stops the app's request before it reaches the sandbox and keeps a copy. Calling arrive
      // sends that copy from outside the page, with the same headers and body, so it looks like
      // the original coming late.
      await app.route(
        `**/${request(page)}`,
        async (route) => {
          const [url, sent] = [route.request().url(), route.request()];
          arrive = () => void fetch(url, { method: 'POST', headers: sent.headers(), body: sent.postData() });
          await route.abort();
        },
        { times: 1 },
      );
      await tap(app, button);
      await expect(app.getByText('We don’t know yet if that went through')).toBeVisible();
      await tap(app, 'Go to billing info');
      await expect(app.getByText('Billing history', { exact: true })).toBeVisible();
      // Counted before the late request is let go, so that its arrival can be recognised as
      // exactly one more payment.
      const before = customerOf(sandbox, name).payments.length;
      await expect(app.getByText('We don’t know yet if that went through')).toBeHidden();
      // The open renewal is paid on the billing page, where the customer stands already.
      if (page !== 'BillingInfoPage') await follow(app, open(page));
      await goToButton(app, page);
      await expect(app.getByRole('button', { name: button, exact: true }).last()).toBeEnabled();
      // Released when the button is ready and before it is tapped: what the page shows is then
      // older than the charge.
      arrive();
      // The second try must come after the charge has landed, or it would be an ordinary first
      // payment.
      await expect.poll(() => customerOf(sandbox, name).payments.length).toBe(before + 1);
      await tap(app, button);
      await expect(app.getByText(success)).toBeVisible();
    });
    expect(paid).toEqual([cost]);
    // The report may follow the success message, so it is polled. A renewal counts as no sale; the
    // others count once, in spite of two tries.
    await expect.poll(() => salesReported(sandbox)).toBe(page === 'BillingInfoPage' ? 0 : 1);
  });
}

test('a data pack is paid once, though neither an answer came nor could the plan be read', async ({
  start,
  sandbox,
}) => {
  const app = await start({ signedInAs: 'ada', link: open('AddDataModalPage') });
  const paid = await paidDuring(sandbox, 'ada', async () => {
    await expect(app.getByText('$10 today')).toBeVisible();
    // Two failures at once: the charge is made but its answer is lost, and reading the service,
    // which could reveal it, fails as well.
    await loseAnswer(app, 'service/payment/products');
    sandbox.goWrong('GET service');
    await tap(app, 'Confirm & Pay');
    await tap(app, 'Go to billing info');
    await follow(app, open('AddDataModalPage'));
    await expect(app.getByText('$10 today')).toBeVisible();
    sandbox.goRight();
    // The second tap meets a working service. It must end in success without adding to the one
    // payment of 10.
    await tap(app, 'Confirm & Pay');
    await expect(app.getByText('Awesome!')).toBeVisible();
  });
  expect(paid).toEqual([10]);
});

// Each row gives the word for the title, the page, its button, the path below service/, the text
// while it runs, and the text of success, which the next customer must not see.
for (const [what, page, pay, path, waiting, done] of [
  ['charge', 'AddDataModalPage', 'Confirm & Pay', 'payment/products', 'Processing your order', 'Nice one!'],
  [
    'donation',
    'DonateDataPage',
    'Donate 20GB now',
    'donate/tree',
    'doing a good thing',
    '20GB donated for one extra tree',
  ],
]) {
  test(`whoever signs in while somebody’s ${what} still runs reads nothing of it`, async ({ start }) => {
    const app = await start({ signedInAs: 'ada', link: open(page) });
    // The reply is kept back until answer is called, so Ada's request is still open when Idris
    // signs in.
    const answer = await holdAnswer(app, `service/${path}`);
    await tap(app, pay);
    await expect(app.getByText(waiting)).toBeVisible();
    await follow(app, open('LoginPage'));
    await logIn(app, 'idris@demo.example');
    await expect(app.getByText('Hey Idris,')).toBeVisible();
    // Listening starts before the reply is released, since one that passed earlier would be missed
    // and the wait would not end.
    const answered = app.waitForResponse(`**/service/${path}`);
    answer();
    await answered;
    await comeBack(app);
    await expect(app.getByText(done)).toBeHidden();
  });
}

test('who isn’t signed in buys a plan through the link to a change of plan, with its code', async ({ start }) => {
  // The link carries its data as text, hence the JSON. Plan 1 costs 40, and the code takes off 10,
  // which gives the 30 below.
  const tarvel_app_custom_data = JSON.stringify({ planId: 1, code: 'WELCOME10' });
  const app = await start({ link: { ...open('BuySwitchPlanSummaryPage'), tarvel_app_custom_data } });
  await expect(app.getByText('Subscription summary')).toBeVisible();
  await expect(app.getByText('$30 today')).toBeVisible();
});
