/*
 * Describes small pictures as plain data, a size and shapes listed from back to front. Entries
 * built with `icon` share one square canvas, and `badge` goes through `icon` too, after putting a
 * coloured disc behind the mark. The two usage pictures have sizes of their own and skip both
 * helpers. Lines and fills without a colour use INK; passing undefined, as `bank` does to reach
 * the transform, has the same effect.
 */
import glyphs from '../icons/glyphs.json';
import { Colors } from '../theme/Colors';
import { type Drawing, disc, fill, line, rect, type Shape } from './shapes';

/**
 * Shapes passed in must keep to this canvas. A disc at 12, 12 with radius 12 just touches the four
 * edges; the outlined ones use 8.8, which with half of the 1.8 stroke reaches 9.7 and stays
 * inside.
 */
const icon = (...shapes: Shape[]) => ({ width: 24, height: 24, shapes });

/** A mark on a pale disc, for rows that can be pressed. */
const badge = (color: string, ...shapes: Shape[]) => icon(fill(disc(12, 12, 12), color), ...shapes);

/** The notices, figures and actions of the plan card. */
export const planPictures = {
  warn: icon(line('M12 4 21.2 20H2.8z'), line('M12 10v4.4'), line('M12 17.2v.01', 2.2)),
  walletPaymentFailed: icon(
    line('M20.5 11V8A2.5 2.5 0 0 0 18 5.5H5.5A2.5 2.5 0 0 0 3 8v8a2.5 2.5 0 0 0 2.5 2.5H12M3 10h17.5'),
    line('m15.8 15.3 4.7 4.7m0-4.7-4.7 4.7'),
  ),
  messageBubble: icon(
    line(
      'M5.5 4.5h13A2.5 2.5 0 0 1 21 7v7.5a2.5 2.5 0 0 1-2.5 2.5H12l-4.5 3.5V17h-2A2.5 2.5 0 0 1 3 14.5V7a2.5 2.5 0 0 1 2.5-2.5z',
    ),
    line('M7.5 9h9M7.5 12.6h5.5'),
  ),
  meterIconClock: icon(line(disc(12, 12, 8.8)), line('M12 7.2V12l3.2 2')),
  schedule: icon(
    line(rect(3.5, 5.2, 17, 15.3, 2.8)),
    line('M3.5 9.8h17M8.2 3.2v4M15.8 3.2v4'),
    line('m9 15 2.2 2.2 4-4.2'),
  ),
  upgradeTick: icon(line(disc(12, 12, 8.8)), line('m8 12.4 2.8 2.8L16.2 9.4')),
  usage: { width: 18, height: 17, shapes: [line('M3 14.5V10M9 14.5V3M15 14.5V6.8', 3)] },
  /** The tag behind the word "Usage". It points at the button that follows. */
  usageBanner: {
    width: 62,
    height: 22,
    shapes: [
      fill(
        'M6 0h42a6 6 0 0 1 4.6 2.1l8.3 7.6a2 2 0 0 1 0 2.6l-8.3 7.6A6 6 0 0 1 48 22H6a6 6 0 0 1-6-6V6a6 6 0 0 1 6-6z',
      ),
    ],
    fit: 'stretch',
  },
  bank: badge(Colors.PINK_DARK, fill(glyphs.databanking, undefined, { transform: 'translate(4.2 4) scale(.65)' })),
  lockDataBank: icon(
    fill(rect(5, 10.5, 14, 10, 2.8), Colors.PINK_DARK),
    line(rect(5, 10.5, 14, 10, 2.8)),
    line('M8 10.5V8a4 4 0 0 1 8 0v2.5M12 14.6v1.8'),
  ),
  planResumeButton: badge(Colors.GREEN_DARK, fill('M9.6 7.6v8.8l7-4.4z'), line('M9.6 7.6v8.8l7-4.4z', 1.4)),
  upgrade: badge(Colors.SALMON_LIGHT, line('M12 17V7.4M7.8 11.4 12 7.2l4.2 4.2')),
} satisfies Record<string, Drawing>;
