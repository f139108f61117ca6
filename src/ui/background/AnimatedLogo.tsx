/*
 * Draws the logo over the page and moves it between a small place under the top bar and a large
 * one in the middle of the screen. An optional animated value drives size and position together;
 * without it the logo stays at its initial state.
 */
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { IconFont } from '../icons/IconFont';
import { AppDimensions } from '../theme/AppDimensions';

export const LogoState = { TOP: 0, CENTER: 1 } as const;

export const LOGO_CENTER_SIZE = 55;
/** The room that pages leave for the logo under their top bar. */
export const LOGO_TOP_SIZE = 44;
export const LOGO_TOP_Y = AppDimensions.TOP_INSET + AppDimensions.NAVBAR_HEIGHT;
export const LOGO_CENTER_Y = (AppDimensions.SCREEN_HEIGHT - LOGO_CENTER_SIZE) / 2;

type Props = {
  initialState?: (typeof LogoState)[keyof typeof LogoState];
  /** From 0, small under the top bar, to 1, large in the middle of the screen. */
  transition?: Animated.Value | Animated.AnimatedInterpolation<number> | null;
  style?: StyleProp<ViewStyle>;
};

/**
 * The icon is drawn at 55 and scaled down: 44 / 55 = 0.8 at the top.
 */
const scales = [LOGO_TOP_SIZE / LOGO_CENTER_SIZE, 1];
const offsets = [LOGO_TOP_Y, LOGO_CENTER_Y];

export function AnimatedLogo({ initialState = LogoState.TOP, transition = null, style }: Props) {
  // The values of LogoState, 0 and 1, match the ends of the input range and also serve as indexes
  // into each output range.
  const at = (outputRange: number[]) =>
    transition?.interpolate({ inputRange: [0, 1], outputRange }) ?? outputRange[initialState];
  return (
    <Animated.View style={[styles.row, style, { transform: [{ scale: at(scales) }, { translateY: at(offsets) }] }]}>
      <IconFont iconRef="logo" size={LOGO_CENTER_SIZE} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { position: 'absolute', top: 0, width: '100%', alignItems: 'center', zIndex: 999, pointerEvents: 'none' },
});
