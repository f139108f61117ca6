/*
 * Turns what the service store allows into a list of buttons that lead to the matching pages. One
 * selector gathers the permissions and texts, a table ties each of them to a label and a route,
 * and the rows that aren't allowed are filtered out before rendering. Donating data and the phone
 * service are offered in any state.
 */
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { ButtonAction } from '../../../ui/buttons/ButtonAction';

/** What customers can change about their service, as far as its state allows it now. */
export function ServiceActions() {
  const navigation = useAppNavigation();
  // Buying needs both the permission and a product with an `id`; either one alone leaves the row
  // out. `addDataText` is undefined when the add-on lists no extra inclusions, and the row then
  // falls back to the general label.
  const may = useServiceContext((store) => ({
    addData: store.canPurchaseDataPackAddon && Boolean(store.availableDataPackAddon.id),
    addDataText: store.availableDataPackAddon.extraInclusions[0], // with its price
    getCalls: store.canPurchaseIDDAddon && Boolean(store.availableIDDAddon.id),
    removeCalls: store.canRemoveIDDAddon,
    getRoaming: store.canPurchaseIntlRoamingBooster && Boolean(store.availableIntlRoamingBooster.id),
    changePlan: store.canChangePlan,
    pause: store.canPausePlan,
    resume: store.canResumePlan,
    callsName: store.availableIDDAddon.name,
  }));
  const rows = [
    { isShown: may.addData, label: may.addDataText ?? AppTexts.TSeP_AddData, route: 'AddDataModalPage' },
    {
      isShown: may.getCalls,
      label: AppTexts.TSeP_GetIntCalls,
      route: 'IDDPurchaseSummaryPage',
      params: { navbarTitle: may.callsName },
    },
    { isShown: may.removeCalls, label: AppTexts.TSeP_RemoveIntCalls, route: 'IDDRemoveModalPage' },
    { isShown: may.getRoaming, label: AppTexts.TSeP_GetRoaming, route: 'IntlRoamingInfoModalPage' },
    { isShown: may.changePlan, label: AppTexts.TSeP_ChangePlan, route: 'UpgradePlanPage' },
    { isShown: may.pause, label: AppTexts.TSeP_PausePlan, route: 'PlanPauseModalPage' },
    { isShown: may.resume, label: AppTexts.TSeP_ResumePlan, route: 'PlanResumeModalPage' },
    { isShown: true, label: AppTexts.TSeP_DonateData, route: 'DonateDataPage' },
    { isShown: true, label: AppTexts.TSeP_PhoneService, route: 'PhoneServicePage' },
  ] as const;
  // The route is also the React key, so no two rows may share one. The separator is left out by
  // route name, which works because that row is last and always shown; a row added below it would
  // need the condition moved.
  return rows
    .filter(({ isShown }) => isShown)
    .map(({ label, route, ...more }) => (
      <ButtonAction
        key={route}
        showSeparator={route !== 'PhoneServicePage'}
        onPress={() => navigation.navigate(route, 'params' in more ? more.params : undefined)}
      >
        {label}
      </ButtonAction>
    ));
}
