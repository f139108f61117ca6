import { isStillOn } from '../../../base/isStillOn';
import { NavigationService } from '../../../base/NavigationService';
import { braintreeBridge } from '../../../client/braintree';
import { currentClient } from '../../../client/currentClient';
import { PaymentCancelled } from '../../../native/payments';

/**
 * Opens the loading page, and tells whether the customer still waits there. Whoever has an answer asks `isStillWaiting`,
 * which lets a lost connection come back first.
 */
export function openLoading() {
  NavigationService.navigate('LoadingModal');
  const key = NavigationService.getActiveRoute()?.key;
  const isWaiting = () => NavigationService.getActiveRoute()?.key === key;
  return {
    isWaiting,
    isStillWaiting: () => isStillOn({ isFocused: isWaiting }),
    close: () => key && NavigationService.close(key),
  };
}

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
