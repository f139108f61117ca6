/*
 * Puts a heading in a BoundingBox with the app's horizontal inset, and draws nothing, not even the
 * box, when the label is null, undefined or empty.
 */
import { StyleSheet, Text } from 'react-native';
import { AppDimensions } from '../theme/AppDimensions';
import { BoundingBox } from '../theme/BoundingBox';
import { cardStyles } from './cardStyles';

type Props = { testID?: string; label?: string | null };

/** The heading above a card. */
export const CardSuperHeader = ({ testID = 'CardSuperHeader', label }: Props) =>
  label ? (
    <BoundingBox paddingHorizontal={AppDimensions.HORIZONTAL_INSET}>
      <Text testID={testID} role="heading" style={[cardStyles.text, styles.heading]}>
        {label}
      </Text>
    </BoundingBox>
  ) : null;

const styles = StyleSheet.create({ heading: { width: '100%', lineHeight: 18 } });
