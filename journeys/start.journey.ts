/*
 * Checks what the app shows when it starts, when the customer comes back after a short or a long
 * absence, and when the connection drops in between. Most tests start as a known customer, set a
 * PIN or face in the sandbox's preferences where a lock is wanted, and then let a day pass with
 * `awayForADay`. Many are about timing: a reply is slowed, held or cut off, so that it arrives
 * after the lock and has to open nothing. Where something must not appear, the test first waits
 * past the moment at which it would. The last group stops the page's clock so that an offered
 * update is heard of in time.
 */
import { awayForADay, button, customerOf, expect, home, leaveAndReturn, logIn, openTab, test } from './journey';

/**
 * 25 × 3600 × 1000 = 90,000,000 ms ago, an hour more than a day. It is text because it goes into
 * session storage.
 */
const yesterday = () => String(Date.now() - 25 * 3600 * 1000);
const PIN = '2580';

test('somebody new sees the welcome page', async ({ app }) => {
  const getSIM = app.getByRole('button', { name: 'Get a tarvel SIM' });
  // A ratio of 1 asks for the whole button inside the viewport, not just an edge of it.
  await expect(getSIM).toBeInViewport({ ratio: 1 });
  await app.setViewportSize({ width: 390, height: 400 }); // a split screen
  await expect(getSIM).toBeInViewport({ ratio: 1 });
});

test('an app that phones start unseen draws nothing until somebody opens it', async ({ page, start }) => {
  await page.addInitScript(() => {
    // Defined on the document itself, this hides the browser's own property. It is `configurable`
    // so that it can be redefined later; otherwise a second definition would throw.
    Object.defineProperty(document, 'visibilityState', { configurable: true, get: () => 'hidden' });
  });
  const app = await start({ signedInAs: 'ada' });
  // Gives the app time to load whatever it would load. Before that, a missing home would prove
  // nothing.
  await app.waitForLoadState('networkidle');
  // Stricter than hidden: the home mustn't be in the document at all until the app is opened.
  await leaveAndReturn(app, () => expect(home(app)).not.toBeAttached());
  await expect(home(app)).toBeVisible();
});

test('a customer who signed in before sees the home page', async ({ start }) => {
  const app = await start({ signedInAs: 'ada' });
  await expect(home(app)).toBeVisible();
});

test('after a day away the app asks for the PIN', async ({ start, sandbox }) => {
  customerOf(sandbox, 'ada').preferences.PINCode = PIN;
  const app = await start({ signedInAs: 'ada' });
  await expect(home(app)).toBeVisible();
  // The counterpart of the day away: a short absence mustn't lock anything.
  await leaveAndReturn(app);
  await expect(home(app)).toBeVisible();
  await awayForADay(app);
  await expect(app.getByTestId('pin-code')).toBeVisible();
  await app.reload(); // closing the app doesn't open it
  await expect(app.getByTestId('pin-code')).toBeVisible();
  await app.getByTestId('pin-code').locator('input').fill(PIN);
  await expect(home(app)).toBeVisible();
});

test('on a phone whose secure store refuses, the PIN opens the app all the same, and a day away locks it', async ({
  start,
  sandbox,
}) => {
  customerOf(sandbox, 'ada').preferences.PINCode = PIN;
  const app = await start({ signedInAs: 'ada' });
  await expect(home(app)).toBeVisible();
  await app.evaluate(() => {
    const refuse = () => {
      throw new Error('Could not encrypt/decrypt the value');
    };
    // Session and local storage share this prototype, so both refuse from now on. The start is
    // over by then and could still read what it needed.
    Object.assign(Storage.prototype, { getItem: refuse, setItem: refuse, removeItem: refuse });
  });
  const field = app.getByTestId('pin-code').locator('input');
  // The first round shows that the PIN opens the app although nothing can be stored, the second
  // that the app locks again all the same.
  for (let days = 0; days < 2; days += 1) {
    await awayForADay(app);
    await field.fill(PIN);
    await expect(field).toBeHidden();
    // A trial click does nothing but still fails if something lies over the home, so it would find
    // a lock page that was left on top.
    await home(app).click({ trial: true });
  }
});

test('the back button on the PIN page leaves the app, and doesn’t lead to the password', async ({ start, sandbox }) => {
  customerOf(sandbox, 'ada').preferences.PINCode = PIN;
  const app = await start({ signedInAs: 'ada', kept: { isLocked: 'true' } });
  // The back button is pressed only when the PIN page is ready; earlier, it could act on a start
  // that is still under way.
  await expect(app.getByTestId('pin-code').locator('input')).toBeFocused();
  await app.goBack();
  // The blank page is what the tab held before the app was opened, so reaching it means that the
  // app was left.
  await expect(app).toHaveURL('about:blank');
});

