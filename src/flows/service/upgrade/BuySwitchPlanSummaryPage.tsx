/*
 * Shows the plan picked from the list and what changing to it costs today, before the customer
 * commits. The outer component handles the back button, the analytics step and the condition for
 * sale; the inner one reads both plans from the service store and loads the upgrade total for the
 * picked one. That single price feeds both the explanation of the change and the footer. Agreeing
 * here only navigates on: ProcessChangePlanModalPage reads the same two plans from the store again
 * and sends the change.
 */
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { productsDataProvider } from '../../../client/dataProviders/productsDataProvider';
import { formatPrice } from '../../../models/formatters/money';
import { LegalTypeEnum, PlanStateEnum } from '../../../models/SDKModels';
import { AnalyticsContext } from '../../../stores/analytics/AnalyticsContext';
import { FormsNamesEnum } from '../../../stores/analytics/forms';
import { ServiceContext, useServiceContext } from '../../../stores/service/ServiceContext';
import { Card } from '../../../ui/cards/Card';
import { CardFooter } from '../../../ui/cards/CardFooter';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { BillingInfoCard } from '../../../ui/cards/payment/BillingInfoCard';
import { useBackButton } from '../../../ui/hooks/useBackButton';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { useOnOpenOrChange } from '../../../ui/hooks/useOnOpenOrChange';
import { AppVersion } from '../../../ui/text/AppVersion';
import { SectionTitle } from '../../../ui/text/SectionTitle';
import { LegalRows } from '../../common/purchase/LegalRows';
import { planHeadline } from '../../common/purchase/planWords';
import { InclusionRows } from '../purchase/InclusionRows';
import { PurchaseFooter } from '../purchase/PurchaseFooter';
import { usePrice } from '../purchase/prices';
import { openReference } from '../purchase/purchaseReference';
import { SummaryPage } from '../purchase/SummaryPage';
import { planChange } from './planChange';
import { WhatHappens } from './WhatHappens';

/** The picked plan, when it starts, and what is paid for it today. */
export function BuySwitchPlanSummaryPage() {
  const navigation = useAppNavigation();
  useBackButton(() => navigation.navigate('UpgradePlanPage'));
  // A snapshot from getState is enough, because the names are wanted for this one report and the
  // outer component does not subscribe to the store.
  useOnOpen(() => {
    const { rechargeProduct, myPlan } = ServiceContext.getState();
    const plans = { plan_name: rechargeProduct.name, current_plan: myPlan.name };
    AnalyticsContext.getState().logFormStep(FormsNamesEnum.APP_BUY_CHANGE_PLAN, 'Switch to this plan', plans);
    openReference();
  });
  // The sale needs an active plan, a picked plan with an id, and an id other than the current one.
  // With current plan 7, picking 7 fails and picking 9 passes. Once an upgrade has made 9 the
  // current plan, the condition stops holding for it.
  return (
    <SummaryPage
      testID="switch-plan"
      charge="upgrade"
      isForSale={({ planState, rechargeProduct, myPlan }) =>
        planState === PlanStateEnum.ACTIVE && rechargeProduct.id !== null && rechargeProduct.id !== myPlan.id
      }
    >
      <PlanSwitch />
    </SummaryPage>
  );
}

function PlanSwitch() {
  const navigation = useAppNavigation();
  const myPlan = useServiceContext((service) => service.myPlan);
  const plan = useServiceContext((service) => service.rechargeProduct);
  // Only a strictly lower price counts as a downgrade. Going from 40 to 30 forces the footer price
  // to '0', while 40 to 40 or 40 to 50 leaves the loaded price in place.
  const { isDowngrade } = planChange(myPlan, plan);
  // The key carries the plan id, so plan 9 asks under "upgrade 9". ProcessChangePlanModalPage
  // builds its charge in the same form, so keep the two alike.
  const price = usePrice(`upgrade ${plan.id}`, () => productsDataProvider.getPlanUpgradeTotal(plan.id));
  // Until the price has loaded without failure, WhatHappens gets null as its total and leaves out
  // the reductions and the "Pay today" line.
  const hasPrice = !price.isLoading && !price.failure;
  useOnOpenOrChange(plan.id, () => {
    Actioner.trigger(keyDefs.PERFORMANCE_TRACE_START, { value: 'BuySwitchPlanSummaryPage timer' });
  });

  function goOn() {
    navigation.navigate('ProcessChangePlanModalPage');
  }

  // An empty headline makes the card fall back to the plan's name, and drops WhatHappens
  // altogether, since its downgrade texts are built around that headline.
  return (
    <>
      <SectionTitle>Switch to this plan</SectionTitle>
      <Card testID="switch-plan-card">
        <CardLineItem isBold label={planHeadline(plan) || plan.name} amount={`${formatPrice(plan.price)}/mth`} />
        <InclusionRows items={plan.items} />
        <CardFooter
          label={AppTexts.BPSP_AboutTarvel}
          onPress={() => navigation.navigate('LegalPage', { key: LegalTypeEnum.ABOUTTARVEL })}
        />
      </Card>
      <SectionTitle>Payment details</SectionTitle>
      <BillingInfoCard navigation={navigation} showHeader={false} />
      {planHeadline(plan) !== '' && <WhatHappens from={myPlan} to={plan} total={hasPrice ? price.summary : null} />}
      <LegalRows />
      <AppVersion />
      <PurchaseFooter
        testID="switch-plan-footer"
        price={price}
        priceInfo={AppTexts.BSF_PriceToday}
        forcedPrice={isDowngrade ? '0' : null}
        label={AppTexts.BPSP_NextButton}
        onPay={goOn}
      />
    </>
  );
}
