import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { IconFont } from '../icons/IconFont';
import { Spinner } from '../icons/Spinner';
import { BoundingBox } from '../theme/BoundingBox';
import { fromType, type ThemeName } from '../theme/Themes';
import { TouchableOpacityActionWrapper } from './TouchableOpacityActionWrapper';

type Props = {
  iconRef: string;
  onPress?: () => void;
  testID?: string;
  /** What a screen reader says, since a glyph says nothing. */
  accessibilityLabel?: string;
  theme?: ThemeName;
  /** Takes presses, and reports them, but does nothing. */
  isDisabled?: boolean;
  /** Takes no press at all. */
  isFrozen?: boolean;
  isLoading?: boolean;
  disableBoundingBox?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A square button that shows one glyph. */
export function ButtonIcon({
  iconRef,
  onPress,
  testID = 'roundButton',
  accessibilityLabel = testID,
  theme,
  isDisabled = false,
  isFrozen = false,
  isLoading = false,
  disableBoundingBox,
  style,
}: Props) {
  const { backgroundColor, foregroundColor } = fromType(theme);
  const press = () => {
    if (!isDisabled) onPress?.();
  };
  return (
    <BoundingBox disableBoundingBox={disableBoundingBox}>
      <TouchableOpacityActionWrapper
        testID={testID}
        aria-label={accessibilityLabel}
        aria-busy={isLoading}
        disabled={isFrozen || isLoading}
        activeOpacity={0.8}
        onPress={press}
        style={[styles.square, { backgroundColor }, style]}
      >
        {isLoading ? (
          <Spinner color={foregroundColor} style={styles.spinner} />
        ) : (
          <IconFont
            iconRef={iconRef === 'back' ? 'forward' : iconRef}
            size={27}
            color={foregroundColor}
            style={(isDisabled || isFrozen) && styles.dimmed}
          />
        )}
      </TouchableOpacityActionWrapper>
    </BoundingBox>
  );
}

const styles = StyleSheet.create({
  square: {
    width: 48,
    height: 48,
    borderRadius: 10,
    overflow: 'hidden',
    outlineOffset: 3, // of the frame that browsers draw around what the keyboard has reached
    alignItems: 'center',
    justifyContent: 'center',
  },
  spinner: { opacity: 0.7 },
  dimmed: { opacity: 0.6 },
});
