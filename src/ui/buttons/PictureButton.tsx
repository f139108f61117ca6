/*
 * Makes a drawing pressable and gives it the name that a screen reader speaks, since the picture
 * carries no text to take one from.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { PictureName } from '../pictures/drawings';
import { Picture } from '../pictures/Picture';

type Props = { testID: string; name: PictureName; size: number; accessibilityLabel: string; onPress: () => void };

/** A small picture that can be pressed. Whoever places it reports the press. */
export const PictureButton = ({ testID, name, size, accessibilityLabel, onPress }: Props) => (
  <TouchableOpacity
    testID={testID}
    accessibilityRole="button"
    aria-label={accessibilityLabel}
    activeOpacity={0.7}
    hitSlop={14}
    onPress={onPress}
    style={styles.area}
  >
    <Picture name={name} size={size} />
  </TouchableOpacity>
);

/**
 * The minimum keeps the target at 24 by 24 under a smaller picture; a larger one stretches it.
 */
const styles = StyleSheet.create({
  area: { minWidth: 24, minHeight: 24, alignItems: 'center', justifyContent: 'center' },
});
