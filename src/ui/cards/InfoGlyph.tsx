import { Platform, StyleSheet } from 'react-native';
import { TouchableOpacityActionWrapper } from '../buttons/TouchableOpacityActionWrapper';
import { IconFont } from '../icons/IconFont';

type Props = {
  /** What there is more to know about. */
  topic?: string | null;
  onPress: () => void;
};

/** The small "i" after a label. */
export const InfoGlyph = ({ topic, onPress }: Props) => (
  <TouchableOpacityActionWrapper aria-label={`More about ${topic}`} hitSlop={16} onPress={onPress} style={styles.glyph}>
    <IconFont iconRef="info_baseline" size={Platform.select({ android: 12, default: 13 })} />
  </TouchableOpacityActionWrapper>
);

const styles = StyleSheet.create({
  // Larger than what it shows, so that fingers hit it.
  glyph: { marginLeft: -2, marginVertical: -7, padding: 7 },
});
