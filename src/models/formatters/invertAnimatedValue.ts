import type { Animated } from 'react-native';

/** 1 while the value is 0, and the other way round. */
export const invertAnimatedValue = (value: Animated.Value | Animated.AnimatedInterpolation<number>) =>
  value.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
