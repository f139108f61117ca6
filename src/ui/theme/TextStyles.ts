import type { TextStyle } from 'react-native';
import { Colors } from './Colors';
import { Fonts } from './Fonts';

const style = (fontFamily: string, fontSize: number, lineHeight: number) =>
  ({ fontFamily, fontSize, lineHeight, color: Colors.BLACK }) satisfies TextStyle;

/** The usual kinds of text. Pages spread them into their styles; titles of pages are `PageTitle` and `TextTitle`. */
export const TextStyles = {
  /** A heading inside a page. */
  heading: style(Fonts.Euclid_SemiBold, 18, 26),
  /** What a page says first, under its title. */
  lead: style(Fonts.Euclid_Light, 16, 25),
  /** A message that stands alone. */
  large: style(Fonts.Euclid_Regular, 16, 24),
  body: style(Fonts.Euclid_Regular, 14, 20),
  strong: style(Fonts.Euclid_SemiBold, 14, 20),
  small: style(Fonts.Euclid_Regular, 12, 18),
  smallStrong: style(Fonts.Euclid_SemiBold, 12, 18),
  /** Small print. */
  fine: style(Fonts.Euclid_Regular, 10, 16),
} as const;
