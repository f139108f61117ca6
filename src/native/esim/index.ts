import { requireOptionalNativeModule } from 'expo';
import { Platform } from 'react-native';
import { type Esim, EsimSetupResultStatus } from './types';

type NativeModule = {
  isEsimSupported(): Promise<boolean>;
  setupEsim(request: object): Promise<EsimSetupResultStatus>;
  isCarrierApp(): Promise<boolean>;
};

function native() {
  const module = requireOptionalNativeModule<NativeModule>('RNESimManager');
  if (!module) throw new Error('This build lacks the native module "RNESimManager"');
  return module;
}

const esim = {
  isEsimSupported: async () => native().isEsimSupported(),
  async setupEsim({ host, ...install }) {
    const address = Platform.OS === 'android' ? `LPA:1$${host}` : `https://${host}`;
    return native().setupEsim({ ...install, address });
  },
  isCarrierApp: async () => native().isCarrierApp(),
} satisfies Esim;

export const { isEsimSupported, setupEsim, isCarrierApp } = esim;
export { EsimSetupResultStatus };
