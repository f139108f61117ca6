import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import type { Connection, Network } from './types';

const read = ({ isConnected, isInternetReachable, type }: NetInfoState): Connection => ({
  isConnected,
  isInternetReachable,
  type,
});

const network = {
  isOffline: async () => (await NetInfo.fetch()).isConnected === false,
  getConnection: async () => read(await NetInfo.fetch()),
  listen: (listener) => NetInfo.addEventListener((state) => listener(read(state))),
} satisfies Network;

export const { getConnection, isOffline, listen } = network;
