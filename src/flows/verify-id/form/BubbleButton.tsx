/*
 * Draws a document as a pressable card with a label, an optional second line and an arrow. When no
 * attempts remain, the card stays visible but can't be pressed.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { cardStyles } from '../../../ui/cards/cardStyles';
import { IconFont } from '../../../ui/icons/IconFont';
import { StyledText } from '../../../ui/text/StyledText';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import { Fonts } from '../../../ui/theme/Fonts';
import { TextStyles } from '../../../ui/theme/TextStyles';

type Props = {
  /**
   * Plain text, because it goes straight into the label.
   */
  children: string;
  /** A line under the label. */
  text?: string;
  /**
   * Switches off the press, fades the card and adds the red line, all together.
   */
  isExhausted?: boolean;
  /**
   * Isn't called while the card is exhausted.
   */
  onPress: () => void;
};

/** A document to choose. Which one a customer holds is reported to nobody. */
export const BubbleButton = ({ children, text, isExhausted = false, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.7}
    disabled={isExhausted}
    onPress={onPress}
    style={[cardStyles.frame, styles.card, isExhausted && styles.faded]}
  >
    <View style={styles.words}>
      <StyledText style={styles.label}>{children}</StyledText>
      {text && <StyledText style={styles.text}>{text}</StyledText>}
      {isExhausted && <StyledText style={[styles.text, styles.red]}>no attempts remaining</StyledText>}
    </View>
    <IconFont iconRef="forward" size={16} />
  </TouchableOpacity>
);

/**
 * The height is a minimum, so further lines make the card grow. The words take all the width that
 * is left, which keeps the arrow at the right edge.
 */
const styles = StyleSheet.create({
  card: {
    width: AppDimensions.FULL_WIDTH - 2 * AppDimensions.HORIZONTAL_INSET,
    minHeight: 66,
    alignSelf: 'center',
    marginBottom: 12,
    paddingVertical: 14,
    paddingHorizontal: 20,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
  },
  faded: { opacity: 0.5 },
  words: { flex: 1 },
  label: { ...TextStyles.large, fontFamily: Fonts.Euclid_SemiBold },
  text: TextStyles.small,
  red: { color: Colors.RED },
});
