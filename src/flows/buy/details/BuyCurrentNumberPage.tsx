/*
 * Takes the customer's present mobile number and stores it in the buy store before going on to the
 * first name. The field component does the checking and calls keep on submit; this page supplies
 * texts and the stored value, so a number entered earlier is passed in again.
 */
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { useBuyContext } from '../../../stores/buy/BuyContext';
import { MobileNumberComponent } from '../../../ui/fields/MobileNumberComponent';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';

/** The number that the customer brings along. */
export function BuyCurrentNumberPage() {
  const navigation = useAppNavigation();
  const { onboardingDetails, setOnboardingDetails } = useBuyContext('onboardingDetails', 'setOnboardingDetails');

  // Stores first, so the number is in place before the next page is asked for. The event goes out
  // last and carries the same string that was stored.
  function keep(currentNumber: string) {
    setOnboardingDetails({ currentNumber });
    navigation.navigate('BuyFirstNamePage');
    Actioner.trigger(keyDefs.BUY_SET_CURRENT_NUMBER, { currentNumber });
  }

  return (
    <NavBarLayout testID="buy-current-number" insetForFixedNavBar>
      <MobileNumberComponent
        prefixTestID="buy-current-number"
        title={AppTexts.BCuNP_Title}
        subtitle={AppTexts.BCuNP_Subtitle}
        buttonLabel={AppTexts.BCuNP_NextButton}
        placeholder={AppTexts.BCuNP_Placeholder}
        infoMessage={AppTexts.BCuNP_InfoMessage}
        validMessage={AppTexts.BCuNP_ValidMessage}
        invalidMessage={AppTexts.BCuNP_InvalidMessage}
        value={onboardingDetails.currentNumber}
        validate
        onSubmit={keep}
      />
    </NavBarLayout>
  );
}
