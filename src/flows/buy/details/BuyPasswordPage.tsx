/*
 * Takes the password for the new account, with the e-mail address from the buy store shown in the
 * subtitle. The password is stored, the page about keeping the number opens, and an action marks
 * the step as done.
 */
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { fillText } from '../../../models/formatters/fillText';
import { useBuyContext } from '../../../stores/buy/BuyContext';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';
import { BuyPasswordInput } from '../../common/BuyPasswordInput';

/** The password of the new account. */
export function BuyPasswordPage() {
  const navigation = useAppNavigation();
  const { onboardingDetails, setOnboardingDetails } = useBuyContext('onboardingDetails', 'setOnboardingDetails');

  function keep(password: string) {
    setOnboardingDetails({ password });
    navigation.navigate('BuySwitchingPage');
    // A fixed row of eight asterisks goes out instead of the password, so neither its text nor its
    // length reaches whoever handles the action.
    Actioner.trigger(keyDefs.BUY_SET_PASSWORD, { password: '********' });
  }

  return (
    <NavBarLayout testID="buy-password" insetForFixedNavBar>
      <BuyPasswordInput
        title={AppTexts.BPP_Title}
        subtitle={fillText(AppTexts.BPP_Subtitle, { email: onboardingDetails.email })}
        buttonLabel={AppTexts.BPP_NextButton}
        value={onboardingDetails.password}
        onSubmit={keep}
      />
    </NavBarLayout>
  );
}
