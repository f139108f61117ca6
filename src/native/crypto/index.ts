/*
 * Takes the random bytes from expo-crypto synchronously, so callers need no await.
 */
import { getRandomBytes } from 'expo-crypto';
import type { Crypto } from './types';

export const randomBytes: Crypto['randomBytes'] = (count) => getRandomBytes(count);
