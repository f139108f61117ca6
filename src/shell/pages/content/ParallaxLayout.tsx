/*
 * Draws a white modal with a picture behind a scroller whose content starts 300 pixels down, so
 * that the picture shows through the gap above the text. One animated value, `y`, holds the scroll
 * offset: the scroller writes it, and the picture, the curve and the white band derive their look
 * from it. The offset never enters React state, so scrolling causes no new render here. The
 * drawing order matters, as the scroller must cover the picture and the band must cover both.
 */
import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useAppNavigation } from '../../../base/routeParams';
import { ModalLayout } from '../../../ui/frames/ModalLayout';
import { useAnimatedValue } from '../../../ui/motion/useAnimatedValue';
import { useNativeDriver } from '../../../ui/motion/useNativeDriver';
import { inDrawnSize } from '../../../ui/pictures/inDrawnSize';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';

type Props = {
  /** An empty address gives a plain ground, none at all no picture. */
  imageURL?: string | null;
  children?: ReactNode;
};

const { TOP_INSET, MODAL_TOP, NAVBAR_HEIGHT } = AppDimensions;
const PICTURE_HEIGHT = 300;
const CURVE_HEIGHT = 100;

/** A text under a picture, which moves a little while the text is scrolled over it with a curved edge. */
export function ParallaxLayout({ imageURL, children }: Props) {
  const navigation = useAppNavigation();
  const y = useAnimatedValue(0);

  // Linear between the stops. Past the last stop the value goes on at the last slope, as
  // `interpolate` extends by default.
  const during = (inputRange: number[], outputRange: number[]) => y.interpolate({ inputRange, outputRange });
  // The last stop is the offset at which the top of the text block is `TOP_INSET` below the top of
  // the scroller.
  const pulled = [-1000, 0, PICTURE_HEIGHT - TOP_INSET];
  // Scale by offset: 1.1 at rest, 1.05 at 200 and 1 at 400.
  const picture = [
    { translateX: during(pulled, [-20, 0, 5]) },
    { translateY: during(pulled, [-30, 0, 5]) },
    { scale: during([-1000, 0, 400], [1.4, 1.1, 1]) },
  ];
  // At rest the ring's lower inner edge lies at 936 - 200 - 639 = 97, just inside the strip of 100
  // above the text. At the last stop it lies at 936 - 200 - 689 = 47, while the ring's width has
  // grown from 1350 to 4050: the curve rises and flattens.
  const curve = [
    { translateX: during(pulled, [-794, -594, -494]) },
    { translateY: during(pulled, [-1589, -639, -689]) },
    { scaleX: during(pulled, [1.4423076923076923, 1.4423076923076923, 4.326923076923077]) },
  ];

  // What moves is a transform or an opacity, because the native driver can't animate layout such
  // as `top` or `height`. The band is clear up to offset 250 and opaque from 251 on.
  return (
    <ModalLayout theme="white" closeIconWithBackground onClose={() => navigation.goBack()}>
      {imageURL != null && (
        <Animated.Image
          source={imageURL ? { uri: inDrawnSize(imageURL) } : undefined}
          resizeMode="cover"
          style={[styles.picture, { transform: picture }]}
        />
      )}
      <Animated.ScrollView
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={1}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y } } }], { useNativeDriver })}
        style={styles.scroller}
        contentContainerStyle={styles.content}
      >
        <View style={styles.block}>
          <View style={styles.edge}>
            <Animated.View style={[styles.ring, { transform: curve }]} />
          </View>
          {children}
        </View>
      </Animated.ScrollView>
      <Animated.View style={[styles.band, { opacity: during([0, 250, 251], [0, 0, 1]) }]} />
    </ModalLayout>
  );
}

const styles = StyleSheet.create({
  picture: {
    position: 'absolute',
    top: -MODAL_TOP,
    width: '100%',
    height: PICTURE_HEIGHT,
    backgroundColor: Colors.GREEN_DARK,
  },
  scroller: { position: 'absolute', top: -MODAL_TOP, bottom: 0, width: '100%' },
  content: { flexGrow: 1, paddingTop: PICTURE_HEIGHT },
  block: { flexGrow: 1, width: '100%', backgroundColor: Colors.WHITE },
  edge: {
    position: 'absolute',
    top: -CURVE_HEIGHT,
    width: '100%',
    height: CURVE_HEIGHT,
    pointerEvents: 'none',
  },
  /** Its lower inner edge is the curve. */
  ring: {
    position: 'absolute',
    top: 0,
    left: 207,
    width: 936,
    height: 936,
    borderWidth: 200,
    borderRadius: 675,
    borderColor: Colors.WHITE,
  },
  band: {
    position: 'absolute',
    top: -MODAL_TOP,
    width: '100%',
    height: MODAL_TOP + NAVBAR_HEIGHT,
    backgroundColor: Colors.WHITE,
    pointerEvents: 'none',
  },
});
