import * as Keychain from 'react-native-keychain';
import type { SecureStore } from './types';

// Push messages are handled while the phone is locked, so entries open with the first unlock after a restart.
const accessible = Keychain.ACCESSIBLE.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY;

// Older versions of the app name an entry's service and user by its key.
const store = {
  async read(key) {
    const entry = await Keychain.getGenericPassword({ service: key });
    return entry ? entry.password : null;
  },
  write: async (key, text) => void (await Keychain.setGenericPassword(key, text, { service: key, accessible })),
  remove: async (key) => void (await Keychain.resetGenericPassword({ service: key })),
} satisfies SecureStore;

export const { read, write, remove } = store;
