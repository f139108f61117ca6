/*
 * Explains in three steps how to activate a SIM, worded for an online order or a shop purchase.
 * The route's instruction settles the title, the texts and where the button leads: to login for an
 * online order, to the entry of the SIM card for a shop one. Opening the page also starts the
 * analytics form for activating a retail SIM.
 */
import { StyleSheet, View } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { loginFlow } from '../../../start/startFlows';
import { useAnalyticsContext } from '../../../stores/analytics/AnalyticsContext';
import { FormsNamesEnum } from '../../../stores/analytics/forms';
import { ButtonRounded } from '../../../ui/buttons/ButtonRounded';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { ShapedIcon } from '../../../ui/icons/ShapedIcon';
import { StyledText } from '../../../ui/text/StyledText';
import { TextTitle } from '../../../ui/text/TextTitle';
import { LineTextItem } from '../common/LineTextItem';
import { TermsLink } from '../common/TermsLink';
import { RetailLayout } from './RetailLayout';

const { BHTAP_Instruction1, BHTAP_Instruction2, BHTAP_Instruction3 } = AppTexts;

/** The steps for a SIM that was ordered online, or bought in a shop. */
export function BuyHowToActivatePage() {
  const navigation = useAppNavigation();
  // Without a parameter the page takes the SIM as ordered online, so its button leads to login.
  const { instruction = 'online' } = useRouteParams<'BuyHowToActivatePage'>();
  const { logFormStart, logFormStep } = useAnalyticsContext('logFormStart', 'logFormStep');
  const isOnline = instruction === 'online';
  // Narrows the instruction to the two keys under which the step texts are stored; anything but
  // 'online' reads the shop texts.
  const origin = isOnline ? 'online' : 'inStore';

  // The form is started before its first step is logged, for both origins alike.
  useOnOpen(() => {
    logFormStart(FormsNamesEnum.APP_ACTIVATE_RETAIL_SIM);
    logFormStep(FormsNamesEnum.APP_ACTIVATE_RETAIL_SIM, 'How to Activate');
  });

  // A SIM that was ordered online belongs to an account that exists.
  const start = () => {
    // Nothing waits for the login flow here, so void marks the promise as left alone on purpose.
    if (isOnline) void loginFlow({ transitionContentIn: true });
    else navigation.navigate('BuySimCardEnterPage', { from: 'BuyFlow' });
  };

  const footer = (
    <>
      <ButtonRounded testID="how-to-activate-start" onPress={start}>
        {AppTexts.BHTAP_PrimaryButton}
      </ButtonRounded>
      <TermsLink />
    </>
  );

  // Each LineTextItem gets two children, the number and the text. In the first step an outer
  // StyledText wraps the instruction and the hint, so that they still count as one child; the hint
  // brings its own line break and shows for online orders only.
  return (
    <RetailLayout testID="buy-how-to-activate" footer={footer}>
      <ShapedIcon iconRef="rocket" theme="white" />
      <TextTitle align="center" paddingVertical={24}>
        {isOnline ? AppTexts.BHTAP_Title_Online : AppTexts.BHTAP_Title}
      </TextTitle>
      <View style={styles.steps}>
        <LineTextItem>
          {1}
          <StyledText>
            <StyledText>{BHTAP_Instruction1[origin]}</StyledText>
            {isOnline && (
              <StyledText style={styles.hint}>
                {'\n'}Use the email address and password you used when you first signed up.
              </StyledText>
            )}
          </StyledText>
        </LineTextItem>
        <LineTextItem>
          {2}
          {BHTAP_Instruction2[origin]}
        </LineTextItem>
        <LineTextItem>
          {3}
          {BHTAP_Instruction3[origin]}
        </LineTextItem>
      </View>
    </RetailLayout>
  );
}

const styles = StyleSheet.create({
  steps: { width: '100%', gap: 18 },
  hint: { fontSize: 12 },
});
