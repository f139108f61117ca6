/*
 * Takes payments on the phone. setup must come first: it decodes the client token and keeps it
 * beside the gateway read from it. Cards then go to that gateway over HTTP, while PayPal and
 * device data hand the undecoded token to the native module.
 */
import { nativeModule } from '../nativeModule';
import { CardRefused } from './CardRefused';
import { type Gateway, readClientToken, requestCardNonce } from './cardNonce';
import { PaymentCancelled } from './PaymentCancelled';
import type { Payments } from './types';

type Braintree = {
  getDeviceData(clientToken: string): Promise<string>;
  /** Null when the customer closed the sheet. */
  showPayPal(clientToken: string): Promise<{ nonce: string; email: string } | null>;
};

/**
 * Assigned only once the token could be read, so a setup that fails leaves the earlier gateway in
 * use.
 */
let prepared: { clientToken: string; gateway: Gateway } | undefined;

function current() {
  if (!prepared) throw new Error('The payment gateway is not set up');
  return prepared;
}

const payments = {
  async setup(clientToken, isTestBuild = false) {
    prepared = { clientToken, gateway: readClientToken(clientToken, isTestBuild) };
  },
  // Being async, this turns the error thrown by current() into a rejection.
  getCardNonce: async (card) => requestCardNonce(current().gateway, card),
  // The gateway chooses its fraud screening by the client token, so nothing else is left to tell it.
  getDeviceData: async () => nativeModule<Braintree>('Braintree').getDeviceData(current().clientToken),
  async showPayPal() {
    const account = await nativeModule<Braintree>('Braintree').showPayPal(current().clientToken);
    if (!account) throw new PaymentCancelled();
    return account;
  },
} satisfies Payments;

export const { setup, getCardNonce, getDeviceData, showPayPal } = payments;
export { CardRefused, PaymentCancelled };
