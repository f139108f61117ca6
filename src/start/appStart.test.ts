/*
 * Drives the queue of openings in `appStart` on a fake clock. The two mocks hand out their
 * listeners as `report` and `turn`, through which a test plays the link service and the phone. The
 * handler set before each test notes an opening in `handled` and keeps it under way until `finish`
 * is called, so that a test can hold the queue, see what waits, and let it go on.
 */
import type { AppState } from '../native/appState/types';
import type { AppOpen } from '../native/attribution/types';

let report: (opening: AppOpen) => void;
jest.mock('../native/attribution', () => ({
  onAppOpen(listener: typeof report) {
    report = listener;
    return () => {};
  },
}));

let turn: (state: AppState) => void;
jest.mock('../native/appState', () => ({
  onAppStateChange(listener: typeof turn) {
    turn = listener;
    return { remove() {} };
  },
}));

let appStart: typeof import('./appStart').appStart;
let root: typeof import('../client/RootContext').RootContext;
const handled: unknown[] = [];
/**
 * Ends the latest handled opening only, since each new one overwrites it.
 */
let finish: () => void = () => {};

beforeEach(() => {
  jest.useFakeTimers();
  handled.length = 0;
  // `appStart` keeps the current start and its queue in module variables. A fresh registry gives
  // each test its own, and `root` must come from the same one, or its changes would wake nobody.
  jest.isolateModules(() => {
    ({ appStart } = require('./appStart'));
    ({ RootContext: root } = require('../client/RootContext'));
    require('../base/NavigationService').NavigationService.setTopLevelNavigator({ isReady: () => true });
  });
  appStart.followOpenings(({ uri = 'no link' }) => {
    handled.push(uri);
    return new Promise<void>((resolve) => {
      finish = resolve;
    });
  });
});
afterEach(() => jest.useRealTimers());

test('a link service that stays silent holds the start up for three seconds', async () => {
  void appStart.goOnWith(() => {});
  // The limit at the start is 3,000 ms: 2,900 stay below it, and 200 more pass it, which queues an
  // opening without a link.
  await jest.advanceTimersByTimeAsync(2900);
  expect(handled).toEqual([]);
  await jest.advanceTimersByTimeAsync(200);
  expect(handled).toEqual(['no link']);
});

test('openings wait for the first flow, and for each other', async () => {
  report({ uri: 'first' });
  report({ uri: 'second' });
  // An opening's time limit runs only from its turn. Before the first flow is known no turn comes,
  // so even 20 s use up nothing.
  await jest.advanceTimersByTimeAsync(20000);
  expect(handled).toEqual([]);
  const started = jest.fn();
  void appStart.goOnWith(() => {}).then(started);
  await jest.advanceTimersByTimeAsync(0);
  expect(handled).toEqual(['first']);
  expect(started).not.toHaveBeenCalled();
  finish();
  await jest.advanceTimersByTimeAsync(0);
  expect(handled).toEqual(['first', 'second']);
  expect(started).toHaveBeenCalled();
  report({ uri: 'third' }); // the second one hangs
  // The limit is two timeouts of 15 s in a row, so 30 s are just enough to pass over the second
  // opening.
  await jest.advanceTimersByTimeAsync(30000);
  expect(handled).toEqual(['first', 'second', 'third']);
});

/**
 * Moves the clock by nothing, but lets settled promises run what waits for them.
 */
const pass = () => jest.advanceTimersByTimeAsync(0);

test('a link that brings the customer back still waits for the home that was loading when they left', async () => {
  void appStart.goOnWith(() => {});
  report({});
  await pass();
  // This uses up the first 15 s timeout at once. The second starts afresh, so the 10 s below don't
  // end the wait.
  await jest.runOnlyPendingTimersAsync(); // by the return, each timer that was running is overdue
  report({ uri: 'link' });
  await jest.advanceTimersByTimeAsync(10_000);
  expect(handled).toEqual(['no link']);
  finish();
  await pass();
  expect(handled).toEqual(['no link', 'link']);
});

test('openings wait for the connection', async () => {
  root.setState({ isConnected: false });
  report({ uri: 'link' });
  void appStart.goOnWith(() => {});
  await pass();
  expect(handled).toEqual([]);
  root.setState({ isConnected: true });
  await pass();
  expect(handled).toEqual(['link']);
});

test('openings wait for the next start when one has failed', async () => {
  void appStart.goOnWith(() => {});
  report({ uri: 'first' });
  await pass();
  // The handler here never calls `runFirstFlow`, which would set this. Without it `goOnWith` would
  // only keep the failing flow for later instead of running it, and 'kept' would get its turn too
  // early.
  appStart.isAppLoadedRef.current = true;
  appStart.fail();
  finish();
  report({ uri: 'kept' });
  await appStart.goOnWith(() => appStart.fail()); // fails as well
  await pass();
  expect(handled).toEqual(['first']);
  await appStart.goOnWith(() => {});
  await pass();
  expect(handled).toEqual(['first', 'kept']);
});

test('when the pages come back after an update was declined, the app is opened as it was', async () => {
  void appStart.goOnWith(() => {});
  report({ uri: 'link' });
  await pass();
  finish();
  appStart.isAppLoadedRef.current = true;
  // The app wasn't in the background since, so the last opening is still remembered and is queued
  // again for the new start.
  appStart.startAgain();
  await pass();
  expect(handled).toEqual(['link']);
  void appStart.goOnWith(() => {});
  await pass();
  expect(handled).toEqual(['link', 'link']);
});

test('after a lock the start waits for the link that has brought the customer back', async () => {
  void appStart.goOnWith(() => {});
  report({ uri: 'first' });
  await pass();
  finish();
  // Going to the background forgets 'first'. `startAgain` then has nothing to replay and waits up
  // to 1,000 ms for a report, of which 900 pass below.
  turn('background');
  turn('active');
  appStart.startAgain();
  void appStart.goOnWith(() => {});
  await jest.advanceTimersByTimeAsync(900);
  expect(handled).toEqual(['first']);
  report({ uri: 'link' });
  await jest.advanceTimersByTimeAsync(5000);
  expect(handled).toEqual(['first', 'link']);
});

test.each([
  ['fails', () => Promise.reject(new Error('No chat'))],
  ['never ends', () => new Promise(() => {})],
])('a start comes to its end although its first opening %s', async (_, handle) => {
  appStart.followOpenings(handle);
  report({});
  const ended = jest.fn();
  void appStart.join(() => appStart.goOnWith(() => {})).then(ended);
  // A rejected opening ends its turn at once, a hanging one after 30 s, and the start ends with
  // that turn.
  await jest.advanceTimersByTimeAsync(31_000);
  expect(ended).toHaveBeenCalled();
});

test('whoever asks for a start joins the one under way', async () => {
  const start = jest.fn(async () => {});
  await Promise.all([appStart.join(start), appStart.join(start)]);
  expect(start).toHaveBeenCalledTimes(1);
  // The run is forgotten as soon as it ends, so this call starts a new one.
  await appStart.join(start);
  expect(start).toHaveBeenCalledTimes(2);
});
