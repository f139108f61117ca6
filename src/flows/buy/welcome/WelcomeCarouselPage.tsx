/*
 * Runs the opening page as three modes on two animated values. `mode` changes at once on a press,
 * and an effect then springs `modeValue` to 0 for the overlay or to 1 for sign-up and login;
 * `arrive` does what has to wait for the end of that spring. `contentIn` brings the page in and
 * takes the sign-up content out again. Login is thus reached in two ways: from the overlay through
 * the LOGIN mode, and from the sign-up content through `leaveForLogin`. On each focus the mode
 * goes back to the one the page started with.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { SIMChannelEnum } from '../../../base/AppEnums';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { invertAnimatedValue } from '../../../models/formatters/invertAnimatedValue';
import { loginFlow } from '../../../start/startFlows';
import { useBuyContext } from '../../../stores/buy/BuyContext';
import { AnimatedLogo } from '../../../ui/background/AnimatedLogo';
import { Background } from '../../../ui/background/Background';
import { BackgroundPositionEnum } from '../../../ui/background/positions';
import { useAnimatedValue } from '../../../ui/motion/useAnimatedValue';
import { useNativeDriver } from '../../../ui/motion/useNativeDriver';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import {
  CONTENT_TRANSITION_IN_OFFSET_Y,
  CONTENT_TRANSITION_OUT_OFFSET_Y,
  SpringConfigs,
} from '../../../ui/theme/SpringConfigs';
import { SignUpContent } from './SignUpContent';
import { WelcomeMode } from './WelcomeMode';
import { WelcomeOverlay } from './WelcomeOverlay';

const { WELCOME_OVERLAY, SIGNUP, LOGIN } = WelcomeMode;

const signUpSpring = {
  stiffness: 50,
  damping: 25,
  mass: 1,
  // Nobody sees the last hundredth, and the content may wait for the end.
  restDisplacementThreshold: 0.01,
  restSpeedThreshold: 0.05,
  overshootClamping: true,
};
/**
 * Comes to rest within 0.15 of the goal instead of 0.01. Login opens at that end, so the customer
 * doesn't wait for the slow tail.
 */
const loginSpring = {
  stiffness: 200,
  damping: 100,
  mass: 1,
  restDisplacementThreshold: 0.15,
  restSpeedThreshold: 0.15,
  overshootClamping: true,
};

/** Where a phone that knows nobody yet begins: a welcome that gives way to how one becomes a customer. */
export function WelcomeCarouselPage() {
  const navigation = useAppNavigation();
  const params = useRouteParams<'WelcomeCarouselPage'>();
  const { initialWelcomeOverlay = true, transitionContentIn = false, backFromRetail = false } = params;
  const { simChannel, resetRetailState } = useBuyContext('simChannel', 'resetRetailState');

  const startMode = initialWelcomeOverlay ? WELCOME_OVERLAY : SIGNUP;
  const [mode, setMode] = useState<WelcomeMode>(startMode);
  const modeValue = useAnimatedValue(initialWelcomeOverlay ? 0 : 1);
  const contentIn = useAnimatedValue(initialWelcomeOverlay || transitionContentIn ? 0 : 1);
  const [isWaiting, setWaiting] = useState(false);
  const [isLeavingUp, setLeavingUp] = useState(false);

  useEffect(() => {
    Animated.spring(contentIn, { toValue: 1, ...SpringConfigs.CONTENT_IN, useNativeDriver }).start();
  }, [contentIn]);

  useFocusEffect(useCallback(() => setMode(startMode), [startMode]));

  const logIn = () => void loginFlow({ transitionContentIn: true });

  const arrive = useEffectEvent((arrived: WelcomeMode, isComplete: boolean) => {
    if (arrived === LOGIN && isComplete) logIn();
    // Unlike login, this doesn't ask for a finished spring: an interrupted one must still reset
    // the retail state and take the spinner away.
    if (arrived === SIGNUP && backFromRetail) {
      resetRetailState();
      setWaiting(false);
    }
  });
  // Runs on mount too, so a page that opens on sign-up with `backFromRetail` reaches the reset in
  // `arrive` without a press. A new spring on the same value stops the one before, whose callback
  // then gets `finished` as false.
  useEffect(() => {
    const toValue = mode === WELCOME_OVERLAY ? 0 : 1;
    const spring = mode === LOGIN ? loginSpring : signUpSpring;
    Animated.spring(modeValue, { toValue, ...spring, useNativeDriver }).start(({ finished }) => arrive(mode, finished));
  }, [mode, modeValue]);

  function choosePlan() {
    // A link may have brought a SIM from a shop, which is not what this customer is after.
    if (simChannel === SIMChannelEnum.RETAIL) resetRetailState();
    navigation.navigate('ChoosePlanPage', { transition: 'slideFromRight' });
  }

  function showSignUp() {
    setWaiting(backFromRetail);
    setMode(SIGNUP);
  }

  function leaveForLogin() {
    setLeavingUp(true);
    Animated.spring(contentIn, { toValue: 0, ...SpringConfigs.CONTENT_OUT, useNativeDriver }).start(({ finished }) => {
      if (finished) logIn();
    });
  }

  // Sign-up shows only from 0.6 on, after the overlay's text has gone at 0.4. At 0.8 `arriving` is
  // 0.5, so with `contentIn` at 1 the content is half visible and half of `hiddenAt` away from its
  // place.
  const arriving = modeValue.interpolate({ inputRange: [0.6, 1], outputRange: [0, 1], extrapolate: 'clamp' });
  const visibility = Animated.multiply(contentIn, arriving);
  const hiddenAt = isLeavingUp ? CONTENT_TRANSITION_OUT_OFFSET_Y : CONTENT_TRANSITION_IN_OFFSET_Y;
  const translateY = visibility.interpolate({ inputRange: [0, 1], outputRange: [hiddenAt, 0] });

  // The overlay stays mounted after its mode has ended, so that it can play its way out. Sign-up
  // is mounted in its own mode alone; otherwise it would show on the way to login, where
  // `modeValue` reaches 1 too.
  return (
    <View testID="welcome" style={styles.page}>
      {mode === WELCOME_OVERLAY && <Background position={BackgroundPositionEnum.HOME} />}
      {initialWelcomeOverlay && (
        <WelcomeOverlay
          mode={mode}
          modeValue={modeValue}
          contentIn={contentIn}
          onGetSim={showSignUp}
          onActivateSim={() => navigation.navigate('BuyActivateNewSimPage', { transitionContentIn: false })}
          onLogIn={() => setMode(LOGIN)}
        />
      )}
      {mode === SIGNUP && (
        <Animated.View style={[styles.content, { opacity: visibility, transform: [{ translateY }] }]}>
          <SignUpContent isWaiting={isWaiting} onStart={choosePlan} onLogIn={leaveForLogin} />
        </Animated.View>
      )}
      <AnimatedLogo transition={invertAnimatedValue(modeValue)} style={mode === WELCOME_OVERLAY && styles.middle} />
    </View>
  );
}

/**
 * With a screen of 800 and a page just as high, `middle` comes to 400 - 400 = 0; on a split page
 * of 500 it comes to 250 - 400 = -150.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PINK },
  content: { ...StyleSheet.absoluteFill },
  // The title begins below the middle of the page, which is lower than the screen while that is split.
  middle: { top: '50%', marginTop: -AppDimensions.SCREEN_HEIGHT / 2 },
});
