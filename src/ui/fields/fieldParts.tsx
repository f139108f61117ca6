import type { ReactNode, Ref } from 'react';
import { type StyleProp, StyleSheet, Text, type TextProps, View, type ViewStyle } from 'react-native';
import { getNodeText } from '../../models/formatters/getNodeText';
import { TouchableOpacityActionWrapper } from '../buttons/TouchableOpacityActionWrapper';
import { LiveRegion } from '../text/LiveRegion';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';

type BoxProps = { children?: ReactNode; style?: StyleProp<ViewStyle> };

type ContainerProps = BoxProps & {
  ref?: Ref<View>;
  /** Makes the whole field a button. */
  onPress?: () => void;
  /** What the field is called, in reports and to screen readers. What it holds is the customer's own and is not reported. */
  name?: string | null;
  value?: string | null;
  /** The line under the field, which screen readers would not reach in a button. */
  message?: ReactNode;
  testID?: string;
};

/** The outer area of a field. */
export function Container({ ref, onPress, name, value, message, testID, children, style }: ContainerProps) {
  if (!onPress)
    return (
      <View ref={ref} style={[styles.container, style]}>
        {children}
      </View>
    );
  return (
    <TouchableOpacityActionWrapper
      ref={ref}
      testID={testID}
      ctaText={name ?? undefined}
      aria-label={[name, value, getNodeText(message)].filter(Boolean).join(', ')}
      activeOpacity={0.8}
      onPress={onPress}
      style={[styles.container, style]}
    >
      {children}
    </TouchableOpacityActionWrapper>
  );
}

/** The small name over the input. It keeps its room while it is hidden, so that nothing moves. */
export const LabelText = ({ isVisible, children }: { isVisible: boolean; children?: ReactNode }) => (
  <Text aria-hidden importantForAccessibility="no" style={[styles.label, { opacity: isVisible ? 1 : 0 }]}>
    {children}
  </Text>
);

/** The row of the input and what stands right of it. */
export const Content = ({ children }: BoxProps) => <View style={styles.content}>{children}</View>;

export const InputContainer = ({ children, style }: BoxProps) => <View style={[styles.input, style]}>{children}</View>;

export const RightContainer = ({ children }: BoxProps) => <View style={styles.right}>{children}</View>;

type BorderProps = { fullWidthBorder?: boolean; borderWidthRatio?: number; isFocused?: boolean };

export const InputBorderBottom = ({ fullWidthBorder, borderWidthRatio = 0.75, isFocused }: BorderProps) => (
  <View
    style={[
      styles.border,
      { width: `${(fullWidthBorder ? 1 : borderWidthRatio) * 100}%` },
      isFocused && styles.focusedBorder,
    ]}
  />
);

type InfoProps = TextProps & { color?: string };

/** The line under a field. It keeps its height while it is empty, so that the form doesn't shift. */
export const InfoText = ({ color = Colors.BLACK, role, children, style, ...others }: InfoProps) => (
  <LiveRegion role={role} style={styles.infoLine}>
    <Text
      {...others}
      style={[styles.info, { color }, color === Colors.RED && Boolean(children) && styles.onLight, style]}
    >
      {children}
    </Text>
  </LiveRegion>
);

const styles = StyleSheet.create({
  container: { width: '100%', alignItems: 'flex-start', paddingBottom: 8 },
  label: { fontFamily: Fonts.Euclid_Regular, fontSize: 12, color: Colors.BLACK },
  content: { width: '100%', flexDirection: 'row', alignItems: 'center' },
  input: { flex: 1, marginTop: 5 },
  right: { marginTop: 5, alignItems: 'center', justifyContent: 'center' },
  border: { height: 1, backgroundColor: Colors.BLACK, opacity: 0.2 },
  focusedBorder: { opacity: 1 },
  infoLine: { width: '100%', minHeight: 20, marginTop: 6 },
  info: { fontFamily: Fonts.Euclid_Regular, fontSize: 14 },
  /** Red can't be read on the background's salmon, which may lie anywhere under the form. */
  onLight: {
    alignSelf: 'flex-start',
    marginLeft: -6,
    marginVertical: -2,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: Colors.WHITE,
  },
});
