/*
 * Stacks a figure, a label and a description, which screen readers take as one element. A null
 * value leaves out just the figure, while 0 is shown; numbers are shortened by countText, so 1500
 * reads "1.5k".
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '../../theme/Colors';
import { Fonts } from '../../theme/Fonts';
import { cardStyles } from '../cardStyles';
import { countText } from './countText';
import { treesLabel } from './treesLabel';

type Props = {
  /** Null while nobody knows. */
  value: number | string | null;
  /**
   * Passed through treesLabel together with the value, so the wording can depend on the count;
   * `desc` is shown as it is.
   */
  label?: string;
  desc?: string;
  largeNumber?: boolean;
};

/** A large figure and what it counts. */
export const Stat = ({ value, label, desc, largeNumber = false }: Props) => (
  <View accessible style={styles.stat}>
    {value !== null && <Text style={[styles.figure, largeNumber && styles.large]}>{countText(value)}</Text>}
    {label ? <Text style={[cardStyles.small, styles.text, styles.label]}>{treesLabel(label, value)}</Text> : null}
    {desc ? <Text style={[cardStyles.small, styles.text]}>{desc}</Text> : null}
  </View>
);

/**
 * `large` comes after `figure` in the style list and so overrides its size and its negative
 * margin.
 */
const styles = StyleSheet.create({
  stat: { marginBottom: 20, paddingHorizontal: 40, alignItems: 'center' },
  figure: { marginBottom: -5, fontFamily: Fonts.Euclid_SemiBold, fontSize: 27, color: Colors.BLACK },
  large: { marginBottom: 0, fontSize: 40 },
  text: { textAlign: 'center' },
  label: { fontFamily: Fonts.Euclid_SemiBold },
});
