/*
 * Plays the payments in a browser, led by the sandbox's choice for "payments". Cards still go to
 * the real gateway that setup has read from the client token, whereas PayPal and device data give
 * made-up answers.
 */
import { choiceOf, play } from '../reports/index.web';
import { showSheet } from '../reports/showSheet';
import { CardRefused } from './CardRefused';
import { type Gateway, readClientToken, requestCardNonce } from './cardNonce';
import { PaymentCancelled } from './PaymentCancelled';
import type { Payments } from './types';

const payPal = {
  title: 'PayPal',
  text: 'On a phone, PayPal’s own sheet opens here.\nPay as demo@paypal.example?',
  buttons: ['Agree & continue', 'Cancel'],
};

let gateway: Gateway | undefined;

const payments = {
  async setup(clientToken, isTestBuild = false) {
    gateway = readClientToken(clientToken, isTestBuild);
  },
  async getCardNonce(card) {
    if (!gateway) throw new Error('The payment gateway is not set up');
    // Refused before anything is sent. The choices "cancel" and "slow" change nothing for cards.
    if ((await choiceOf('payments')) === 'failure') throw new CardRefused();
    return requestCardNonce(gateway, card);
  },
  getDeviceData: async () => JSON.stringify({ correlation_id: 'browser-preview' }),
  async showPayPal() {
    // When the sandbox cancels, no sheet opens. A sheet closed without a button gives null, which
    // counts as cancelled too.
    const isCancelled = (await choiceOf('payments')) === 'cancel' || (await showSheet(payPal)) !== payPal.buttons[0];
    if (isCancelled) throw new PaymentCancelled();
    // Asks for the choice again, so "failure" and "slow" take effect only after the customer has
    // agreed.
    return play('payments', { nonce: 'paypal-nonce', email: 'demo@paypal.example' });
  },
} satisfies Payments;

export const { setup, getCardNonce, getDeviceData, showPayPal } = payments;
export { CardRefused, PaymentCancelled };
