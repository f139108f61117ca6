/*
 * Shows in the order summary how the order will be paid, and lets the customer set or change it.
 * Whether the order holds a payment nonce decides between two cards: without one, a red notice
 * with a button to the card form; with one, the PayPal account or the credit card, with a button
 * to the choice of payment method. A newly entered card comes back through a callback, goes into
 * the buy store, and the card redraws from there.
 */
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { useBuyContext } from '../../../stores/buy/BuyContext';
import { Card } from '../../../ui/cards/Card';
import { CardCreditCardItem } from '../../../ui/cards/CardCreditCardItem';
import { CardFooter } from '../../../ui/cards/CardFooter';
import { CardPayPalItem } from '../../../ui/cards/CardPayPalItem';
import { CardTextItem } from '../../../ui/cards/CardTextItem';
import type { CardNonceResult } from '../../common/card/CreditCardComponent';
import { cardPayment } from '../payment/cardPayment';
import { openOver } from '../payment/openOver';

/** How the order is paid. After a failed attempt the customer has to say it again. */
export function PaymentCard() {
  const navigation = useAppNavigation();
  const {
    onboardingDetails: order,
    paymentMethod,
    setOnboardingDetails,
  } = useBuyContext('onboardingDetails', 'paymentMethod', 'setOnboardingDetails');

  // Runs when the card form hands over its result. cardPayment also sets the method to 'card', so
  // an order that was on PayPal before switches over together with its new nonce.
  function keepCard(card: CardNonceResult) {
    setOnboardingDetails(cardPayment(card));
    Actioner.trigger(keyDefs.BUY_SET_CREDIT_CARD, { creditCardBin: card.last4Digits });
    navigation.navigate('BuySummaryPage');
  }
  const addCard = () =>
    navigation.navigate('EditCreditCardDetailsPage', {
      title: AppTexts.BCCDP_Title,
      buttonLabel: AppTexts.BCCDP_EditButton,
      card: { name: `${order.firstName} ${order.lastName}` },
      onDone: keepCard,
    });

  // A null, undefined or empty nonce counts as no payment, whatever method the order still names.
  if (!order.paymentDetails.nonce) {
    return (
      <Card testID="buy-summary-payment">
        <CardTextItem isRed text={AppTexts.BSuP_DeliveryMethod_Error} />
        <CardFooter label={AppTexts.BIC_AddPayment} onPress={addCard} />
      </Card>
    );
  }
  return (
    <Card testID="buy-summary-payment">
      {order.paymentMethod === 'paypal' ? (
        // The row asks for its account once, so another account has a row of its own.
        <CardPayPalItem key={order.paymentDetails.email} paymentMethod={paymentMethod} />
      ) : (
        <CardCreditCardItem paymentMethod={paymentMethod} />
      )}
      <CardFooter label={AppTexts.BIC_ChangePayment} onPress={() => openOver(navigation, 'PaymentMethodPage')} />
    </Card>
  );
}
