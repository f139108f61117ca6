import { AppTexts } from '../../../base/AppTexts';
import { NavigationService } from '../../../base/NavigationService';
import { useAppNavigation } from '../../../base/routeParams';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import { ModalPage } from '../../../ui/modal/ModalPage';

/** Tells that there is a plan to change to. Links lead here. */
export function NewPlanAvailablePage() {
  const navigation = useAppNavigation();

  function review() {
    const { canChangePlan, otherPlanProducts } = ServiceContext.getState();
    navigation.navigate('TabService');
    if (!canChangePlan) return;
    const [selectedPlan, ...more] = otherPlanProducts;
    // Not a moment later: it would open over whatever has come in front by then, such as the log-in page.
    if (more.length) NavigationService.navigate('ChangePlanCarouselPage');
    else NavigationService.navigate('ChangePlanSummaryPage', { selectedPlan });
  }

  return (
    <ModalPage
      theme="salmon"
      iconTheme="pink"
      iconRef={AppTexts.NPAP_Icon}
      title={AppTexts.NPAP_Title}
      subtitle={AppTexts.NPAP_Subtitle}
      primaryButton={AppTexts.NPAP_PrimaryButton}
      onPrimaryAction={review}
      onClose={() => navigation.navigate('TabHome')}
    />
  );
}
