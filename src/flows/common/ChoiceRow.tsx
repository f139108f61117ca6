import { StyleSheet, View } from 'react-native';
import { TouchableOpacityActionWrapper } from '../../ui/buttons/TouchableOpacityActionWrapper';
import { Checkbox } from '../../ui/fields/Checkbox';
import { StyledText } from '../../ui/text/StyledText';
import { AppDimensions } from '../../ui/theme/AppDimensions';
import { Colors } from '../../ui/theme/Colors';
import { Fonts } from '../../ui/theme/Fonts';

type Props = {
  label: string;
  isChosen?: boolean;
  isDisabled?: boolean;
  checkedColor?: string;
  onPress?: () => void;
};

/** One of several choices on a page of its own. */
export const ChoiceRow = ({ label, isChosen = false, isDisabled = false, checkedColor, onPress }: Props) => (
  <TouchableOpacityActionWrapper
    accessibilityRole="radio"
    aria-checked={isChosen}
    aria-disabled={isDisabled}
    disabled={isDisabled}
    onPress={onPress}
    style={[styles.row, isDisabled && styles.disabled]}
  >
    <View style={styles.tick} aria-hidden>
      <Checkbox checked={isChosen} checkedColor={checkedColor} disableAnimation disableBoundingBox />
    </View>
    <StyledText style={styles.text}>{label}</StyledText>
  </TouchableOpacityActionWrapper>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: AppDimensions.HORIZONTAL_INSET_LARGE,
  },
  disabled: { opacity: 0.5 },
  tick: { width: 22, pointerEvents: 'none' },
  text: { flex: 1, fontFamily: Fonts.Euclid_Regular, fontSize: 16, color: Colors.BLACK },
});
