import type { FlatRecord } from './flattenForAnalytics';

/** Leaves out what says nothing. 0 and false do say something. */
export const removeEmpty = (record?: FlatRecord) =>
  record && Object.fromEntries(Object.entries(record).filter(([, value]) => value != null && value !== ''));
