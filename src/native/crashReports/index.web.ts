/*
 * Reports just the error's message and the title; its stack is left out.
 */
import { report } from '../reports/index.web';
import type { CrashReports } from './types';

export const recordError: CrashReports['recordError'] = ({ message }, title) =>
  report('crash reports', 'error', { message, title });
