/*
 * Takes the number from the route, adds the chosen plan type and opens the page for the matching
 * proof: date of birth for prepaid, account number for postpaid. Nothing is sent before that last
 * page.
 */
import { PlanTypeEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';
import { PlanTypeComponent } from '../keepNumber/PlanTypeComponent';
import { useReviewStep } from './useReviewStep';

export function ReviewProviderInfoPlanTypePage() {
  const navigation = useAppNavigation();
  const { msisdn } = useRouteParams<'ReviewProviderInfoPlanTypePage'>();
  useReviewStep('ReviewProviderInfoPlanTypePage');

  function next(planType: PlanTypeEnum) {
    // The route params are typed with the literals 'PREPAID' and 'POSTPAID', so each branch writes
    // its own instead of passing the enum value along.
    if (planType === PlanTypeEnum.PREPAID)
      navigation.navigate('ReviewProviderInfoDOBPage', { planType: 'PREPAID', msisdn });
    else navigation.navigate('ReviewProviderInfoAccountIDPage', { planType: 'POSTPAID', msisdn });
  }

  return (
    <NavBarLayout insetForFixedNavBar>
      <PlanTypeComponent
        title={AppTexts.RPIPTP_Title}
        subtitle={AppTexts.RPIPTP_Subtitle}
        contentTitle={AppTexts.APTP_SectionTitle}
        footer={AppTexts.APTP_Footer}
        onSubmit={next}
      />
    </NavBarLayout>
  );
}
