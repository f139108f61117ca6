/*
 * Follows links through `onOpenComplete` against the sandbox's back end and compares the names of
 * the pages that opened, in order. The first tests run as if the app had long started, so that
 * only links open pages. Later ones let an order, a failed request or the lock hold a link back,
 * and then release it, mostly with `appStart.goOnWith`. Start, stores and the time of leaving are
 * shared by all tests, so each one has to end with the cleanup below.
 */
import { sandboxForTests } from '../../../sandbox/forTests';
import { wait } from '../../base/wait';
import { localStorageService as storage } from '../../client/localStorageService';
import * as phone from '../../native/links';
import * as secureStore from '../../native/secureStore';
import { appStart } from '../../start/appStart';
import { openedPages } from '../../start/forTests';
import { lockIfDue } from '../../start/lock';
import { resetAppState } from '../../start/resetAppState';
import { loginFlow } from '../../start/startFlows';
import { BuyContext } from '../../stores/buy/BuyContext';
import { ServiceContext } from '../../stores/service/ServiceContext';
import { onOpenComplete } from './deepLinkService';

const sandbox = sandboxForTests();
const pages = openedPages();

/** A link of ours, opened while the app runs. */
const follow = (name: string, more: object = {}) =>
  onOpenComplete({
    params: { '+clicked_branch_link': true, '+match_guaranteed': true, tarvel_app_screen_name: name, ...more },
  });

/**
 * Loads the service as well, because targets such as `BillingInfoPage` open nothing until the
 * store says that it is activated.
 */
async function signIn(name: string) {
  await sandbox.signIn(name);
  await storage.setHALMAuthToken('token');
  await ServiceContext.getState().hydrate();
}
const stayAway = (hours: number) => storage.setAppStateTstampBG(Date.now() - hours * 3600 * 1000);

beforeEach(() => {
  // With this set, `startApp` returns at once, and no page of a first flow mixes with those of the
  // link.
  appStart.isAppLoadedRef.current = true;
  return appStart.goOnWith(() => {});
});
afterEach(async () => {
  appStart.startAgain(); // nor does a link wait for it any longer
  await resetAppState();
  await storage.clearAppStateTstampBG();
});

describe('links to pages of their own kind', () => {
  const swap = (journey_type: string) => ({ journey_type });
  // The service of `nina` isn't activated, so pages that need one stay shut, and she isn't asked
  // for a security code. Targets with a function of their own open their page without a
  // `LoadingModal`. For `ada`, `esim_physical` isn't among the swaps her kind of SIM offers, and
  // so she gets the page with the choice.
  test.each<[string, string, object, string[]]>([
    ['ada', 'BillingInfoPage', {}, ['BillingInfoPage']],
    ['nina', 'BillingInfoPage', {}, []],
    ['nina', 'SecurityPage', {}, ['SecurityPage']],
    ['ada', 'ConfirmReplacementSIMPage', swap('physical_esim'), ['ConfirmReplacementSIMPage']],
    ['ada', 'ConfirmReplacementSIMPage', swap('esim_physical'), ['ReasonReplacementSIMPage']],
    ['ada', 'ConfirmReplacementSIMPage', {}, ['ReasonReplacementSIMPage']],
    ['ada', 'IntlRoamingProductPage', {}, ['IntlRoamingPurchaseSummaryPage']],
    ['nina', 'IntlRoamingProductPage', {}, []],
    ['nina', 'ProfilePage', {}, ['ProfilePage']],
    ['ada', 'ProfilePage', {}, ['LoadingModal', 'OTPCodeInputModalPage']],
    ['ada', 'UseEmailVerifiedPage', {}, ['LoadingModal', 'OTPCodeInputModalPage']],
    ['nina', 'UseEmailVerifiedPage', {}, ['LoadingModal', 'UseEmailVerifiedPage']],
  ])('%s follows one to %s %j', async (name, screen, more, opened) => {
    await signIn(name);
    await follow(screen, more);
    expect(pages.names()).toEqual(opened);
  });
});

test('no security code is skipped by a link that also names a SIM from a shop', async () => {
  await sandbox.signIn('ada'); // whose service isn't loaded yet
  // This number would pass the check of a SIM, as the last test shows, so a refused SIM can't be
  // what keeps the page shut.
  await follow('ChangePaymentMethodStack', { tarvel_app_custom_data: '{"simNumber":"8961031000030001"}' });
  expect(pages.names()).toEqual(['LoadingModal', 'OTPCodeInputModalPage']);
});

test('after the security code the link’s page gets what the link brought', async () => {
  await signIn('ada');
  // The leading zeros show that the data stayed text all the way through the code page.
  await follow('UseEmailVerifiedPage', { tarvel_app_custom_data: '00123' });
  pages.last().params.onSuccess();
  expect(pages.last()).toMatchObject({ name: 'UseEmailVerifiedPage', params: { tarvelAppCustomData: '00123' } });
});

test('a link waits until the customer knows what became of the order', async () => {
  const { onboard, checkOrder, onboardingDetails } = BuyContext.getState();
  sandbox.goWrong('POST onboarding', 'refused', { status: 504 }); // which is no answer
  const order = onboard(onboardingDetails.update({ email: 'noor@new.example' }));
  await follow('BuyPlanSummaryPage');
  expect((await order).getFailure()).toBeUndefined();
  const now = performance.now();
  // `checkOrder` sees a clock that is an hour ahead, 3600_000 ms, without the test waiting for it.
  // The real clock is back before the waits below.
  const later = jest.spyOn(performance, 'now').mockReturnValue(now + 3600_000);
  await checkOrder();
  later.mockRestore();
  // Gives a link that didn't wait the time to show itself. The error still stands in the store,
  // and clearing it is what lets the link go on.
  await wait(50);
  expect(pages.names()).toEqual([]);
  BuyContext.setState({ errorOnboarding: null }); // the refusal was read
  while (pages.names().length < 2) await wait(30);
  expect(pages.names()).toEqual(['LoadingModal', 'BuyPlanSummaryPage']);
});

