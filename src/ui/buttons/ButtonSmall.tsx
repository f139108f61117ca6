/*
 * Draws a small rounded label with an optional glyph on either side, inside a larger pressable
 * area. The outer `Pressable` owns the touch target and the caller's style, while the inner view
 * shows the pressed state through its fill. No press is reported from here.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { opacifyColor } from '../../models/formatters/opacifyColor';
import { IconFont } from '../icons/IconFont';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';

type Props = {
  children?: ReactNode;
  onPress?: () => void;
  /**
   * Stands after the text; `preIconRef` stands before it. Either may be missing.
   */
  iconRef?: string;
  preIconRef?: string;
  success?: boolean;
  /**
   * Extends the touch area past the target's edges; a caller with close neighbours can lower it.
   */
  hitSlop?: number;
  style?: StyleProp<ViewStyle>;
};

/** A pill inside a card. Whoever places it reports the press. */
export function ButtonSmall({ children, onPress, iconRef, preIconRef, success, hitSlop = 20, style }: Props) {
  // Both fills pass through `opacifyColor`: at 0.55 when at rest, and at that function's default
  // while pressed.
  const fill = success ? '#B1EAD1' : Colors.GREY;
  return (
    <Pressable accessibilityRole="button" hitSlop={hitSlop} onPress={() => onPress?.()} style={[styles.target, style]}>
      {({ pressed }) => (
        <View style={[styles.pill, { backgroundColor: pressed ? opacifyColor(fill) : opacifyColor(fill, 0.55) }]}>
          {preIconRef ? <IconFont iconRef={preIconRef} size={20} style={styles.before} /> : null}
          <Text style={styles.text}>{children}</Text>
          {iconRef ? <IconFont iconRef={iconRef} size={20} style={styles.after} /> : null}
        </View>
      )}
    </Pressable>
  );
}

/**
 * The target is at least 24 high but has a margin of -1.5 above and below, so it takes up 24 - 3 =
 * 21 in the layout, the same as the pill's minimum height. Change these three numbers together.
 */
const styles = StyleSheet.create({
  /** Browsers know no hit slop: there the target must itself be large enough, around the pill. */
  target: { minHeight: 24, marginVertical: -1.5, justifyContent: 'center' },
  pill: {
    minHeight: 21,
    borderRadius: 5,
    paddingHorizontal: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { fontFamily: Fonts.Euclid_Regular, fontSize: 10, textAlign: 'center', color: opacifyColor(Colors.BLACK) },
  before: { marginLeft: -4 },
  after: { marginLeft: -2, marginRight: -6 },
});
