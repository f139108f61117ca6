import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { formatDate } from '../../../models/formatters/dates';
import { fillText } from '../../../models/formatters/fillText';
import { formatPrice, getFormattedAmount } from '../../../models/formatters/money';
import { LegalTypeEnum } from '../../../models/SDKModels';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { ButtonAction } from '../../../ui/buttons/ButtonAction';
import { Card } from '../../../ui/cards/Card';
import { CardFooter } from '../../../ui/cards/CardFooter';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { CardTextItem } from '../../../ui/cards/CardTextItem';
import { LoadFailure } from '../../../ui/cards/LoadFailure';
import { CardCurrentPlan } from '../../../ui/cards/plan/CardCurrentPlan';
import { ScrollLayout } from '../../../ui/frames/ScrollLayout';
import { SectionTitle } from '../../../ui/text/SectionTitle';
import { InclusionRows } from '../../common/purchase/InclusionRows';
import { nextRenewal } from '../../common/purchase/nextRenewal';
import { purchaseLoad } from '../../common/purchase/purchaseLoad';

const monthly = (price: number) => `${formatPrice(price)}/mth`;

/** The subscription, and all that can be done with it. */
export function PlanProductPage() {
  const navigation = useAppNavigation();
  const load = useServiceContext(purchaseLoad);
  const hasEnded = useServiceContext(({ myPlan }) => load === 'loaded' && myPlan.id === null);
  const can = useServiceContext('canPausePlan', 'canPurchaseIDDAddon', 'canRemoveIDDAddon', 'canResumePlan');
  const options = [
    { text: AppTexts.PPP_UsageHistory, route: 'UsageHistoryGraphPage' },
    { text: AppTexts.PPP_PaymentDetails, route: 'BillingInfoPage' },
    { text: AppTexts.TSeP_GetIntCalls, route: 'IDDPurchaseSummaryPage', isOffered: can.canPurchaseIDDAddon },
    { text: AppTexts.TSeP_RemoveIntCalls, route: 'IDDRemoveModalPage', isOffered: can.canRemoveIDDAddon },
    { text: AppTexts.TSeP_PausePlan, route: 'PlanPauseModalPage', isOffered: can.canPausePlan },
    { text: AppTexts.TSeP_ResumePlan, route: 'PlanResumeModalPage', isOffered: can.canResumePlan },
  ] as const;
  return (
    <ScrollLayout testID="plan-product" insetForFixedNavBar>
      {hasEnded ? (
        <CardCurrentPlan navigation={navigation} />
      ) : (
        <Card isLoading={load === 'loading'}>{load === 'failed' ? <LoadFailure /> : <Plan />}</Card>
      )}
      <SectionTitle showSeparator>{AppTexts.PPP_OptionsTitle}</SectionTitle>
      {options
        .filter((option) => !('isOffered' in option) || option.isOffered)
        .map(({ text, route }) => (
          <ButtonAction key={route} showSeparator onPress={() => navigation.navigate(route)}>
            {text}
          </ButtonAction>
        ))}
    </ScrollLayout>
  );
}

function Plan() {
  const navigation = useAppNavigation();
  const { myPlan, activeIDDAddon, hasActiveIDDAddon, iddAddonState } = useServiceContext(
    'myPlan',
    'activeIDDAddon',
    'hasActiveIDDAddon',
    'iddAddonState',
  );
  return (
    <>
      <CardLineItem isBold showSeparator label={AppTexts.PPP_PlanTitle} amount={monthly(myPlan.price)} />
      {iddAddonState === 'IDD_SCHEDULE_SUSPEND' && <RemovedAddOn />}
      <InclusionRows items={myPlan.items} />
      {hasActiveIDDAddon && (
        <>
          <CardLineItem isBold showSeparator label={activeIDDAddon.name} amount={monthly(activeIDDAddon.price)} />
          <InclusionRows items={activeIDDAddon.items} />
        </>
      )}
      <CardFooter
        label={AppTexts.BPSP_AboutTarvel}
        onPress={() => navigation.navigate('LegalPage', { key: LegalTypeEnum.ABOUTTARVEL })}
      />
    </>
  );
}

/** From when the customer pays less, as far as that is known. */
function RemovedAddOn() {
  const date = useServiceContext(nextRenewal);
  const amount = useServiceContext((service) => service.nextRechargeAmount);
  if (!date) return <CardTextItem text="You’ve removed International calls & text" />;
  const values = { date: formatDate(date.toLocal(), 'dd MMMM'), price: getFormattedAmount(amount) };
  return <CardTextItem text={fillText(AppTexts.TSeP_IDDSuspended, values)} />;
}
