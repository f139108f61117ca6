/*
 * Shows the logo and a spinner while preloadApp runs, and adds a text when the internet is known
 * to be out of reach. The page itself goes nowhere: it only sets the start going.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRootContext } from '../../client/RootContext';
import { hideSplash } from '../../native/splash';
import { preloadApp } from '../../start/preloadApp';
import { AnimatedLogo, LOGO_CENTER_SIZE, LOGO_CENTER_Y, LogoState } from '../../ui/background/AnimatedLogo';
import { useOnOpen } from '../../ui/hooks/useOnOpen';
import { Spinner } from '../../ui/icons/Spinner';
import { StyledText } from '../../ui/text/StyledText';
import { AppDimensions } from '../../ui/theme/AppDimensions';
import { TextStyles } from '../../ui/theme/TextStyles';

/** The first page, there until the app knows where to begin. Whenever it comes to the front, it starts the app. */
export function IntroPage() {
  // Compared with false on purpose: a state that is not known yet must not bring up the text.
  const isUnreachable = useRootContext((root) => root.isInternetReachable === false);
  useOnOpen(hideSplash);
  // The callback has to stay the same between renders, or each render in focus would start the app
  // again.
  useFocusEffect(
    useCallback(() => {
      void preloadApp();
    }, []),
  );

  return (
    <View testID="intro-page" style={styles.page}>
      <AnimatedLogo initialState={LogoState.CENTER} />
      <View style={styles.below}>
        <Spinner />
        {isUnreachable && (
          <StyledText style={styles.text}>
            Please wait, our app will take about one minute to load. Thanks for your patience.
          </StyledText>
        )}
      </View>
    </View>
  );
}

/**
 * The margin is built from the logo's own constants, so the spinner moves along if they change.
 */
const styles = StyleSheet.create({
  page: { width: AppDimensions.FULL_WIDTH, height: AppDimensions.SCREEN_HEIGHT },
  below: {
    marginTop: LOGO_CENTER_Y + LOGO_CENTER_SIZE + 20,
    gap: 20,
    paddingHorizontal: AppDimensions.HORIZONTAL_INSET_LARGE,
  },
  text: { ...TextStyles.lead, textAlign: 'center' },
});
