/*
 * Shows the ordered SIM type with its icon, title and description, and offers a change to it.
 * `type` picks all the wording from the AppTexts tables and also decides whether the eSIM
 * compatibility banner appears. The card keeps no state: the info glyph and the footer both
 * navigate away, and the choice itself is made on EditSIMTypePage.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Actioner, keyDefs } from '../../../base/Actioner';
import { SIMTypeEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import type { AppNavigation } from '../../../base/routeParams';
import { IconFont } from '../../icons/IconFont';
import { Colors } from '../../theme/Colors';
import { Fonts } from '../../theme/Fonts';
import { Card } from '../Card';
import { CardFooter } from '../CardFooter';
import { cardStyles } from '../cardStyles';
import { InfoGlyph } from '../InfoGlyph';
import { ESIMCompatibilityBanner } from './ESIMCompatibilityBanner';

type Props = {
  testID?: string;
  navigation: Pick<AppNavigation, 'navigate'>;
  type: SIMTypeEnum;
  /**
   * Handed on as it is, null included, and used only when `type` is ESIM.
   */
  isEsimSupported: boolean | null;
  /** A change to a SIM card then asks where to send it. */
  confirmDeliveryAddress?: boolean;
  disableBoundingBox?: boolean;
};

/** The kind of SIM that is ordered, with the way to change it. */
export function CardSIMType({
  testID = 'cardSIMType',
  navigation,
  type,
  isEsimSupported,
  confirmDeliveryAddress,
  disableBoundingBox,
}: Props) {
  const title = AppTexts.CSC_Title[type];
  // Looked up by the type that is ordered now, not by the one that the change would lead to.
  const changeLabel = AppTexts.CSC_Change_to[type];
  // Reports the click before leaving the page, with the very label that the footer shows, so the
  // two can't drift apart.
  const change = () => {
    Actioner.trigger(keyDefs.CTA_CLICK, { cta_text: changeLabel });
    navigation.navigate('EditSIMTypePage', { confirmDeliveryAddress });
  };
  return (
    <Card testID={testID} disableBoundingBox={disableBoundingBox}>
      <View style={cardStyles.row}>
        <IconFont iconRef={AppTexts.CSC_Icon[type]} size={36} style={cardStyles.glyph} />
        <Text style={[cardStyles.text, styles.title]}>{title}</Text>
        <InfoGlyph topic={title} onPress={() => navigation.navigate('SIMInfoPage', { type })} />
      </View>
      {type === SIMTypeEnum.ESIM && <ESIMCompatibilityBanner isEsimSupported={isEsimSupported} />}
      <Text style={styles.description}>{AppTexts.CSC_Description[type]}</Text>
      <CardFooter label={changeLabel} onPress={change} />
    </Card>
  );
}

const styles = StyleSheet.create({
  title: { flexShrink: 1, fontSize: 16 },
  description: {
    marginBottom: 15,
    paddingHorizontal: 22,
    fontFamily: Fonts.Euclid_Regular,
    fontSize: 14,
    lineHeight: 20,
    color: Colors.BLACK,
  },
});
