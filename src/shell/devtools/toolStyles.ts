/*
 * Shares text, label and row styles among the developer tools; text and label differ in font
 * weight alone, so they line up in one row.
 */
import { StyleSheet } from 'react-native';
import { Colors } from '../../ui/theme/Colors';
import { Fonts } from '../../ui/theme/Fonts';

export const toolStyles = StyleSheet.create({
  text: { fontFamily: Fonts.Euclid_Regular, fontSize: 14, lineHeight: 28, color: Colors.BLACK },
  label: { fontFamily: Fonts.Euclid_SemiBold, fontSize: 14, lineHeight: 28, color: Colors.BLACK },
  /** Switches stand in line with the other rows. */
  row: { paddingHorizontal: 0 },
});
