/*
 * Asks for confirmation before the plan change is dropped. It changes nothing itself: the primary
 * button opens ProcessCancelScheduledPlanPage, which sends the request, and closing goes back.
 */
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { ModalPage } from '../../../ui/modal/ModalPage';
import { fillRenewal } from '../fillRenewal';
import { addOnsText } from './addOnsText';

/** Asks whether the current plan shall renew after all. */
export function ConfirmCancelScheduledPlanPage() {
  const navigation = useAppNavigation();
  const { schedule } = useRouteParams<'ConfirmCancelScheduledPlanPage'>();
  const date = useServiceContext((service) => service.nextRenewal);
  const scheduled = useServiceContext((service) => service.scheduledProducts);
  const current = useServiceContext((service) => service.myAddons);
  // The schedule text may be missing from the route. Empty parts are filtered out before joining,
  // so "A" and "B" give "A. B", while "B" alone has no leading full stop.
  const texts = [schedule, fillRenewal(AppTexts.CCSPP_Subtitle, date)];
  return (
    <ModalPage
      iconRef={AppTexts.CCSPP_Icon}
      title={AppTexts.CCSPP_Title}
      subtitle={texts.filter(Boolean).join('. ') + addOnsText(scheduled, current)}
      primaryButton={AppTexts.CCSPP_Button}
      onPrimaryAction={() => navigation.navigate('ProcessCancelScheduledPlanPage')}
      onClose={() => navigation.goBack()}
    />
  );
}
