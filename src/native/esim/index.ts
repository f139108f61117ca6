/*
 * Reaches the phone's eSIM functions through the app's own native module and turns the server's
 * name into the address form that each platform takes.
 */
import { Platform } from 'react-native';
import { nativeModule } from '../nativeModule';
import { type Esim, EsimSetupResultStatus } from './types';

type SimManager = {
  isEsimSupported(): Promise<boolean>;
  setupEsim(request: object): Promise<EsimSetupResultStatus>;
  isCarrierApp(): Promise<boolean>;
};

/**
 * Looked up at each call, since the lookup throws in a build without the module. Inside the async
 * methods that becomes a rejection, and importing this stays harmless.
 */
const phone = () => nativeModule<SimManager>('RNESimManager');

const esim = {
  isEsimSupported: async () => phone().isEsimSupported(),
  async setupEsim({ host, ...install }) {
    const address = Platform.OS === 'android' ? `LPA:1$${host}` : `https://${host}`;
    return phone().setupEsim({ ...install, address });
  },
  isCarrierApp: async () => phone().isCarrierApp(),
} satisfies Esim;

export const { isEsimSupported, setupEsim, isCarrierApp } = esim;
export { EsimSetupResultStatus };
