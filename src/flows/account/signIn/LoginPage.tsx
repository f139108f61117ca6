/*
 * Offers three ways on from one screen: the form, the phone's sensor and the sign-up. The sensor
 * is asked shortly after opening, and `hasChosen` lets the other two overrule its answer. `isBusy`
 * and `isLeaving` freeze the controls during a wait, and each time the page gets the focus both
 * are cleared and the content springs back in. After a wait, the code checks that the page or the
 * app start is still the same before it moves on.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { isTestBuild } from '../../../base/AppConfig';
import { AppTexts } from '../../../base/AppTexts';
import { isStillOn } from '../../../base/isStillOn';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { isLeftSoon } from '../../../base/untilInFront';
import { useSDKContext } from '../../../client/SDKContext';
import { appStart } from '../../../start/appStart';
import { RadioButtonGroupEnvironment } from '../../../start/RadioButtonGroupEnvironment';
import { resetAppState } from '../../../start/resetAppState';
import { buyFlow, onLogin as goHome } from '../../../start/startFlows';
import { accountPreferences } from '../../../stores/account/accountStorageService';
import { AnimatedLogo, LOGO_TOP_SIZE } from '../../../ui/background/AnimatedLogo';
import { NavBar } from '../../../ui/bars/NavBar';
import { TouchableOpacityActionWrapper } from '../../../ui/buttons/TouchableOpacityActionWrapper';
import { KeyboardAvoidingView } from '../../../ui/frames/KeyboardAvoidingView';
import { HelpButton } from '../../../ui/help/HelpButton';
import { useLater } from '../../../ui/hooks/useLater';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { Spinner } from '../../../ui/icons/Spinner';
import { useAnimatedValue } from '../../../ui/motion/useAnimatedValue';
import { useNativeDriver } from '../../../ui/motion/useNativeDriver';
import { AppVersion } from '../../../ui/text/AppVersion';
import { SectionTitle } from '../../../ui/text/SectionTitle';
import { StyledText } from '../../../ui/text/StyledText';
import { TextTitle } from '../../../ui/text/TextTitle';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import {
  CONTENT_TRANSITION_IN_OFFSET_Y,
  CONTENT_TRANSITION_OUT_OFFSET_Y,
  SpringConfigs,
} from '../../../ui/theme/SpringConfigs';
import { fromType } from '../../../ui/theme/Themes';
import { useBioAuthHelper } from '../useBioAuthHelper';
import { firstLoginOffer } from './firstLoginOffer';
import { LoginForm } from './LoginForm';
import { loginStyles } from './loginStyles';
import { openAnonymousHelp } from './openAnonymousHelp';
import { useSignIn } from './useSignIn';

/** Signs the customer in with e-mail address and password, or with the phone's sensor. */
export function LoginPage() {
  const navigation = useAppNavigation();
  const {
    onLogin = goHome, // a page that was opened by its name alone goes on as the login flow does
    forceDefaultLoginFlow = false,
    transitionContentIn = false,
  } = useRouteParams<'LoginPage'>();
  const { halmAuthCredentialsRef } = useSDKContext('halmAuthCredentialsRef');
  const { hasSensor, showBioAuthPrompt } = useBioAuthHelper();
  const signIn = useSignIn();
  const later = useLater();
  // 0 is hidden and 1 is in place. It starts hidden only if the opener asked for the transition,
  // and `show` then brings the content in.
  const shown = useAnimatedValue(transitionContentIn ? 0 : 1);
  const [isBusy, setIsBusy] = useState(false);
  const [isLeaving, setIsLeaving] = useState(false);
  const isFrozen = isBusy || isLeaving;
  /** Set once the customer signs in or up otherwise: the sensor's answer is then ignored. */
  const hasChosen = useRef(false);
  // The login flow leads somebody who is signed in here only when the sensor may unlock the app.
  const canUnlock = async () =>
    (await isStillOn(navigation)) && halmAuthCredentialsRef.current !== null && !hasChosen.current;

  /** The latest `onLogin`: a link opened meanwhile replaces it. */
  const goOn = useEffectEvent(() => onLogin());

  // If the sensor doesn't recognise the customer, nothing changes and the form stays usable. The
  // spinner is on only while `goOn` runs, not during the prompt.
  async function unlock() {
    const prompt = () => showBioAuthPrompt(canUnlock);
    // Swiping out of the app first looks like "Cancel". One retry only: without a sensor a loop would never rest.
    const isRecognised = (await prompt()) || ((await isLeftSoon()) && (await prompt()));
    if (!isRecognised) return;
    setIsBusy(true);
    await goOn();
    setIsBusy(false); // the home may be out of reach
  }
  // With `forceDefaultLoginFlow` the sensor is never asked. The PIN page sets it when the customer
  // chooses the password there.
  useOnOpen(() => forceDefaultLoginFlow || later(unlock, 500));

  // Undoes what a login or sign-up left behind, so a return from a page above finds a form that
  // works. It is memoised because `useFocusEffect` runs again whenever it gets a new function,
  // which would clear the busy state in the middle of a request.
  const show = useCallback(() => {
    setIsBusy(false);
    setIsLeaving(false);
    Animated.spring(shown, { toValue: 1, ...SpringConfigs.CONTENT_IN, useNativeDriver }).start();
  }, [shown]);
  useFocusEffect(show);

  // Resolves the reason of a failure for `LoginForm` to show, or undefined once signed in. The
  // form may call it twice in a row, with and without a full stop, so a failed try has to release
  // `hasChosen` and `isBusy` again.
  async function logIn(email: string, password: string) {
    hasChosen.current = true;
    setIsBusy(true);
    // Taken before the first wait, so that it stands for the start in which the customer pressed
    // the button.
    const isSameStart = appStart.makeSameStartCheck();
    // The callback lets the sign-in ask whether this page is still the one in front.
    const failure = await signIn(email, password, () => isStillOn(navigation));
    if (failure === undefined) {
      const offer = await firstLoginOffer(accountPreferences, hasSensor);
      // Tests the start when it is called, not when it is made: an offer can stay open for long,
      // and the app may have started anew by the time it is dismissed.
      const enter = () => isSameStart() && goOn();
      // Without an offer the customer goes straight on. With one, `goOn` waits for `onDismiss`,
      // which comes after accepting as well as after declining.
      if (!offer) await enter();
      else if (isSameStart()) navigation.navigate(offer, { onDismiss: enter });
    } else hasChosen.current = false;
    setIsBusy(false);
    return failure;
  }

  // Freezes the page and fades it out first, then resets the app's state, and starts the buying
  // flow only when the reset is over. `hasChosen` is set before any wait, so a sensor prompt that
  // is still open can't sign the customer in meanwhile.
  async function signUp() {
    hasChosen.current = true;
    setIsLeaving(true);
    Animated.spring(shown, { toValue: 0, ...SpringConfigs.CONTENT_OUT, useNativeDriver }).start();
    await resetAppState();
    await buyFlow({ initialWelcomeOverlay: true, transitionContentIn: true });
    // Without this the page would stay faded out and frozen, as `isLeaving` is still true and
    // `shown` is on its way to 0.
    if (await isStillOn(navigation)) show(); // a link has led to this page again
  }

  // The content leaves and arrives by different offsets, so the hidden position depends on the
  // direction.
  const hidden = isLeaving ? CONTENT_TRANSITION_OUT_OFFSET_Y : CONTENT_TRANSITION_IN_OFFSET_Y;
  // At `shown` 0.25 the content has a quarter of its opacity and is still three quarters of the
  // offset away, while the spinner of a leaving page is at 0.75.
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [hidden, 0] });
  return (
    <View testID="login" style={styles.page}>
      <AnimatedLogo />
      {isLeaving && (
        <Animated.View style={[styles.leaving, { opacity: Animated.subtract(1, shown) }]}>
          <Spinner />
        </Animated.View>
      )}
      <Animated.View style={[styles.content, { opacity: shown, transform: [{ translateY }] }]}>
        <NavBar style={styles.bar}>
          <HelpButton onPress={openAnonymousHelp} />
        </NavBar>
        <KeyboardAvoidingView style={styles.belowLogo}>
          <ScrollView
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.form}
          >
            <TextTitle>{AppTexts.LP_Title}</TextTitle>
            <LoginForm
              isBusy={isBusy}
              isFrozen={isFrozen}
              onSubmit={logIn}
              onForgotPassword={(email) => navigation.navigate('ResetPasswordPage', { email })}
            />
            <TouchableOpacityActionWrapper
              testID="login-sign-up"
              disabled={isFrozen}
              onPress={signUp}
              style={styles.signUp}
            >
              <StyledText style={loginStyles.link} boldStyle={loginStyles.bold}>
                {AppTexts.LP_SignupButton}
              </StyledText>
            </TouchableOpacityActionWrapper>
            <AppVersion />
            {isTestBuild && (
              <>
                <SectionTitle style={styles.debug}>Debug only:</SectionTitle>
                <RadioButtonGroupEnvironment />
              </>
            )}
          </ScrollView>
        </KeyboardAvoidingView>
      </Animated.View>
    </View>
  );
}

/**
 * The logo is drawn outside the moving content, so `belowLogo` keeps its size plus 8 free above
 * the form.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: fromType('salmon').backgroundColor },
  leaving: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  content: { flex: 1 },
  bar: { paddingTop: AppDimensions.TOP_INSET },
  belowLogo: { marginTop: LOGO_TOP_SIZE + 8 },
  form: { paddingTop: 16, paddingBottom: AppDimensions.BOTTOM_SPACER, alignItems: 'center' },
  signUp: { marginTop: 16, padding: 10 },
  debug: { marginTop: 24, paddingTop: 16, borderTopWidth: 1, borderTopColor: Colors.GREY_DARK },
});
