/*
 * Draws a panel with the caller's message and a button to try again. The message sits in a live
 * region with the alert role, apart from the button. Without an `onRetry` the press asks the buy
 * store to refresh the plan summary; the panel itself keeps no state and stays until its parent
 * removes it.
 */
import { StyleSheet, View } from 'react-native';
import { BuyContext } from '../../../stores/buy/BuyContext';
import { ButtonRounded } from '../../../ui/buttons/ButtonRounded';
import { LiveRegion } from '../../../ui/text/LiveRegion';
import { StyledText } from '../../../ui/text/StyledText';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import { Fonts } from '../../../ui/theme/Fonts';
import { TextStyles } from '../../../ui/theme/TextStyles';

type Props = {
  message: string;
  /** Asks for the price of the order, unless told otherwise. */
  onRetry?: () => void;
  testID?: string;
};

/**
 * Looks up the store at the press, not at render, so the panel needs no subscription. It takes no
 * arguments, so nothing that the button passes on reaches the store.
 */
const refreshOrder = () => BuyContext.getState().refreshPlanSummary();

/** Stands in the place of a price that couldn't be had, with the way to ask again. */
export const PriceFailure = ({ message, onRetry = refreshOrder, testID }: Props) => (
  <View testID={testID} style={styles.panel}>
    <LiveRegion role="alert">
      <StyledText style={styles.message}>{message}</StyledText>
    </LiveRegion>
    <ButtonRounded autoWidth useMinWidth disableBoundingBox onPress={onRetry} style={styles.button}>
      Try again
    </ButtonRounded>
  </View>
);

const styles = StyleSheet.create({
  panel: {
    width: '100%',
    marginTop: 30,
    paddingVertical: 24,
    paddingHorizontal: AppDimensions.HORIZONTAL_INSET,
    gap: 16,
    backgroundColor: Colors.PINK,
  },
  message: { ...TextStyles.large, fontFamily: Fonts.Euclid_Medium },
  button: { alignSelf: 'flex-end' },
});
