import { Colors } from '../theme/Colors';
import { type Drawing, disc, fill, line } from './shapes';

/** How something ended. */
export const outcomePictures = {
  success: {
    width: 66,
    height: 66,
    shapes: [
      fill(disc(33, 33, 33), Colors.GREEN),
      fill(disc(33, 33, 25), Colors.GREEN_DARK),
      line('m22.5 34 7.4 7.4L44 26.3', 4.5),
    ],
  },
  error: {
    width: 66,
    height: 66,
    shapes: [
      fill(disc(33, 33, 33), Colors.PINK),
      fill(disc(33, 33, 25), Colors.SALMON_LIGHT),
      line('m24.5 24.5 17 17m0-17-17 17', 4.5),
    ],
  },
  tick: {
    width: 27,
    height: 27,
    shapes: [fill(disc(13.5, 13.5, 13.5)), line('m8 14 3.8 3.8 7.4-8', 2.4, Colors.WHITE)],
  },
  passwordTick: { width: 13, height: 13, shapes: [line('m2.2 7 3 3 5.6-6.2', 2, Colors.VALID)] },
} satisfies Record<string, Drawing>;
