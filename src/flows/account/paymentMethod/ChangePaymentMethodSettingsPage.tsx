import { useRef } from 'react';
import { isStillOn } from '../../../base/isStillOn';
import { NavigationService } from '../../../base/NavigationService';
import { useAppNavigation } from '../../../base/routeParams';
import { onBackButton } from '../../../native/backButton';
import { PayOption } from '../../../ui/cards/payment/PayOption';
import { ScrollLayout } from '../../../ui/frames/ScrollLayout';
import { Picture } from '../../../ui/pictures/Picture';
import { PageTitle } from '../../../ui/text/PageTitle';
import { signInToPayPal } from '../../common/card/signInToPayPal';
import { type Answer, replaceMethod } from './replaceMethod';

/** Card or PayPal, for the subscription from now on. */
export function ChangePaymentMethodSettingsPage() {
  const navigation = useAppNavigation();
  const isRunning = useRef(false);

  async function changeToPayPal() {
    if (isRunning.current) return;
    isRunning.current = true;
    const loading = NavigationService.open('LoadingModal');
    const answer = await signInToPayPal(loading.isFocused)
      .then(async (account): Promise<Answer> => {
        if (!(await isStillOn(loading))) return 'refused'; // who has left meanwhile would never hear of the change
        const noWayBack = onBackButton(loading.isFocused); // nor would who leaves from now on
        return replaceMethod(account).finally(() => noWayBack.remove());
      })
      .catch((): Answer => 'refused');
    isRunning.current = false;
    // The page for the security code has opened over it, or the customer has left.
    if (answer === 'needs code' || !(await isStillOn(loading))) loading.close();
    // Each of these lies beneath the loading page, and closes it.
    else if (answer === 'done') navigation.navigate('PayPalSuccessPage');
    else navigation.navigate('ChangePaymentMethodFailedPage', { isInDoubt: answer === 'open' });
  }

  return (
    <ScrollLayout testID="payment-method" insetForFixedNavBar>
      <PageTitle
        title="Payment method"
        subtitle="Choose the payment method for your subscription."
        enforceMinimumHeight={false}
      />
      <PayOption
        testID="payment-method-card"
        title="Use credit/debit card"
        Img={<Picture name="creditCard" size={35} />}
        onPress={() => navigation.navigate('ChangePaymentMethodCCDetailsPage')}
      />
      <PayOption
        testID="payment-method-paypal"
        title="Use PayPal"
        Img={<Picture name="payPal" size={35} />}
        onPress={changeToPayPal}
      />
    </ScrollLayout>
  );
}
