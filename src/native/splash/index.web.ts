/*
 * Does nothing, so that shared code can call both functions on web, too.
 */
import type { Splash } from './types';

const splash = { keepSplash: () => {}, hideSplash: () => {} } satisfies Splash;

export const { keepSplash, hideSplash } = splash;
