/*
 * Gathers the account details, plan, payment and costs on one page before the order is sent. The
 * rows and cards draw on the buy store, and the pages they open are where corrections are made.
 * Confirming needs both the ticked consent and a payment nonce; only then does the processing page
 * open. A customer who comes back without a nonce is taken to the payment section.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { Actioner, keyDefs } from '../../../base/Actioner';
import { SIMChannelEnum, SIMTypeEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import type { PlanSummaryProduct } from '../../../models/SDKModels';
import { BuyContext, useBuyContext } from '../../../stores/buy/BuyContext';
import { Card } from '../../../ui/cards/Card';
import { CardFooter } from '../../../ui/cards/CardFooter';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { cardStyles } from '../../../ui/cards/cardStyles';
import { PlanSummary } from '../../../ui/cards/plan/PlanSummary';
import { PlanSummaryList } from '../../../ui/cards/plan/PlanSummaryList';
import type { CheckboxHandle } from '../../../ui/fields/Checkbox';
import { ScrollLayout } from '../../../ui/frames/ScrollLayout';
import { useNoWayBack } from '../../../ui/hooks/useNoWayBack';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { AppVersion } from '../../../ui/text/AppVersion';
import { PageTitle } from '../../../ui/text/PageTitle';
import { SectionTitle } from '../../../ui/text/SectionTitle';
import { ConsentBox } from '../../common/purchase/ConsentBox';
import { OrderFooter } from '../common/OrderFooter';
import { PaymentCard } from './PaymentCard';
import { useAccountRows } from './useAccountRows';

/** Everything about the order, to be checked, corrected and confirmed. */
export function BuySummaryPage() {
  const navigation = useAppNavigation();
  const { onboardingDetails, planSummary, simType, simChannel, retailSimPrice, retailCanUpgrade, deselectProduct } =
    useBuyContext(
      'onboardingDetails',
      'planSummary',
      'simType',
      'simChannel',
      'retailSimPrice',
      'retailCanUpgrade',
      'deselectProduct',
    );
  const rows = useAccountRows();
  // Kept in the page and not in the store, so a newly opened summary starts without consent.
  const [isAgreed, setIsAgreed] = useState(false);
  const consent = useRef<CheckboxHandle>(null);
  const page = useRef<ScrollView>(null);
  // A ref, because the position is needed only for scrolling and a new layout should not cause a
  // render. It stays 0 until the section has been laid out.
  const paymentTop = useRef(0);

  useNoWayBack();
  useOnOpen(() => Actioner.trigger(keyDefs.BUY_INITIATE_PURCHASE, {}));
  // After a refused payment the button does nothing, and the payment card says why.
  useFocusEffect(
    useCallback(() => {
      // Read from the store and not from the render, since the callback is made once and would
      // otherwise keep the details of the first render. The empty dependency list also stops the
      // effect from running again at each change of the store while the page has focus.
      const { nonce } = BuyContext.getState().onboardingDetails.paymentDetails;
      // If the section was laid out at 640, the page jumps to 640 without animation.
      if (!nonce) page.current?.scrollTo({ y: paymentTop.current, animated: false });
    }, []),
  );

  // Shared by the plan list and the cost summary, so that both describe the SIM alike. An eSIM
  // bought outside retail gives true for both; in retail the type is not shown.
  const sim = { eSIM: simType === SIMTypeEnum.ESIM, showSimType: simChannel === SIMChannelEnum.NON_RETAIL };

  // Given to the cost summary, where products can be removed. The action always says 'NO', as this
  // path only ever takes a product away.
  function removeAddOn(line: PlanSummaryProduct) {
    Actioner.trigger(keyDefs.BUY_IDD, { buyIDD: 'NO' });
    deselectProduct(line);
  }

  function confirm() {
    // Consent comes first: without it the box is told to demand it and the payment is not looked
    // at. With consent but no nonce the customer stays on this page.
    if (!isAgreed) consent.current?.demand();
    else if (onboardingDetails.paymentDetails.nonce) navigation.navigate('BuyProcessingPage');
    // Triggered by every press, also one that was held back, so it counts attempts and not orders.
    Actioner.trigger(keyDefs.BUY_SUBMIT, {});
  }

  return (
    <ScrollLayout ref={page} testID="buy-summary" insetForFixedNavBar contentContainerStyle={styles.content}>
      <PageTitle title={AppTexts.BSuP_Title} subtitle={AppTexts.BSuP_Subtitle} enforceMinimumHeight={false} />
      <SectionTitle>{AppTexts.BSuP_AccountSection}</SectionTitle>
      <Card testID="buy-summary-account">
        {rows.map(({ title, value, open }) => (
          <CardLineItem key={title} title={title} label={value} onPress={open} />
        ))}
      </Card>
      <SectionTitle>{AppTexts.BSuP_SIMSection}</SectionTitle>
      <Card testID="buy-summary-plan">
        <PlanSummaryList
          testID="buy-summary-plan-details"
          data={planSummary.data}
          {...sim}
          showDetails
          showNumber={false}
          showPromoCode={false}
          showAddPromoCode={false}
          showSubtext={false}
          style={planSummary.isLoading && cardStyles.old}
        />
        {retailCanUpgrade && <CardFooter label="Change plan" onPress={() => navigation.navigate('EditPlanPage')} />}
      </Card>
      <View onLayout={({ nativeEvent }) => (paymentTop.current = nativeEvent.layout.y)}>
        <SectionTitle>{AppTexts.BSuP_PaymentSection}</SectionTitle>
        <PaymentCard />
      </View>
      <PlanSummary
        navigation={navigation}
        data={planSummary.data}
        isLoading={planSummary.isLoading}
        retailCredit={retailSimPrice}
        productRemovable
        {...sim}
        onPressRemoveProduct={removeAddOn}
      />
      <ConsentBox ref={consent} isChecked={isAgreed} onPress={() => setIsAgreed(!isAgreed)} />
      <AppVersion />
      <OrderFooter testID="buy-summary-footer" label={AppTexts.BSuP_NextButton} onPress={confirm} />
    </ScrollLayout>
  );
}

/**
 * The order footer is the last thing in the scrolled content, and no padding is left beneath it.
 */
const styles = StyleSheet.create({ content: { paddingBottom: 0 } });
