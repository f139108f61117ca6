import { NavigationService } from '../base/NavigationService';
import { untilState } from '../base/untilState';
import { within } from '../base/wait';
import { RootContext } from '../client/RootContext';
import { onAppStateChange } from '../native/appState';
import { onAppOpen } from '../native/attribution';
import type { AppOpen } from '../native/attribution/types';
import * as errorReporter from '../native/errorReporter';

export type Flow = () => unknown;

/** How long the link service may take to report an opening of the app. After that it counts as one without a link. */
const PATIENCE_AT_START = 3_000;
const PATIENCE_ON_RETURN = 1_000;
/** Whatever hangs, the next return to the app must find the lock working. */
const LONGEST_TURN = 30_000;

/** A promise that is settled from outside; what comes after the first time changes nothing. */
function later() {
  let settle!: (value: unknown) => void;
  const promise = new Promise<unknown>((resolve) => {
    settle = resolve;
  });
  return { promise, settle };
}

/** All that belongs to one start of the app. `before`: the end of what the last one had under way. */
const makeStart = (before: Promise<unknown>) => ({
  before,
  /** "started": it is known who is signed in, and what they need is loaded. */
  phase: 'starting' as 'starting' | 'started' | 'failed',
  run: null as Promise<void> | null,
  firstFlow: (() => {}) as Flow,
  firstOpening: later(),
  lastTurn: Promise.resolve() as Promise<unknown>,
});

/** The present one. Whoever waits takes it before, and asks afterwards whether it still is. */
let now = makeStart(Promise.resolve());
const isAppLoadedRef = { current: false };

/** Resolves once openings can be dealt with, or when another start has begun. */
const untilReady = (mine: typeof now) =>
  untilState(RootContext, ({ isConnected }) => {
    const isReady = mine.phase === 'started' && isConnected && NavigationService.getNavigator()?.isReady();
    return isReady || mine !== now;
  });

/** Has whoever waits for the start or the screen look again, as they do when the connection changes. */
const wakeUp = () => RootContext.setState({});

/** Deals anew with the last opening of the app. */
let openAgain: () => void = () => {};

/** What happens once in a start, or once at a time, however many pages ask for it. */
export const appStart = {
  /** False until the first opening of the app was dealt with: it decides whether a link takes the first flow's place. */
  isAppLoadedRef,

  /** Gives the test whether no other start has begun: what belongs to an earlier one leads nowhere. */
  untilStartedAgain() {
    const mine = now;
    return () => mine === now;
  },

  /** All pages give way to something else. When the first one comes back, the app is opened as it was. */
  startAgain() {
    isAppLoadedRef.current = false;
    now.firstOpening.settle(null);
    // It may be renewing the tokens, or loading with them. The next one waits until that has come to its end.
    now = makeStart(within(now.run ?? now.before, LONGEST_TURN).catch(() => {}));
    wakeUp();
    openAgain();
  },

  /** Runs one at a time. Whoever asks for another meanwhile joins it. */
  run(start: () => Promise<void>) {
    const mine = now;
    if (mine.run) return mine.run;
    mine.phase = 'starting'; // also on a new screen, after another one had started
    mine.run = mine.before
      .then(() => (mine === now ? start() : undefined))
      .finally(() => {
        mine.run = null;
      });
    return mine.run;
  },

  /**
   * Goes on with a start that knows who is signed in. The first time it hands its flow to the opening of the app, which
   * runs it unless a link leads elsewhere. Openings that had to wait follow after it.
   */
  async begin(flow: Flow) {
    const mine = now;
    const isFirst = !isAppLoadedRef.current;
    mine.phase = 'starting';
    if (isFirst) mine.firstFlow = flow;
    else await flow();
    if (mine.phase === 'starting') mine.phase = 'started';
    wakeUp();
    if (isFirst) await mine.firstOpening.promise;
  },
  /** Tells whether the first flow came through, so that a link can go on from there. */
  async runFirstFlow() {
    const mine = now;
    await mine.firstFlow();
    if (mine !== now) return false;
    isAppLoadedRef.current = true;
    return mine.phase !== 'failed';
  },

  /** Something that everything else needs couldn't be loaded: what opens the app now waits for the next start. */
  fail() {
    now.phase = 'failed';
  },
  /** Something else that was under way has led on all the same. The app is in use, so nothing waits any longer. */
  recover() {
    if (now.phase !== 'failed') return;
    now.phase = 'started';
    wakeUp();
  },
  hasFailed: () => now.phase === 'failed',

  wakeUp,

  /** Openings are dealt with one after the other: a link must not overtake what comes before it. */
  inTurn(work: () => Promise<unknown>) {
    const mine = now;
    const turn = mine.lastTurn.then(() => untilReady(mine));
    const done = turn.then(() => (mine === now ? work() : undefined)).catch(errorReporter.captureException);
    mine.lastTurn = turn.then(() => within(done, LONGEST_TURN)).catch(() => {});
    return done;
  },

  /**
   * Follows the openings of the app, that of the start and each return to the foreground. Returns the way to stop.
   * `note` hears of each return at once; `handle` of each opening when it can be dealt with.
   */
  followOpenings(handle: (opening: AppOpen) => Promise<unknown>, note: () => unknown = () => {}) {
    let silence: ReturnType<typeof setTimeout>;
    let last: AppOpen | null = null;
    let patience = PATIENCE_AT_START;
    const take = (opening: AppOpen) => {
      clearTimeout(silence);
      last = opening;
      patience = PATIENCE_ON_RETURN;
      void appStart.inTurn(() => handle(opening));
      now.firstOpening.settle(now.lastTurn); // whatever hangs, the start comes to its end
    };
    const expect = () => {
      clearTimeout(silence);
      silence = setTimeout(() => take({}), patience);
    };
    openAgain = () => (last ? take(last) : expect());

    const stopListening = onAppOpen(take);
    const states = onAppStateChange((state) => {
      if (state === 'background') last = null; // what brings the customer back is reported anew
      if (state !== 'active') return;
      void note(); // at once: whoever leaves again overwrites when they left before
      expect();
    });
    void note(); // a new screen may come with a return that nobody has heard
    expect();
    return () => {
      clearTimeout(silence);
      openAgain = () => {};
      stopListening();
      states.remove();
    };
  },
};
