/*
 * Shows the current plan with its price and a footer for the next step. The outer component deals
 * with loading and failure; the inner one reads the plan from the store and asks currentPlanOffer
 * for the amount, the label and the route that fit the plan's state. Notes on a discount or on
 * stopping international calls stand between the two.
 */
import { AppTexts } from '../../../base/AppTexts';
import type { AppNavigation } from '../../../base/routeParams';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { Card } from '../Card';
import { CardFooter } from '../CardFooter';
import { CardLineItem } from '../CardLineItem';
import { CardSuperHeader } from '../CardSuperHeader';
import { LoadFailure } from '../LoadFailure';
import { currentPlanOffer, hasOngoingDiscount } from './currentPlan';
import { IDDStopNote } from './IDDStopNote';

type Props = {
  testID?: string;
  navigation: Pick<AppNavigation, 'navigate'>;
  /** For pages that show the next plan beside it. */
  showHeader?: boolean;
};

/** The customer's plan, its price, and what there is to do about it. */
export function CardCurrentPlan({ testID = 'ccLabel', navigation, showHeader = false }: Props) {
  // Until the store is hydrated its planLoad is ignored and counts as loading. After that,
  // anything but 'loading' and 'failed' shows the plan.
  const load = useServiceContext((service) => (service.isHydrated ? service.planLoad : 'loading'));
  return (
    <>
      {showHeader && <CardSuperHeader label={AppTexts.TSeP_PlanTitle} />}
      <Card isLoading={load === 'loading'}>
        {load === 'failed' ? <LoadFailure /> : <CurrentPlan testID={testID} navigation={navigation} />}
      </Card>
    </>
  );
}

/**
 * A component of its own, so that the plan's values are read only when the load hasn't failed.
 */
function CurrentPlan({ testID, navigation }: Pick<Props, 'testID' | 'navigation'>) {
  const myPlan = useServiceContext((service) => service.myPlan);
  const planState = useServiceContext((service) => service.planState);
  const current = useServiceContext((service) => service.totalUndiscountedPrice);
  // The price of the plan to restart; currentPlanOffer gets it beside the current total and
  // settles the amount shown.
  const again = useServiceContext((service) => service.planToRestart.price);
  const isIDDStopping = useServiceContext((service) => service.iddAddonState === 'IDD_SCHEDULE_SUSPEND');
  // The first scheduled item that is a plan, or undefined if there is none. It stands in only when
  // myPlan has no name, or an empty one.
  const scheduledName = useServiceContext(
    ({ atuSchedule }) => atuSchedule.items.find(({ product }) => product.rawType === 'PLAN')?.product.name,
  );
  const { amount, isRedAmount, label, route, params } = currentPlanOffer(planState, { current, again });
  // Either note asks for a separator under the plan's line; without both, the footer follows
  // directly.
  const isDiscounted = hasOngoingDiscount(myPlan);
  return (
    <>
      <CardLineItem
        testID={testID}
        isBold
        label={myPlan.name || scheduledName}
        amount={amount}
        isAmountFormatted={false}
        isRedAmount={isRedAmount}
        showSeparator={isIDDStopping || isDiscounted}
      />
      {isDiscounted && (
        <CardLineItem label="You'll only pay $35/mth with an ongoing discount applied while you stay on this tarvel plan." />
      )}
      {isIDDStopping && <IDDStopNote />}
      <CardFooter label={label} onPress={() => navigation.navigate(route, params)} />
    </>
  );
}
