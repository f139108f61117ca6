import { type ComponentType, type PropsWithChildren, useId } from 'react';
import { Animated, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';

// The library's browser types forget that definitions have children.
const Definitions = Defs as ComponentType<PropsWithChildren>;

type Props = {
  style?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
  /** From 0 at the top to 1 at the bottom. */
  stops?: { color: string; opacity: number; offset: number }[];
  width?: DimensionValue;
  height?: DimensionValue;
};

const fadingBlack = [
  { color: 'black', opacity: 1, offset: 0 },
  { color: 'black', opacity: 0, offset: 1 },
];

/** A vertical fade, such as the shadow under a header. */
export function AnimatedGradient({ style, stops = fadingBlack, width = '100%', height = 50 }: Props) {
  // A browser finds a gradient by its name in the whole page, so each needs its own.
  const id = `gradient${useId().replace(/\W/g, '')}`;
  return (
    <Animated.View style={[{ width, height, pointerEvents: 'none' }, style]}>
      <Svg width="100%" height="100%">
        <Definitions>
          <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
            {stops.map(({ color, opacity, offset }) => (
              <Stop key={offset} offset={offset} stopColor={color} stopOpacity={opacity} />
            ))}
          </LinearGradient>
        </Definitions>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
    </Animated.View>
  );
}
