/*
 * Sums up a change to the selected plan and lets the customer adjust its add-ons before
 * confirming. The plan comes from the route and the products from the service store; the only
 * local state is the customer's choice. On each render the choice is turned into the add-ons that
 * would renew, those on offer and the change to send, and the prices are asked for that same set.
 * Confirming passes the change to ChangePlanProcessingPage, which carries it out.
 */
import { useState } from 'react';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { fillDated } from '../../../models/formatters/fillDated';
import { LegalTypeEnum } from '../../../models/SDKModels';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { useNavigationHelper } from '../../../ui/bars/useNavigationHelper';
import { Card } from '../../../ui/cards/Card';
import { CardFooter } from '../../../ui/cards/CardFooter';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { CardAddOn } from '../../../ui/cards/plan/CardAddOn';
import { CardCurrentPlan } from '../../../ui/cards/plan/CardCurrentPlan';
import { PlanSummary } from '../../../ui/cards/plan/PlanSummary';
import { SectionTitle } from '../../../ui/text/SectionTitle';
import { InclusionRows } from '../purchase/InclusionRows';
import { monthlyConsent } from '../purchase/monthlyConsent';
import { PurchaseClosing } from '../purchase/PurchaseClosing';
import { usePurchaseSummaryDataProvider } from '../purchase/prices';
import { SummaryPage } from '../purchase/SummaryPage';
import { add, monthly, remove, renewalWith, untouched } from './renewalChoice';

/** Another plan from the next renewal on, with the add-ons that go with it. */
export function ChangePlanSummaryPage() {
  const navigation = useAppNavigation();
  return (
    <SummaryPage testID="change-plan-summary" isForSale={({ canChangePlan }) => canChangePlan}>
      <CardCurrentPlan navigation={navigation} />
      <NewRenewal />
    </SummaryPage>
  );
}

/**
 * Nothing reaches the back end's schedule from here: adding and removing only replace the choice,
 * and the lists below follow from it.
 */
function NewRenewal() {
  const navigation = useAppNavigation();
  const { navigateWithSlideRightTransition } = useNavigationHelper(navigation);
  const { selectedPlan: plan } = useRouteParams<'ChangePlanSummaryPage'>();
  const scheduledProducts = useServiceContext((service) => service.scheduledProducts);
  const availableProducts = useServiceContext((service) => service.availableProducts);
  const availableDataPackAddon = useServiceContext((service) => service.availableDataPackAddon);
  const date = useServiceContext((service) => service.nextRenewal);
  // Holds what the customer has done and not the resulting lists, so these are worked out anew
  // when the store brings other products.
  const [choice, setChoice] = useState(untouched);

  const known = { scheduledProducts, availableProducts, availableDataPackAddon };
  // What is left after taking out the two lists becomes the route parameters of the processing
  // page, so a field added to the result of renewalWith travels along too.
  const { addOns, offers, ...change } = renewalWith(plan, choice, known);
  // The plan's id comes first, then those of the add-ons still chosen. Removing one add-on of two,
  // for instance, shortens the list from three ids to two, so the price is for what is on the
  // page.
  const { summary, ...price } = usePurchaseSummaryDataProvider([plan, ...addOns].map(({ id }) => id));
  // Shared by the summary card and the closing part, so that both show the same total. The
  // unconverted summary is kept out of the price object for that reason.
  const total = monthly(summary);

  // If the price fails, the summary card is left out, while PurchaseClosing still receives the
  // failure. Keys are product ids, but test IDs count places: once the first add-on is removed,
  // the second one's ends in 0.
  return (
    <>
      <SectionTitle>{AppTexts.CPLSP_Title}</SectionTitle>
      <Card>
        <InclusionRows items={plan.items} />
        {addOns.map((addOn, i) => (
          <CardLineItem
            key={addOn.id}
            testID={`change-plan-summary-product-${i}`}
            iconRef={addOn.iconRef}
            label={addOn.name}
            isRemovable
            onRemovePress={() => setChoice(remove(choice, addOn))}
          />
        ))}
        <CardFooter
          label={AppTexts.CPLSP_AboutTarvel}
          onPress={() => navigation.navigate('LegalPage', { key: LegalTypeEnum.ABOUTTARVEL })}
        />
      </Card>
      {offers.map((addOn, i) => (
        <CardAddOn
          key={addOn.id}
          testID={`change-plan-summary-addon-${i}`}
          iconRef={addOn.iconRef}
          name={addOn.name}
          inclusions={addOn.extraInclusions}
          onAddPress={() => setChoice(add(choice, addOn))}
        />
      ))}
      {!price.failure && <PlanSummary data={total} isLoading={price.isLoading} showTotal hidePromoCode forceMonth />}
      <PurchaseClosing
        testID="change-plan-footer"
        consent={monthlyConsent}
        price={{ ...price, summary: total }}
        priceInfo={AppTexts.CPLSP_SummaryFooter_PriceInfo}
        forcedMessage={fillDated(AppTexts.CPLSP_SummaryFooter, date, 'dd MMM')}
        label={AppTexts.CPLSP_ConfirmButton}
        onPay={() => navigateWithSlideRightTransition('ChangePlanProcessingPage', change)}
      />
    </>
  );
}
