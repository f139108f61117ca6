/*
 * Lays its cards in a horizontal strip that settles on one card at a time, drawn as a row or as a
 * stacked deck. The scroll offset drives everything: it is written into the animated value
 * `scroll`, from which the styles of the slides are worked out, and it is also handed to
 * `followLoop`. In a loop the strip begins and ends with copies of cards from its other end, and
 * once scrolling pauses on a copy the strip jumps without animation to the real card. Slide
 * numbers therefore count the leading copies too.
 */
import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode, useRef } from 'react';
import { Animated, type ScrollView, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { AppTexts } from '../../base/AppTexts';
import { useAnimatedValue } from '../motion/useAnimatedValue';
import { useNativeDriver } from '../motion/useNativeDriver';
import { AppDimensions } from '../theme/AppDimensions';
import { BoundingBox } from '../theme/BoundingBox';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import { deckStyle, slideStyle } from './slidePositions';
import { SNAPPING, useMouseDrag } from './useMouseDrag';

type Props = {
  testID?: string;
  children?: ReactNode;
  /** Draws the slides as a deck of cards. */
  stackMode?: boolean;
  sliderWidth?: number;
  /**
   * Also the distance between two resting offsets, so slide n rests at n * itemWidth. Side padding
   * of half of what sliderWidth leaves over centres it: 400 and 340 give 30 on either side.
   */
  itemWidth?: number;
  /**
   * Has no effect with fewer than two cards.
   */
  loop?: boolean;
  /**
   * Null and undefined both mean 0.9; stackMode doesn't use it.
   */
  inactiveSlideScale?: number | null;
  style?: StyleProp<ViewStyle>;
  containerStyles?: StyleProp<ViewStyle>;
  slideStyles?: StyleProp<ViewStyle>;
  disableBoundingBox?: boolean;
  disableSwipeHint?: boolean;
};

/** A loop shows so many slides of its other end at either end. */
const COPIES = 3;

/** Cards side by side, swiped through one at a time. */
export function Carousel({
  testID = 'card',
  children,
  stackMode = false,
  sliderWidth = AppDimensions.FULL_WIDTH,
  itemWidth = AppDimensions.FULL_WIDTH - 2 * AppDimensions.HORIZONTAL_INSET,
  loop = false,
  inactiveSlideScale,
  style,
  containerStyles,
  slideStyles,
  disableBoundingBox,
  disableSwipeHint = false,
}: Props) {
  // toArray drops null and booleans and gives the elements keys, from which the scroll area's own
  // key is joined; the filter drops bare texts and numbers, which cloneElement couldn't take.
  const cards = Children.toArray(children).filter(isValidElement) as ReactElement<{ disableBoundingBox?: boolean }>[];
  const canSwipe = cards.length > 1;
  const copies = loop && canSwipe ? COPIES : 0;
  const slides = Array.from({ length: cards.length + 2 * copies }, (_, i) => {
    // Adding COPIES * cards.length keeps the left side of % from going negative. With four cards
    // there are ten slides: slide 0 shows card 1, slides 3 to 6 show cards 0 to 3, and slide 7
    // shows card 0 again.
    const at = (i - copies + COPIES * cards.length) % cards.length;
    return cards[at];
  });

  const area = useRef<ScrollView>(null);
  // Starts at the same offset as contentOffset below, so the first drawing already styles the
  // first real card as the current one.
  const scroll = useAnimatedValue(copies * itemWidth);
  const mouse = useMouseDrag(itemWidth);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);

  // The ref is empty once the strip is unmounted, so a timer that fires late does nothing.
  const jumpTo = (index: number) => area.current?.scrollTo({ x: index * itemWidth, animated: false });
  /** A loop that came to rest on a copy goes on from the card itself. */
  const followLoop = (x: number) => {
    // Each scroll event cancels the pending jump, so it happens only after 100 ms without one and
    // doesn't cut into a swipe.
    clearTimeout(rest.current);
    const index = x / itemWidth;
    const real = ((Math.round(index) - copies + cards.length) % cards.length) + copies;
    // The fraction by which the strip is off its resting place is carried over, so the jump
    // doesn't show. With four cards, 2.1 becomes 6.1: slides 2 and 6 both show card 3.
    if (copies && real !== Math.round(index))
      rest.current = setTimeout(() => jumpTo(real + index - Math.round(index)), 100);
  };

  return (
    <BoundingBox paddingHorizontal={27} paddingVertical={10} disableBoundingBox={disableBoundingBox}>
      <Animated.ScrollView
        // Another list of cards starts again from its first one.
        key={cards.map(({ key }) => key).join()}
        ref={area}
        testID={testID}
        horizontal
        scrollEnabled={canSwipe}
        snapToInterval={itemWidth}
        disableIntervalMomentum
        decelerationRate="fast"
        removeClippedSubviews={false}
        showsHorizontalScrollIndicator={false}
        contentOffset={{ x: copies * itemWidth, y: 0 }}
        onLayout={() => copies && jumpTo(copies)}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: scroll } } }], {
          useNativeDriver,
          listener: ({ nativeEvent }: { nativeEvent: any }) => followLoop(nativeEvent.contentOffset.x),
        })}
        {...(canSwipe && mouse)}
        style={[styles.strip, snapping, { width: sliderWidth }, style]}
        contentContainerStyle={[styles.content, { paddingHorizontal: (sliderWidth - itemWidth) / 2 }, containerStyles]}
      >
        {slides.map((card, i) => (
          <View key={i} style={[snapPoint, { width: itemWidth, zIndex: stackMode ? slides.length - i : 0 }]}>
            <Animated.View
              style={[
                slideStyles,
                stackMode
                  ? deckStyle(scroll, i, itemWidth)
                  : slideStyle(scroll, i, itemWidth, inactiveSlideScale ?? 0.9),
              ]}
            >
              {cloneElement(card, { disableBoundingBox: true })}
            </Animated.View>
          </View>
        ))}
      </Animated.ScrollView>
      {canSwipe && !disableSwipeHint && (
        <Text style={[styles.hint, { marginTop: stackMode ? 5 : -15 }]}>{AppTexts.C_Swipe}</Text>
      )}
    </BoundingBox>
  );
}

// Browsers snap by these, phones by the scroll area's own properties.
const snapping: object = { ...SNAPPING, userSelect: 'none' };
/**
 * Centring matches the side padding of the content, so browsers rest at the same multiples of
 * itemWidth that `jumpTo` uses.
 */
const snapPoint: object = { scrollSnapAlign: 'center' };

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  content: { paddingVertical: 30 },
  hint: {
    width: '100%',
    fontFamily: Fonts.Euclid_Regular,
    fontSize: 10,
    color: Colors.BLACK,
    opacity: 0.3,
    textAlign: 'center',
  },
});
