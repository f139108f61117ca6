import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { IconFont } from '../icons/IconFont';
import { Colors } from '../theme/Colors';
import { cardStyles } from './cardStyles';

type Props = {
  testID?: string;
  iconRef?: string | null;
  label?: string | null;
  theme?: 'blue' | 'red';
  style?: StyleProp<ViewStyle>;
};

/** The coloured band on top of a card. */
export const CardHeader = ({ testID = 'cardHeader', iconRef, label, theme = 'blue', style }: Props) => (
  <View
    testID={testID}
    style={[cardStyles.row, styles.band, { backgroundColor: theme === 'blue' ? Colors.BLACK : Colors.RED }, style]}
  >
    {iconRef ? <IconFont iconRef={iconRef} size={36} color={Colors.WHITE} style={cardStyles.glyph} /> : null}
    <Text style={[cardStyles.strong, styles.label]}>{label}</Text>
  </View>
);

const styles = StyleSheet.create({
  /** Cancels the card's own space, so that the band fills its top edge. */
  band: { marginTop: -10, marginBottom: 10, borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  label: { flex: 1, color: Colors.WHITE },
});
