/*
 * Stacks up to two plan actions on a grey ground, with an "or" between them.
 */
import { StyleSheet, View } from 'react-native';
import { StyledText } from '../../../ui/text/StyledText';
import { Colors } from '../../../ui/theme/Colors';
import { TextStyles } from '../../../ui/theme/TextStyles';
import { PlanActionRow } from './PlanActionRow';
import type { PlanCardContent } from './planCardContent';

const Or = () => (
  <View style={styles.or}>
    <View style={[styles.rule, styles.before]} />
    <StyledText style={styles.word}>or</StyledText>
    <View style={[styles.rule, styles.after]} />
  </View>
);

/** What customers can do about their plan right here. */
export function PlanCardActions({ actions: { main, other } }: Pick<PlanCardContent, 'actions'>) {
  // Without an action the ground goes too, or its padding would leave an empty grey strip.
  if (!main && !other) return null;
  // The divider depends on `other` alone, so a single action belongs in `main`.
  return (
    <View style={styles.ground}>
      {main && <PlanActionRow action={main} />}
      {other && <Or />}
      {other && <PlanActionRow action={other} />}
    </View>
  );
}

/**
 * The lower corners are rounded because the ground closes the card. The two rules share the free
 * width 1.2 to 8.8, which puts the word near the left: of 300, 36 go before it and 264 after.
 */
const styles = StyleSheet.create({
  ground: {
    paddingVertical: 4,
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
    backgroundColor: Colors.GREY_LIGHTER,
  },
  or: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  rule: { height: 1, backgroundColor: Colors.GREY_MID },
  before: { flex: 1.2 },
  after: { flex: 8.8 },
  word: { ...TextStyles.smallStrong, color: Colors.GREY_DARK },
});
