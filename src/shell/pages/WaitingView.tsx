/*
 * Shows the centred logo and a spinner, with a text to ask for patience when the internet is out
 * of reach. It starts and loads nothing, so whoever renders it has to take it away.
 */
import { StyleSheet, View } from 'react-native';
import { useRootContext } from '../../client/RootContext';
import { AnimatedLogo, LOGO_CENTER_SIZE, LOGO_CENTER_Y, LogoState } from '../../ui/background/AnimatedLogo';
import { Spinner } from '../../ui/icons/Spinner';
import { StyledText } from '../../ui/text/StyledText';
import { AppDimensions } from '../../ui/theme/AppDimensions';
import { TextStyles } from '../../ui/theme/TextStyles';

/** Shows while nobody knows yet which page the customer may see. */
export function WaitingView() {
  // Only a definite false counts; while reachability is unknown, the spinner stands alone.
  const isUnreachable = useRootContext((root) => root.isInternetReachable === false);
  return (
    <>
      <AnimatedLogo initialState={LogoState.CENTER} />
      <View style={styles.below}>
        <Spinner />
        {isUnreachable && (
          <StyledText style={styles.text}>
            Please wait, our app will take about one minute to load. Thanks for your patience.
          </StyledText>
        )}
      </View>
    </>
  );
}

/**
 * The logo's position and size plus 20 give the spinner's distance from the top.
 */
const styles = StyleSheet.create({
  below: {
    marginTop: LOGO_CENTER_Y + LOGO_CENTER_SIZE + 20,
    gap: 20,
    paddingHorizontal: AppDimensions.HORIZONTAL_INSET_LARGE,
  },
  text: { ...TextStyles.lead, textAlign: 'center' },
});