test('a recognised face makes up for wrong PINs', async ({ start, sandbox }) => {
  Object.assign(customerOf(sandbox, 'ada').preferences, { PINCode: PIN, bioAuthEnabled: true });
  const app = await start({ signedInAs: 'ada', kept: { isLocked: 'true', wrongPINCount: '9' } });
  await button(app, 'Look at the phone').click();
  await expect(home(app)).toBeVisible();
  await awayForADay(app);
  await button(app, 'Cancel').click();
  // Tells whether the face cleared the count. Were it still 9, this would be the tenth wrong PIN
  // and end the PIN page; counted from 0 it is the first, and another may be typed.
  await app.getByTestId('pin-code').locator('input').fill('0000');
  await expect(app.getByText('The provided PIN is wrong')).toBeVisible();
  await expect(app.getByText('Type your PIN')).toBeVisible();
});

test('what was typed into the log-in is gone after a day away', async ({ start }) => {
  const app = await start({ kept: { hasLoggedIn: 'true' } });
  const password = app.getByLabel('Password', { exact: true });
  await password.fill('Demo1234');
  await awayForADay(app);
  await expect(password).toHaveValue('');
});

test('each day away asks for the face again, however the last question ended', async ({ start, sandbox }) => {
  customerOf(sandbox, 'ada').preferences.bioAuthEnabled = true;
  const app = await start({ signedInAs: 'ada' });
  await expect(home(app)).toBeVisible();
  await awayForADay(app);
  // A cancelled question leaves the app locked. The next day away has to ask again, though the app
  // was never opened in between.
  await button(app, 'Cancel').click();
  await awayForADay(app);
  await button(app, 'Look at the phone').click();
  await expect(home(app)).toBeVisible();
});

test('a face that was seen as the connection went opens nothing after a day away', async ({
  start,
  sandbox,
  context,
}) => {
  customerOf(sandbox, 'ada').preferences.bioAuthEnabled = true;
  const app = await start({ signedInAs: 'ada', kept: { isLocked: 'true' } });
  await expect(button(app, 'Look at the phone')).toBeVisible();
  // The line goes before the face is recognised, so what the app has to ask the back end
  // afterwards can't be answered yet.
  await context.setOffline(true);
  await button(app, 'Look at the phone').click();
  await app.waitForTimeout(1000); // it takes a moment
  await awayForADay(app);
  await context.setOffline(false);
  await app.waitForTimeout(3000);
  // Three seconds with a connection would be enough for the interrupted opening to go on. That
  // face was seen before the day away, so it mustn't count for this lock.
  await expect(home(app)).toBeHidden();
  await button(app, 'Look at the phone').click(); // asked for once more
  await expect(home(app)).toBeVisible();
});

test('a chat that was asked for just before the customer left doesn’t open over the lock', async ({
  start,
  sandbox,
}) => {
  customerOf(sandbox, 'ada').preferences.PINCode = PIN;
  const app = await start({ signedInAs: 'ada' });
  await openTab(app, 'Settings');
  await app.getByText('Help & Support').click();
  await app.getByText('Chat to us').click();
  // Follows the tap directly, without waiting for the chat to show, so the chat is still on its
  // way when the lock comes.
  await awayForADay(app);
  await expect(app.getByTestId('pin-code')).toBeVisible();
  await app.waitForTimeout(1500);
  await expect(app.getByText('Support chat')).toBeHidden();
});

test('after a day away nothing of the customer shows, and no support chat, until the PIN is there', async ({
  start,
  sandbox,
  context,
}) => {
  customerOf(sandbox, 'ada').preferences.PINCode = PIN;
  const app = await start({ signedInAs: 'ada' });
  await openTab(app, 'Settings');
  await app.getByText('Help & Support').click();
  await app.getByText('Chat to us').click();
  await expect(app.getByText('Support chat')).toBeVisible();
  sandbox.world.switches.delay = 2000;
  // Offline before the day away, so the app comes back to the message about the network and not to
  // the PIN. What was open before has to be covered in that state too.
  await context.setOffline(true);
  await awayForADay(app);
  // Waited for first, so that the two checks below look at the app after its return and not at a
  // page that is just changing.
  await expect(app.getByText('No network.')).toBeVisible();
  await expect(home(app)).toBeHidden();
  await expect(app.getByText('Support chat')).toBeHidden();
  await context.setOffline(false);
  await expect(app.getByTestId('pin-code')).toBeVisible();
});

