import { StyleSheet } from 'react-native';
import { Colors } from '../../../ui/theme/Colors';
import { Fonts } from '../../../ui/theme/Fonts';

/** The links of the login page. */
export const loginStyles = StyleSheet.create({
  link: { fontFamily: Fonts.Euclid_Regular, fontSize: 14, lineHeight: 20, color: Colors.BLACK, textAlign: 'center' },
  bold: { fontFamily: Fonts.Euclid_Medium },
});
