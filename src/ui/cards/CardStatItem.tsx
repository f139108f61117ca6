/*
 * Draws one line with a label, a value, an arrow and a percentage. The sign of the percentage is
 * carried by the arrow's direction and its spoken label, and the number itself is printed without
 * it. With isEmpty, bars take the place of the value and the percentage, and the arrow turns as
 * pale as they are.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Picture } from '../pictures/Picture';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import { cardStyles } from './cardStyles';

type Props = {
  testID?: string;
  /**
   * Without a label a bar is drawn in its place, whether or not isEmpty is set; with isEmpty a
   * given label stays, in a paler colour.
   */
  label?: string | null;
  value?: string | null;
  /** The change since the period before. */
  percentage?: number | null;
  /** There is nothing to compare with: pale bars stand for the figures. */
  isEmpty?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * Shared by the bars and the arrow, so that they look like one placeholder.
 */
const EMPTY = '#f9f9f9';

/** A figure, and how much it rose or fell. */
export function CardStatItem({ testID = 'cardStatItem', label, value, percentage, isEmpty = false, style }: Props) {
  // A missing percentage counts as 0. For example, -12 gives a down arrow and "12", and 12 gives
  // an up arrow and "12".
  const change = percentage ?? 0;
  const isRising = change > 0;
  return (
    <View testID={testID} accessible style={[cardStyles.row, styles.row, style]}>
      {label ? (
        <Text testID={`${testID}-label`} style={[cardStyles.text, styles.label, isEmpty && styles.paleLabel]}>
          {label}
        </Text>
      ) : (
        <View style={[styles.bar, styles.labelBar]} />
      )}
      {isEmpty ? (
        <View style={[styles.bar, styles.figureBar, styles.valueBar]} />
      ) : (
        <Text style={styles.value}>{value}</Text>
      )}
      <Picture
        name="arrow"
        size={10}
        color={isEmpty ? EMPTY : Colors.BLACK}
        label={isEmpty ? undefined : isRising ? 'up' : 'down'}
        style={[styles.arrow, isRising && styles.rising]}
      />
      {isEmpty ? (
        <View style={[styles.bar, styles.figureBar]} />
      ) : (
        <>
          <Text style={styles.change}>{Math.abs(change)}</Text>
          <Text style={[cardStyles.small, styles.percent]}>%</Text>
        </>
      )}
    </View>
  );
}

/**
 * The picture is used unturned for "down", and rising turns it by 180 degrees. The value's flex
 * pushes the arrow and the percentage to the right edge; valueBar has a fixed width, so its
 * automatic right margin does that job instead.
 */
const styles = StyleSheet.create({
  row: { minHeight: 40 },
  label: { minWidth: 55 },
  paleLabel: { color: '#DFDFE7' },
  bar: { height: 10, borderRadius: 2, backgroundColor: EMPTY },
  labelBar: { width: 45, marginRight: 10 },
  figureBar: { width: 40 },
  valueBar: { marginRight: 'auto' },
  value: { flex: 1, fontFamily: Fonts.Euclid_Regular, fontSize: 10, color: Colors.BLACK, opacity: 0.6 },
  arrow: { marginRight: 4 },
  rising: { transform: [{ rotate: '180deg' }] },
  change: {
    minWidth: 30,
    fontFamily: Fonts.Euclid_Regular,
    fontSize: 18,
    color: Colors.BLACK,
    textAlign: 'right',
  },
  percent: { marginLeft: 2 },
});
