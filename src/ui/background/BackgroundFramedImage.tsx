/*
 * Draws a picture in a box and lays a ring of plain colour over it, so that only the part inside
 * the ring's hole is seen. The hole has the place and size of the background shape at HOME. The
 * picture fades and shrinks slightly into place when a source arrives, and the ring can be slid
 * away from outside.
 */
import { useState } from 'react';
import {
  Animated,
  Easing,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useMovingValue } from '../motion/useMovingValue';
import { useNativeDriver } from '../motion/useNativeDriver';
import { AppDimensions } from '../theme/AppDimensions';
import { Colors } from '../theme/Colors';
import { BackgroundShape } from './BackgroundShape';
import { BackgroundPositionEnum, getBackgroundHeight, POSITIONS } from './positions';

type Props = {
  source?: ImageSourcePropType | null;
  duration?: number;
  imageBackgroundColor?: string;
  /** Colour of the frame around the shape. */
  backgroundColor?: string;
  /**
   * Widens the ring outwards only: BackgroundShape grows by the same offset, so with 200 it is 936
   * + 400 = 1336 wide, and the hole stays 936.
   */
  maskBorderWidth?: number;
  /** From 0 to 1: slides the frame up out of the picture. */
  maskTransition?: Animated.Value | Animated.AnimatedInterpolation<number> | null;
  style?: StyleProp<ViewStyle>;
};

const HOME = POSITIONS[BackgroundPositionEnum.HOME];
/**
 * At HOME this comes to 936 + SCREEN_HEIGHT / 2 - 986, so 350 on a screen 800 high: the box ends
 * where the shape does.
 */
const BOX_HEIGHT = getBackgroundHeight();

/** A picture seen through the background's shape as it stands on the home page. */
export function BackgroundFramedImage({
  source = null,
  duration = 350,
  imageBackgroundColor,
  backgroundColor,
  maskBorderWidth = 200,
  maskTransition = null,
  style,
}: Props) {
  // A picture that is taken away is still seen while it fades.
  const [last, setLast] = useState(source);
  // Set while rendering, so that React starts again at once and the old picture isn't drawn with
  // the new source. The comparison with last stops the repetition.
  if (source && source !== last) setLast(source);

  const fade = useMovingValue(source ? 1 : 0, { duration, easing: Easing.out(Easing.ease), useNativeDriver });
  const scale = fade.interpolate({ inputRange: [0, 1], outputRange: [1.05, 1], extrapolate: 'clamp' });
  // Halfway, at 0.5, the ring has risen by half the box's height.
  const frameY = maskTransition?.interpolate({ inputRange: [0, 1], outputRange: [0, -BOX_HEIGHT] }) ?? 0;
  return (
    <View style={[styles.box, { backgroundColor: imageBackgroundColor || Colors.WHITE }, style]}>
      {last && (
        <Animated.Image
          source={last}
          resizeMode="cover"
          aria-hidden
          style={[styles.picture, { opacity: fade, transform: [{ scale }] }]}
        />
      )}
      <Animated.View style={[styles.frame, { transform: [{ translateY: frameY }] }]}>
        <BackgroundShape
          offset={maskBorderWidth}
          style={{
            borderWidth: maskBorderWidth,
            borderColor: backgroundColor || Colors.WHITE,
            transform: [{ translateX: HOME.x }, { translateY: HOME.y }, { scaleX: HOME.scaleX }],
          }}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { position: 'absolute', top: 0, width: '100%', height: BOX_HEIGHT, overflow: 'hidden' },
  picture: { width: AppDimensions.FULL_WIDTH, height: BOX_HEIGHT },
  frame: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
});
