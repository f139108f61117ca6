import { StyleSheet } from 'react-native';
import { opacifyColor } from '../../models/formatters/opacifyColor';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';

/** What the frames, rows and texts of all cards have in common. */
export const cardStyles = StyleSheet.create({
  frame: {
    width: '100%',
    borderRadius: 20,
    backgroundColor: Colors.WHITE,
    boxShadow: `0 7px 20px ${opacifyColor(Colors.SHADOW, 0.1)}`,
  },
  row: {
    width: '100%',
    minHeight: 54,
    paddingHorizontal: 22,
    paddingVertical: 8,
    flexDirection: 'row',
    alignItems: 'center',
  },
  /** A leading glyph; it has some empty space of its own. */
  glyph: { marginLeft: -9, marginRight: 13 },
  text: { fontFamily: Fonts.Euclid_Medium, fontSize: 14, color: Colors.BLACK },
  strong: { fontFamily: Fonts.Euclid_SemiBold, fontSize: 14, color: Colors.BLACK },
  small: { fontFamily: Fonts.Euclid_Regular, fontSize: 12, color: Colors.BLACK },
  amount: { marginLeft: 5, fontFamily: Fonts.Euclid_SemiBold, fontSize: 16, color: Colors.BLACK },
  red: { color: Colors.RED },
  /** Lines of an old price, until the new one is there. */
  old: { opacity: 0.35 },
});
