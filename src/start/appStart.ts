import { NavigationService } from '../base/NavigationService';
import { untilReset } from '../base/untilReset';
import { within } from '../base/wait';
import { RootContext } from '../client/RootContext';
import { onAppStateChange } from '../native/appState';
import { onAppOpen } from '../native/attribution';
import type { AppOpen } from '../native/attribution/types';
import * as errorReporter from '../native/errorReporter';

export type Flow = () => unknown;

/** How long the link service may take to report an opening of the app. After that it counts as one without a link. */
const PATIENCE_AT_START = 10_000;
const PATIENCE_ON_RETURN = 1_000;
/** Whatever hangs, the next return to the app must find the lock working. */
const LONGEST_TURN = 30_000;

/** A promise that is settled from outside; what comes after the first time changes nothing. */
function later<Value>() {
  let settle!: (value: Value | PromiseLike<Value>) => void;
  const promise = new Promise<Value>((resolve) => {
    settle = resolve;
  });
  return { promise, settle };
}

const isAppLoadedRef = { current: false };
let firstFlow = later<Flow>();
let firstOpening = later<unknown>();
let lastOpening: Promise<unknown> = Promise.resolve();
let currentRun: Promise<void> | null = null;
let givenUp: Promise<unknown> = Promise.resolve();
const starts = untilReset();

/** "started": it is known who is signed in, and what they need is loaded. */
let phase: 'starting' | 'started' | 'failed' = 'starting';
const waiting = new Set<() => void>();

function release() {
  for (const goOn of waiting) goOn();
  waiting.clear();
}

/** Lets the openings go on, as soon as they can be dealt with. */
function wakeUp() {
  if (phase === 'started' && RootContext.getState().isConnected && NavigationService.getNavigator()?.isReady())
    release();
}
RootContext.subscribe(wakeUp);

const untilReady = () =>
  new Promise<void>((resolve) => {
    waiting.add(resolve);
    wakeUp();
  });

/** Openings are dealt with one after the other: a link must not overtake the lock that is due before it. */
function inTurn(work: () => Promise<unknown>) {
  const isWanted = starts.begin();
  const turn = lastOpening.then(untilReady);
  const mine = turn.then(() => (isWanted() ? work() : undefined));
  const done = mine.catch(errorReporter.captureException);
  lastOpening = turn.then(() => within(done, LONGEST_TURN)).catch(() => {});
  return mine;
}

/** Deals anew with the opening that this run of the app began with. */
let takeFirstAgain: () => void = () => {};

/** What happens once while the app runs, or once at a time, however many pages ask for it. */
export const appStart = {
  /** False until the first opening of the app was dealt with: it decides whether a link takes the first flow's place. */
  isAppLoadedRef,

  /** Gives the test whether no other start has begun anew: what belongs to an earlier one leads nowhere. */
  untilStartedAgain: starts.begin,

  /** One start at a time. Whoever asks for another meanwhile joins it. */
  run(start: () => Promise<void>) {
    if (currentRun) return currentRun;
    phase = 'starting'; // also on a new screen, after another one had started
    const mine = givenUp.then(start).finally(() => {
      if (currentRun === mine) currentRun = null;
    });
    currentRun = mine;
    return mine;
  },

  /**
   * Goes on with a start that knows who is signed in. The first one hands its flow to the opening of the app, which
   * runs it unless a link leads elsewhere. Openings that had to wait follow after it.
   */
  async begin(flow: Flow) {
    const isFirst = !isAppLoadedRef.current;
    phase = 'starting';
    if (isFirst) firstFlow.settle(flow);
    else await flow();
    if (phase === 'starting') phase = 'started';
    wakeUp();
    if (isFirst) await firstOpening.promise;
  },
  /** Tells whether the first flow came through, so that a link can go on from there. */
  async runFirstFlow() {
    const isWanted = starts.begin();
    await (await firstFlow.promise)();
    if (isWanted()) isAppLoadedRef.current = true;
    return isWanted() && phase !== 'failed';
  },

  /** Something that everything else needs couldn't be loaded: what opens the app now waits for the next start. */
  fail() {
    phase = 'failed';
  },
  /** Something else that was under way has led on all the same. The app is in use, so nothing waits any longer. */
  recover() {
    if (phase !== 'failed') return;
    phase = 'started';
    wakeUp();
  },
  hasFailed: () => phase === 'failed',

  /** All pages give way to something else. When they come back, the app starts anew and is opened as it was. */
  startAgain() {
    starts.reset();
    phase = 'starting';
    isAppLoadedRef.current = false;
    // It may be renewing the tokens, or loading with them. The next one waits until it has come to its end.
    if (currentRun) givenUp = currentRun.catch(() => {});
    currentRun = null;
    firstOpening.settle(null);
    release(); // to nothing: they belong to the start before
    firstFlow = later();
    firstOpening = later();
    takeFirstAgain();
  },

  wakeUp,
  inTurn,

  /**
   * Follows the openings of the app, that of the start and each return to the foreground. Returns the way to stop.
   * `note` hears of each return at once; `handle` of each opening when it can be dealt with.
   */
  followOpenings(handle: (opening: AppOpen) => Promise<unknown>, note: () => unknown = () => {}) {
    let silence: ReturnType<typeof setTimeout>;
    let first: AppOpen | null = null;
    const take = (opening: AppOpen) => {
      clearTimeout(silence);
      first ??= opening;
      firstOpening.settle(inTurn(() => handle(opening)));
    };
    takeFirstAgain = () => first && take(first);
    const expect = (patience: number) => {
      clearTimeout(silence);
      silence = setTimeout(() => take({}), patience);
    };

    const stopListening = onAppOpen(take);
    const states = onAppStateChange((state) => {
      if (state !== 'active') return;
      void note(); // at once: whoever leaves again overwrites when they left before
      expect(first ? PATIENCE_ON_RETURN : PATIENCE_AT_START);
    });
    void note(); // a new screen may come with a return that nobody has heard
    expect(PATIENCE_AT_START);
    return () => {
      clearTimeout(silence);
      takeFirstAgain = () => {};
      stopListening();
      states.remove();
    };
  },
};
