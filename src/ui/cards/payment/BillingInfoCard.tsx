/*
 * Shows the payment method on file, with a footer that leads to the page where the customer can
 * act on it. The store's load state is settled first, then a missing payment type, and only then
 * are the header, the card or PayPal line and the footer drawn. The footer's label and route come
 * as a pair from billingFooter.
 */
import { StyleSheet } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import type { AppNavigation } from '../../../base/routeParams';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { reportPress } from '../../buttons/reportPress';
import { Card } from '../Card';
import { CardCreditCardItem } from '../CardCreditCardItem';
import { CardFooter } from '../CardFooter';
import { CardLineItem } from '../CardLineItem';
import { CardPayPalItem } from '../CardPayPalItem';
import { LoadFailure } from '../LoadFailure';
import { BillingInfoCardHeader } from './BillingInfoCardHeader';
import { billingFooter } from './billing';

type Props = {
  navigation: Pick<AppNavigation, 'navigate'>;
  /** Stands under the card number. */
  noteMessage?: string | null;
  /** Says when the next payment is due. */
  showHeader?: boolean;
  /**
   * Only reaches the header, so it has no effect when showHeader is false.
   */
  showAmount?: boolean;
};

/** How the customer pays. */
export function BillingInfoCard({ navigation, noteMessage, showHeader = true, showAmount = false }: Props) {
  // False until the store is hydrated; that counts as loading below, since it is neither 'loaded'
  // nor 'failed'.
  const load = useServiceContext((service) => service.isHydrated && service.paymentMethodLoad);
  const paymentMethod = useServiceContext((service) => service.paymentMethod);
  const planState = useServiceContext((service) => service.planState);
  if (load !== 'loaded')
    return (
      <Card isLoading={load !== 'failed'}>
        <LoadFailure />
      </Card>
    );

  const { paymentType, isExpired } = paymentMethod;
  // Without a payment type there is nothing to review, so the header is left out even when
  // showHeader is set.
  if (!paymentType) {
    return (
      <Card>
        <CardLineItem iconRef="alert" label={AppTexts.BIC_NoPaymentMethod} />
        <CardFooter label={AppTexts.BIC_AddPayment} onPress={() => navigation.navigate('ChangePaymentMethodStack')} />
      </Card>
    );
  }

  // For an active plan with a header, an expired card turns 'Billing info' into 'Change payment
  // method', and the route with it.
  const { label, route } = billingFooter({ planState, showHeader, isExpired });
  const open = () => {
    // The same two names in every state of the plan, whatever the label says.
    reportPress(showHeader && !isExpired ? 'Billing info' : 'Change payment method');
    navigation.navigate(route);
  };
  return (
    <Card>
      {showHeader && <BillingInfoCardHeader showAmount={showAmount} />}
      {paymentType === 'CREDIT_CARD' ? (
        <CardCreditCardItem paymentMethod={paymentMethod} noteMessage={noteMessage} />
      ) : (
        <CardPayPalItem />
      )}
      <CardFooter label={label} onPress={open} style={(isExpired || noteMessage) && styles.afterNote} />
    </Card>
  );
}

const styles = StyleSheet.create({ afterNote: { marginTop: 10 } });
