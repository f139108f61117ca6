import { pbkdf2Async } from '@noble/hashes/pbkdf2.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { randomBytes } from '../../native/crypto';

const SCHEME = 'pbkdf2-sha256';
/** More would take slow phones seconds, and still not protect four digits from somebody who tries them all. */
const ROUNDS = 1000;

const toBase64 = (bytes: Uint8Array) => btoa(String.fromCharCode(...bytes));
const fromBase64 = (text: string) => Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0));

const hash = (pin: string, salt: Uint8Array, rounds: number) =>
  pbkdf2Async(sha256, pin, salt, { c: rounds, dkLen: 32 });

/** What is stored of a PIN: scheme, rounds, salt and hash, never the PIN itself. */
export async function makePINVerifier(pin: string) {
  const salt = randomBytes(16);
  return [SCHEME, ROUNDS, toBase64(salt), toBase64(await hash(pin, salt, ROUNDS))].join('$');
}

/** False for what older versions of the app have stored. */
export const isTodaysVerifier = (stored: string) => stored.startsWith(`${SCHEME}$${ROUNDS}$`);
export const isPINVerifier = (stored: string) => stored.startsWith(`${SCHEME}$`) && stored.split('$').length === 4;

export async function matchesPINVerifier(pin: string, verifier: string) {
  const [, rounds, salt, expected] = verifier.split('$');
  try {
    const known = fromBase64(expected);
    const typed = await hash(pin, fromBase64(salt), Number(rounds));
    // Constant-time comparison.
    const difference = typed.reduce((sum, byte, i) => sum | (byte ^ known[i]), known.length ^ typed.length);
    return difference === 0;
  } catch {
    return false; // a damaged verifier matches no PIN
  }
}
