import { Actioner, keyDefs } from '../base/Actioner';
import { AppConfig, isTestBuild } from '../base/AppConfig';
import { withTimeout } from '../base/wait';
import * as native from '../native/payments';
import type { Card, Payments } from '../native/payments/types';
import { createHALMPaymentAdapter } from './adapters/payment';
import type { HttpClient } from './http';

const payments: Payments = native;

/** The payment gateway on the phone. Every step sets it up first with the back end's client token. */
export const braintreeBridge = {
  setup: (clientToken: string) => payments.setup(clientToken, isTestBuild),
  getCardNonce: payments.getCardNonce,
  getDeviceData: payments.getDeviceData,
  /** Rejects when the customer closes the sheet. */
  showPayPalViewController: payments.showPayPal,
};

const report = (error: unknown) => Actioner.trigger(keyDefs.ERROR, error);

/** The app's payment steps. The gateway has no timeouts of its own. */
export const braintreeDataProvider = (http: HttpClient) => ({
  /** Turns a card into a nonce, which pays once. */
  async getNonce(
    clientToken: string,
    card: Card,
  ): Promise<[nonce: string, error: null] | [nonce: null, error: unknown]> {
    try {
      await braintreeBridge.setup(clientToken);
      return [await withTimeout(braintreeBridge.getCardNonce(card), Number(AppConfig.PAYMENT_REQUEST_TIMEOUT)), null];
    } catch (error) {
      report(error);
      return [null, error];
    }
  },

  /**
   * Phone data for the back end's fraud screening: empty without a client token, null when the gateway fails. Charges wait
   * for them, but are also sent without.
   */
  async getDeviceData(givenToken?: string) {
    const clientToken = givenToken || (await createHALMPaymentAdapter(http).getPaymentToken()).getSuccess();
    if (!clientToken) return '';
    try {
      await braintreeBridge.setup(clientToken);
      const deviceData = braintreeBridge.getDeviceData({
        environment: AppConfig.KOUNT_ENVIRONMENT,
        dataCollector: 'card',
        merchantId: AppConfig.KOUNT_MERCHANT_ID,
      });
      return await withTimeout(deviceData, Number(AppConfig.REQUEST_TIMEOUT));
    } catch (error) {
      report(error);
      return null;
    }
  },

  /** Prepares the gateway for the wallet of an iPhone. */
  showApplePayView: (clientToken: string) => braintreeBridge.setup(clientToken).catch(report),
});
