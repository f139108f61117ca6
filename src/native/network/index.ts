import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import type { Connection, Network } from './types';

const MINUTE = 60 * 1000;

const read = ({ isConnected, isInternetReachable, type }: NetInfoState): Connection => ({
  isConnected: type === 'unknown' ? null : isConnected, // Android says "not connected" until it has found out
  isInternetReachable,
  type,
});

const getConnection = async () => read(await NetInfo.fetch());

const network = {
  // By default iPhones ask a server of Google's, once a minute.
  configure: (reachabilityUrl) =>
    NetInfo.configure({
      reachabilityUrl,
      reachabilityTest: async () => true,
      reachabilityLongTimeout: 60 * MINUTE,
      reachabilityShortTimeout: MINUTE, // after a failure
    }),
  isOffline: async () => (await getConnection()).isConnected === false,
  getConnection,
  listen: (listener) => NetInfo.addEventListener((state) => listener(read(state))),
} satisfies Network;

export const { configure, isOffline, listen } = network;
export { getConnection };
