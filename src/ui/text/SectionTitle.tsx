/*
 * Draws a section's heading in a row, with an optional spinner at its end and an optional line
 * beneath.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { RowSeparator } from '../buttons/RowSeparator';
import { Spinner } from '../icons/Spinner';
import { AppDimensions } from '../theme/AppDimensions';
import { BoundingBox } from '../theme/BoundingBox';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';

type Props = {
  children?: ReactNode;
  isLoading?: boolean;
  /**
   * Only dims the row to half opacity; the heading takes no presses in any case.
   */
  isDisabled?: boolean;
  /** Makes it match the rows of `ButtonAction` under it. */
  showSeparator?: boolean;
  /**
   * Has no effect together with `showSeparator`, which sets its own inset of 49.
   */
  paddingHorizontal?: number;
  disableBoundingBox?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/** The heading of a part of a page. */
export function SectionTitle({
  children,
  isLoading = false,
  isDisabled = false,
  showSeparator = false,
  paddingHorizontal = AppDimensions.HORIZONTAL_INSET,
  disableBoundingBox,
  testID = 'sectionTitle',
  style,
}: Props) {
  // The order of styles matters: `tall` comes after the caller's style, so with a separator the
  // minimum height is 54 even if the caller gives another. Otherwise the caller's style has the
  // last word.
  return (
    <BoundingBox disableBoundingBox={disableBoundingBox} paddingHorizontal={showSeparator ? 49 : paddingHorizontal}>
      <View testID={testID} style={[styles.row, isDisabled && styles.disabled, style, showSeparator && styles.tall]}>
        <Text role="heading" style={[styles.title, showSeparator && styles.bold]}>
          {children}
        </Text>
        {isLoading && <Spinner />}
      </View>
      {showSeparator && <RowSeparator />}
    </BoundingBox>
  );
}

/**
 * The title's `flex: 1` takes the free width and so pushes the spinner to the far end of the row.
 */
const styles = StyleSheet.create({
  row: { width: '100%', marginTop: 8, flexDirection: 'row', alignItems: 'center' },
  tall: { minHeight: 54 },
  disabled: { opacity: 0.5 },
  title: { flex: 1, minHeight: 20, fontFamily: Fonts.Euclid_Medium, fontSize: 14, color: Colors.BLACK },
  bold: { fontFamily: Fonts.Euclid_SemiBold },
});
