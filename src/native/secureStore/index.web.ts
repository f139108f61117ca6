/*
 * Keeps texts in the browser's session storage, or in a map in memory where there is none, so they
 * don't outlast the session. The methods are async only to match `SecureStore`.
 */
import type { SecureStore } from './types';

const memory = new Map<string, string>();
const entries: Pick<Storage, 'getItem' | 'setItem' | 'removeItem'> = globalThis.sessionStorage ?? {
  getItem: (key) => memory.get(key) ?? null,
  setItem: (key, text) => memory.set(key, text),
  // Both kinds of storage take the removal of a missing key without complaint, so callers needn't
  // read first.
  removeItem: (key) => memory.delete(key),
};

const store = {
  read: async (key) => entries.getItem(key),
  write: async (key, text) => entries.setItem(key, text),
  remove: async (key) => entries.removeItem(key),
} satisfies SecureStore;

export const { read, write, remove } = store;
