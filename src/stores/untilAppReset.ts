import { repliesUntilReset } from './repliesUntilReset';

/** Drops stale responses of a customer who has signed out since (`resetAppState`). */
export const untilAppReset = repliesUntilReset();
