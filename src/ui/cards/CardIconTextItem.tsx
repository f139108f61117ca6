/*
 * Draws an optional glyph before a bold label, and nothing when the label is null, undefined or
 * empty, even if a glyph is given.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { IconFont } from '../icons/IconFont';
import { cardStyles } from './cardStyles';

type Props = { testID?: string; iconRef?: string | null; label?: string | null; style?: StyleProp<ViewStyle> };

/** A glyph and a bold text. */
export const CardIconTextItem = ({ testID = 'CardIconTextItem', iconRef, label, style }: Props) =>
  label ? (
    <View testID={testID} style={[cardStyles.row, styles.row, style]}>
      {iconRef ? <IconFont iconRef={iconRef} size={36} style={styles.glyph} /> : null}
      <Text style={[cardStyles.strong, styles.label]}>{label}</Text>
    </View>
  ) : null;

/**
 * The label's flex takes the width that the glyph leaves, so a long text wraps inside the row.
 */
const styles = StyleSheet.create({
  row: { paddingBottom: 5 },
  glyph: { marginRight: 12 },
  label: { flex: 1 },
});
