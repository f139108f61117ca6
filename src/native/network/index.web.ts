/*
 * Answers for the phone's network in a browser, from the browser's online flag and the sandbox's
 * choice for "wifi". Direct questions and listeners both go through getConnection, so they follow
 * the same rules.
 */
import { choiceOf } from '../reports/index.web';
import type { Connection, Network } from './types';

/** Who comes back to the app may have put the phone on mobile data meanwhile. */
const changes = ['online', 'offline', 'focus'] as const;

const isOnline = () => globalThis.navigator?.onLine ?? true;

async function getConnection(): Promise<Connection> {
  // Offline, the sandbox isn't asked at all. Online, the choice "failure" stands for mobile data
  // rather than for no connection.
  const type = isOnline() && (await choiceOf('wifi')) === 'failure' ? 'cellular' : 'wifi';
  const isConnected = isOnline(); // also after the wait
  return { isConnected, isInternetReachable: isConnected, type: isConnected ? type : 'none' };
}

const network = {
  configure: (_address: string) => {},
  isOffline: async () => !isOnline(),
  getConnection,
  listen(listener) {
    // Removing the handlers can't call back a getConnection that is still waiting, so this flag
    // drops its late answer.
    let isStopped = false;
    const tell = async () => {
      const connection = await getConnection();
      if (!isStopped) listener(connection);
    };
    for (const change of changes) globalThis.addEventListener?.(change, tell);
    tell();
    return () => {
      isStopped = true;
      for (const change of changes) globalThis.removeEventListener?.(change, tell);
    };
  },
} satisfies Network;

export const { configure, isOffline, listen } = network;
export { getConnection };
