/*
 * Shows the customer's current plan and lets them pick another to change to. The current plan and
 * renewal day come from the service store, while the other plans are fetched on opening and held
 * in local state. A pick is written to the store as rechargeProduct, and the summary page then
 * reads it from there. Both sections sit inside a check that wants the plan to be active.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { Actioner, keyDefs } from '../../../base/Actioner';
import { useAppNavigation } from '../../../base/routeParams';
import { productsDataProvider } from '../../../client/dataProviders/productsDataProvider';
import { formatPrice } from '../../../models/formatters/money';
import { PlanStateEnum, type Product } from '../../../models/SDKModels';
import { AnalyticsContext } from '../../../stores/analytics/AnalyticsContext';
import { FormsNamesEnum } from '../../../stores/analytics/forms';
import { ServiceContext, useServiceContext } from '../../../stores/service/ServiceContext';
import { Card } from '../../../ui/cards/Card';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { CardTextItem } from '../../../ui/cards/CardTextItem';
import { LoadFailure } from '../../../ui/cards/LoadFailure';
import { useBackButton } from '../../../ui/hooks/useBackButton';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { SectionTitle } from '../../../ui/text/SectionTitle';
import { dataOf } from '../../common/purchase/planWords';
import { ScrollModal } from '../purchase/ScrollModal';
import { WhileForSale } from '../purchase/WhileForSale';
import { OtherPlan } from './OtherPlan';
import { renewsWhen } from './planChange';

/** Lists the other plans beside the customer's own. */
export function UpgradePlanPage() {
  const navigation = useAppNavigation();
  // Shared by the modal's close action and the back button, so both ways out put the keyboard away
  // and end at TabService.
  const close = () => {
    Keyboard.dismiss();
    navigation.navigate('TabService');
  };
  useBackButton(close); // the summary of a plan leads back here, so it must not be what lies beneath
  useOnOpen(() => {
    const { logFormStart, logFormStep } = AnalyticsContext.getState();
    const current_plan = ServiceContext.getState().myPlan.dataInclusionText;
    logFormStart(FormsNamesEnum.APP_BUY_CHANGE_PLAN);
    logFormStep(FormsNamesEnum.APP_BUY_CHANGE_PLAN, 'Change Plan', { current_plan });
  });
  return (
    <ScrollModal testID="change-plan" title="Change plan" onClose={close}>
      <WhileForSale isForSale={({ planState }) => planState === PlanStateEnum.ACTIVE}>
        <CurrentPlan />
        <OtherPlans />
      </WhileForSale>
    </ScrollModal>
  );
}

function CurrentPlan() {
  const plan = useServiceContext((service) => service.myPlan);
  const renewal = useServiceContext((service) => service.nextRenewal);
  // A discounted price wins whenever there is one. The fallback applies only to null or undefined:
  // with a price of 40, a discounted price of 30 shows 30, 0 shows 0, and a missing one shows 40.
  const price = plan.responseData.discountedPrice ?? plan.price;
  return (
    <>
      <SectionTitle>Your current plan</SectionTitle>
      <Card>
        <CardLineItem isBold label={dataOf(plan)} amount={`${formatPrice(price)}/mth`} />
        {renewal && <CardTextItem text={`Renews ${renewsWhen(renewal)}`} style={styles.renewal} />}
      </Card>
    </>
  );
}

function OtherPlans() {
  const navigation = useAppNavigation();
  const currentId = useServiceContext((service) => service.myPlan.id);
  // One value covers every stage: a word while there is nothing to list, an array after success.
  // An empty array counts as success and simply renders no cards.
  const [plans, setPlans] = useState<Product[] | 'loading' | 'failed'>('loading');

  // Serves the first load and the retry alike. Setting 'loading' first turns a failure card back
  // into a loading one, and getSuccess is read only after isOk has confirmed the result.
  async function load() {
    setPlans('loading');
    const result = await productsDataProvider.getRechargeProducts();
    setPlans(result.isOk() ? result.getSuccess() : 'failed');
  }
  useOnOpen(load);

  function pick(plan: Product) {
    if (!navigation.isFocused()) return; // a second tap, while the summary comes in
    const cta_text = `Pick this plan - ${plan.dataInclusionText}`;
    Actioner.trigger(keyDefs.CTA_CLICK, { cta_text, cta_section: 'UpgradePlanPage' });
    // The store must be written before navigating. The summary page takes the plan from
    // rechargeProduct, not from the route params, and would otherwise find the previous pick.
    ServiceContext.getState().setRechargeProduct(plan);
    navigation.navigate('BuySwitchPlanSummaryPage', { navToEditPlanPage: true });
  }

  // Both words share one card: isLoading tells them apart, and the failure notice inside it offers
  // the retry.
  if (typeof plans === 'string') {
    return (
      <Card isLoading={plans === 'loading'}>
        <LoadFailure onRetry={load} />
      </Card>
    );
  }
  // Leaves out the current plan and puts the cheapest first. Because filter returns a new array,
  // the in-place sort does not reorder the state. With current plan 2 and prices of 50, 40 and 30
  // for plans 1, 2 and 3, the cards are 3, then 1. Cheaper plans stay in, so downgrades start here
  // too.
  return plans
    .filter(({ id }) => id !== currentId)
    .sort((a, b) => a.price - b.price)
    .map((plan) => <OtherPlan key={plan.id} plan={plan} onPick={() => pick(plan)} />);
}

const styles = StyleSheet.create({ renewal: { minHeight: 0, paddingTop: 0 } });
