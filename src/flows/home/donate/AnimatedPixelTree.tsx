import { useEffect } from 'react';
import { Animated, Easing, type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { useAnimatedValue } from '../../../ui/motion/useAnimatedValue';
import { PIXEL_DARK, PIXEL_LIGHT, PIXEL_TRUNK, TRUNK } from '../../../ui/pictures/treePictures';

const SIZE = 6;
/** The squares of each row, by their left edges. */
const rows: [y: number, xs: number[]][] = [
  [24, [18, 24]],
  [30, [18, 24, 30]],
  [36, [0, 6, 12, 18, 24, 30, 36]],
  [42, [6, 12, 18, 24, 30]],
];
/** The last squares fall into place, one after the other. */
const falling = [
  { x: 6, y: 30 },
  { x: 12, y: 30 },
  { x: 12, y: 24 },
  { x: 12, y: 18 },
  { x: 18, y: 18 },
];

const square = (x: number, y: number) => ({
  x,
  width: SIZE,
  height: SIZE,
  fill: ((x + y) / SIZE) % 2 ? PIXEL_LIGHT : PIXEL_DARK,
});

const MovingRect = Animated.createAnimatedComponent(Rect);

function FallingSquare({ x, y, delay }: { x: number; y: number; delay: number }) {
  const top = useAnimatedValue(-SIZE);
  useEffect(() => {
    const fall = Animated.timing(top, {
      toValue: y,
      delay,
      duration: 1000,
      easing: Easing.in(Easing.quad),
      useNativeDriver: false, // which doesn't know the shapes of a drawing
    });
    fall.start();
    return () => fall.stop();
  }, [top, y, delay]);
  return <MovingRect {...square(x, y)} y={top} />;
}

/** A tree that completes itself when it is first seen. */
export const AnimatedPixelTree = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View aria-hidden style={style}>
    <Svg width="100%" height="100%" viewBox="0 0 42 61" fill="none">
      {rows.flatMap(([y, xs]) => xs.map((x) => <Rect key={`${x} ${y}`} {...square(x, y)} y={y} />))}
      {falling.map(({ x, y }, i) => (
        <FallingSquare key={`${x} ${y}`} x={x} y={y} delay={i * 300} />
      ))}
      <Path d={PIXEL_TRUNK} fill={TRUNK} transform="translate(0 18)" />
    </Svg>
  </View>
);
