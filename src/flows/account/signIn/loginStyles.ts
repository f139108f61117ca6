import { StyleSheet } from 'react-native';
import { Fonts } from '../../../ui/theme/Fonts';
import { TextStyles } from '../../../ui/theme/TextStyles';

/** The links of the login page. */
export const loginStyles = StyleSheet.create({
  link: { ...TextStyles.body, textAlign: 'center' },
  bold: { fontFamily: Fonts.Euclid_Medium },
});
