import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '../../../ui/theme/Colors';
import { Fonts } from '../../../ui/theme/Fonts';

type Props = {
  /** Says which state of the control this is. */
  label: string;
  /** The colour that the control stands on in the app. */
  on?: string;
  children: ReactNode;
};

/** One control in one state, under a small caption. */
export function Specimen({ label, on = Colors.TRANSPARENT, children }: Props) {
  return (
    <View style={styles.specimen}>
      <Text style={styles.label}>{label}</Text>
      <View style={{ backgroundColor: on }}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  specimen: { paddingTop: 12, gap: 4 },
  label: { fontFamily: Fonts.Euclid_Regular, fontSize: 11, color: Colors.BLUE, paddingHorizontal: 27 },
});
