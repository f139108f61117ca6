/*
 * Copies text through expo-clipboard and drops the result of the call, so callers learn only that
 * it has finished.
 */
import { setStringAsync } from 'expo-clipboard';
import type { Clipboard } from './types';

export const copyText: Clipboard['copyText'] = async (text) => void (await setStringAsync(text));
