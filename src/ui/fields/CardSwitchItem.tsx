import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { TouchableOpacityActionWrapper } from '../buttons/TouchableOpacityActionWrapper';
import { IconFont } from '../icons/IconFont';
import { Spinner } from '../icons/Spinner';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import { Toggle } from './Toggle';

type Props = {
  label?: string;
  value?: boolean | null;
  onSwitch?: (isOn: boolean) => void;
  onPress?: () => void;
  isLoading?: boolean;
  /** Shows "ON" or "OFF" in place of the switch, for rows that open a page; nothing while the value isn't known. */
  labelOnly?: boolean;
  showArrow?: boolean;
  /** Takes no touch at all. */
  disabled?: boolean;
  /** Looks disabled, and still takes touches. */
  forceLowOpacity?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/** A setting in a card. */
export function CardSwitchItem({
  label,
  value,
  onSwitch,
  onPress = () => {},
  isLoading = false,
  labelOnly = false,
  showArrow = false,
  disabled = false,
  forceLowOpacity = false,
  testID = 'cardSwitchItem',
  style,
}: Props) {
  const isDimmed = disabled || forceLowOpacity;
  const position = labelOnly ? (
    value != null && <Text style={[styles.end, styles.word]}>{value ? 'ON' : 'OFF'}</Text>
  ) : (
    <Toggle
      testID={`${testID}-switch`}
      label={label}
      value={Boolean(value)}
      disabled={disabled}
      onValueChange={(isOn) => onSwitch?.(isOn)}
      onColor={Colors.GREEN_IMPACT}
      ios_backgroundColor={Colors.GREY_DARK}
    />
  );
  const atTheEnd = (
    <>
      {isLoading ? (
        <View style={labelOnly ? styles.end : styles.frame}>
          <Spinner />
        </View>
      ) : (
        position
      )}
      {showArrow && <IconFont iconRef="forward" size={14} />}
    </>
  );
  return (
    <View style={[styles.row, isDimmed && styles.dimmed, disabled && styles.untouchable, style]}>
      <TouchableOpacityActionWrapper
        testID={testID}
        accessible={labelOnly}
        accessibilityRole={labelOnly ? 'button' : undefined}
        focusable={labelOnly}
        disabled={disabled}
        activeOpacity={labelOnly ? 0.8 : 1}
        onPress={onPress}
        style={styles.area}
      >
        <Text testID={`${testID}-label`} aria-hidden={!labelOnly} style={styles.label}>
          {label}
        </Text>
        {labelOnly && atTheEnd}
      </TouchableOpacityActionWrapper>
      {/* Beside the area, not in it: a flip is no press of the row, and screen readers reach the switch. */}
      {!labelOnly && atTheEnd}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', minHeight: 54, paddingHorizontal: 22, flexDirection: 'row', alignItems: 'center' },
  area: { flex: 1, minHeight: 54, flexDirection: 'row', alignItems: 'center' },
  dimmed: { opacity: 0.2 },
  untouchable: { pointerEvents: 'none' },
  label: { flex: 1, fontFamily: Fonts.Euclid_SemiBold, fontSize: 14, lineHeight: 20, color: Colors.BLACK },
  end: { marginRight: 12 },
  word: { fontFamily: Fonts.Euclid_SemiBold, fontSize: 14, color: Colors.BLACK, textAlign: 'right' },
  /** As large as the switch, so that nothing moves when it takes the switch's place. */
  frame: {
    width: 51,
    height: 31,
    borderRadius: 20,
    borderWidth: 1.5,
    borderColor: Colors.GREY,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
