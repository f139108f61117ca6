/*
 * Draws the help glyph with the unread badge over it and makes both one button. A press is
 * reported first and then handed to the caller.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { useFreshContext } from '../../stores/chat/FreshContext';
import { reportPress } from '../buttons/reportPress';
import { IconFont } from '../icons/IconFont';
import { AppDimensions } from '../theme/AppDimensions';
import { UnreadBadge } from './UnreadBadge';

type Props = { testID?: string; style?: StyleProp<ViewStyle>; onPress?: () => void };

/** The help glyph at the right edge of a header, with the number of unread chat messages. */
export function HelpButton({ testID = 'helpButton', style, onPress }: Props) {
  // The count is read here for the spoken label alone; the badge reads it from the store for
  // itself.
  const unreadCount = useFreshContext((chat) => chat.unreadCount);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={unreadCount > 0 ? `Help, ${unreadCount} unread` : 'Help'}
      testID={testID}
      activeOpacity={0.8}
      onPress={() => {
        // Reported even when no onPress is given.
        reportPress('Help');
        onPress?.();
      }}
      style={[styles.area, style]}
    >
      <IconFont iconRef="help" size={36} />
      <UnreadBadge style={styles.badge} />
    </TouchableOpacity>
  );
}

/**
 * The area spans its parent's full height and is 120 wide, so it can be pressed well beyond the 36
 * of the glyph. A style from the caller comes later and wins.
 */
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
