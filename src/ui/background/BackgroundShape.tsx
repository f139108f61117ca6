import type { ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { HEIGHT, LEFT } from './positions';

type Props = {
  /** Grows the circle by this much on every side. */
  offset?: number;
  testID?: string;
  style?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
  children?: ReactNode;
};

/** The bare circle, before it is stretched and moved to a position. */
export function BackgroundShape({ offset = 0, testID, style, children }: Props) {
  const size = HEIGHT + 2 * offset;
  return (
    <Animated.View
      testID={testID}
      style={[
        {
          position: 'absolute',
          top: -offset,
          left: LEFT - offset,
          width: size,
          height: size,
          borderRadius: size / 2,
          overflow: 'hidden',
        },
        style,
      ]}
    >
      {children}
    </Animated.View>
  );
}
