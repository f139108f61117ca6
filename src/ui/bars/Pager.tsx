/*
 * Lays out a row of small shapes from a count and an index, and reports presses to the caller. It
 * keeps no state: the white dot moves only when the caller passes another current.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TarvelShape } from '../background/TarvelShape';
import { TouchableOpacityActionWrapper } from '../buttons/TouchableOpacityActionWrapper';
import { BoundingBox } from '../theme/BoundingBox';
import { Colors } from '../theme/Colors';

type Props = {
  testID?: string;
  style?: StyleProp<ViewStyle>;
  amount?: number;
  /**
   * Counted from 0, while the label counts from 1: index 0 of 3 is read as "1 / 3".
   */
  current?: number;
  size?: number;
  /**
   * Runs for the current dot too, with isCurrent true. Without a handler the dots are disabled.
   */
  onPress?: (index: number, isCurrent: boolean) => void;
  disableBoundingBox?: boolean;
};

/** One dot per page, the current one white. */
export function Pager({
  testID = 'pager',
  style,
  amount = 1,
  current = 0,
  size = 8,
  onPress,
  disableBoundingBox,
}: Props) {
  // A single page gets no dots, though the row keeps its height.
  const dots = amount > 1 ? Array.from({ length: amount }, (_, index) => index) : [];
  return (
    <BoundingBox disableBoundingBox={disableBoundingBox}>
      <View testID={testID} style={[styles.row, { height: size }, style]}>
        {dots.map((index) => (
          <TouchableOpacityActionWrapper
            key={index}
            testID={`${testID}-item-${index}`}
            aria-label={`${index + 1} / ${amount}`}
            aria-selected={index === current}
            hitSlop={{ top: 16, bottom: 16, left: 5, right: 5 }}
            disabled={!onPress}
            onPress={onPress && (() => onPress(index, index === current))}
            style={styles.dot}
          >
            <TarvelShape size={size} color={index === current ? Colors.WHITE : Colors.PINK_DARKER} disableBoundingBox />
          </TouchableOpacityActionWrapper>
        ))}
      </View>
    </BoundingBox>
  );
}

/**
 * The margin of 5 equals the hitSlop at the sides, so the touch areas of neighbours meet but don't
 * overlap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  dot: { marginHorizontal: 5 },
});
