/*
 * Draws a green card whose one row, with a tree, two lines of text and an arrow, opens the page
 * for donating data. When disabled, the card is dimmed, loses its arrow and is marked as disabled
 * for screen readers, while its press handler stays in place and does nothing.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import type { AppNavigation } from '../../../base/routeParams';
import { TouchableOpacityActionWrapper } from '../../buttons/TouchableOpacityActionWrapper';
import { IconFont } from '../../icons/IconFont';
import { Picture } from '../../pictures/Picture';
import { Colors } from '../../theme/Colors';
import { Card } from '../Card';
import { cardStyles } from '../cardStyles';

type Props = {
  /**
   * Set on both the card and the press area inside it.
   */
  testID?: string;
  /**
   * Asks for no more than `navigate`, so a plain object with that method will do.
   */
  navigation: Pick<AppNavigation, 'navigate'>;
  /** Still takes presses, and leads nowhere. */
  disabled?: boolean;
  disableBoundingBox?: boolean;
};

/** Invites the customer to turn data into trees. */
export const CardDonateData = ({ testID, navigation, disabled = false, disableBoundingBox }: Props) => (
  <Card testID={testID} disableBoundingBox={disableBoundingBox} style={[styles.card, disabled && styles.disabled]}>
    <TouchableOpacityActionWrapper
      testID={testID}
      aria-disabled={disabled}
      activeOpacity={0.7}
      onPress={() => {
        // This check is what stops the navigation; aria-disabled above only describes the state.
        if (!disabled) navigation.navigate('DonateDataPage');
      }}
      style={styles.row}
    >
      <Picture name="pixelTree" size={28} />
      <View style={styles.words}>
        <Text style={cardStyles.strong}>{AppTexts.CDD_Title}</Text>
        <Text style={cardStyles.small}>{AppTexts.CDD_Subtitle}</Text>
      </View>
      {!disabled && <IconFont iconRef="forward" size={14} style={styles.arrow} />}
    </TouchableOpacityActionWrapper>
  </Card>
);

/**
 * The card gives up its vertical padding and the row brings 18 of its own, so the press area
 * reaches the card's upper and lower edges.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: 0, backgroundColor: Colors.GREEN_LIGHT },
  disabled: { opacity: 0.5 },
  row: {
    width: '100%',
    paddingHorizontal: 14,
    paddingVertical: 18,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
  },
  words: { flex: 1, gap: 2 },
  /** Under the arrows of the other cards. */
  arrow: { marginRight: 8 },
});
