/*
 * Tells who processes the card payments, in a fixed text under a headline, and links to the
 * processor's own site. The modal's close control leads back to the page before.
 */
import { StyleSheet, View } from 'react-native';
import { AppConfig } from '../../base/AppConfig';
import { useAppNavigation } from '../../base/routeParams';
import { ButtonAction } from '../../ui/buttons/ButtonAction';
import { ModalLayout } from '../../ui/frames/ModalLayout';
import { openLink } from '../../ui/modal/openLink';
import { StyledText } from '../../ui/text/StyledText';
import { TextStyles } from '../../ui/theme/TextStyles';
import { contentStyles } from './content/contentStyles';
import { HeadedText } from './content/HeadedText';

/** Who handles the customer's card. */
export function BraintreePage() {
  const navigation = useAppNavigation();
  // The link's address comes from AppConfig, and void marks that nothing here waits for openLink
  // to finish.
  return (
    <ModalLayout theme="pink" onClose={() => navigation.goBack()}>
      <HeadedText headline="payments by Braintree">
        <View style={contentStyles.text}>
          <StyledText style={styles.text}>
            Your credit card information is being handled securely by our payment processing partner Braintree, a
            validated Level 1 PCI DSS Compliant Service Provider.
          </StyledText>
          <ButtonAction disableBoundingBox onPress={() => void openLink(AppConfig.constants.braintreeWebsite)}>
            More on Braintree
          </ButtonAction>
        </View>
      </HeadedText>
    </ModalLayout>
  );
}

/**
 * The spread comes last, so a marginBottom in TextStyles.body would win over the 20 set here.
 */
const styles = StyleSheet.create({
  text: { marginBottom: 20, ...TextStyles.body },
});
