/*
 * Lays out a number and its text side by side, so that wrapped lines stay aligned beside the
 * number.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { StyledText } from '../../../ui/text/StyledText';
import { Colors } from '../../../ui/theme/Colors';
import { Fonts } from '../../../ui/theme/Fonts';
import { TextStyles } from '../../../ui/theme/TextStyles';

/**
 * The children must be exactly two, number first, because the component takes them apart by
 * position.
 */
type Props = {
  /** The number, and the text beside it. */
  children: [number, ReactNode];
  numberColor?: string;
  color?: string;
  align?: TextStyle['textAlign'];
  /**
   * Applied last, so it overrides color, align and the default text style.
   */
  textStyle?: StyleProp<TextStyle>;
  /** Moves the number down, to the height of the text's first line. */
  numberTop?: number;
  testID?: string;
};

/** One of a few numbered steps. */
export function LineTextItem({
  children: [number, text],
  numberColor = Colors.BLACK,
  color = Colors.BLACK,
  align = 'left',
  textStyle,
  numberTop = 0,
  testID,
}: Props) {
  // The test ID goes on the text, not on the row or the number.
  return (
    <View style={styles.row}>
      <StyledText style={[styles.number, { color: numberColor, marginTop: numberTop }]}>{number}</StyledText>
      <StyledText testID={testID} style={[styles.text, { color, textAlign: align }, textStyle]}>
        {text}
      </StyledText>
    </View>
  );
}

/**
 * The text starts 62 from the left edge: 40 padding, 12 for the number and 10 margin. A wider
 * number needs a larger fixed width.
 */
const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', alignItems: 'flex-start', paddingLeft: 40, paddingRight: 60 },
  number: { width: 12, marginRight: 10, fontFamily: Fonts.Euclid_Medium, fontSize: 20, lineHeight: 24 },
  text: { flex: 1, ...TextStyles.body },
});
