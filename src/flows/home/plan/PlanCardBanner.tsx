/*
 * Draws a strip in the colour of the banner's tone, with a white picture and sentence side by
 * side. A banner that carries an action gets a row for it right under the strip; one without ends
 * at the strip.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '../../../ui/pictures/Picture';
import { StyledText } from '../../../ui/text/StyledText';
import { Colors } from '../../../ui/theme/Colors';
import { TextStyles } from '../../../ui/theme/TextStyles';
import { PlanActionRow } from './PlanActionRow';
import type { PlanBanner } from './planBanner';

/**
 * Needs a colour for each tone of PlanBanner, or the lookup by tone no longer type-checks. White
 * text and a white picture lie on it, so a pale colour would hide them.
 */
const tones = { alert: '#D21919', information: Colors.BLACK, success: Colors.VALID };

/** What presses most, across the top of the card, and what to do about it. */
export const PlanCardBanner = ({ banner: { tone, picture, text, action } }: { banner: PlanBanner }) => (
  <View>
    <View style={[styles.strip, { backgroundColor: tones[tone] }]}>
      <Picture name={picture} size={22} color={Colors.WHITE} />
      <StyledText style={styles.text}>{text}</StyledText>
    </View>
    {action && <PlanActionRow action={action} color={Colors.WHITE} style={styles.action} />}
  </View>
);

const styles = StyleSheet.create({
  strip: {
    minHeight: 48,
    paddingHorizontal: 22,
    paddingVertical: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
  text: { ...TextStyles.smallStrong, flex: 1, color: Colors.WHITE },
  action: { backgroundColor: Colors.BLACK },
});
