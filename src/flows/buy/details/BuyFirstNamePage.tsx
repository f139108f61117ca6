/*
 * Asks for the first name by giving BuyNamePage its texts, a check and what to do with an accepted
 * name. An accepted name is stored before the last name page opens.
 */
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { useBuyContext } from '../../../stores/buy/BuyContext';
import { checkFirstName } from '../common/checkNames';
import { BuyNamePage } from './BuyNamePage';

const texts = {
  title: AppTexts.BFNP_Title,
  subtitle: AppTexts.BFNP_Subtitle,
  buttonLabel: AppTexts.BFNP_NextButton,
  placeholder: AppTexts.BFNP_Placeholder,
  emptyMessage: AppTexts.BFNP_EmptyMessage,
};

export function BuyFirstNamePage() {
  const navigation = useAppNavigation();
  const { onboardingDetails, setOnboardingDetails } = useBuyContext('onboardingDetails', 'setOnboardingDetails');

  // checkFirstName reports its action through the callback, which keeps it in outcome. The
  // validation event waits until the check has ended and is sent only if no problem came back; the
  // name itself is reported from within the callback.
  async function check(firstName: string) {
    let outcome: unknown;
    const problem = await checkFirstName(firstName, (action) => {
      outcome = action;
      Actioner.trigger(keyDefs.BUY_SET_FIRST_NAME, { firstName });
    });
    if (!problem) Actioner.trigger(keyDefs.FIRST_NAME_VALIDATION_EVENT, { action: outcome });
    return problem;
  }

  return (
    <BuyNamePage
      testID="buy-first-name"
      texts={texts}
      value={onboardingDetails.firstName}
      check={check}
      onAccepted={(firstName) => {
        setOnboardingDetails({ firstName });
        navigation.navigate('BuyLastNamePage');
      }}
    />
  );
}
