/*
 * Draws an allowance as a rounded bar with an icon, a label and the text from allowanceText. A
 * white layer behind them covers the share that is left.
 */
import { StyleSheet, Text, View } from 'react-native';
import { IconFont } from '../../icons/IconFont';
import { Colors } from '../../theme/Colors';
import { cardStyles } from '../cardStyles';
import { type Allowance, allowanceText } from './allowanceText';

/** One allowance as a bar: white as far as it is left. */
export function Graph(allowance: Allowance) {
  const { progress = 0, iconRef, label } = allowance;
  // Progress is the percentage used: 30 leaves a white part of 70%, and 130 is cut to 100, which
  // leaves none. The fallback to 0 catches null and NaN, which the default above lets through.
  const used = Math.min(100, Math.max(0, progress || 0));
  return (
    <View accessible style={styles.bar}>
      <View style={[styles.left, { width: `${100 - used}%` }]} />
      <IconFont iconRef={iconRef} size={30} />
      <Text style={[cardStyles.text, styles.label]}>{label}</Text>
      <Text style={cardStyles.strong}>{allowanceText(allowance)}</Text>
    </View>
  );
}

/**
 * The white layer is positioned absolutely and comes first, so the icon and texts are drawn over
 * it; the hidden overflow clips it to the round ends.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: 42,
    paddingLeft: 10,
    paddingRight: 18,
    borderRadius: 30,
    backgroundColor: '#ffddd4',
    overflow: 'hidden',
    flexDirection: 'row',
    alignItems: 'center',
  },
  left: { position: 'absolute', top: 0, bottom: 0, left: 0, backgroundColor: Colors.WHITE },
  label: { flex: 1, marginHorizontal: 8 },
});
