/*
 * Describes payment methods and the Braintree badge as data: each entry has a size in its own
 * units and a list of shapes, ordered from back to front. The three brands come from one function
 * that varies name, letter size and strip colour, while the other two entries spell out their
 * shapes. A fill or line given no colour takes INK.
 */
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import { type Drawing, fill, label, line, rect } from './shapes';

/** A plain card that says whose it is, with a strip of colour to tell it apart at a glance. */
const brand = (name: string, fontSize: number, color: string): Drawing => ({
  width: 36,
  height: 36,
  shapes: [
    fill(rect(1, 6.5, 34, 23, 4), Colors.WHITE),
    fill('M1 25h34v.5a4 4 0 0 1-4 4H5a4 4 0 0 1-4-4z', color),
    line(rect(1, 6.5, 34, 23, 4), 1.2, Colors.GREY_DARK),
    label(name, 18, 15.9 + fontSize / 2.6, fontSize, { textAnchor: 'middle', fontFamily: Fonts.Euclid_Bold }),
  ],
});

/**
 * In `brand`, larger letters get a lower baseline so that they stay centred above the strip: size
 * 10.5 gives 15.9 + 4.04 = 19.94, and 5.9 gives 18.17.
 */
export const paymentPictures = {
  visa: brand('VISA', 10.5, Colors.BLUE),
  mastercard: brand('Mastercard', 5.9, Colors.SALMON),
  payPal: brand('PayPal', 9, Colors.GREEN_DARK),
  creditCard: {
    width: 36,
    height: 36,
    shapes: [
      fill(rect(1, 6.5, 34, 23, 4), Colors.PINK_DARK),
      fill('M1 11.5h34v4.6H1z'),
      line(rect(1, 6.5, 34, 23, 4), 1.6),
      line('M5.5 24.5h7M24 24.5h6.5', 1.8),
    ],
  },
  braintreeBadge: {
    width: 151,
    height: 41,
    shapes: [
      fill(rect(0.75, 0.75, 149.5, 39.5, 8), Colors.WHITE),
      line(rect(0.75, 0.75, 149.5, 39.5, 8), 1.2, Colors.GREY_DARK),
      fill(rect(15, 18, 15, 11.5, 3)),
      line('M18 18v-2.8a4.5 4.5 0 0 1 9 0V18', 2),
      line('M22.5 22.8v2', 1.8, Colors.WHITE),
      label('Secure payments by ', 41, 16.5, 9, { fontFamily: Fonts.Euclid_Regular }),
      label('Braintree', 41, 30, 13.5, { fontFamily: Fonts.Euclid_SemiBold }),
    ],
  },
} satisfies Record<string, Drawing>;
