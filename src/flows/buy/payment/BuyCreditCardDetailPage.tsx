/*
 * Takes the card details during the purchase and moves on to the order summary. The shared card
 * form does the entry and hands back a result; this page puts the part worth keeping into the buy
 * store, opens the summary and reports the card. The form starts with the customer's name from the
 * order.
 */
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { useBuyContext } from '../../../stores/buy/BuyContext';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';
import { type CardNonceResult, CreditCardComponent } from '../../common/card/CreditCardComponent';
import { cardPayment } from './cardPayment';

/** The card that pays for the subscription. */
export function BuyCreditCardDetailPage() {
  const navigation = useAppNavigation();
  const { onboardingDetails, simType, setOnboardingDetails } = useBuyContext(
    'onboardingDetails',
    'simType',
    'setOnboardingDetails',
  );
  const { firstName, lastName } = onboardingDetails;

  // The store is filled before the summary opens, because the summary's payment card shows an
  // error for an order without a nonce.
  function keepCard(card: CardNonceResult) {
    setOnboardingDetails(cardPayment(card));
    navigation.navigate('BuySummaryPage');
    Actioner.trigger(keyDefs.BUY_SET_CREDIT_CARD, { creditCardBin: card.last4Digits });
  }

  return (
    <NavBarLayout testID="buy-credit-card" insetForFixedNavBar>
      <CreditCardComponent
        navigation={navigation}
        title={AppTexts.BCCDP_Title}
        subtitle={AppTexts.BCCDP_Subtitle[simType]}
        buttonLabel={AppTexts.BCCDP_NextButton}
        card={{ name: [firstName, lastName].filter(Boolean).join(' ') }}
        onSubmit={keepCard}
      />
    </NavBarLayout>
  );
}
