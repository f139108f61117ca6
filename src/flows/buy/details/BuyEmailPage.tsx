/*
 * Takes the e-mail address in the buy flow and looks up an id for it before going on. The address
 * is stored first, then the lookup is awaited, and only then does the password page open and an
 * action report the choice. Since the customer can act during the wait, the page checks afterwards
 * that the answer still matters.
 */
import { StyleSheet } from 'react-native';
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { isStillOn } from '../../../base/isStillOn';
import { useAppNavigation } from '../../../base/routeParams';
import { useSDKContext } from '../../../client/SDKContext';
import { LegalTypeEnum } from '../../../models/SDKModels';
import { useBuyContext } from '../../../stores/buy/BuyContext';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';
import { StyledText } from '../../../ui/text/StyledText';
import { Fonts } from '../../../ui/theme/Fonts';
import { EmailComponent } from '../../common/EmailComponent';
import { useExternalIdLookupService } from '../../common/useExternalIdLookupService';

/** The e-mail address, which becomes the customer's user name. */
export function BuyEmailPage() {
  const navigation = useAppNavigation();
  const { onboardingDetails, plan, simType, simChannel, setOnboardingDetails } = useBuyContext(
    'onboardingDetails',
    'plan',
    'simType',
    'simChannel',
    'setOnboardingDetails',
  );
  // The hook gets the ref that holds the client, not the client it holds at this moment.
  const { awsIdLookup } = useExternalIdLookupService(useSDKContext((sdk) => sdk.clientRef));

  async function keep(email: string, isUnedited: () => boolean) {
    setOnboardingDetails({ email });
    await awsIdLookup(email); // after the store has dropped the id of another address
    // Both checks must come after the lookup, because they ask about what happened during it.
    // isUnedited is a function for that reason: a plain boolean would keep its value from the
    // moment of submitting.
    if (!(await isStillOn(navigation)) || !isUnedited()) return; // the customer has gone back, or corrects the address
    navigation.navigate('BuyPasswordPage');
    // These details date from the render in which the form was submitted, so they lack the address
    // stored above. That does no harm here, as only the SIM number is read from them.
    const { iccid: retailSimNumber } = onboardingDetails.retailSimDetails;
    Actioner.trigger(keyDefs.BUY_SET_EMAIL, { email, simType, planName: plan.name, simChannel, retailSimNumber });
  }

  // Built from the same text as the button's label, so the sentence names the button correctly
  // even when that text changes.
  const consent = (
    <StyledText>
      By clicking {AppTexts.BEP_NextButton}, you agree to receive marketing messages from us in line with our{' '}
      <StyledText
        role="link"
        style={styles.link}
        onPress={() => navigation.navigate('LegalPage', { key: LegalTypeEnum.PRIVACY })}
      >
        Privacy Policy
      </StyledText>
      . You can unsubscribe at any time.
    </StyledText>
  );

  return (
    <NavBarLayout testID="buy-email" insetForFixedNavBar>
      <EmailComponent
        prefixTestID="buy"
        title={AppTexts.BEP_Title}
        subtitle={AppTexts.BEP_Subtitle}
        buttonLabel={AppTexts.BEP_NextButton}
        value={onboardingDetails.email}
        infoMessage={consent}
        onSubmit={keep}
      />
    </NavBarLayout>
  );
}

const styles = StyleSheet.create({ link: { fontFamily: Fonts.Euclid_SemiBold } });
