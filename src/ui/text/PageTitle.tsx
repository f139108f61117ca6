/*
 * Draws a page's heading, an optional subtitle and further controls in one column, with a minimum
 * height that depends on whether a subtitle is given.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { AppDimensions } from '../theme/AppDimensions';
import { BoundingBox } from '../theme/BoundingBox';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import { StyledText } from './StyledText';

type Props = {
  title: ReactNode;
  /**
   * May hold <b> tags, since it is drawn by `StyledText`; the title is not.
   */
  subtitle?: string | null;
  /**
   * Colours both the title and the subtitle.
   */
  color?: string;
  /** Keeps what follows at the same place on pages with short and long titles. */
  enforceMinimumHeight?: boolean;
  /** More controls under the subtitle. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  disableBoundingBox?: boolean;
  testID?: string;
};

export function PageTitle({
  title,
  subtitle = null,
  color = Colors.BLACK,
  enforceMinimumHeight = true,
  children,
  style,
  disableBoundingBox,
  testID = 'pageTitle',
}: Props) {
  // Null, also the default, reserves 100. An empty string reserves 140 yet draws no subtitle, so a
  // page can hold the place for one that comes later.
  const reserved = subtitle === null ? 100 : 140;
  // The caller's style comes after the minimum height and can therefore replace it.
  return (
    <BoundingBox paddingHorizontal={AppDimensions.HORIZONTAL_INSET_LARGE} disableBoundingBox={disableBoundingBox}>
      <View testID={testID} style={[styles.column, { minHeight: enforceMinimumHeight ? reserved : 0 }, style]}>
        <Text role="heading" style={[styles.title, { color }]}>
          {title}
        </Text>
        {Boolean(subtitle) && <StyledText style={[styles.subtitle, { color }]}>{subtitle}</StyledText>}
        {children}
      </View>
    </BoundingBox>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', alignItems: 'flex-start', marginTop: 10 },
  title: { fontFamily: Fonts.Euclid_Medium, fontSize: 24, lineHeight: 34, paddingBottom: 5 },
  subtitle: {
    maxWidth: '100%', // else a long e-mail address in it would widen it
    fontFamily: Fonts.Euclid_Light,
    fontSize: 16,
    lineHeight: 24,
    paddingRight: 10,
    paddingBottom: 20,
  },
});
