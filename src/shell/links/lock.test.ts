import { sandboxForTests } from '../../../sandbox/forTests';
import { AppConfig } from '../../base/AppConfig';
import { wait } from '../../base/wait';
import { localStorageService as storage } from '../../client/localStorageService';
import { openAnonymousHelp } from '../../flows/account/signIn/openAnonymousHelp';
import { turn } from '../../native/appState/forTests';
import type { AppOpen } from '../../native/attribution/types';
import * as network from '../../native/network';
import { appStart } from '../../start/appStart';
import { openedPages } from '../../start/forTests';
import { attachOnBackgroundedHandler, lockIfDue } from '../../start/lock';
import { preloadApp } from '../../start/preloadApp';
import { resetAppState } from '../../start/resetAppState';
import { onOpenComplete } from './deepLinkService';

jest.mock('../../native/appState', () => require('../../native/appState/forTests'));
let mockReport: (opening: AppOpen) => void;
jest.mock('../../native/attribution', () => ({
  onAppOpen(listener: typeof mockReport) {
    mockReport = listener;
    return () => {};
  },
}));
/** Phones stop the app's clocks while it is away. By the return all patience has run out. */
const mockImpatient = new Set<() => void>();
jest.mock('../../base/wait', () => ({
  ...jest.requireActual('../../base/wait'),
  withTimeout: (work: Promise<unknown>) =>
    Promise.race([work, new Promise((_, reject) => mockImpatient.add(reject as () => void))]),
}));
jest.mock('../../ui/background/positions', () => ({
  ...jest.requireActual('../../ui/background/positions'),
  DURATION: 0, // nobody watches the background
}));

const sandbox = sandboxForTests();
const pages = openedPages(() => void preloadApp());
const isOffline = jest.spyOn(network, 'isOffline');
const realNow = Date.now;
const DAY = 25 * 3600 * 1000;
let ahead = 0;
let stops: (() => void)[] = [];

async function until(isSo: () => boolean) {
  for (let i = 0; i < 1000 && !isSo(); i += 1) await wait(30);
}

/** Waits until nothing is under way any more. */
async function quiet() {
  const { world } = sandbox;
  let seen = -1;
  while (seen !== world.log.length) {
    seen = world.log.length;
    await wait(100 + 2 * world.switches.delay);
  }
}

const openLink = (tarvel_app_screen_name: string) =>
  mockReport({ params: { '+clicked_branch_link': true, '+match_guaranteed': true, tarvel_app_screen_name } });

/** What customers, their phones and the network do, and what is looked at meanwhile. */
const steps: Record<string, () => unknown> = {
  start: () => void preloadApp(),
  /** Phones may end the app's screen while the app goes on, and begin it anew. */
  endScreen() {
    for (const stop of stops.splice(0)) stop();
  },
  beginScreen() {
    stops = [attachOnBackgroundedHandler(), appStart.followOpenings(onOpenComplete, lockIfDue)];
  },
  home: () => until(() => pages.names().includes('TabHome')),
  leave: () => turn('background'),
  return: () => turn('active'),
  /** The link service reports how the app was opened. */
  opening: () => mockReport({}),
  link: () => openLink('TabService'),
  nextLink: () => openLink('SecurityPage'),
  buyingLink: () => openLink('BuyPlanSummaryPage'),
  loading: () => until(() => pages.last()?.name === 'LoadingModal'),
  day: () => {
    ahead += DAY;
    for (const giveUp of mockImpatient) giveUp();
  },
  /** The phone had ended the app by then. */
  async leftYesterday() {
    steps.endScreen();
    await storage.setAppStateTstampBG(Date.now() - DAY);
    steps.beginScreen();
  },
  help: openAnonymousHelp,
  pause: () => wait(150),
  /** Shorter than a reply takes while the back end is slow. */
  moment: () => wait(50),
  /** After that a return counts as one without a link. */
  silence: () => wait(1100),
  locked: () => until(() => pages.last()?.name === 'PINCodePage'),
  unlock: async () => {
    await steps.locked();
    void pages.last().params.onLogin();
  },
  hidden: async () => {
    await wait(10);
    expect(pages.names()).toEqual([]);
  },
  offline: () => void isOffline.mockResolvedValue(true),
  online: () => void isOffline.mockResolvedValue(false),
  /** The next loading of the home fails, the one after it doesn't. */
  mishap: () => void sandbox.goWrong('GET account/limited', 'refused', { times: 1 }),
  /** Nobody can tell how to unlock the app, and so the lock fails. */
  lockless: () => void sandbox.goWrong('GET account/preferences'),
  /** The back end asks for a security code. */
  codeless: () => void sandbox.goWrong('GET account/preferences', 'refused', { status: 412 }),
  goRight: () => void sandbox.goRight(),
  failed: () => expect(appStart.hasFailed()).toBe(true),
  /** What some phones keep when the app is deleted. */
  half: () => storage.clearHALMRefreshToken(),
  /** The session has ended elsewhere. */
  over: () => void sandbox.world.signOutEverywhere(sandbox.customer('ada')),
  quiet,
  slow: () => {
    sandbox.world.switches.delay = 120;
  },
};

