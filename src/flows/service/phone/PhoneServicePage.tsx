/*
 * Lists the settings of the line: a caller ID switch, then links to other pages. Opening the page
 * starts two store requests, and the components follow the results through their selectors. Store
 * flags decide which plan links appear, and a failed plan load adds a notice below the rows
 * without hiding them.
 */
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { ServiceContext, useServiceContext } from '../../../stores/service/ServiceContext';
import { Card } from '../../../ui/cards/Card';
import { CardTodoItem } from '../../../ui/cards/CardTodoItem';
import { LoadFailure } from '../../../ui/cards/LoadFailure';
import { CardSwitchItem } from '../../../ui/fields/CardSwitchItem';
import { ScrollLayout } from '../../../ui/frames/ScrollLayout';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';

function CallerId() {
  const service = useServiceContext((store) => store.callerIdService);
  const isSyncing = useServiceContext((store) => store.isSyncingNetworkState);
  // Sends the opposite of the value last rendered: true becomes { isEnabled: false }. While the
  // service is null there is nothing to invert, so nothing is sent.
  const change = () =>
    service && ServiceContext.getState().updateCallerIdService(service, { isEnabled: !service.isEnabled });
  return (
    <CardSwitchItem
      label={AppTexts.PSP_CallerID}
      value={service?.isEnabled}
      isLoading={isSyncing}
      disabled={!service}
      onSwitch={change}
    />
  );
}

/** The settings of the mobile line. */
export function PhoneServicePage() {
  const navigation = useAppNavigation();
  const planLoad = useServiceContext((store) => store.planLoad);
  useOnOpen(() => {
    // Both requests start without waiting for each other, and void leaves their promises
    // unawaited. The page therefore renders at once from what the store already holds.
    const { syncNetworkState, getNetworkState } = ServiceContext.getState();
    void syncNetworkState();
    void getNetworkState();
  });
  // The selectors inside this array are hooks, so each must run on every render and in the same
  // order. Hide a row through isShown, not by leaving its entry out conditionally. The const
  // assertion keeps the page names literal for navigate.
  const rows = [
    { label: AppTexts.PSP_VoicemailForwarding, page: 'VoicemailForwardingPage', isShown: true },
    {
      label: AppTexts.PSP_PausePlan,
      page: 'PlanPauseModalPage',
      isShown: useServiceContext((store) => store.canPausePlan),
    },
    {
      label: AppTexts.PSP_ResumePlan,
      page: 'PlanResumeModalPage',
      isShown: useServiceContext((store) => store.canResumePlan),
    },
    {
      label: AppTexts.PSP_CancelService,
      page: 'ServiceCancelModalPage',
      isShown: useServiceContext((store) => store.canCancelService),
    },
  ] as const;
  return (
    <ScrollLayout testID="phone-service" insetForFixedNavBar>
      <Card>
        <CallerId />
        {rows.map(
          ({ label, page, isShown }) =>
            isShown && <CardTodoItem key={page} label={label} isActive onPress={() => navigation.navigate(page)} />,
        )}
        {planLoad === 'failed' && <LoadFailure />}
      </Card>
    </ScrollLayout>
  );
}
