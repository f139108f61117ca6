import { AppTexts } from '../../../base/AppTexts';
import type { AppNavigation } from '../../../base/routeParams';
import { formatDate } from '../../../models/formatters/dates';
import { fillText } from '../../../models/formatters/fillText';
import { getFormattedAmount } from '../../../models/formatters/money';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { Card } from '../Card';
import { CardFooter } from '../CardFooter';
import { CardLineItem } from '../CardLineItem';
import { CardSuperHeader } from '../CardSuperHeader';
import { CardTextItem } from '../CardTextItem';
import { LoadFailure } from '../LoadFailure';
import { currentPlanOffer, hasOngoingDiscount } from './currentPlan';

type Props = {
  testID?: string;
  navigation: Pick<AppNavigation, 'navigate'>;
  /** For pages that show the next plan beside it. */
  showHeader?: boolean;
};

/** The customer's plan, its price, and what there is to do about it. */
export function CardCurrentPlan({ testID = 'ccLabel', navigation, showHeader = false }: Props) {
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

function CurrentPlan({ testID, navigation }: Pick<Props, 'testID' | 'navigation'>) {
  const myPlan = useServiceContext((service) => service.myPlan);
  const planState = useServiceContext((service) => service.planState);
  const current = useServiceContext((service) => service.totalUndiscountedPrice);
  const onSale = useServiceContext((service) => service.availablePlan.price);
  const isIDDStopping = useServiceContext((service) => service.iddAddonState === 'IDD_SCHEDULE_SUSPEND');
  const scheduledName = useServiceContext(
    ({ atuSchedule }) => atuSchedule.items.find(({ product }) => product.rawType === 'PLAN')?.product.name,
  );
  const { amount, isRedAmount, label, route, params } = currentPlanOffer(planState, { current, onSale });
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

/** From when the customer pays less, without the calls abroad. */
function IDDStopNote() {
  const date = useServiceContext((service) => service.nextRechargeDate);
  const price = useServiceContext((service) => service.nextRechargeAmount);
  const values = { date: formatDate(date.toLocal(), 'dd MMMM'), price: getFormattedAmount(price) };
  return <CardTextItem text={fillText(AppTexts.TSeP_IDDSuspended, values)} />;
}
