/*
 * Asks for the last name through BuyNamePage and opens the date-of-birth page once it is accepted.
 * The check also takes the first name from the buy store, so that page has to come earlier in the
 * flow. Two callbacks report the last name and the full name as separate events.
 */
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { useBuyContext } from '../../../stores/buy/BuyContext';
import { checkLastName } from '../common/checkNames';
import { BuyNamePage } from './BuyNamePage';

const texts = {
  title: AppTexts.BLNP_Title,
  subtitle: AppTexts.BLNP_Subtitle,
  buttonLabel: AppTexts.BLNP_NextButton,
  placeholder: AppTexts.BLNP_Placeholder,
  emptyMessage: AppTexts.BLNP_EmptyMessage,
};

export function BuyLastNamePage() {
  const navigation = useAppNavigation();
  // The first name may still be null in the store; the check then gets empty text in its place.
  const { onboardingDetails, setOnboardingDetails } = useBuyContext('onboardingDetails', 'setOnboardingDetails');
  return (
    <BuyNamePage
      testID="buy-last-name"
      texts={texts}
      value={onboardingDetails.lastName}
      check={(lastName) =>
        checkLastName(
          onboardingDetails.firstName ?? '',
          lastName,
          (action) => Actioner.trigger(keyDefs.LAST_NAME_VALIDATION_EVENT, { action }),
          (action) => Actioner.trigger(keyDefs.FULL_NAME_VALIDATION_EVENT, { action }),
        )
      }
      onAccepted={(lastName) => {
        setOnboardingDetails({ lastName });
        Actioner.trigger(keyDefs.BUY_SET_LAST_NAME, { lastName });
        navigation.navigate('BuyDOBPage');
      }}
    />
  );
}
