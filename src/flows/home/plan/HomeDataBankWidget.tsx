/*
 * Frames its children in the shared card style, or shows a spinner in their place while loading.
 * Children are not mounted until the loading ends, so any hooks in them start only then.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { cardStyles } from '../../../ui/cards/cardStyles';
import { Spinner } from '../../../ui/icons/Spinner';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { BoundingBox } from '../../../ui/theme/BoundingBox';
import { Colors } from '../../../ui/theme/Colors';

type Props = {
  /**
   * Serves as the aria-label as well, so changing it alters what assistive technology reads.
   */
  testID?: string;
  isLoading?: boolean;
  children?: ReactNode;
  /**
   * Applied after the shared frame, so it wins where both set a property.
   */
  style?: StyleProp<ViewStyle>;
  disableBoundingBox?: boolean;
};

/** The white card that frames the plan. Unlike others it has no space of its own, so that banners reach its edges. */
export const HomeDataBankWidget = ({
  testID = 'card',
  isLoading = false,
  children,
  style,
  disableBoundingBox = false,
}: Props) => (
  <BoundingBox
    paddingHorizontal={AppDimensions.HORIZONTAL_INSET}
    paddingVertical={0}
    disableBoundingBox={disableBoundingBox}
  >
    <View testID={testID} aria-label={testID} aria-busy={isLoading} style={[cardStyles.frame, style]}>
      {isLoading ? <Spinner color={Colors.BLACK} style={styles.spinner} /> : children}
    </View>
  </BoundingBox>
);

const styles = StyleSheet.create({ spinner: { marginVertical: 90 } });
