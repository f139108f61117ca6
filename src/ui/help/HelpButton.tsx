import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { reportPress } from '../buttons/reportPress';
import { IconFont } from '../icons/IconFont';
import { AppDimensions } from '../theme/AppDimensions';
import { UnreadBadge } from './UnreadBadge';

type Props = { testID?: string; style?: StyleProp<ViewStyle>; onPress?: () => void };

/** The help glyph at the right edge of a header, with the number of unread chat messages. */
export const HelpButton = ({ testID = 'helpButton', style, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-label="Help"
    testID={testID}
    activeOpacity={0.8}
    onPress={() => {
      reportPress('Help');
      onPress?.();
    }}
    style={[styles.area, style]}
  >
    <IconFont iconRef="help" size={36} />
    <UnreadBadge style={styles.badge} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: 120,
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingRight: AppDimensions.HORIZONTAL_INSET,
  },
  badge: { top: 5, left: 42 },
});
