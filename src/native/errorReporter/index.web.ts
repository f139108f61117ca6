/*
 * Sends what the error reporter is told to the preview's own reports; starting it does nothing, so
 * its options have no effect here.
 */
import { report } from '../reports/index.web';
import type { ErrorReporter } from './types';

const tell = (call: string) => (data: unknown) => report('error reporter', call, data);

const reporter: ErrorReporter = {
  start: () => {},
  breadcrumb: tell('breadcrumb'),
  // An error's own message isn't enumerable and would be lost in a copy as JSON, so a TypeError
  // "x" is told as "TypeError: x".
  captureException: (error) => tell('exception')(error instanceof Error ? `${error.name}: ${error.message}` : error),
  captureMessage: tell('message'),
  setUser: tell('user'),
  setTag: (name, value) => tell('tag')({ [name]: value }),
};

export const { start, breadcrumb, captureException, captureMessage, setUser, setTag } = reporter;
