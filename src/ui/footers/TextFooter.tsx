/*
 * Draws a text in small type inside a bounding box with the large horizontal inset. The caller can
 * change its colour, alignment and style.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { AppDimensions } from '../theme/AppDimensions';
import { BoundingBox } from '../theme/BoundingBox';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';

type Props = {
  children?: ReactNode;
  color?: string;
  align?: TextStyle['textAlign'];
  testID?: string;
  /**
   * Comes last in the style list, so it wins over `color`, `align` and the base style.
   */
  style?: StyleProp<TextStyle>;
  disableBoundingBox?: boolean;
};

/** The small print under a form. */
export const TextFooter = ({
  children,
  color = Colors.BLACK,
  align = 'left',
  testID = 'textTitle',
  style,
  disableBoundingBox,
}: Props) => (
  <BoundingBox
    disableBoundingBox={disableBoundingBox}
    paddingHorizontal={AppDimensions.HORIZONTAL_INSET_LARGE}
    paddingVertical={0}
  >
    <Text testID={testID} style={[styles.text, { color, textAlign: align }, style]}>
      {children}
    </Text>
  </BoundingBox>
);

/**
 * The box gets no vertical padding, so the space above the text comes from this top margin.
 */
const styles = StyleSheet.create({
  text: { width: '100%', marginTop: 20, fontFamily: Fonts.Euclid_Regular, fontSize: 13, lineHeight: 23 },
});
