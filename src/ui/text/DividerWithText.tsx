/*
 * Sets its children between two thin lines in a row, with some space below.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';

type Props = { testID?: string; children?: ReactNode };

/** A rule with a word in its middle. */
export function DividerWithText({ testID = 'dividerWithText', children }: Props) {
  // Both lines have `flex: 1` and so share equally the width that the text leaves, which keeps it
  // in the middle whatever its length.
  return (
    <View testID={testID} style={styles.row}>
      <View style={styles.line} />
      <Text style={styles.text}>{children}</Text>
      <View style={styles.line} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: 20 },
  line: { flex: 1, height: 1, backgroundColor: '#d3d3df' },
  text: { marginHorizontal: 10, fontFamily: Fonts.Euclid_Regular, fontSize: 14, color: Colors.BLACK },
});
