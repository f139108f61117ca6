import { braintreeBridge } from '../../../client/braintree';
import { currentClient } from '../../../client/currentClient';
import { PaymentCancelled } from '../../../native/payments';

/**
 * Opens PayPal's sheet. Rejects without a client token, and with `PaymentCancelled` when the customer closes the sheet
 * or has given up waiting for it: it must not come up over another page.
 */
export async function signInToPayPal(isWaiting: () => boolean) {
  const token = (await currentClient().getPaymentToken()).getSuccess();
  if (!token) throw new Error('There is no payment token');
  await braintreeBridge.setup(token);
  if (!isWaiting()) throw new PaymentCancelled();
  const { nonce, email } = await braintreeBridge.showPayPalViewController();
  return { token, nonce, email };
}
