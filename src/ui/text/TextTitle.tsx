/*
 * Draws a heading with an inset that depends on how it is aligned.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { AppDimensions } from '../theme/AppDimensions';
import { BoundingBox } from '../theme/BoundingBox';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';

type Props = {
  testID?: string;
  style?: StyleProp<TextStyle>;
  children?: ReactNode;
  color?: string;
  align?: TextStyle['textAlign'];
  paddingVertical?: number;
  disableBoundingBox?: boolean;
};

/** A title in the serif face. */
export function TextTitle({
  testID = 'textTitle',
  style,
  children,
  color = Colors.BLACK,
  align = 'left',
  paddingVertical = 10,
  disableBoundingBox,
}: Props) {
  // The inset follows the `align` prop alone. The caller's style comes last and can override
  // colour and alignment, but a `textAlign` of "center" given there leaves the large inset in
  // place, so centred titles should use `align`.
  return (
    <BoundingBox
      paddingVertical={paddingVertical}
      paddingHorizontal={align === 'center' ? 30 : AppDimensions.HORIZONTAL_INSET_LARGE}
      disableBoundingBox={disableBoundingBox}
    >
      <Text testID={testID} role="heading" style={[styles.title, { color, textAlign: align }, style]}>
        {children}
      </Text>
    </BoundingBox>
  );
}

const styles = StyleSheet.create({
  title: { width: '100%', minHeight: 42, fontFamily: Fonts.Taviraj_Regular, fontSize: 24, lineHeight: 36 },
});
