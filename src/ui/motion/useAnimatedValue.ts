import { useState } from 'react';
import { Animated } from 'react-native';

/** One animation value for the control's whole life, made with the number of its first draw. */
export const useAnimatedValue = (initial: number) => useState(() => new Animated.Value(initial))[0];
