import {
  CardStyleInterpolators,
  type StackCardStyleInterpolator,
  type StackNavigationOptions,
} from '@react-navigation/stack';
import { Animated } from 'react-native';
import { CLIPPED } from '../ui/frames/frameStyles';
import { transitionSpec } from '../ui/motion/transitionSpec';

/** Cards are transparent, so a page that is covered has to leave the screen altogether. */
const slide: StackCardStyleInterpolator = ({ current, next, inverted, layouts: { screen } }) => {
  const from = (progress: Animated.AnimatedInterpolation<number>, start: number, end: number) =>
    Animated.multiply(progress.interpolate({ inputRange: [0, 1], outputRange: [start, end] }), inverted);
  const own = from(current.progress, screen.width, 0);
  return {
    cardStyle: { transform: [{ translateX: next ? Animated.add(own, from(next.progress, 0, -screen.width)) : own }] },
  };
};

const transparentCards: StackNavigationOptions = {
  headerShown: false,
  gestureEnabled: false,
  detachPreviousScreen: false,
  cardOverlayEnabled: false,
  // As high as the window: a browser would let pages grow, and their lists would have nothing to scroll.
  cardStyle: { flex: 1, overflow: CLIPPED, backgroundColor: 'transparent' },
  transitionSpec,
};

type Opened = { route: { params?: object } };

/** Pages slide in from the right, unless the route's parameter `transition` says otherwise. */
export function homeStackTransitionConfig({ route }: Opened): StackNavigationOptions {
  const { transition } = (route.params ?? {}) as { transition?: string };
  return {
    ...transparentCards,
    cardStyleInterpolator: slide,
    gestureDirection: transition === 'slideFromLeft' ? 'horizontal-inverted' : 'horizontal',
    animation: transition === 'none' ? 'none' : 'default', // browsers would leave it out
  };
}

/** The ordinary transition of the stacks that open over a page. */
export const transitionConfig = homeStackTransitionConfig;

/** Modal pages rise over the page that opened them. */
export function modalStackTransitionConfig({ route }: Opened): StackNavigationOptions {
  const { transition } = (route.params ?? {}) as { transition?: string };
  if (transition) return homeStackTransitionConfig({ route });
  return {
    ...transparentCards,
    gestureDirection: 'vertical',
    cardStyleInterpolator: CardStyleInterpolators.forVerticalIOS, // elsewhere the default would show both pages at once
  };
}
