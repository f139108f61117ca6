import { choiceOf } from '../reports/index.web';
import { readClientToken, requestCardNonce } from './cardNonce';
import { PaymentCancelled } from './PaymentCancelled';
import { askPayPal } from './payPalSheet';
import type { Payments } from './types';

let gateway: ReturnType<typeof readClientToken> | undefined;

const payments = {
  async setup(clientToken, isTestBuild = false) {
    gateway = readClientToken(clientToken, isTestBuild);
  },
  async getCardNonce(card) {
    if (!gateway) throw new Error('The payment gateway is not set up');
    return requestCardNonce(gateway, card);
  },
  getDeviceData: async () => JSON.stringify({ correlation_id: 'browser-preview' }),
  async showPayPal() {
    const choice = await choiceOf('payments');
    const isAgreed = choice === 'success' || (choice !== 'cancel' && choice !== 'failure' && (await askPayPal()));
    if (choice === 'failure') throw new Error('PayPal refused the payment');
    if (!isAgreed) throw new PaymentCancelled();
    return { nonce: 'paypal-nonce', email: 'demo@paypal.example' };
  },
} satisfies Payments;

export const { setup, getCardNonce, getDeviceData, showPayPal } = payments;
export { PaymentCancelled };
