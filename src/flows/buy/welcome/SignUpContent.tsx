/*
 * Shows the carousel and the actions under the logo, or a spinner in their place. It keeps no
 * state: the page that uses it says when to wait and what each button leads to, and also draws the
 * logo.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { LOGO_TOP_SIZE, LOGO_TOP_Y } from '../../../ui/background/AnimatedLogo';
import { ButtonRounded } from '../../../ui/buttons/ButtonRounded';
import { Spinner } from '../../../ui/icons/Spinner';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { TermsLink } from '../common/TermsLink';
import { TextLink } from '../common/TextLink';
import { WelcomeCarousel } from './WelcomeCarousel';

type Props = {
  /** The order is being emptied. */
  isWaiting: boolean;
  onStart(): void;
  onLogIn(): void;
};

/** How to become a customer. */
export function SignUpContent({ isWaiting, onStart, onLogIn }: Props) {
  // The spinner replaces the buttons altogether, so nobody can start an order from here while the
  // old one is still being emptied.
  if (isWaiting) {
    return (
      <View style={styles.waiting}>
        <Spinner />
      </View>
    );
  }
  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      style={styles.belowLogo}
      contentContainerStyle={styles.content}
    >
      <WelcomeCarousel />
      <View style={styles.actions}>
        <ButtonRounded testID="welcome-get-started" onPress={onStart}>
          {AppTexts.WCP_PrimaryButton}
        </ButtonRounded>
        <TextLink testID="welcome-log-in" onPress={onLogIn}>
          {AppTexts.WCP_SecondaryButton}
        </TextLink>
        <TermsLink />
      </View>
    </ScrollView>
  );
}

/**
 * The content begins 8 below the logo's place at the top. The logo isn't part of this layout, so
 * without that margin the two would overlap.
 */
const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  belowLogo: { marginTop: LOGO_TOP_Y + LOGO_TOP_SIZE + 8 },
  content: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: 24,
    paddingTop: 24,
    paddingBottom: AppDimensions.BOTTOM_INSET + 20,
  },
  actions: { alignItems: 'center' },
});
