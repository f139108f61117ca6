import * as Store from 'expo-secure-store';
import * as Keychain from 'react-native-keychain';
import type { SecureStore } from './types';

// Some Android phones can't read back what react-native-keychain has written, or need seconds for it. So it is only asked
// for entries that older versions of the app have left there; all others are kept by expo-secure-store.
const store = {
  async read(key) {
    const text = await Store.getItemAsync(key);
    if (text !== null) return text;
    const entry = await Keychain.getGenericPassword({ service: key });
    return entry ? entry.password : null;
  },
  write: (key, text) => Store.setItemAsync(key, text),
  // Both start at once: a second one that waited for the first could delete what is written meanwhile.
  remove: async (key) =>
    void (await Promise.all([Store.deleteItemAsync(key), Keychain.resetGenericPassword({ service: key })])),
} satisfies SecureStore;

export const { read, write, remove } = store;
