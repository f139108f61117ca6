import * as Store from 'expo-secure-store';
import type { SecureStore } from './types';

// Push messages are handled while the phone is locked, so entries open with the first unlock after a restart.
const options = { keychainAccessible: Store.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

const store = {
  read: (key) => Store.getItemAsync(key, options),
  write: (key, text) => Store.setItemAsync(key, text, options),
  remove: (key) => Store.deleteItemAsync(key, options),
} satisfies SecureStore;

export const { read, write, remove } = store;
