import { requireOptionalNativeModule } from 'expo';
import { readClientToken, requestCardNonce } from './cardNonce';
import { PaymentCancelled } from './PaymentCancelled';
import type { Payments } from './types';

type NativeModule = {
  setup(clientToken: string): Promise<void>;
  getDeviceData(options: object): Promise<string>;
  /** Null when the customer closed the sheet. */
  showPayPal(): Promise<{ nonce: string; email: string } | null>;
};

function native() {
  const module = requireOptionalNativeModule<NativeModule>('Braintree');
  if (!module) throw new Error('This build lacks the native module "Braintree"');
  return module;
}

let gateway: ReturnType<typeof readClientToken> | undefined;

const payments = {
  async setup(clientToken, isTestBuild = false) {
    gateway = readClientToken(clientToken, isTestBuild);
    await native().setup(clientToken);
  },
  async getCardNonce(card) {
    if (!gateway) throw new Error('The payment gateway is not set up');
    return requestCardNonce(gateway, card);
  },
  getDeviceData: async (options) => native().getDeviceData(options),
  async showPayPal() {
    const account = await native().showPayPal();
    if (!account) throw new PaymentCancelled();
    return account;
  },
} satisfies Payments;

export const { setup, getCardNonce, getDeviceData, showPayPal } = payments;
export { PaymentCancelled };
