/*
 * Lets the customer choose between a card and PayPal. A card is entered on a page of its own,
 * while PayPal is signed in to from here, under a loading window. A successful sign-in stores the
 * account in the order and leads to the summary; a failed one leaves the customer here with a
 * message.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { isStillOn } from '../../../base/isStillOn';
import { NavigationService } from '../../../base/NavigationService';
import { useAppNavigation } from '../../../base/routeParams';
import { PaymentCancelled } from '../../../native/payments';
import { useBuyContext } from '../../../stores/buy/BuyContext';
import { PayOption } from '../../../ui/cards/payment/PayOption';
import { InfoText } from '../../../ui/fields/fieldParts';
import { ComponentLayout } from '../../../ui/frames/ComponentLayout';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';
import { Picture } from '../../../ui/pictures/Picture';
import { StyledText } from '../../../ui/text/StyledText';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import { TextStyles } from '../../../ui/theme/TextStyles';
import { signInToPayPal } from '../../common/card/signInToPayPal';
import { openOver } from './openOver';

/** Card or PayPal. */
export function PaymentMethodPage() {
  const navigation = useAppNavigation();
  const setOnboardingDetails = useBuyContext((buy) => buy.setOnboardingDetails);
  // An empty string stands for no failure, and each new PayPal attempt starts by clearing the last
  // message.
  const [failure, setFailure] = useState('');

  // The loading window has to be closed by hand on every path that does not go on to the summary,
  // or it would stay over this page.
  async function payByPayPal() {
    setFailure('');
    // There is one page less to go than with a card.
    navigation.setParams({ total: -1 });
    const loading = NavigationService.open('LoadingModal');
    try {
      // Gets the function itself, not its result, so the sign-in can ask later whether the loading
      // window is still in front.
      const paymentDetails = await signInToPayPal(loading.isFocused);
      setOnboardingDetails({ paymentDetails, paymentMethod: 'paypal' });
      // The account is already stored by now. If the loading window is no longer on, the customer
      // is not pulled to the summary, but the order keeps PayPal as its method.
      if (await isStillOn(loading)) navigation.navigate('BuySummaryPage');
      else loading.close();
    } catch (error) {
      // Cancelling is the customer's own choice and shows no error; any other failure does.
      if (!(error instanceof PaymentCancelled)) setFailure(AppTexts.ICC_BraintreeCCError);
      loading.close();
    }
  }

  return (
    <NavBarLayout testID="buy-payment-method" insetForFixedNavBar>
      <ComponentLayout
        title="Payment method"
        subtitle="Choose the payment method for your subscription."
        showButton={false}
        enforceTitleMinimumHeight={false}
      >
        <PayOption
          testID="buy-pay-by-card"
          title="Use credit/debit card"
          Img={<Picture name="creditCard" size={35} />}
          onPress={() => openOver(navigation, 'BuyCreditCardDetailPage')}
        />
        <PayOption
          testID="buy-pay-by-paypal"
          title="Use PayPal"
          Img={<Picture name="payPal" size={35} />}
          onPress={payByPayPal}
        />
        <View style={styles.notes}>
          <InfoText color={Colors.RED}>{failure}</InfoText>
          <StyledText style={styles.heading}>ID check requirements:</StyledText>
          <StyledText style={styles.text}>{AppTexts.HLP_TXT_PARAGRAPH.trim()}</StyledText>
        </View>
      </ComponentLayout>
    </NavBarLayout>
  );
}

const styles = StyleSheet.create({
  notes: { paddingHorizontal: AppDimensions.HORIZONTAL_INSET_LARGE },
  heading: { marginTop: 6, ...TextStyles.strong },
  text: { marginTop: 6, ...TextStyles.small },
});
