/*
 * Shows the store's unread count as a small pill and asks the store to fetch it on mounting.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { useFreshContext } from '../../stores/chat/FreshContext';
import { useOnOpen } from '../hooks/useOnOpen';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';

/** How many chat messages wait to be read; nothing while there are none. Asks again wherever it first shows. */
export function UnreadBadge({ style }: { style: StyleProp<TextStyle> }) {
  const unreadCount = useFreshContext((chat) => chat.unreadCount);
  const getUnreadCount = useFreshContext((chat) => chat.getUnreadCount);
  // Has to stand before the early return: hooks must run on every render, and the count is asked
  // for while there is still nothing to draw.
  useOnOpen(getUnreadCount);
  if (unreadCount <= 0) return null;
  return <Text style={[styles.badge, style]}>{unreadCount}</Text>;
}

/**
 * Positioned absolutely, so the caller's style has to say where it goes.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    minWidth: 20,
    paddingVertical: 3,
    paddingHorizontal: 6,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: Colors.RED,
    fontFamily: Fonts.Euclid_Medium,
    fontSize: 11,
    textAlign: 'center',
    color: Colors.WHITE,
  },
});
