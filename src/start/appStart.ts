import { wait } from '../base/wait';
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
const firstFlow = later<Flow>();
const firstOpening = later<unknown>();
let lastOpening: Promise<unknown> = firstFlow.promise;
let currentRun: Promise<void> | null = null;

/** Openings are dealt with one after the other: a link must not overtake the lock that is due before it. */
function inTurn(work: () => Promise<unknown>) {
  const mine = lastOpening.then(work);
  const done = mine.catch(errorReporter.captureException);
  lastOpening = lastOpening.then(() => Promise.race([done, wait(LONGEST_TURN)]));
  return mine;
}

/** What happens once while the app runs, or once at a time, however many pages ask for it. */
export const appStart = {
  /** False until the first opening of the app was dealt with: it decides whether a link takes the first flow's place. */
  isAppLoadedRef,

  /** One start at a time. Whoever asks for another meanwhile joins it. */
  run(start: () => Promise<void>) {
    currentRun ??= start().finally(() => {
      currentRun = null;
    });
    return currentRun;
  },

  /** Hands the first flow to the opening of the app, which runs it unless a link leads elsewhere. */
  withDeepLinking(flow: Flow) {
    firstFlow.settle(flow);
    return firstOpening.promise;
  },
  runFirstFlow: async () => (await firstFlow.promise)(),

  inTurn,

  /** Follows the openings of the app, that of the start and each return to the foreground. Returns the way to stop. */
  followOpenings(handle: (opening: AppOpen) => Promise<unknown>) {
    let silence: ReturnType<typeof setTimeout>;
    const take = (opening: AppOpen) => {
      clearTimeout(silence);
      firstOpening.settle(inTurn(() => handle(opening)));
    };
    const expect = (patience: number) => {
      clearTimeout(silence);
      silence = setTimeout(() => take({}), patience);
    };

    const stopListening = onAppOpen(take);
    const states = onAppStateChange((state) => {
      if (state === 'active' && isAppLoadedRef.current) expect(PATIENCE_ON_RETURN);
    });
    expect(PATIENCE_AT_START);
    return () => {
      clearTimeout(silence);
      stopListening();
      states.remove();
    };
  },
};
