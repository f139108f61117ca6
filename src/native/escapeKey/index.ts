import type { OnEscape } from './types';

/** Phones have none. */
export const onEscape: OnEscape = () => ({ remove() {} });
