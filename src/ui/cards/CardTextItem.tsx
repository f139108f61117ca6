/*
 * Draws a text through StyledText in a padded row, with an optional line above it, and nothing
 * when the text is null, undefined or empty.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { StyledText } from '../text/StyledText';
import { Fonts } from '../theme/Fonts';
import { CardSeparator } from './CardSeparator';
import { cardStyles } from './cardStyles';

type Props = {
  testID?: string;
  text?: string | null;
  /**
   * Swaps the small medium style for the strong one rather than adding to it. Red is applied after
   * either, so it wins over their colour.
   */
  isBold?: boolean;
  isRed?: boolean;
  showSeparator?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A row of plain text. */
export const CardTextItem = ({
  testID = 'cardTextItem',
  text,
  isBold = false,
  isRed = false,
  showSeparator = false,
  style,
}: Props) =>
  text ? (
    <View testID={testID} style={[styles.row, style]}>
      {showSeparator && <CardSeparator style={styles.separator} />}
      <StyledText style={[isBold ? cardStyles.strong : [cardStyles.small, styles.medium], isRed && cardStyles.red]}>
        {text}
      </StyledText>
    </View>
  ) : null;

/**
 * The separator starts at 22, level with the text's padding, and runs to the right edge.
 */
const styles = StyleSheet.create({
  row: { width: '100%', minHeight: 54, paddingHorizontal: 22, paddingTop: 15, paddingBottom: 5 },
  separator: { position: 'absolute', top: 0, left: 22, right: 0 },
  medium: { fontFamily: Fonts.Euclid_Medium },
});
