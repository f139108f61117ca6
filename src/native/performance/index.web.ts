/*
 * Measures with the browser's clock and reports the rounded milliseconds when the trace is
 * stopped.
 */
import { report } from '../reports/index.web';
import type { Performance } from './types';

export const startTrace: Performance['startTrace'] = async (name) => {
  const start = performance.now();
  return { stop: async () => report('performance', name, `${Math.round(performance.now() - start)} ms`) };
};
