/*
 * Shows the coming or overdue payment, the payment method and the wallet, with ways to the billing
 * history and to referring a friend. All of it is drawn from the service and dashboard stores. An
 * overdue plan adds a button that leads to the page which pays the debt; this page sends no
 * payment itself.
 */
import { StyleSheet, View } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { fillText } from '../../../models/formatters/fillText';
import { formatPrice } from '../../../models/formatters/money';
import { PlanStateEnum } from '../../../models/SDKModels';
import { useDashboardContext } from '../../../stores/dashboard/DashboardContext';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { ButtonRounded } from '../../../ui/buttons/ButtonRounded';
import { Card } from '../../../ui/cards/Card';
import { CardFooter } from '../../../ui/cards/CardFooter';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { CardTextItem } from '../../../ui/cards/CardTextItem';
import { BillingInfoCard } from '../../../ui/cards/payment/BillingInfoCard';
import { BillingInfoCardHeader } from '../../../ui/cards/payment/BillingInfoCardHeader';
import { ScrollLayout } from '../../../ui/frames/ScrollLayout';
import { useLingering } from '../../../ui/hooks/useLingering';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { SectionTitle } from '../../../ui/text/SectionTitle';
import { openReference } from '../purchase/purchaseReference';
import { useTapOnce } from '../purchase/useTapOnce';

/** What is paid next, or is overdue, and how. */
export function BillingInfoPage() {
  const navigation = useAppNavigation();
  // The plan state called PAYMENT_HOLIDAY is what counts as overdue here, and it alone brings up
  // the button.
  const isOverdue = useServiceContext(({ planState }) => planState === PlanStateEnum.PAYMENT_HOLIDAY);
  // Shown whatever it is, also at zero, unlike on the home's wallet card, which hides an empty
  // balance.
  const wallet = useServiceContext(({ service }) => service.walletBalance);
  // Without an amount, or with zero, the sentence about referring is left out and not shown with a
  // gap; the link below it stays.
  const price = useServiceContext(({ referralCodeValue }) => referralCodeValue);
  const { CTATitle, CTAText } = useDashboardContext((dashboard) => dashboard.referAFriendPage);
  // Goes around the step to the retry page, since arriving there sets off a payment and a double
  // tap must not do so twice.
  const once = useTapOnce();
  // “Pay now” may come up while the page is open, just where the customer is about to press “Billing history”.
  const hasJustCome = useLingering(!isOverdue, 400);

  // Concerns only the payment of a debt, so opening the page with nothing overdue leaves the
  // reference alone.
  useOnOpen(() => isOverdue && openReference());

  // While hasJustCome holds, the button is visible but has no onPress. A tap aimed at the history
  // row, which the button has just pushed down, therefore pays nothing. Afterwards the button
  // works as usual.
  return (
    <ScrollLayout testID="billing-info" insetForFixedNavBar>
      <Card>
        <BillingInfoCardHeader showAmount />
        {isOverdue && (
          <View style={styles.payNow}>
            <ButtonRounded
              testID="billing-info-pay"
              autoWidth
              useMinWidth
              disableBoundingBox
              onPress={hasJustCome ? undefined : () => once(() => navigation.navigate('PaymentRetryProcessingPage'))}
            >
              Pay now
            </ButtonRounded>
          </View>
        )}
        <CardFooter label="Billing history" onPress={() => navigation.navigate('BillingHistoryListPage')} />
      </Card>
      <SectionTitle>Payment method</SectionTitle>
      <BillingInfoCard navigation={navigation} showHeader={false} />
      <Card>
        <CardLineItem iconRef="wallet" label={AppTexts.BIP_WalletTitle} amount={formatPrice(wallet)} />
        <CardTextItem text={price ? fillText(CTAText, { price }) : null} showSeparator />
        <CardFooter
          label={CTATitle || AppTexts.RFP_NavbarTitle}
          onPress={() => navigation.navigate('ReferFriendPage')}
        />
      </Card>
    </ScrollLayout>
  );
}

/**
 * The full width gives alignItems the room to centre the button, which is only as wide as it needs
 * to be.
 */
const styles = StyleSheet.create({ payNow: { width: '100%', alignItems: 'center', paddingVertical: 12 } });
