/*
 * Shows one of two boxes once it is known whether the phone takes an eSIM, and nothing before
 * that. The plain box is a single line of text. The warning box adds an explanation and a link
 * that opens the list of compatible phones inside the app.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { AppConfig } from '../../../base/AppConfig';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { Colors } from '../../theme/Colors';
import { Fonts } from '../../theme/Fonts';
import { cardStyles } from '../cardStyles';

type Props = {
  testID?: string;
  /** Null while the phone hasn't said. */
  isEsimSupported: boolean | null;
};

/** Says whether this phone can take an eSIM. */
export function ESIMCompatibilityBanner({ testID = 'ESIMCompatibilityBanner', isEsimSupported }: Props) {
  // Called ahead of the early returns, because React needs the same hooks in the same order on
  // each render.
  const navigation = useAppNavigation();
  // Compared with null strictly, since false must go on to the warning below; a check for a falsy
  // value would hide it.
  if (isEsimSupported === null) return null;
  if (isEsimSupported) {
    return (
      <View testID={testID} style={styles.box}>
        <Text style={[cardStyles.text, styles.centred]}>{AppTexts.ECB_Compatible}</Text>
      </View>
    );
  }
  // The address goes along as a route parameter, so the list opens as a page of the app's own
  // navigation and not in an outside browser.
  const showPhones = () =>
    navigation.navigate('DynamicWebViewPage', { url: AppConfig.constants.eSIMCompatiblePhonesWebsite });
  return (
    <View testID={testID} style={[styles.box, styles.warning]}>
      <Text style={[cardStyles.strong, styles.white]}>{AppTexts.ECB_NotCompatible}</Text>
      <Text style={[cardStyles.small, styles.white, styles.more]}>{AppTexts.ECB_NotCompatible_expanded}</Text>
      <TouchableOpacity
        accessibilityRole="link"
        activeOpacity={0.7}
        hitSlop={20}
        onPress={showPhones}
        style={styles.link}
      >
        <Text style={[cardStyles.small, styles.white, styles.linkLabel]}>Learn more</Text>
      </TouchableOpacity>
    </View>
  );
}

/**
 * Both boxes share `box`; `warning` comes after it in the style array and so replaces only the
 * background colour.
 */
const styles = StyleSheet.create({
  box: {
    alignSelf: 'stretch',
    minHeight: 40,
    marginHorizontal: 20,
    marginBottom: 15,
    paddingHorizontal: 18,
    paddingVertical: 15,
    borderRadius: 10,
    backgroundColor: Colors.GREY_LIGHT,
  },
  warning: { backgroundColor: Colors.WATERMELON },
  centred: { textAlign: 'center' },
  white: { color: Colors.WHITE },
  more: { marginTop: 10, lineHeight: 17 },
  link: { minHeight: 24, alignSelf: 'flex-start', justifyContent: 'center', marginTop: 1, marginBottom: -5 },
  linkLabel: { fontFamily: Fonts.Euclid_SemiBold },
});
