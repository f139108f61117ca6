import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../theme/Colors';

/** The hairline between rows. Its place is up to whoever draws it. */
export const CardSeparator = ({ style }: { style?: StyleProp<ViewStyle> }) => <View style={[styles.line, style]} />;

const styles = StyleSheet.create({ line: { height: 1, backgroundColor: Colors.GREY, opacity: 0.8 } });
