import { repliesUntilReset } from './repliesUntilReset';

/** Tells what was asked for whoever uses the app now from what was asked for somebody before (`resetAppState`). */
export const customer = repliesUntilReset();
