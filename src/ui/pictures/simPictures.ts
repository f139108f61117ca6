/*
 * Draws a SIM's sleeve, its shop pack and the posted card from shared parts. `place` copies the
 * chip's shapes with a transform, so one list serves all three at different sizes. The barcode is
 * worked out once, when the module loads, and becomes a single path. Shapes are listed from back
 * to front, so each shadow precedes the card that covers it.
 */
import glyphs from '../icons/glyphs.json';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import { type Drawing, fill, label, line, place, rect, type Shape } from './shapes';

/**
 * Moves first and scales after, so x and y stay in the picture's units. A size of 24 leaves the
 * glyph as it is; 18 scales it by 0.75.
 */
const logo = (x: number, y: number, size: number, color?: string) =>
  fill(glyphs.logo, color, { transform: `translate(${x} ${y}) scale(${size / 24})` });

/** The chip itself: 50 wide, 62 high, one corner cut off. */
const chip: Shape[] = [
  fill(
    'M6 0h27a5 5 0 0 1 3.6 1.5L48.5 13.4A5 5 0 0 1 50 17v39a6 6 0 0 1-6 6H6a6 6 0 0 1-6-6V6a6 6 0 0 1 6-6z',
    Colors.SALMON,
  ),
  fill(rect(9, 22, 32, 30, 6), Colors.PINK),
  line('M9 32h9v10H9M41 32h-9v10h9M18 32l4-3v-7M32 32l-4-3v-7M18 42l4 3v7M32 42l-4 3v7', 1.6, Colors.SALMON_SHADOW),
];

/** Widths of the bars and the gaps between them. */
const BARCODE = '2121131221311213211222131121321221113122112132112231';

function barcode(x: number, y: number, width: number, height: number): Shape {
  // The digits add up to 87, so a width of 124 gives about 1.43 for each step.
  const unit = width / [...BARCODE].reduce((sum, step) => sum + Number(step), 0);
  let at = x;
  const bars = [...BARCODE].map((step, i) => {
    const start = at;
    // Gaps move the position too, though they draw nothing. From x = 36 the first bar is 2.85
    // wide, and after the gap the next one starts at 40.28.
    at += Number(step) * unit;
    return i % 2 ? '' : `M${start.toFixed(2)} ${y}h${(Number(step) * unit).toFixed(2)}v${height}H${start.toFixed(2)}z`;
  });
  return fill(bars.join(''), Colors.BLACK);
}

/**
 * Without `as const` the value would widen to string and no longer fit `Shape`.
 */
const center = { textAnchor: 'middle' as const };

/**
 * The tracker places a chip that is already placed: the outer transform goes in front, so the
 * scales multiply to 0.95 × 0.68 = 0.646.
 */
export const simPictures = {
  /** The back of the SIM's sleeve, where the number and the barcode are. */
  sim: {
    width: 196,
    height: 247,
    shapes: [
      fill(rect(12, 12, 172, 231, 16), Colors.SALMON_SHADOW, { opacity: 0.15 }),
      fill(rect(12, 6, 172, 231, 16), Colors.WHITE),
      logo(28, 22, 26),
      line('M28 66h52M28 77h60M28 88h44', 4, Colors.GREY),
      ...place(chip, 114, 24, 1.05),
      fill(rect(22, 124, 152, 98, 12), Colors.PINK),
      line(rect(22, 124, 152, 98, 12), 2.5, Colors.SALMON),
      label('8961 0300 0012 3456 7890', 98, 147, 10.2, center),
      barcode(36, 157, 124, 50),
    ],
  },
  /** The pack that shops sell. */
  shopSim: {
    width: 115,
    height: 150,
    shapes: [
      fill(rect(5, 8, 105, 140, 12), Colors.SALMON_SHADOW, { opacity: 0.15 }),
      fill(rect(5, 3, 105, 140, 12), Colors.SALMON),
      fill(rect(43, 10, 29, 8, 4), Colors.PINK),
      fill('M5 62C35 44 80 44 110 66V131a12 12 0 0 1-12 12H17a12 12 0 0 1-12-12z', Colors.WHITE),
      logo(46.5, 25, 22),
      ...place(chip, 38, 64, 0.78),
      label('tarvel SIM', 57.5, 131, 11, { ...center, fontFamily: Fonts.Euclid_SemiBold }),
    ],
  },
  /** The card that comes by post, held out to the customer. */
  simTracker: {
    width: 123,
    height: 102,
    shapes: place(
      [
        fill(rect(0, 5, 108, 70, 9), Colors.SALMON_SHADOW, { opacity: 0.15 }),
        fill(rect(0, 0, 108, 70, 9), Colors.PINK_DARK),
        logo(10, 10, 18),
        line('M11 50h26M11 58h18', 3.5, Colors.WHITE),
        fill(rect(58, 9, 42, 52, 7), Colors.WHITE),
        ...place(chip, 62.5, 13.5, 0.68),
      ],
      4,
      27,
      0.95,
      -12,
    ),
  },
} satisfies Record<string, Drawing>;
