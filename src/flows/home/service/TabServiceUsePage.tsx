/*
 * Puts together the service tab for a service in use, and decides when its figures are loaded
 * again. The usage summary is held here and handed down to `UsageComparison`, so that the return
 * to the app, a pull and the card work on the same state. The other cards read the service for
 * themselves or are given the navigation.
 */
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { useSDKContext } from '../../../client/SDKContext';
import { ServiceContext, useServiceContext } from '../../../stores/service/ServiceContext';
import { BillingInfoCard } from '../../../ui/cards/payment/BillingInfoCard';
import { CardCurrentPlan } from '../../../ui/cards/plan/CardCurrentPlan';
import { CardScheduledPlan } from '../../../ui/cards/plan/CardScheduledPlan';
import { TabLayout } from '../../../ui/frames/TabLayout';
import { useOnAppReturnIfStale } from '../../../ui/hooks/useOnAppReturnIfStale';
import { usePullToRefresh } from '../../../ui/hooks/usePullToRefresh';
import { SectionTitle } from '../../../ui/text/SectionTitle';
import { RoamingCard } from './RoamingCard';
import { ServiceActions } from './ServiceActions';
import { UsageComparison } from './UsageComparison';
import { useUsageSummaryDataProvider } from './useUsageSummaryDataProvider';

/** The customer's plan, how it is paid and used, and all that can be done about it. */
export function TabServiceUsePage() {
  const navigation = useAppNavigation();
  const summary = useUsageSummaryDataProvider(useSDKContext((sdk) => sdk.clientRef));
  useOnAppReturnIfStale(summary.load);
  const isToSwitch = useServiceContext((service) => service.nextPlan) !== null;
  // `hydrate` reloads the service, whereas `retry` loads the usage only if the last attempt left
  // an error. A pull over complete figures therefore leaves them as they are; `load`, used on the
  // return to the app, has no such condition.
  const pull = usePullToRefresh(() => Promise.all([ServiceContext.getState().hydrate(), summary.retry()]));

  return (
    <TabLayout testID="service" title={AppTexts.TSeP_Title} {...pull}>
      {isToSwitch && <CardScheduledPlan testID="service-cancelScheduledPlan" navigation={navigation} />}
      <CardCurrentPlan testID="service-ccLabel" navigation={navigation} showHeader={isToSwitch} />
      <BillingInfoCard navigation={navigation} />
      <RoamingCard />
      <UsageComparison summary={summary} />
      <SectionTitle showSeparator>{AppTexts.TSeP_OptionsTitle}</SectionTitle>
      <ServiceActions />
    </TabLayout>
  );
}
