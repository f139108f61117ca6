import { braintreeBridge } from '../../../client/braintree';
import { currentClient } from '../../../client/currentClient';

/** Opens PayPal's sheet. Rejects without a client token, and with `PaymentCancelled` when the customer closes the sheet. */
export async function signInToPayPal() {
  const token = (await currentClient().getPaymentToken()).getSuccess();
  if (!token) throw new Error('There is no payment token');
  await braintreeBridge.setup(token);
  const { nonce, email } = await braintreeBridge.showPayPalViewController();
  return { token, nonce, email };
}
