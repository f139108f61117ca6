import { Easing } from 'react-native';
import { AppDimensions } from '../theme/AppDimensions';

// The unscaled shape is a circle that starts this far from the left edge of the screen.
export const HEIGHT = 936;
export const LEFT = 107;

/** The shape's width once stretched, and the stretch. */
export const WIDTH = 1150;
export const RATIO = WIDTH / HEIGHT;

/** Time and curve of a move: a slow start, a fast middle, a soft landing. */
export const DURATION = 1200;
export const EASING = Easing.bezier(0.8, 0, 0.5, 1);

export const BackgroundPositionEnum = {
  INTRO: 0,
  HOME: 1,
  NORMAL_FIELD: 2,
  HIGH_FIELD: 3,
  LIST: 4,
  DEEP_FIELD: 5,
} as const;

export type BackgroundPosition = (typeof BackgroundPositionEnum)[keyof typeof BackgroundPositionEnum];

export const BackgroundColorEnum = { SALMON: 1, GREEN: 2 } as const;

export type BackgroundColor = (typeof BackgroundColorEnum)[keyof typeof BackgroundColorEnum];

const { FULL_WIDTH, SCREEN_HEIGHT, TOP_INSET } = AppDimensions;

/** By the position's value: the shape is stretched about its own centre, then moved by x and y. */
export const POSITIONS = [
  {
    x: -575 + FULL_WIDTH / 2,
    y: -468 + SCREEN_HEIGHT / 2,
    scaleX: RATIO,
    scaleY: SCREEN_HEIGHT / HEIGHT + 0.2,
  },
  { x: -455, y: SCREEN_HEIGHT / 2 - 986, scaleX: RATIO, scaleY: 1 },
  { x: -455, y: -723 + TOP_INSET, scaleX: RATIO, scaleY: 1 },
  { x: -445, y: -802 + TOP_INSET, scaleX: RATIO, scaleY: 1 },
  { x: -525, y: -623 + TOP_INSET, scaleX: RATIO, scaleY: 1 },
  { x: -455, y: -701 + TOP_INSET, scaleX: RATIO, scaleY: 1 },
];

/** The lowest point of the shape at a position. */
export function getBackgroundHeight(position: BackgroundPosition = BackgroundPositionEnum.HOME) {
  const { y, scaleY } = POSITIONS[position];
  return HEIGHT * scaleY + y;
}
