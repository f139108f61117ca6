import { keptUntilReset } from './keptUntilReset';

/** Whoever uses the app now. It is somebody else once all stores have been emptied together (`resetAppState`). */
export const customer = keptUntilReset();
