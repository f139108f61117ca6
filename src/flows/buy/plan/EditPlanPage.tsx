/*
 * Lets the customer switch to another plan size and sends the result on to the order summary. A
 * tap in PlanSizes writes the plan to the buy store at once, and the store's planSummary and
 * isPriceCurrent then drive what the page shows. Confirming a changed plan freezes the sizes,
 * triggers the actions, reports the cart and waits for PAUSE before isTakenOver is set; an
 * unchanged plan skips the wait. The move to BuySummaryPage happens only when isTakenOver is set
 * and this page is in front.
 */
import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { Actioner, keyDefs } from '../../../base/Actioner';
import { SIMChannelEnum, SIMTypeEnum } from '../../../base/AppEnums';
import { useAppNavigation } from '../../../base/routeParams';
import type { PlanProduct } from '../../../models/SDKModels';
import { useAnalyticsContext } from '../../../stores/analytics/AnalyticsContext';
import { FormsNamesEnum } from '../../../stores/analytics/forms';
import { useBuyContext } from '../../../stores/buy/BuyContext';
import { reportCart } from '../../../stores/buy/reports';
import { PlanSummeryChangePlan } from '../../../ui/cards/plan/PlanSummeryChangePlan';
import { CardSIMType } from '../../../ui/cards/sim/CardSIMType';
import { SummaryFooterChangePlan } from '../../../ui/footers/SummaryFooterChangePlan';
import { ModalLayout } from '../../../ui/frames/ModalLayout';
import { useIsInFront } from '../../../ui/hooks/useIsInFront';
import { useLater } from '../../../ui/hooks/useLater';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { useOnOpenOrChange } from '../../../ui/hooks/useOnOpenOrChange';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { LegalRows } from '../../common/purchase/LegalRows';
import { PriceFailure } from '../../common/purchase/PriceFailure';
import { AddOnOffers } from './AddOnOffers';
import { PlanSizes } from './PlanSizes';
import { plansByPrice } from './planOffers';

const { APP_BUY } = FormsNamesEnum;
/** The summary that follows shows what this page has changed, and nothing in between. */
const PAUSE = 4000;

/** Changes the plan at the end of an order. The price follows each choice; closing the page takes the choice back. */
export function EditPlanPage() {
  const navigation = useAppNavigation();
  const buy = useBuyContext(
    'isEsimSupported',
    'isPriceCurrent',
    'onboardingDetails',
    'plan',
    'planSummary',
    'retailSimPrice',
    'setOnboardingDetails',
    'simChannel',
    'simType',
  );
  const { plan, onboardingDetails, simType, simChannel, retailSimPrice, planSummary, isPriceCurrent } = buy;
  const { setOnboardingDetails } = buy;
  const logFormStep = useAnalyticsContext((analytics) => analytics.logFormStep);
  const later = useLater();
  // Keeps the plan of the first render. Later choices overwrite plan in the store, so this copy is
  // what close puts back and what confirm compares with.
  const [planBefore] = useState(plan);
  const [isBusy, setIsBusy] = useState(false);
  const [isTakenOver, setIsTakenOver] = useState(false);
  const isInFront = useIsInFront();
  // Decides the lowest price on offer and whether the SIM type can be seen and changed here.
  const isOnline = simChannel === SIMChannelEnum.NON_RETAIL;
  // A shop SIM sets a floor, since its price is paid already: with a retailSimPrice of 25, plans
  // at 25 and 40 stay and one at 10 is dropped. An online order has the floor 0.
  const plans = plansByPrice(onboardingDetails.plans, isOnline ? 0 : retailSimPrice);

  useOnOpen(() => logFormStep(APP_BUY, 'Change Plan', { plan_name: plan.name }));
  // A page that was opened meanwhile, such as the terms, is left to the customer first.
  useOnOpenOrChange(isTakenOver && isInFront, (isDone) => isDone && navigation.navigate('BuySummaryPage'));

  function close() {
    Keyboard.dismiss();
    // Choices were written to the store as they were tapped, so leaving without this step would
    // keep a plan that was never confirmed.
    setOnboardingDetails({ plan: planBefore });
    navigation.goBack();
  }

  function confirm() {
    // Compared by id and with the plan at opening, so going from one plan to another and back
    // counts as no change: no 'Plan Changed' step is logged, no cart is reported and there is no
    // pause.
    if (plan.id === planBefore.id) {
      setIsTakenOver(true);
      Actioner.trigger(keyDefs.BUY_SET_PLAN, {});
      return;
    }
    // Stays set until the page is left. PlanSizes disables its columns meanwhile, so the plan that
    // was just reported can't be swapped during the pause.
    setIsBusy(true);
    logFormStep(APP_BUY, 'Plan Changed', { plan_name: plan.name });
    Actioner.trigger(keyDefs.BUY_SET_PLAN, {});
    Actioner.trigger(keyDefs.BUY_PLAN_NAME, { planName: plan.name });
    reportCart(onboardingDetails);
    // Only sets the flag and doesn't navigate itself. If another page is in front when the pause
    // ends, the move waits until this one is in front again.
    later(() => setIsTakenOver(true), PAUSE);
  }

  // The footer counts as loading while the price lags behind the choice, and also through the
  // pause after confirming, even if the price is current by then.
  const summary = { data: planSummary.data, isLoading: !isPriceCurrent || isBusy };
  return (
    <ModalLayout
      testID="edit-plan"
      navBarTitle="Change plan"
      onClose={close}
      isFrozen={isBusy}
      paddingTop={AppDimensions.NAVBAR_HEIGHT + 10}
    >
      <PlanSizes
        plans={plans}
        selected={plan}
        isFrozen={isBusy}
        onSelect={(next: PlanProduct) => setOnboardingDetails({ plan: next })}
      />
      <ScrollView showsVerticalScrollIndicator={false} style={styles.scroll} contentContainerStyle={styles.content}>
        <PlanSummeryChangePlan
          data={planSummary.data}
          isLoading={planSummary.isLoading}
          eSIM={simType === SIMTypeEnum.ESIM}
          showSimType={isOnline}
          retailCredit={retailSimPrice}
        />
        <AddOnOffers />
        {isOnline && (
          <CardSIMType
            navigation={navigation}
            type={simType}
            isEsimSupported={buy.isEsimSupported}
            confirmDeliveryAddress
          />
        )}
        <View>
          <LegalRows />
        </View>
        {planSummary.error ? (
          <PriceFailure message={planSummary.error.message} />
        ) : (
          <SummaryFooterChangePlan testID="edit-plan-footer" onPress={confirm} {...summary} />
        )}
      </ScrollView>
    </ModalLayout>
  );
}

const styles = StyleSheet.create({
  scroll: { flex: 1, width: '100%', marginTop: 12 },
  content: { flexGrow: 1 },
});
