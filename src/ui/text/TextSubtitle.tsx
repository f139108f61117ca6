/*
 * Draws one string in a light face through `StyledText`, so runs between <b> and </b> come out
 * bold.
 */
import { StyleSheet, type TextStyle } from 'react-native';
import { AppDimensions } from '../theme/AppDimensions';
import { BoundingBox } from '../theme/BoundingBox';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import { StyledText } from './StyledText';

type Props = {
  testID?: string;
  children?: string | null;
  color?: string;
  align?: TextStyle['textAlign'];
  disableBoundingBox?: boolean;
};

/** The light text under a title. */
export function TextSubtitle({
  testID = 'textTitle',
  children,
  color = Colors.BLACK,
  align = 'left',
  disableBoundingBox,
}: Props) {
  // With null or no children the text is empty but still takes its minimum height of 22, so what
  // follows doesn't move up all the way while a text is awaited.
  return (
    <BoundingBox paddingHorizontal={AppDimensions.HORIZONTAL_INSET_LARGE} disableBoundingBox={disableBoundingBox}>
      <StyledText testID={testID} style={[styles.subtitle, { color, textAlign: align }]}>
        {children}
      </StyledText>
    </BoundingBox>
  );
}

const styles = StyleSheet.create({
  subtitle: { width: '100%', minHeight: 22, fontFamily: Fonts.Euclid_Light, fontSize: 16, lineHeight: 25 },
});
