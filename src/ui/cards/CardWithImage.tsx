import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Spinner } from '../icons/Spinner';
import { inDrawnSize } from '../pictures/inDrawnSize';
import { AppDimensions } from '../theme/AppDimensions';
import { Colors } from '../theme/Colors';
import { Card } from './Card';
import { usePictureHeight } from './usePictureHeight';

type Props = {
  testID?: string;
  imageURL?: string | null;
  /** Keeps some space free while the size of the picture is unknown. */
  alwaysShowImageSpace?: boolean;
  /** Shows a spinner in place of the rows; the picture stays. */
  isLoading?: boolean;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

const WIDTH = AppDimensions.FULL_WIDTH - 2 * AppDimensions.HORIZONTAL_INSET;

/** A card with a picture across its top, as high as the picture's proportions ask for. */
export function CardWithImage({
  testID,
  imageURL,
  alwaysShowImageSpace = false,
  isLoading = false,
  children,
  style,
}: Props) {
  const uri = imageURL && inDrawnSize(imageURL);
  const height = usePictureHeight(uri, WIDTH, alwaysShowImageSpace ? 162 : 0);
  return (
    <Card testID={testID} style={[styles.card, style]}>
      {uri ? <Image source={{ uri }} resizeMode="cover" style={[styles.picture, { height }]} /> : null}
      {isLoading ? <Spinner color={Colors.BLACK} style={styles.spinner} /> : children}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingTop: 0 },
  picture: { width: '100%', borderTopLeftRadius: 20, borderTopRightRadius: 20, backgroundColor: Colors.GREY },
  spinner: { width: '100%', marginTop: 10, opacity: 0.7 },
});
