/*
 * Draws a card that is a single button, with a glyph and title above a text. It holds no state:
 * the caller says whether it is loading or disabled, and these two work independently of each
 * other.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { IconFont } from '../icons/IconFont';
import { Spinner } from '../icons/Spinner';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';

type Props = {
  testID: string;
  iconRef: string;
  title: string;
  text: string;
  onPress: () => void;
  /**
   * Swaps the glyph for a spinner and dims the text, but doesn't stop presses. For that the caller
   * has to pass isDisabled too.
   */
  isLoading?: boolean;
  /**
   * Fades the heading to 0.2 and leaves the text as it is, since the text can tell why the card
   * doesn't work.
   */
  isDisabled?: boolean;
};

/** One way to get help. */
export const HelpCard = ({ testID, iconRef, title, text, onPress, isLoading = false, isDisabled = false }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-busy={isLoading}
    testID={testID}
    activeOpacity={0.7}
    disabled={isDisabled}
    onPress={onPress}
    style={[styles.card, isDisabled && styles.disabled]}
  >
    <View style={[styles.heading, isDisabled && { opacity: 0.2 }]}>
      <View style={styles.glyph}>
        {isLoading ? <Spinner size={36} color={Colors.BLACK} /> : <IconFont iconRef={iconRef} size={36} />}
      </View>
      <Text style={styles.title}>{title}</Text>
    </View>
    <Text style={[styles.text, isLoading && { opacity: 0.3 }]}>{text}</Text>
  </TouchableOpacity>
);

/**
 * The glyph's box has the same 36 as the icon and the spinner, so the title doesn't move when one
 * replaces the other.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    minHeight: 120,
    borderRadius: 20,
    paddingVertical: 20,
    paddingHorizontal: 23,
    backgroundColor: Colors.WHITE,
  },
  /** Room for the opening hours, which come with the chat, so that the sheet doesn't jump. */
  disabled: { minHeight: 173 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  glyph: { width: 36, height: 36 },
  title: { flex: 1, fontFamily: Fonts.Euclid_SemiBold, fontSize: 14, color: Colors.BLACK },
  text: { marginTop: 12, fontFamily: Fonts.Euclid_Regular, fontSize: 14, color: Colors.BLACK },
});
