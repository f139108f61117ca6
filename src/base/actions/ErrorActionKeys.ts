import { defineKeys } from './defineKeys';

/** Failures. */
export const ErrorActionKeys = defineKeys({
  ERROR: 'open',
});
