/*
 * A position and a colour, both small numbers, become the moving shape behind the pages. The
 * position picks a row of POSITIONS, whose four values are each followed by a moving value and
 * meet again in the transform of the outer view. The colour number takes a shorter path of its
 * own, to the fill of the inner view.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { glide } from '../motion/glide';
import { useMovingValue } from '../motion/useMovingValue';
import { useNativeDriver } from '../motion/useNativeDriver';
import { AppDimensions } from '../theme/AppDimensions';
import { Colors } from '../theme/Colors';
import { BackgroundShape } from './BackgroundShape';
import {
  type BackgroundColor,
  BackgroundColorEnum,
  type BackgroundPosition,
  BackgroundPositionEnum,
  DURATION,
  EASING,
  POSITIONS,
} from './positions';

type Props = {
  testID?: string;
  position?: BackgroundPosition;
  color?: BackgroundColor;
};

const curve = 'cubic-bezier(0.8, 0, 0.5, 1)'; // EASING, as browsers write it
const moving = glide({ property: 'transform', duration: DURATION, curve });
const recolouring = glide({ property: 'background-color', duration: 200, curve });
const move = { duration: moving.duration, easing: EASING, useNativeDriver };
const recolour = { duration: recolouring.duration, easing: EASING, useNativeDriver: false };

/** The large coloured shape behind every page. It slides to each new place, and recolours on the way. */
export function Background({
  testID = 'background-component',
  position = BackgroundPositionEnum.INTRO,
  color = BackgroundColorEnum.SALMON,
}: Props) {
  // At INTRO the shape stands in the middle: its centre starts 107 + 468 = 575 from the left edge,
  // and x adds -575 + FULL_WIDTH / 2.
  const place = POSITIONS[position];
  const x = useMovingValue(place.x, move);
  const y = useMovingValue(place.y, move);
  const scaleX = useMovingValue(place.scaleX, move);
  const scaleY = useMovingValue(place.scaleY, move);
  const hue = useMovingValue(color, recolour);

  // Halfway between SALMON, 1, and GREEN, 2, the value is 1.5, which gives an even mix of the two
  // colours.
  const backgroundColor = hue.interpolate({
    inputRange: [BackgroundColorEnum.SALMON, BackgroundColorEnum.GREEN],
    outputRange: [Colors.SALMON, Colors.GREEN_DARK],
  });
  // The moves stand before the stretches in the transform, so x and y aren't multiplied by the
  // scales.
  return (
    <View style={styles.screen}>
      <BackgroundShape
        testID={testID}
        style={[moving.style, { transform: [{ translateX: x }, { translateY: y }, { scaleX }, { scaleY }] }]}
      >
        {/* A view of its own: colours run on the event loop, and one view can't be moved by both. */}
        <Animated.View style={[styles.fill, recolouring.style, { backgroundColor }]} />
      </BackgroundShape>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: AppDimensions.FULL_WIDTH,
    height: AppDimensions.SCREEN_HEIGHT,
    backgroundColor: Colors.WHITE,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  fill: { flex: 1 },
});
