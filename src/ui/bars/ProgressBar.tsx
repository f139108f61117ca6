/*
 * Turns a share into the width of a bar, animated, and into a percentage for screen readers. The
 * two part ways in time: the percentage has the new figure at once, while the bar takes 750 ms to
 * reach it.
 */
import { useEffect } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { EASING } from '../background/positions';
import { useAnimatedValue } from '../motion/useAnimatedValue';
import { BoundingBox } from '../theme/BoundingBox';
import { Colors } from '../theme/Colors';

type Props = {
  testID?: string;
  style?: StyleProp<ViewStyle>;
  /** The completed share, from 0 to 1. */
  progress?: number;
  disableBoundingBox?: boolean;
};

/** The thin bar in the header of a flow: how far the customer has come. */
export function ProgressBar({ testID = 'progress-bar', style, progress = 0, disableBoundingBox }: Props) {
  // Without the cap, a share of 1.2 would draw a bar 120% wide and announce more than the maximum.
  const share = Math.min(progress, 1);
  // Starts at 0 whatever the first share is, so the bar grows from empty when it appears.
  const value = useAnimatedValue(0);
  useEffect(() => {
    // The width is part of the layout, which the native driver can't animate.
    Animated.timing(value, { toValue: share, duration: 750, easing: EASING, useNativeDriver: false }).start();
  }, [value, share]);
  const width = value.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
  return (
    <BoundingBox paddingHorizontal={34} paddingVertical={10} disableBoundingBox={disableBoundingBox}>
      <View
        testID={testID}
        role="progressbar"
        aria-label="Progress"
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={Math.round(share * 100)}
        style={[styles.track, style]}
      >
        <Animated.View testID={`${testID}-bar`} style={[styles.bar, { width }]} />
      </View>
    </BoundingBox>
  );
}

const styles = StyleSheet.create({
  track: { width: '100%', height: 4, borderRadius: 2, backgroundColor: '#ea5d4844' },
  bar: { height: 4, borderRadius: 2, backgroundColor: Colors.WHITE },
});
