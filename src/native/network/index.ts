import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import type { Connection, Network } from './types';

/** Not known yet counts as connected: the first request will tell. */
const read = ({ isConnected, isInternetReachable, type }: NetInfoState): Connection => ({
  isConnected: isConnected ?? true,
  isInternetReachable,
  type,
});

const network = {
  getConnection: async () => read(await NetInfo.fetch()),
  listen: (listener) => NetInfo.addEventListener((state) => listener(read(state))),
} satisfies Network;

export const { getConnection, listen } = network;
