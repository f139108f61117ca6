import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { IconFont } from '../icons/IconFont';

type Props = {
  iconRef?: string;
  size?: number;
  color?: string;
  onPress?: () => void;
  disabled?: boolean;
  /** What a screen reader says, since a glyph says nothing. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
};

/** A glyph that can be pressed. Whoever places it reports the press. */
export const TouchableIcon = ({ iconRef = '', size, color, onPress, disabled, accessibilityLabel, style }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-label={accessibilityLabel ?? iconRef}
    activeOpacity={0.8}
    disabled={disabled}
    onPress={() => onPress?.()}
    style={[style, disabled && styles.disabled]}
  >
    <IconFont iconRef={iconRef} size={size} color={color} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({ disabled: { opacity: 0.25 } });
