import { NavigationService } from '../base/NavigationService';
import { untilState } from '../base/untilState';
import { withTimeout } from '../base/wait';
import { RootContext } from '../client/RootContext';
import { onAppStateChange } from '../native/appState';
import { onAppOpen } from '../native/attribution';
import type { AppOpen } from '../native/attribution/types';
import * as errorReporter from '../native/errorReporter';

export type Flow = () => unknown;

/** Timeouts for the link service to report an opening of the app. After that it counts as one without a link. */
const TIMEOUT_AT_START = 3_000;
const TIMEOUT_ON_RETURN = 1_000;
/** Even if something hangs, the next return to the app must find the lock working. */
const TURN_TIMEOUT = 30_000;

/** A promise that is resolved from outside. */
function deferred() {
  let settle!: (value: unknown) => void;
  const promise = new Promise<unknown>((resolve) => {
    settle = resolve;
  });
  return { promise, settle };
}

/** State of one start. `before` resolves when the previous one has ended or timed out. */
const makeStart = (before: Promise<unknown>) => ({
  before,
  /** "started": it is known who is signed in, so that openings can be handled. */
  phase: 'starting' as 'starting' | 'started' | 'failed',
  run: null as Promise<void> | null,
  /** What the first opening runs, unless a link leads elsewhere. */
  firstFlow: (() => {}) as Flow,
  /** The start lasts until the first opening was handled. */
  firstOpening: deferred(),
  /** The end of the queue of openings. */
  lastTurn: Promise.resolve() as Promise<unknown>,
});

/** The current start. Code that awaits checks afterwards that it still is. */
let current = makeStart(Promise.resolve());
const isAppLoadedRef = { current: false };

/** Resolves once openings can be dealt with, or when another start has begun. */
const untilReady = (mine: typeof current) =>
  untilState(RootContext, ({ isConnected }) => {
    const isReady = mine.phase === 'started' && isConnected && NavigationService.getNavigator()?.isReady();
    return isReady || mine !== current;
  });

/** Makes waits for a start (here and in `loadThen`) check again. */
const wakeUp = () => RootContext.setState({});

/** Replays the last opening or awaits the next. */
let openAgain: () => void = () => {};

/** The start of the app, and its openings, which wait for it and for each other. */
export const appStart = {
  /** False until the first opening was handled: until then a link may replace the first flow. */
  isAppLoadedRef,

  /** Returns a check that no other start has begun, so that stale work can stop. */
  makeSameStartCheck() {
    const mine = current;
    return () => mine === current;
  },

  /** Invalidates this start, such as for a lock. The next one handles the latest opening. */
  startAgain() {
    isAppLoadedRef.current = false;
    current.firstOpening.settle(null);
    // This start may be renewing the tokens, or loading with them: the next one waits for it.
    current = makeStart(withTimeout(current.run ?? current.before, TURN_TIMEOUT).catch(() => {}));
    wakeUp();
    openAgain();
  },

  /** Single flight: calls during a start join it. */
  join(start: () => Promise<void>) {
    const mine = current;
    if (mine.run) return mine.run;
    mine.phase = 'starting'; // a start can run again, such as on a new screen
    mine.run = mine.before
      .then(() => (mine === current ? start() : undefined))
      .finally(() => {
        mine.run = null;
      });
    return mine.run;
  },

  /**
   * The second half of a start, once it is known who is signed in. The first time, the opening of the app runs the flow,
   * unless a link leads elsewhere. Queued openings follow.
   */
  async goOnWith(flow: Flow) {
    const mine = current;
    const isFirst = !isAppLoadedRef.current;
    mine.phase = 'starting';
    if (isFirst) mine.firstFlow = flow;
    else await flow();
    if (mine.phase === 'starting') mine.phase = 'started';
    wakeUp();
    if (isFirst) await mine.firstOpening.promise;
  },
  /** Returns whether the first flow succeeded, so that a link can go on from there. */
  async runFirstFlow() {
    const mine = current;
    await mine.firstFlow();
    if (mine !== current) return false;
    isAppLoadedRef.current = true;
    return mine.phase !== 'failed';
  },

  /** Something essential couldn't be loaded: openings wait for the next start. */
  fail() {
    current.phase = 'failed';
  },
  /** A page has opened after the failure all the same: queued openings can run. */
  recover() {
    if (current.phase !== 'failed') return;
    current.phase = 'started';
    wakeUp();
  },
  hasFailed: () => current.phase === 'failed',

  wakeUp,

  /** Queues openings: a link must not overtake what comes before it. */
  inTurn(work: () => Promise<unknown>) {
    const mine = current;
    const turn = mine.lastTurn.then(() => untilReady(mine));
    const done = turn.then(() => (mine === current ? work() : undefined)).catch(errorReporter.captureException);
    // Two timeouts in a row: however long the customer is away meanwhile, that uses up only one.
    const untilOverdue = () => withTimeout(done, TURN_TIMEOUT / 2);
    mine.lastTurn = turn
      .then(untilOverdue)
      .catch(untilOverdue)
      .catch(() => {});
    return done;
  },

  /**
   * Follows the openings of the app: its start and each return to the foreground. Returns a function that stops it.
   * `note` is called at each return; `handle` with each opening, in its turn.
   */
  followOpenings(handle: (opening: AppOpen) => Promise<unknown>, note: () => unknown = () => {}) {
    let silence: ReturnType<typeof setTimeout>;
    let last: AppOpen | null = null;
    let timeout = TIMEOUT_AT_START;
    const take = (opening: AppOpen) => {
      clearTimeout(silence);
      last = opening;
      timeout = TIMEOUT_ON_RETURN;
      void appStart.inTurn(() => handle(opening));
      current.firstOpening.settle(current.lastTurn); // even if something hangs, the start ends
    };
    const expect = () => {
      clearTimeout(silence);
      silence = setTimeout(() => take({}), timeout);
    };
    openAgain = () => (last ? take(last) : expect());

    const stopListening = onAppOpen(take);
    const states = onAppStateChange((state) => {
      if (state === 'background') last = null; // the next return is reported anew
      if (state !== 'active') return;
      void note(); // at once: leaving again overwrites the time of leaving
      expect();
    });
    void note(); // a return may have come before this screen
    expect();
    return () => {
      clearTimeout(silence);
      openAgain = () => {};
      stopListening();
      states.remove();
    };
  },
};