test('the PIN comes back to who had chosen the password, by the back button and after a day away', async ({
  start,
  sandbox,
}) => {
  customerOf(sandbox, 'ada').preferences.PINCode = PIN;
  const app = await start({ signedInAs: 'ada', kept: { isLocked: 'true' } });
  const field = app.getByTestId('pin-code').locator('input');
  // Waits until the password page is there, so that the step which follows really leaves that
  // page. It is used once for each way back to the PIN.
  const chooseThePassword = async () => {
    await button(app, 'Log in with password').click();
    await expect(button(app, 'Log in')).toBeVisible();
  };
  await chooseThePassword();
  await app.goBack();
  await expect(field).toBeFocused();
  await chooseThePassword();
  await awayForADay(app);
  await expect(field).toBeFocused();
  await field.fill(PIN);
  await expect(home(app)).toBeVisible();
});

test('a password that is still being checked when the customer goes back to the PIN opens nothing', async ({
  start,
  sandbox,
}) => {
  customerOf(sandbox, 'ada').preferences.PINCode = PIN;
  const app = await start({ signedInAs: 'ada', kept: { isLocked: 'true' } });
  await button(app, 'Log in with password').click();
  // Set after the password page is open and before the log-in, so the check is still running when
  // the customer goes back.
  sandbox.world.switches.delay = 1000;
  await logIn(app, 'ada@demo.example');
  await app.goBack();
  sandbox.world.switches.delay = 0;
  await app.waitForTimeout(4000);
  // The slow reply has long arrived by now. A field that still has the focus shows that it neither
  // opened the app nor drew another page over the lock.
  await expect(app.getByTestId('pin-code').locator('input')).toBeFocused();
});

test('a session that has ended elsewhere shows nothing of the customer before the log-in', async ({
  start,
  sandbox,
}) => {
  const app = await start({ signedInAs: 'ada' });
  await openTab(app, 'Settings');
  let reply = () => {};
  // The function given to a promise runs at once, so from here on `reply` is the real resolver and
  // no longer the empty function.
  const isSeen = new Promise<void>((resolve) => {
    reply = resolve;
  });
  // Holds requests for the preferences until `reply()` is called. Those that come later go
  // straight through, because the promise stays resolved.
  await app.route('**/account/preferences', (route) => isSeen.then(() => route.continue()));
  sandbox.world.signOutEverywhere(customerOf(sandbox, 'ada'));
  await awayForADay(app);
  await expect.poll(() => app.evaluate(() => sessionStorage.getItem('halmRefreshToken'))).toBeNull();
  await app.waitForTimeout(1000);
  // The reply is still held back here: the app knows that the session is over, and the home
  // mustn't show while it waits.
  await expect(home(app)).toBeHidden();
  reply();
  await expect(button(app, 'Log in')).toBeEnabled();
});

test('after a day away the offers of the first log-in are gone, and so is the session', async ({ start }) => {
  const app = await start({ kept: { hasLoggedIn: 'true' } });
  await logIn(app, 'nina@demo.example');
  await expect(button(app, 'Maybe later')).toBeVisible();
  // Two requests note the answer. The third one asks for the next offer, and gets its reply only when the log-in shows.
  let requests = 0;
  let reply = () => {};
  const isLogInShown = new Promise<void>((resolve) => {
    reply = resolve;
  });
  await app.route('**/account/preferences', async (route) => {
    requests += 1;
    // Decided before the first `await`. A fourth request may come in while the third is being
    // fetched, and `requests` would then be 4 when it is the third's turn to be held.
    const isHeld = requests === 3;
    // The back end answers at once and only the delivery waits, so the app later receives a reply
    // made before the day away.
    const response = await route.fetch();
    if (isHeld) await isLogInShown;
    await route.fulfill({ response });
  });
  await button(app, 'Maybe later').click();
  await expect.poll(() => requests).toBe(3);
  await awayForADay(app);
  await expect(button(app, 'Log in')).toBeEnabled();
  reply();
  await app.waitForTimeout(3000);
  await expect(button(app, 'Log in')).toBeEnabled();
  // The late reply must neither bring up the next offer nor put the token of the ended session
  // back.
  expect(await app.evaluate(() => sessionStorage.getItem('halmRefreshToken'))).toBeNull();
});

