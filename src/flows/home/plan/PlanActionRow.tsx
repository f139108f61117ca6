/*
 * Draws a plan action as a row with its picture, its label and an arrow. A press reports the
 * action's ctaText and then navigates to its route with its params, if it has them.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { useAppNavigation } from '../../../base/routeParams';
import { reportPress } from '../../../ui/buttons/reportPress';
import { IconFont } from '../../../ui/icons/IconFont';
import { Picture } from '../../../ui/pictures/Picture';
import { StyledText } from '../../../ui/text/StyledText';
import { Colors } from '../../../ui/theme/Colors';
import { TextStyles } from '../../../ui/theme/TextStyles';
import type { PlanAction } from './PlanAction';

/**
 * The color tints picture, label and arrow alike. The style comes after the row's own and
 * overrides it.
 */
type Props = { action: PlanAction; color?: string; style?: StyleProp<ViewStyle> };

/** One way on from the plan card. It reports the press first, so that the report carries the home. */
export function PlanActionRow({ action, color = Colors.BLACK, style }: Props) {
  const navigation = useAppNavigation();
  const press = () => {
    reportPress(action.ctaText);
    navigation.navigate(action.route, action.params);
  };
  // The testID is built from the route, as in "plan-card-UpgradePlanPage", so two rows with the
  // same route would share one.
  return (
    <TouchableOpacity
      testID={`plan-card-${action.route}`}
      accessibilityRole="button"
      aria-label={action.label}
      activeOpacity={0.7}
      onPress={press}
      style={[styles.row, style]}
    >
      <Picture name={action.picture} size={26} color={color} />
      <StyledText style={[styles.label, { color }]}>{action.label}</StyledText>
      <IconFont iconRef="forward" size={14} color={color} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 54,
    paddingHorizontal: 22,
    paddingVertical: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
  label: { ...TextStyles.strong, flex: 1 },
});
