/*
 * Draws the welcome layer and plays its way out. It starts no animation of its own: it maps the
 * two values that the page drives onto the picture's frame and onto the opacity and shift of the
 * text. `mode` turns at once and sets how the way out is spread over `modeValue`, which follows
 * more slowly. The layer as a whole fades only with `contentIn`.
 */
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { Covered } from '../../../native/covered';
import { LOGO_CENTER_SIZE } from '../../../ui/background/AnimatedLogo';
import { ButtonRounded } from '../../../ui/buttons/ButtonRounded';
import { AppVersion } from '../../../ui/text/AppVersion';
import { StyledText } from '../../../ui/text/StyledText';
import { TextTitle } from '../../../ui/text/TextTitle';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import { CONTENT_TRANSITION_IN_OFFSET_Y, CONTENT_TRANSITION_OUT_OFFSET_Y } from '../../../ui/theme/SpringConfigs';
import { TextStyles } from '../../../ui/theme/TextStyles';
import { TermsLink } from '../common/TermsLink';
import { TextLink } from '../common/TextLink';
import { WelcomeCover } from './WelcomeCover';
import { WelcomeMode } from './WelcomeMode';

type Props = {
  mode: WelcomeMode;
  /** From 0, this overlay, to 1, what follows it. */
  modeValue: Animated.Value;
  /** From 0 to 1 as the page comes in. */
  contentIn: Animated.Value;
  onGetSim(): void;
  onActivateSim(): void;
  onLogIn(): void;
};

/** The first thing that new customers see: a picture, a slogan, and three ways on. */
export function WelcomeOverlay({ mode, modeValue, contentIn, onGetSim, onActivateSim, onLogIn }: Props) {
  const isLogin = mode === WelcomeMode.LOGIN;
  // On the way to sign-up the text is gone at 0.4, before the sign-up content starts to show; on
  // the way to login it takes the whole range. At 0.2 `leaving` is 0.5 for sign-up but 0.2 for
  // login.
  const leaving = modeValue.interpolate({
    inputRange: [0, isLogin ? 1 : 0.4],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  // Goes on longer than the text, to 0.7 for sign-up: at 0.35 the frame is halfway while only an
  // eighth of the text's opacity is left.
  const frameAway = modeValue.interpolate({
    inputRange: [0, isLogin ? 1 : 0.7],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  // Adding the two lets coming in and going out overlap without a jump: each term is 0 at rest,
  // with `contentIn` at 1 and `leaving` at 0.
  const translateY = Animated.add(
    contentIn.interpolate({ inputRange: [0, 1], outputRange: [CONTENT_TRANSITION_IN_OFFSET_Y, 0] }),
    leaving.interpolate({ inputRange: [0, 1], outputRange: [0, CONTENT_TRANSITION_OUT_OFFSET_Y] }),
  );
  // Follows the mode and not the animation, so a second press can't hit a button that is already
  // fading, and screen readers skip the layer from the same moment.
  const isInFront = mode === WelcomeMode.WELCOME_OVERLAY;

  return (
    <Animated.View
      testID="welcome-overlay"
      aria-hidden={!isInFront}
      style={[styles.layer, { opacity: contentIn, pointerEvents: isInFront ? 'auto' : 'none' }]}
    >
      <WelcomeCover frameAway={frameAway} />
      <Covered isCovered={!isInFront}>
        <Animated.View
          style={[styles.content, { opacity: Animated.subtract(1, leaving), transform: [{ translateY }] }]}
        >
          <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.column}>
            <TextTitle align="center">{AppTexts.WCP_OverlayTitle}</TextTitle>
            <View style={styles.buttons}>
              <ButtonRounded testID="welcome-get-sim" onPress={onGetSim}>
                {AppTexts.WCP_OverlayPrimaryButton}
              </ButtonRounded>
              <ButtonRounded testID="welcome-activate-sim" variant="outlined" onPress={onActivateSim}>
                {AppTexts.WCP_OverlaySecondaryButton}
              </ButtonRounded>
              <View style={styles.login}>
                <StyledText style={styles.question}>{AppTexts.WCP_OverlayLoginText}</StyledText>
                <TextLink testID="welcome-overlay-log-in" isStrong onPress={onLogIn}>
                  {AppTexts.WCP_OverlayLoginButton}
                </TextLink>
              </View>
            </View>
            <View>
              <TermsLink />
              <AppVersion style={styles.version} />
            </View>
          </ScrollView>
        </Animated.View>
      </Covered>
    </Animated.View>
  );
}

/**
 * In `content`, `top` must come after the spread of `absoluteFill`, whose own `top` of 0 would win
 * otherwise. The margin leaves room for the lower half of the logo in the middle.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: Colors.PINK },
  // Its colour hides the picture, which reaches under it on a split screen.
  content: { ...StyleSheet.absoluteFill, top: '50%', marginTop: LOGO_CENTER_SIZE / 2, backgroundColor: Colors.PINK },
  column: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 8,
    paddingBottom: AppDimensions.BOTTOM_INSET,
  },
  buttons: { alignItems: 'center' },
  login: { marginTop: 10, paddingLeft: 16, flexDirection: 'row', alignItems: 'center' },
  question: { marginRight: -10, ...TextStyles.body },
  version: { marginTop: 0 },
});
