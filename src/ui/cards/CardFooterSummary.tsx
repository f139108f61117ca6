/*
 * Draws a row with a title and subtitle on the left, which take the free width, and an amount on
 * the right. The amount goes through getFormattedAmount unless the caller turns that off. The row
 * is exposed to screen readers as one element.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { getFormattedAmount } from '../../models/formatters/money';
import { StyledText } from '../text/StyledText';
import { CardSeparator } from './CardSeparator';
import { cardStyles } from './cardStyles';

type Props = {
  testID?: string;
  title?: ReactNode;
  subtitle?: string | null;
  /**
   * Tested against null and undefined rather than for truthiness, so an amount of 0 is still
   * drawn.
   */
  amount?: number | string | null;
  /** Else the amount is shown as it is. */
  isAmountFormatted?: boolean;
  isRedAmount?: boolean;
  /**
   * The line lies along the row's top edge and is positioned absolutely, so turning it on doesn't
   * shift the words.
   */
  showSeparator?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Closes a summary with what there is to pay. */
export const CardFooterSummary = ({
  testID = 'cardLineItem',
  title,
  subtitle,
  amount,
  isAmountFormatted = true,
  isRedAmount = false,
  showSeparator = false,
  style,
}: Props) => (
  <View testID={testID} accessible style={[cardStyles.row, styles.row, style]}>
    {showSeparator && <CardSeparator style={styles.separator} />}
    <View style={styles.words}>
      <Text style={[cardStyles.text, styles.title]}>{title}</Text>
      <StyledText style={[cardStyles.small, styles.subtitle]}>{subtitle}</StyledText>
    </View>
    {amount === null || amount === undefined ? null : (
      <Text style={[cardStyles.amount, styles.amount, isRedAmount && cardStyles.red]}>
        {isAmountFormatted ? getFormattedAmount(amount) : amount}
      </Text>
    )}
  </View>
);

/**
 * Aligned to the top, so that the amount stays beside the title when the subtitle wraps.
 */
const styles = StyleSheet.create({
  row: { paddingBottom: 5, alignItems: 'flex-start' },
  separator: { position: 'absolute', top: 1, left: 0, right: 0 },
  words: { flex: 1 },
  title: { marginBottom: 4, fontSize: 18, lineHeight: 24 },
  subtitle: { lineHeight: 15 },
  amount: { marginTop: 4, lineHeight: 26 },
});
