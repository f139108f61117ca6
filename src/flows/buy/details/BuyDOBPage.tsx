import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { useBuyContext } from '../../../stores/buy/BuyContext';
import { DOBComponent } from '../../../ui/fields/DOBComponent';
import { ComponentLayoutVariant } from '../../../ui/frames/ComponentLayout';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';
import { useFocusedField } from '../../common/useFocusedField';
import { dateParts } from '../common/dateParts';

/** The date of birth. */
export function BuyDOBPage() {
  const navigation = useAppNavigation();
  const { onboardingDetails, setOnboardingDetails } = useBuyContext();
  const field = useFocusedField();

  function keep(dob: string) {
    setOnboardingDetails({ dob });
    navigation.navigate('BuyResidentialAddressPage');
    Actioner.trigger(keyDefs.BUY_SET_DOB, { dob: dateParts(dob) });
  }

  return (
    <NavBarLayout testID="buy-dob" insetForFixedNavBar>
      <DOBComponent
        ref={field}
        prefixTestID="buy"
        layoutVariant={ComponentLayoutVariant.BUY_FLOW}
        title={AppTexts.BDP_Title}
        subtitle={AppTexts.BDP_Subtitle}
        buttonLabel={AppTexts.BDP_NextButton}
        value={onboardingDetails.dob}
        onSubmit={keep}
      />
    </NavBarLayout>
  );
}
