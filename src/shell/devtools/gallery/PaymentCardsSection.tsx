/*
 * Shows how a customer pays: the billing card, single payment methods and the options for adding
 * one. Two stores feed it. PlanStates writes the chosen plan state into the ServiceContext, while
 * this section writes PayPal details into the BuyContext; the rest comes through props.
 */
import { PaymentMethod } from '../../../models/SDKModels';
import { BuyContext } from '../../../stores/buy/BuyContext';
import { Card } from '../../../ui/cards/Card';
import { CardCreditCardItem } from '../../../ui/cards/CardCreditCardItem';
import { CardPayPalItem } from '../../../ui/cards/CardPayPalItem';
import { BillingInfoCard } from '../../../ui/cards/payment/BillingInfoCard';
import { PayOption } from '../../../ui/cards/payment/PayOption';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { Picture } from '../../../ui/pictures/Picture';
import { navigation, OnPage } from './OnPage';
import { PlanStates } from './PlanStates';
import { Specimen } from './Specimen';

const nothing = () => {};
/**
 * The middle of the number is masked, and the expiry, December 2048, is far enough off for the
 * card to count as valid.
 */
const method = PaymentMethod.Construct({ mask: '411111******1111', expiry: '12/48' });
/**
 * The same card with an expiry of January 2020, so only the date sets the two items apart.
 */
const expired = PaymentMethod.Construct({ mask: '411111******1111', expiry: '01/20' });
const note = 'Make sure your payment method is up to date and ready for the purchase.';

/**
 * CardPayPalItem is rendered without props, so the account goes into the store instead.
 */
const payPal = { token: '', nonce: '', email: 'ada@demo.example' };

export function PaymentCardsSection() {
  // Goes through the store's own setOnboardingDetails and names paymentDetails alone.
  useOnOpen(() => BuyContext.getState().setOnboardingDetails({ paymentDetails: payPal }));
  return (
    <OnPage>
      <PlanStates />
      <Specimen label="BillingInfoCard in this state: with its header, alone">
        <BillingInfoCard navigation={navigation} showAmount />
        <BillingInfoCard navigation={navigation} showHeader={false} noteMessage={note} />
      </Specimen>
      <Specimen label="CardCreditCardItem: pressable with a note, expired; CardPayPalItem">
        <Card>
          <CardCreditCardItem paymentMethod={method} noteMessage={note} onPress={nothing} />
          <CardCreditCardItem paymentMethod={expired} />
          <CardPayPalItem />
        </Card>
      </Specimen>
      <Specimen label="PayOption">
        <PayOption title="Use credit/debit card" Img={<Picture name="creditCard" size={35} />} onPress={nothing} />
        <PayOption title="Use PayPal" Img={<Picture name="payPal" size={35} />} onPress={nothing} />
        <PayOption title="Scan SIM number" Img={<Picture name="camera" size={28} />} paddingHorizontal={12} />
      </Specimen>
    </OnPage>
  );
}
