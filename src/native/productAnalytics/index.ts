/*
 * Hands users and events to Amplitude, which start sets up only with a key and enough room on the
 * phone.
 */
import * as Amplitude from '@amplitude/analytics-react-native';
import { Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';
import type { ProductAnalytics } from './types';

const { fs } = BlobUtil;

/** On an Android phone without room the kit's database ends the app, past any "catch". */
async function hasRoom() {
  if (Platform.OS !== 'android') return true;
  const path = `${fs.dirs.CacheDir}/room`;
  // Tries the room by writing 2 ** 20 spaces, which is 1 MiB; a failed write means there is none.
  const isWritten = await fs.writeFile(path, ' '.repeat(2 ** 20)).then(
    () => true,
    () => false,
  );
  // Also after a failed write, which may leave a part behind.
  await fs.unlink(path).catch(() => {});
  return isWritten;
}

const analytics: ProductAnalytics = {
  async start(key) {
    // An empty key skips even the trial write.
    if (key && (await hasRoom())) await Amplitude.init(key, undefined, { useBatch: true, minIdLength: 1 }).promise;
  },
  setUserId: async (id) => void Amplitude.setUserId(id),
  logEvent: async (name, properties) => void Amplitude.track(name, properties),
};

export const { start, setUserId, logEvent } = analytics;
