import type { Animated } from 'react-native';

/** How the slides of a deck lie, by their distance from the one on top: 3 further down, … 0 on top, -1 swiped away. */
const deck = {
  opacity: [0, 1, 1, 1, 1],
  rotate: ['0deg', '1deg', '-3deg', '0deg', '-25deg'],
  /** In slides. Takes back the distance between the slides of the row, so that the next ones lie under the top one. */
  shift: [-3, -2, -1, 0, -0.5],
};

/** The style of one slide, which follows the scroll position. */
export function slideStyle(scroll: Animated.Value, index: number, width: number, inactiveScale: number) {
  const inputRange = [index - 1, index, index + 1].map((at) => at * width);
  const scale = scroll.interpolate({
    inputRange,
    outputRange: [inactiveScale, 1, inactiveScale],
    extrapolate: 'clamp',
  });
  return { transform: [{ scale }] };
}

export function deckStyle(scroll: Animated.Value, index: number, width: number) {
  const inputRange = [index - 3, index - 2, index - 1, index, index + 1].map((at) => at * width);
  const range = { inputRange, extrapolate: 'clamp' as const };
  const translateX = scroll.interpolate({ ...range, outputRange: deck.shift.map((slides) => slides * width) });
  const rotate = scroll.interpolate({ ...range, outputRange: deck.rotate });
  return {
    opacity: scroll.interpolate({ ...range, outputRange: deck.opacity }),
    transform: [{ translateX }, { rotate }],
  };
}
