import { Actioner, type ActionRecord, keyDefs } from '../../base/Actioner';
import { startTrace } from '../../native/performance';
import type { Trace } from '../../native/performance/types';
import { makeIntegration } from './makeIntegration';

/** The one trace that is measured. It may still be starting: one that is ended meanwhile stops as soon as it can. */
let running: Promise<Trace | undefined> | undefined;

function start({ value }: ActionRecord) {
  const before = running;
  running = startTrace(`${value}_TRACE_START_${new Date().toISOString()}`).catch(() => before);
}

async function end() {
  const ending = running;
  running = undefined;
  try {
    await (await ending)?.stop();
  } catch {
    running ??= ending; // the next end tries again
  }
}

/** Times what the app starts and ends by the performance keys. */
export const PerformanceTraceIntegration = makeIntegration(() => [
  Actioner.addListener(keyDefs.PERFORMANCE_TRACE_START, start),
  Actioner.addListener(keyDefs.PERFORMANCE_TRACE_END, end),
]);
