/*
 * Shows the note as small centred text with a separator below it, and hands the string to
 * StyledText as it comes, marks for bold included.
 */
import { StyleSheet, View } from 'react-native';
import { CardSeparator } from '../../../ui/cards/CardSeparator';
import { StyledText } from '../../../ui/text/StyledText';
import { TextStyles } from '../../../ui/theme/TextStyles';

/** Why the plan was not renewed. */
export const PlanCardPaymentFailureNote = ({ note }: { note: string }) => (
  <View>
    <StyledText style={styles.note}>{note}</StyledText>
    <CardSeparator style={styles.line} />
  </View>
);

const styles = StyleSheet.create({
  note: { ...TextStyles.small, paddingHorizontal: 26, paddingVertical: 16, textAlign: 'center' },
  line: { marginHorizontal: 22 },
});
