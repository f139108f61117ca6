/*
 * Draws a centred, pressable line of text, with a stronger font for all of it or for its bold
 * parts.
 */
import { StyleSheet } from 'react-native';
import { TouchableOpacityActionWrapper } from '../../../ui/buttons/TouchableOpacityActionWrapper';
import { StyledText } from '../../../ui/text/StyledText';
import { Fonts } from '../../../ui/theme/Fonts';
import { TextStyles } from '../../../ui/theme/TextStyles';

/**
 * The label is plain text, not nested elements; isStrong is off unless asked for.
 */
type Props = { children: string; onPress(): void; isStrong?: boolean; testID?: string };

/** A line of text that leads on, under the buttons of a page. */
export const TextLink = ({ children, onPress, isStrong = false, testID }: Props) => (
  <TouchableOpacityActionWrapper testID={testID} onPress={onPress} style={styles.area}>
    <StyledText style={[styles.text, isStrong && styles.strong]} boldStyle={styles.strong}>
      {children}
    </StyledText>
  </TouchableOpacityActionWrapper>
);

/**
 * The padding belongs to the pressable area, so touches just beside the words count too.
 */
const styles = StyleSheet.create({
  area: { alignSelf: 'center', paddingVertical: 10, paddingHorizontal: 16 },
  text: { ...TextStyles.body, textAlign: 'center' },
  strong: { fontFamily: Fonts.Euclid_Medium },
});