for (const proof of ['PIN', 'password', 'face'])
  test(`a ${proof} that was still being checked when the customer left for a day opens nothing`, async ({
    start,
    sandbox,
  }) => {
    // The PIN is set in all three cases, as it is what the lock falls back on. The face is enabled
    // only where it is tested, so that no question for it comes up in the other two.
    Object.assign(customerOf(sandbox, 'ada').preferences, { PINCode: PIN, bioAuthEnabled: proof === 'face' });
    const app = await start({ signedInAs: 'ada', kept: { isLocked: 'true' } });
    const field = app.getByTestId('pin-code').locator('input');
    if (proof === 'password') {
      await button(app, 'Log in with password').click();
      await app.getByLabel('Email address', { exact: true }).last().fill('ada@demo.example');
      await app.getByLabel('Password', { exact: true }).last().fill('Demo1234');
    }
    if (proof === 'PIN') await expect(field).toBeFocused();
    // Slowed down only now, after the page is ready and the log-in is filled in, so that it is the
    // check of the proof itself that is still running when the customer leaves.
    sandbox.world.switches.delay = 1000;
    if (proof === 'PIN') await field.fill(PIN);
    else await button(app, proof === 'face' ? 'Look at the phone' : 'Log in').click();
    await awayForADay(app);
    sandbox.world.switches.delay = 0;
    await app.waitForTimeout(3000);
    // An empty PIN field after three seconds shows both that nothing was opened and that the
    // digits typed before are gone.
    await expect(field).toHaveValue('');
    if (proof === 'face') await button(app, 'Cancel').click(); // each lock asks for it anew
    if (proof === 'password') {
      await button(app, 'Log in with password').click();
      await expect(app.getByLabel('Password', { exact: true }).last()).toHaveValue(''); // or anybody could send it
    } else {
      await field.fill(PIN);
      await expect(home(app)).toBeVisible();
    }
  });

test('a link that starts the app opens nothing over the lock that comes meanwhile', async ({ start, sandbox }) => {
  customerOf(sandbox, 'ada').preferences.PINCode = PIN;
  sandbox.world.switches.delay = 500;
  const app = await start({ signedInAs: 'ada', link: { tarvel_app_screen_name: 'SecurityPage' } });
  // The start has got as far as asking for the service, but with slow replies it hasn't opened the
  // link's page yet. The lock has to arrive in that gap.
  await expect.poll(() => sandbox.world.log.some(({ request }) => request === 'GET service')).toBe(true);
  await awayForADay(app);
  await expect(app.getByTestId('pin-code')).toBeVisible();
  await app.waitForTimeout(1500);
  await expect(app.getByText('Security', { exact: true })).toBeHidden();
});

test('without a PIN it asks for the password, and the session is over', async ({ start, sandbox }) => {
  // Stored as the time when the app was last left, this makes a fresh start look like a return
  // after 25 hours.
  const app = await start({ signedInAs: 'ada', kept: { appStateTstampBG: yesterday() } });
  await expect(app.getByTestId('login')).toBeVisible();
  // The session has to be ended at the back end too, and by exactly one request.
  expect(sandbox.world.log.filter(({ request }) => request === 'DELETE auth/logout')).toHaveLength(1);
  expect(await app.evaluate(() => sessionStorage.getItem('halmRefreshToken'))).toBeNull();
});

test('a lost connection covers the app until it is back', async ({ start, page, context }) => {
  const app = await start({ signedInAs: 'ada' });
  await expect(home(app)).toBeVisible();
  await button(app, 'Help').click();
  await expect(app.getByRole('dialog', { name: 'Help' })).toBeVisible();
  await context.setOffline(true);
  await expect(page.getByText('No network.')).toBeVisible();
  // A dialog that was open mustn't lie over the message about the network.
  await expect(app.getByRole('dialog', { name: 'Help' })).toBeHidden();
  await context.setOffline(false);
  await expect(page.getByText('No network.')).toBeHidden();
  await expect(home(app)).toBeVisible();
});

