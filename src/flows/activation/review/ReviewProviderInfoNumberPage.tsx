/*
 * Opens the review of refused porting details with the phone number. The number isn't stored or
 * sent here: it travels as a route param to the plan type page, which passes it on to the page
 * that sends it.
 */
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { MobileNumberComponent } from '../../../ui/fields/MobileNumberComponent';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';
import { useReviewStep } from './useReviewStep';

/** The previous provider refused the details: all of them are given again, the number first. */
export function ReviewProviderInfoNumberPage() {
  const navigation = useAppNavigation();
  // The name is a plain string that the compiler doesn't compare with the routes, so it has to be
  // changed by hand if the page is renamed.
  useReviewStep('ReviewProviderInfoNumberPage');
  return (
    <NavBarLayout insetForFixedNavBar>
      <MobileNumberComponent
        prefixTestID="port-number"
        validate
        title={AppTexts.RPINP_Title}
        subtitle={AppTexts.RPINP_Subtitle}
        buttonLabel={AppTexts.RPINP_NextButton}
        placeholder={AppTexts.RPINP_Placeholder}
        infoMessage={AppTexts.RPINP_InfoMessage}
        validMessage={AppTexts.RPINP_ValidMessage}
        invalidMessage={AppTexts.RPINP_InvalidMessage}
        onSubmit={(msisdn) => navigation.navigate('ReviewProviderInfoPlanTypePage', { msisdn })}
      />
    </NavBarLayout>
  );
}
