/*
 * Makes the browser's analytics calls by giving `recorder` their names.
 */
import { recorder } from '../reports/index.web';
import type { AppAnalytics } from './types';

export const { setUserId, setUserProperty, logEvent } = recorder<AppAnalytics>('app analytics', [
  'setUserId',
  'setUserProperty',
  'logEvent',
]);
