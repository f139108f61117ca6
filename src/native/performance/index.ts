/*
 * Starts a Firebase trace and, once it runs, hands back the way to stop it.
 */
import { getPerformance, trace } from '@react-native-firebase/perf';
import type { Performance } from './types';

export const startTrace: Performance['startTrace'] = async (name) => {
  const running = trace(getPerformance(), name);
  await running.start();
  return { stop: async () => void (await running.stop()) };
};
