/*
 * Draws a small text link with the help glyph and the unread badge. It reports a press and then
 * leaves the rest to the caller.
 */
import { type StyleProp, StyleSheet, Text, TouchableOpacity, type ViewStyle } from 'react-native';
import { reportPress } from '../buttons/reportPress';
import { IconFont } from '../icons/IconFont';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import { UnreadBadge } from './UnreadBadge';

/**
 * The opacity applies at rest, and a pressed link goes to 80% of it: the default 0.5 becomes 0.4.
 */
type Props = { testID?: string; style?: StyleProp<ViewStyle>; opacity?: number; onPress?: () => void };

/** "Need help?", with the number of unread chat messages. */
export const HelpLink = ({ testID = 'helpButton', style, opacity = 0.5, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    testID={testID}
    activeOpacity={opacity * 0.8}
    hitSlop={8}
    onPress={() => {
      // Comes before the caller's handler and doesn't depend on there being one.
      reportPress('Help');
      onPress?.();
    }}
    style={[styles.row, { opacity }, style]}
  >
    <Text style={styles.text}>Need help?</Text>
    <IconFont iconRef="help" size={26} style={styles.glyph} />
    <UnreadBadge style={styles.badge} />
  </TouchableOpacity>
);

/**
 * The negative offsets put the badge just outside the row's top right corner. They work because
 * the badge is positioned absolutely.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', paddingVertical: 4 },
  text: { marginRight: 3, fontFamily: Fonts.Euclid_Regular, fontSize: 12, color: Colors.BLACK },
  glyph: { marginRight: -3 },
  badge: { top: -8, right: -10 },
});
