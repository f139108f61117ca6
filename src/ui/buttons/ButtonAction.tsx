/*
 * Draws a pressable row with its text on the left and a forward glyph on the right, and a hairline
 * below on request. A press goes through `reportPress` before the caller's handler runs. The text
 * of the children serves both as the report and as the accessible name.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, TouchableOpacity, type ViewStyle } from 'react-native';
import { getNodeText } from '../../models/formatters/getNodeText';
import { IconFont } from '../icons/IconFont';
import { BoundingBox } from '../theme/BoundingBox';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import { RowSeparator } from './RowSeparator';
import { reportPress } from './reportPress';

type Props = {
  children?: ReactNode;
  /**
   * Without it the touchable gets no handler at all, so nothing is reported either.
   */
  onPress?: () => void;
  testID?: string;
  showSeparator?: boolean;
  disableBoundingBox?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A full-width row of text that leads on, such as the links to the terms under a purchase summary. */
export function ButtonAction({
  children,
  onPress,
  testID = 'roundButton',
  showSeparator = false,
  disableBoundingBox,
  style,
}: Props) {
  const label = getNodeText(children);
  // The report reads the active route at the moment of the call. If `onPress` came first and
  // navigated, the report could name the next page.
  const press = () => {
    reportPress(label);
    onPress?.();
  };
  return (
    <BoundingBox disableBoundingBox={disableBoundingBox} paddingHorizontal={49} paddingVertical={0}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-label={label || testID}
        testID={testID}
        activeOpacity={0.8}
        onPress={onPress && press}
        style={[styles.row, style]}
      >
        <Text style={styles.label}>{children}</Text>
        <IconFont iconRef="forward" size={14} />
      </TouchableOpacity>
      {showSeparator && <RowSeparator />}
    </BoundingBox>
  );
}

/**
 * The height is a minimum, so text that wraps makes the row taller. `flex: 1` on the label pushes
 * the glyph to the far edge.
 */
const styles = StyleSheet.create({
  row: { width: '100%', minHeight: 54, paddingVertical: 8, flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1, fontFamily: Fonts.Euclid_Regular, fontSize: 14, color: Colors.BLACK },
});