test('a connection that comes and goes doesn’t open a locked app', async ({ start, sandbox, context }) => {
  customerOf(sandbox, 'ada').preferences.PINCode = PIN;
  const app = await start({ signedInAs: 'ada' });
  await expect(home(app)).toBeVisible();
  await context.setOffline(true);
  await awayForADay(app);
  await expect(app.getByText('No network.').last()).toBeVisible();
  // Makes the return of the connection end in an error page: the app can't read the preferences
  // and so can't tell how to unlock.
  sandbox.goWrong('GET account/preferences');
  await context.setOffline(false);
  // Reads the document's text, which also contains what isn't visible yet, and so catches the
  // error page as early as possible.
  await app.waitForFunction(() => document.body.textContent?.includes('Oh dear...'));
  await context.setOffline(true); // at once: the page that says so hasn't gone yet
  await app.waitForTimeout(1000);
  sandbox.goRight();
  await context.setOffline(false);
  await expect(app.getByTestId('pin-code')).toBeVisible();
});

test('a start that loses its connection goes on when it is back', async ({ start, sandbox, context }) => {
  sandbox.world.switches.delay = 300;
  const app = await start({ signedInAs: 'ada' });
  // More than three requests are in the log, so the start is midway when the connection goes.
  await expect.poll(() => sandbox.world.log.length).toBeGreaterThan(3);
  await context.setOffline(true);
  await expect(app.getByText('No network.')).toBeVisible();
  await context.setOffline(false);
  await expect(home(app)).toBeVisible();
});

test('a home that comes while the connection is lost doesn’t hide that', async ({ start, sandbox, context }) => {
  const app = await start({ signedInAs: 'ada' });
  await expect.poll(() => sandbox.world.log.some(({ request }) => request === 'GET order/latest')).toBe(true);
  await app.waitForTimeout(100); // the reply is there, and the background still moves
  await context.setOffline(true);
  // Time enough for the home to finish coming up, which it mustn't do on top of the message.
  await app.waitForTimeout(2000);
  await expect(app.getByText('No network.')).toBeVisible();
  await context.setOffline(false);
  await expect(home(app)).toBeVisible();
});

// Makes two tests, a plain start and one by a link. Without a link the value is undefined, and the
// title leaves those words out.
for (const link of [undefined, { tarvel_app_screen_name: 'SecurityPage' }])
  test(`a start ${link ? 'by a link ' : ''}that can’t load is taken up again when the customer comes back`, async ({
    start,
    sandbox,
  }) => {
    sandbox.goWrong('GET order/latest');
    const app = await start({ signedInAs: 'ada', link });
    await expect(app.getByText('Oh dear...')).toBeVisible();
    // Has to come before the return, since it is the return, without any tap, that makes the app
    // load again.
    sandbox.goRight();
    await leaveAndReturn(app);
    await expect(home(app)).toBeVisible();
  });

test.describe('an offered update', () => {
  // The app waits one second to hear of it: time stands still until it has.
  test.beforeEach(async ({ page, sandbox }) => {
    sandbox.world.switches.update = 'offered';
    await page.clock.install();
    // The page's clock goes to one second from now and stops there, so the app's waiting time
    // can't run out while the answer is on its way.
    await page.clock.pauseAt(Date.now() + 1000);
    // Not awaited, as the app that sends this request is started only in the test itself; waiting
    // here would never end. The listener has to be there beforehand so that the answer isn't
    // missed.
    void page.waitForResponse(/version\/check/).then(() => page.clock.resume());
  });

  test('an update can be declined once, and the start goes on', async ({ start }) => {
    const app = await start({ signedInAs: 'ada' });
    await app.getByText('No, thanks').click();
    await expect(home(app)).toBeVisible();
  });

  test('a link and the lock survive a declined update', async ({ start, sandbox }) => {
    customerOf(sandbox, 'nina').preferences.PINCode = PIN;
    const app = await start({ signedInAs: 'nina', link: { tarvel_app_screen_name: 'SecurityPage' } });
    await app.getByText('No, thanks').click();
    // A PIN exists, but the app wasn't locked at its start, so the link may open its page. The day
    // away that follows checks that declining hasn't switched off the lock.
    await expect(app.getByText('Security', { exact: true })).toBeVisible();
    await awayForADay(app);
    await expect(app.getByTestId('pin-code')).toBeVisible();
  });

  test('the link for a new password survives a declined update', async ({ start }) => {
    // Nobody is signed in here: the link alone says which page to open and carries the value for
    // it, so both have to be kept while the question about the update is on screen.
    const link = { tarvel_app_screen_name: 'ResetPasswordNewPasswordPage', tarvel_app_custom_data: 'token' };
    const app = await start({ link });
    await app.getByText('No, thanks').click();
    await expect(app.getByLabel('Password', { exact: true })).toBeVisible();
  });
});
