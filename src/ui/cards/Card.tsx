/*
 * Frames its children as a card inset from the page's sides, or shows a spinner in the same frame
 * while loading. `BoundingBox` handles the space outside the frame, and the inner view draws the
 * frame itself.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Spinner } from '../icons/Spinner';
import { AppDimensions } from '../theme/AppDimensions';
import { BoundingBox } from '../theme/BoundingBox';
import { Colors } from '../theme/Colors';
import { cardStyles } from './cardStyles';

export type CardProps = {
  testID?: string;
  /** Shows a spinner in place of the rows. */
  isLoading?: boolean;
  /**
   * Not rendered while `isLoading` is set, so rows that were mounted lose their local state when
   * loading starts.
   */
  children?: ReactNode;
  /**
   * Applied last and to the frame, so it can override the card's inner padding but not the space
   * around it.
   */
  style?: StyleProp<ViewStyle>;
  /** Space above and below the card. */
  paddingVertical?: number;
  disableBoundingBox?: boolean;
};

/** The white card that holds rows. */
export const Card = ({
  testID = 'card',
  isLoading = false,
  children,
  style,
  paddingVertical = 10,
  disableBoundingBox,
}: CardProps) => (
  <BoundingBox
    paddingHorizontal={AppDimensions.HORIZONTAL_INSET}
    paddingVertical={paddingVertical}
    disableBoundingBox={disableBoundingBox}
  >
    <View testID={testID} aria-busy={isLoading} style={[cardStyles.frame, styles.card, style]}>
      {isLoading ? <Spinner color={Colors.BLACK} style={styles.spinner} /> : children}
    </View>
  </BoundingBox>
);

const styles = StyleSheet.create({
  card: { paddingVertical: 10, alignItems: 'flex-start' },
  spinner: { width: '100%', marginTop: 45, marginBottom: 44, opacity: 0.7 },
});
