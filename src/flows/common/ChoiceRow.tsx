/*
 * Dresses the shared checkbox as one row in a list of choices, announced as a radio button. It
 * keeps no state, so the owner has to see to it that only one row has `isChosen`.
 */
import { StyleSheet } from 'react-native';
import { Checkbox } from '../../ui/fields/Checkbox';
import { AppDimensions } from '../../ui/theme/AppDimensions';

type Props = {
  label: string;
  isChosen?: boolean;
  isDisabled?: boolean;
  onPress?: () => void;
};

/** One of several choices on a page of its own. */
export const ChoiceRow = ({ label, isChosen, isDisabled = false, onPress }: Props) => (
  <Checkbox
    accessibilityRole="radio"
    checked={isChosen}
    isDisabled={isDisabled}
    onPress={onPress}
    disableAnimation
    disableBoundingBox
    labelStyle={styles.label}
    style={[styles.row, isDisabled && styles.disabled]}
  >
    {label}
  </Checkbox>
);

/**
 * The height of 52 is only a minimum, so a label that wraps makes the row grow.
 */
const styles = StyleSheet.create({
  row: { minHeight: 52, paddingVertical: 6, paddingHorizontal: AppDimensions.HORIZONTAL_INSET_LARGE },
  disabled: { opacity: 0.5 },
  label: { fontSize: 16 },
});
