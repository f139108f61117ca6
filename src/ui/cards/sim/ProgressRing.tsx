/*
 * Draws a grey circle with a black arc over it, moved by two separate animated values. One value
 * sets how much of the arc shows, in percent, and the other turns the whole drawing. While
 * spinning, both run in loops; otherwise the arc moves once to the given progress and the drawing
 * stays upright. Each effect stops its own motion before the next one starts.
 */
import { type ReactNode, useEffect } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { EASING } from '../../background/positions';
import { useIsInFront } from '../../hooks/useIsInFront';
import { useAnimatedValue } from '../../motion/useAnimatedValue';
import { useNativeDriver } from '../../motion/useNativeDriver';
import { Colors } from '../../theme/Colors';

type Props = {
  /** The filled share, in percent. */
  progress: number;
  /** Turns for as long as something runs; then no share is shown. */
  isSpinning: boolean;
  /** In the middle of the ring. */
  children?: ReactNode;
};

const LINE = 3;
/**
 * Shares in percent between which the spinning arc shrinks and grows.
 */
const [SHORT, LONG] = [20, 80];

const Arc = Animated.createAnimatedComponent(Circle);

/** A ring that fills up, or one that spins while its arc grows and shrinks. Beneath another page it rests. */
export function ProgressRing({ progress, isSpinning, children }: Props) {
  // The hook stands first, so that `&&` can't skip it. Only a spinning ring rests; one that fills
  // still runs to its end beneath another page.
  const isResting = !useIsInFront() && isSpinning;
  const share = useAnimatedValue(isSpinning ? SHORT : 0);
  useEffect(() => {
    if (isResting) return;
    const fill = (toValue: number, duration: number, easing?: typeof EASING) =>
      Animated.timing(share, { toValue, duration, easing, useNativeDriver: false });
    // Shrinks first, because the 800 ms lead-in below has already brought the arc to LONG.
    const pulse = Animated.sequence([fill(SHORT, 4500, EASING), fill(LONG, 1500, EASING)]);
    // Without `resetBeforeIteration: false` each round would jump back to the value the loop began
    // with.
    const motion = isSpinning
      ? Animated.sequence([fill(LONG, 800), Animated.loop(pulse, { resetBeforeIteration: false })])
      : fill(progress, 800);
    motion.start();
    // Stopping leaves the share where it is, so the next motion goes on from there without a jump.
    return () => motion.stop();
  }, [share, isSpinning, isResting, progress]);

  const turn = useAnimatedValue(0);
  useEffect(() => {
    if (!isSpinning || isResting) return;
    const round = { toValue: 1, duration: 1100, easing: Easing.linear, useNativeDriver };
    const motion = Animated.loop(Animated.timing(turn, round));
    motion.start();
    return () => {
      motion.stop();
      turn.setValue(0); // a share is drawn from the top on
    };
  }, [turn, isSpinning, isResting]);

  const size = isSpinning ? 66 : 124;
  // A stroke lies half on each side of its radius, so the line just fits: for 66 the radius is
  // 31.5, and 31.5 + 1.5 = 33, half the size.
  const radius = (size - LINE) / 2;
  // One dash is as long as the whole circle, and the offset hides the rest of it. At size 124 the
  // length is about 380, so a share of 25 gives an offset of about 285 and leaves a quarter
  // visible.
  const length = 2 * Math.PI * radius;
  const circle = { cx: size / 2, cy: size / 2, r: radius, strokeWidth: LINE, fill: 'none' };
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <View
      role="progressbar"
      aria-label="Progress"
      aria-busy={isSpinning}
      aria-valuenow={isSpinning ? undefined : Math.round(progress)}
      style={[styles.ring, { width: size, height: size }]}
    >
      <Animated.View style={[styles.drawing, { transform: [{ rotate }] }]}>
        <Svg width={size} height={size}>
          <Circle {...circle} stroke={Colors.GREY} />
          {(isSpinning || progress > 0) && (
            <Arc
              {...circle}
              stroke={Colors.BLACK}
              strokeLinecap="round"
              strokeDasharray={`${length} ${length}`}
              strokeDashoffset={share.interpolate({ inputRange: [0, 100], outputRange: [length, 0] })}
              transform={`rotate(-90 ${size / 2} ${size / 2})`}
            />
          )}
        </Svg>
      </Animated.View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center' },
  drawing: { ...StyleSheet.absoluteFill },
});
