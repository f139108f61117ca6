/*
 * Shows the plan with what it includes and, below it, the options that lead to other pages. The
 * state of loading picks the card: an ended plan has its own, and otherwise one card shows the
 * loading, a failure or the content of Plan. Flags of the service decide which options appear. The
 * page changes nothing itself, as its buttons just navigate.
 */
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { formatPrice } from '../../../models/formatters/money';
import { LegalTypeEnum } from '../../../models/SDKModels';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { ButtonAction } from '../../../ui/buttons/ButtonAction';
import { Card } from '../../../ui/cards/Card';
import { CardFooter } from '../../../ui/cards/CardFooter';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { LoadFailure } from '../../../ui/cards/LoadFailure';
import { CardCurrentPlan } from '../../../ui/cards/plan/CardCurrentPlan';
import { IDDStopNote } from '../../../ui/cards/plan/IDDStopNote';
import { ScrollLayout } from '../../../ui/frames/ScrollLayout';
import { SectionTitle } from '../../../ui/text/SectionTitle';
import { InclusionRows } from '../purchase/InclusionRows';
import { purchaseLoad } from '../purchase/purchaseLoad';

const monthly = (price: number) => `${formatPrice(price)}/mth`;

/** The subscription, and all that can be done with it. */
export function PlanProductPage() {
  const navigation = useAppNavigation();
  const load = useServiceContext(purchaseLoad);
  // An id of null means an ended plan only after loading. Without the check on load, a plan that
  // hasn't arrived yet could be shown as ended.
  const hasEnded = useServiceContext(({ myPlan }) => load === 'loaded' && myPlan.id === null);
  // Called with names instead of a function, the hook gives back one object with those fields.
  const can = useServiceContext('canPausePlan', 'canPurchaseIDDAddon', 'canRemoveIDDAddon', 'canResumePlan');
  // An option without isOffered is always shown, one with it only while its flag is true. The
  // separators count what is left after the filter: if pausing is the only flagged option on
  // offer, three buttons remain, and those at 0 and 1 get a separator while the last at 2 gets
  // none. With as const, the routes keep their exact names as types, so navigate gets known pages
  // and not just strings.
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
        .map(({ text, route }, i, { length }) => (
          <ButtonAction key={route} showSeparator={i < length - 1} onPress={() => navigation.navigate(route)}>
            {text}
          </ButtonAction>
        ))}
    </ScrollLayout>
  );
}

/**
 * Handed to the card while the service is still loading as well, since only a failed load puts
 * something else in its place.
 */
function Plan() {
  const navigation = useAppNavigation();
  // The note about the stop depends on iddAddonState alone, whereas the addon's price and
  // inclusions depend on hasActiveIDDAddon. activeIDDAddon is read only behind that flag.
  const { myPlan, activeIDDAddon, hasActiveIDDAddon, iddAddonState } = useServiceContext(
    'myPlan',
    'activeIDDAddon',
    'hasActiveIDDAddon',
    'iddAddonState',
  );
  return (
    <>
      <CardLineItem isBold showSeparator label={AppTexts.PPP_PlanTitle} amount={monthly(myPlan.price)} />
      {iddAddonState === 'IDD_SCHEDULE_SUSPEND' && <IDDStopNote />}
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
