import type { Connection, Network } from './types';

const changes = ['online', 'offline'] as const;

function connection(): Connection {
  const isOnline = globalThis.navigator?.onLine ?? true;
  return { isConnected: isOnline, isInternetReachable: isOnline, type: isOnline ? 'wifi' : 'none' };
}

const network = {
  getConnection: async () => connection(),
  listen(listener) {
    const tell = () => listener(connection());
    for (const change of changes) globalThis.addEventListener?.(change, tell);
    tell();
    return () => {
      for (const change of changes) globalThis.removeEventListener?.(change, tell);
    };
  },
} satisfies Network;

export const { getConnection, listen } = network;
