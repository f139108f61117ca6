import * as Store from 'expo-secure-store';
import * as Keychain from 'react-native-keychain';
import type { SecureStore } from './types';

// Some phones can't read what the iPhones' library writes, and others need seconds for it. It is only asked for what older
// versions of the app have left there.
const store = {
  async read(key) {
    const text = await Store.getItemAsync(key);
    if (text !== null) return text;
    const entry = await Keychain.getGenericPassword({ service: key });
    return entry ? entry.password : null;
  },
  write: (key, text) => Store.setItemAsync(key, text),
  // Side by side, so that a write right after it comes last.
  remove: async (key) =>
    void (await Promise.all([Store.deleteItemAsync(key), Keychain.resetGenericPassword({ service: key })])),
} satisfies SecureStore;

export const { read, write, remove } = store;
