import { StyleSheet, View } from 'react-native';
import { Colors } from '../theme/Colors';

/** The hairline under rows that stand on the page itself. */
export const RowSeparator = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  line: { alignSelf: 'center', width: '90%', height: 1, backgroundColor: Colors.BLACK, opacity: 0.05 },
});
