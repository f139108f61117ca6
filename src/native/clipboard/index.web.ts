/*
 * Copies text through the browser's clipboard; where there is none, the promise resolves without
 * copying.
 */
import type { Clipboard } from './types';

export const copyText: Clipboard['copyText'] = async (text) => globalThis.navigator?.clipboard?.writeText(text);