test('a link whose page can’t be loaded is followed once more, and then no longer', async () => {
  sandbox.goWrong('GET payment/total');
  await follow('BuyPlanSummaryPage');
  const failures = () => pages.names().filter((name) => name === 'ErrorModalPage').length;
  expect(failures()).toBe(1);
  // Brings the second try, and with it the second error page. The next call must not bring a
  // third, and the 200 ms leave room for one to appear.
  await appStart.goOnWith(() => {});
  while (failures() < 2) await wait(30);
  await appStart.goOnWith(() => {});
  await wait(200);
  expect(failures()).toBe(2);
});

test('the lock is saved before the new time of leaving, since phones may end the app in between', async () => {
  await signIn('ada');
  await stayAway(25);
  // Set up after `stayAway`, so that only what `lockIfDue` writes is counted. In the other order,
  // an app ended between the two writes would keep a fresh time and no lock, and the next start
  // would find nothing due.
  const write = jest.spyOn(secureStore, 'write');
  await lockIfDue();
  expect(write.mock.calls.map(([key]) => key)).toEqual(['isLocked', 'appStateTstampBG']);
  write.mockRestore();
});

describe('after a day away', () => {
  beforeEach(async () => {
    sandbox.customer('ada').preferences.PINCode = '2580';
    await signIn('ada');
    await stayAway(25);
    await lockIfDue();
    // Not awaited, so the link arrives while the login flow may still be under way.
    void appStart.goOnWith(loginFlow);
  });

  // An ordinary link opens nothing over the PIN page. The one for a new password does, since its
  // target forwards in every state, but the app has to stay locked behind it.
  test.each<[string, () => Promise<unknown>, string[]]>([
    ['the app', () => onOpenComplete({}), ['PINCodePage']],
    ['a link', () => follow('TabService'), ['PINCodePage']],
    [
      'a link that may be meant for somebody else',
      () => follow('TabService', { '+match_guaranteed': false }),
      ['PINCodePage'],
    ],
    [
      'the link for a new password',
      () => follow('ResetPasswordNewPasswordPage'),
      ['PINCodePage', 'LoadingModal', 'ResetPasswordNewPasswordPage'],
    ],
  ])('%s opens behind the PIN', async (_, open, opened) => {
    await open();
    expect(pages.names()).toEqual(opened);
    expect(await storage.getIsLocked()).toBe(true);
  });

  test('the link for a new password waits when the lock can’t show', async () => {
    // The PIN page can't open without the preferences. The link is kept until a later flow has
    // shown the lock, and `slice(1)` below drops the error page of the first try.
    sandbox.goWrong('GET account/preferences');
    await follow('ResetPasswordNewPasswordPage');
    expect(pages.names()).toEqual(['ErrorModalPage']);
    sandbox.goRight();
    await appStart.goOnWith(loginFlow);
    while (pages.names().length < 4) await wait(30);
    expect(pages.names().slice(1)).toEqual(['PINCodePage', 'LoadingModal', 'ResetPasswordNewPasswordPage']);
  });

  test('so do the phone’s settings', async () => {
    const openSettings = jest.spyOn(phone, 'openSettings');
    // The settings belong to the phone and are no page of ours, so only the PIN page is listed.
    await onOpenComplete({ params: { OS_SETTINGS: true } });
    expect(pages.names()).toEqual(['PINCodePage']);
    expect(openSettings).toHaveBeenCalled();
  });
});

describe('the link on a SIM from a shop', () => {
  const scan = (simNumber: string) =>
    follow('RetailChoosePlanPage', { tarvel_app_custom_data: JSON.stringify({ simNumber }) });

  // One row for each refusal: a number that the back end doesn't know, a SIM from another channel,
  // and one that is still blocked. The first notice shows the last ten digits, here 1000000000.
  test.each([
    ['8961031000000000', 'Incorrect SIM', /<b>1000000000<\/b>/],
    ['8961031000020001', 'Your SIM card was ordered online', /log in/],
    ['8961031000010001', 'SIM card is still locked', /unlocked/],
  ])('%s is refused: %s', async (number, title, subtitle) => {
    await scan(number);
    expect(pages.names()).toEqual(['LoadingModal', 'DynamicModalPage']);
    expect(pages.last().params.config).toMatchObject({ title, subtitle: expect.stringMatching(subtitle) });
  });

  test('that can’t be checked says why, and doesn’t blame the number', async () => {
    // Not a 404, so the title and the text come from the failure itself.
    sandbox.goWrong('GET sim/query');
    await scan('8961031000030001');
    expect(pages.last().params.config.title).toBe('Oh dear...');
    expect(pages.last().params.config.subtitle).not.toMatch(/incorrect/);
  });

  test('opens no page without plans', async () => {
    // The SIM passes its check and only the plans are missing, which counts as a failure and not
    // as a notice.
    sandbox.goWrong('GET products');
    await scan('8961031000030001');
    expect(pages.names()).toEqual(['LoadingModal', 'ErrorModalPage']);
  });

  test('leads to the plans that it can have', async () => {
    // `simProductId` comes from the check of the SIM, not from the link.
    await scan('8961031000030001');
    expect(pages.last()).toMatchObject({ name: 'RetailChoosePlanPage', params: { simProductId: 1 } });
  });
});
