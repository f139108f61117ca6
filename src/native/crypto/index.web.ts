/*
 * Fills a new array from the browser's generator, which throws when asked for more than 65536
 * bytes at once.
 */
import type { Crypto } from './types';

export const randomBytes: Crypto['randomBytes'] = (count) => globalThis.crypto.getRandomValues(new Uint8Array(count));
