import { useRef } from 'react';
import { Animated } from 'react-native';
import { useOnOpenOrChange } from '../hooks/useOnOpenOrChange';
import { useAnimatedValue } from './useAnimatedValue';

type Move = Omit<Animated.TimingAnimationConfig, 'toValue'>;

/** An animation value that starts at its target and moves to each new one, from wherever it is by then. */
export function useMovingValue(target: number, move: Move) {
  const value = useAnimatedValue(target);
  const last = useRef(target);
  useOnOpenOrChange(target, () => {
    // Phones work out each frame of a move, also of one that leads nowhere.
    if (last.current !== target) Animated.timing(value, { ...move, toValue: target }).start();
    last.current = target;
  });
  return value;
}
