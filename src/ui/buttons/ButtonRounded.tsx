import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, TouchableOpacity, type ViewStyle } from 'react-native';
import { getNodeText } from '../../models/formatters/getNodeText';
import { useLingering } from '../hooks/useLingering';
import { Spinner } from '../icons/Spinner';
import { BoundingBox } from '../theme/BoundingBox';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import { fromType, type ThemeName } from '../theme/Themes';
import { reportPress } from './reportPress';

type Props = {
  children?: ReactNode;
  onPress?: () => void;
  /** Reported in place of the label. */
  ctaText?: string;
  testID?: string;
  theme?: ThemeName;
  variant?: 'regular' | 'outlined';
  disabled?: boolean;
  isFrozen?: boolean;
  isLoading?: boolean;
  /** As wide as the label needs. */
  autoWidth?: boolean;
  useMinWidth?: boolean;
  disableBoundingBox?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The main button of a page. It reports the press first, so that the report carries the page it was pressed on. */
export function ButtonRounded({
  children,
  onPress,
  ctaText,
  testID = 'roundButton',
  theme,
  variant = 'regular',
  disabled = false,
  isFrozen = false,
  isLoading = false,
  autoWidth = false,
  useMinWidth = false,
  disableBoundingBox,
  style,
}: Props) {
  const isBusy = useLingering(isLoading, 200); // so that the spinner doesn't flicker
  const isOff = disabled || isFrozen || isBusy;
  const { backgroundColor, foregroundColor } = fromType(theme);
  const isOutlined = variant === 'outlined';
  const color = isOutlined ? backgroundColor : foregroundColor;
  const label = getNodeText(children);

  const press = () => {
    if (!onPress || isOff) return;
    reportPress(ctaText || label);
    onPress();
  };

  return (
    <BoundingBox disableBoundingBox={disableBoundingBox}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-label={label || testID}
        aria-busy={isBusy}
        testID={testID}
        disabled={isOff}
        onPress={press}
        activeOpacity={isOutlined ? 0.6 : 0.8}
        style={[
          styles.button,
          isOutlined ? { borderWidth: 2, borderColor: backgroundColor } : { backgroundColor },
          !autoWidth && styles.fixedWidth,
          useMinWidth && styles.minWidth,
          style,
        ]}
      >
        <Text style={[styles.label, { color: isBusy ? Colors.TRANSPARENT : color }, isOff && styles.dimmed]}>
          {children}
        </Text>
        {isBusy && <Spinner testID={`${testID}-loading`} color={color} style={styles.spinner} />}
      </TouchableOpacity>
    </BoundingBox>
  );
}

const styles = StyleSheet.create({
  // A minimum, not a fixed height: with large system fonts the label needs more.
  button: {
    minHeight: 48,
    maxWidth: '100%',
    paddingHorizontal: 30,
    paddingVertical: 6,
    borderRadius: 10,
    overflow: 'hidden',
    outlineOffset: 3, // of the frame that browsers draw around what the keyboard has reached
    alignItems: 'center',
    justifyContent: 'center',
  },
  fixedWidth: { width: 290 },
  minWidth: { minWidth: 130 },
  label: { fontFamily: Fonts.Euclid_Medium, fontSize: 18, textAlign: 'center' },
  dimmed: { opacity: 0.6 },
  spinner: { ...StyleSheet.absoluteFill },
});
