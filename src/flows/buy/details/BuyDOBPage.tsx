/*
 * Takes the date of birth in the buy flow. The form starts from the value in the buy store, and
 * what it submits goes back there before the residential address page opens. An action then
 * reports the date in parts.
 */
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { useBuyContext } from '../../../stores/buy/BuyContext';
import { DOBComponent } from '../../../ui/fields/DOBComponent';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';
import { dateParts } from '../common/dateParts';

/** The date of birth. */
export function BuyDOBPage() {
  const navigation = useAppNavigation();
  const { onboardingDetails, setOnboardingDetails } = useBuyContext('onboardingDetails', 'setOnboardingDetails');

  function keep(dob: string) {
    setOnboardingDetails({ dob });
    navigation.navigate('BuyResidentialAddressPage');
    // The action gets what dateParts makes of the date, while the store keeps the submitted text
    // as it is.
    Actioner.trigger(keyDefs.BUY_SET_DOB, { dob: dateParts(dob) });
  }

  return (
    <NavBarLayout testID="buy-dob" insetForFixedNavBar>
      <DOBComponent
        prefixTestID="buy"
        title={AppTexts.BDP_Title}
        subtitle={AppTexts.BDP_Subtitle}
        buttonLabel={AppTexts.BDP_NextButton}
        value={onboardingDetails.dob}
        onSubmit={keep}
      />
    </NavBarLayout>
  );
}
