/*
 * Draws a line of text with an optional glyph beside it, and leaves pressing and reporting to
 * `TouchableOpacityActionWrapper`. The wrapper runs the action first and then reports the link's
 * text, or the test ID if there is no text.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { IconFont } from '../icons/IconFont';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import { TouchableOpacityActionWrapper } from './TouchableOpacityActionWrapper';

type Props = {
  children?: ReactNode;
  iconRef?: string;
  /**
   * The glyph comes first in the markup either way; 'right' only reverses the row.
   */
  iconAlignment?: 'left' | 'right';
  onPress?: () => void;
  testID?: string;
};

/** A text link with an optional glyph, such as "Back" and "Skip". */
export const IconLink = ({ children, iconRef, iconAlignment = 'left', onPress, testID }: Props) => (
  <TouchableOpacityActionWrapper
    testID={testID}
    hitSlop={10}
    activeOpacity={0.8}
    onPress={onPress}
    style={[styles.row, iconAlignment === 'right' && styles.reversed]}
  >
    {iconRef ? <IconFont iconRef={iconRef} size={36} style={styles.glyph} /> : null}
    <Text style={styles.text}>{children}</Text>
  </TouchableOpacityActionWrapper>
);

/**
 * The glyph's margin of -10 outweighs the gap of 6, so its box reaches 4 into the text's side.
 */
const styles = StyleSheet.create({
  row: { minHeight: 24, flexDirection: 'row', alignItems: 'center', gap: 6 },
  reversed: { flexDirection: 'row-reverse' },
  glyph: { marginHorizontal: -10 },
  text: { fontFamily: Fonts.Euclid_Medium, fontSize: 14, color: Colors.BLACK },
});