beforeEach(async () => {
  ahead = 0;
  turn('active');
  jest.spyOn(Date, 'now').mockImplementation(() => realNow() + ahead);
  isOffline.mockResolvedValue(false);
  Object.assign(AppConfig, { [`BASE_URL_${AppConfig.ENVIRONMENT}`]: `${sandbox.url}/api/v3/` });
  sandbox.customer('ada').preferences.PINCode = '2580';
  await storage.setHALMAuthCredentials(sandbox.world.signIn(sandbox.customer('ada')));
  steps.beginScreen();
});
afterEach(async () => {
  await quiet();
  steps.endScreen();
  appStart.startAgain();
  await resetAppState();
  await storage.clearAppStateTstampBG();
});

describe('whoever was away for a day finds the app locked', () => {
  // The comments in the table name the faults that the stories keep out.
  test.each([
    'start opening home / leave day return opening',
    'start opening home / leave day return silence', // the lock waited for a report that the link service never sent
    // An opening that was handled only after the app was left again cleared the time of leaving.
    'start opening home / leave return leave opening pause day return opening',
    'start opening home / leave day return leave return opening', // the second leaving overwrote the time of the first
    'slow start opening pause leave pause home day return opening', // the running start cleared the time of leaving
    'slow start opening pause pause pause leave day return opening',
    'slow start pause leave day return opening',
    // Leaving again during the start overwrote the time of the first leaving.
    'leave day return / slow start opening pause leave return opening',
    // An offline start didn't check for a lock, and leaving again overwrote the time of the first leaving.
    'leave day return / offline start pause leave return online start opening',
    // The customer's page stayed in sight until the PIN page had loaded.
    'start opening home slow / leave day return hidden opening pause hidden',
    // The home was still loading after the unlock, and opened over the next lock.
    'leave day return / start opening slow unlock pause leave day return opening pause hidden',
    // After the home had failed to load, the app no longer locked.
    'leave day return / start opening slow mishap unlock pause link quiet / leave day return start opening',
    // A new run of the app didn't check for a lock at once, and leaving again overwrote the time of leaving.
    'leftYesterday / slow start pause leave return opening',
    // A link's page that was still loading opened over the lock.
    'start opening home slow / link loading leave day return opening',
    // The new screen took the app for still in the background, and didn't note when it was left.
    'start opening home / leave endScreen return beginScreen start opening quiet / leave day return opening',
    // The new screen missed the return before it, and leaving again overwrote the time of the first leaving.
    'slow start leave endScreen day return beginScreen start pause leave return opening',
    // The lock couldn't show, and a link that was still loading cleared that failure.
    'start opening home slow / link loading leave day return lockless opening quiet failed / goRight start opening',
  ])('%s', async (story) => {
    for (const step of story.split(/[ /]+/)) await steps[step]();
    await quiet();
    await until(() => pages.last()?.name === 'PINCodePage');
    expect(pages.last().name).toBe('PINCodePage');
    expect(await storage.getIsLocked()).toBe(true);
  });
});

test.each([
  ['start opening home / leave return opening', ['TabHome']],
  ['leave return / start opening home / leave return leave return silence', ['TabHome']],
  ['leave day return / codeless start opening', ['PINCodePage']], // the app asked for a security code over the lock
  // The help signed out a customer who had just unlocked the app.
  ['leave day return / start opening slow unlock pause help', ['PINCodePage', 'TabHome']],
  // The link didn't wait for the home, which could open over its page.
  ['leave day return / start opening slow unlock pause link', ['PINCodePage', 'TabHome', 'LoadingModal', 'TabService']],
  // The customer unlocks while the link asks how, and then has to get there all the same.
  [
    'leave day return / start opening slow locked link moment unlock',
    ['PINCodePage', 'TabHome', 'TabHome', 'LoadingModal', 'TabService'],
  ],
  // The second link overtook the one that had waited for the unlock.
  [
    'leave day return pause / slow link start unlock nextLink',
    ['PINCodePage', 'TabHome', 'LoadingModal', 'TabService', 'SecurityPage'],
  ],
  // On a new screen the link didn't wait for the start, whose home could open over its page.
  ['start opening home / endScreen beginScreen start link', ['TabHome', 'TabHome', 'LoadingModal', 'TabService']],
  // The login page opened over the link's page, although the session was over and nothing left to lock.
  ['leftYesterday over / start buyingLink', ['LoadingModal', 'BuyPlanSummaryPage']],
  // The login page opened over the link's page, as if a leftover token had signed somebody in.
  ['leftYesterday half / start buyingLink', ['LoadingModal', 'BuyPlanSummaryPage']],
])('whoever was away for a moment, or has unlocked it, finds it open: %s', async (story, opened) => {
  for (const step of story.split(/[ /]+/)) await steps[step]();
  await quiet();
  await until(() => pages.names().length >= opened.length);
  expect(pages.names()).toEqual(opened);
});
