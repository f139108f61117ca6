import { StyleSheet, Text } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { ButtonRounded } from '../../buttons/ButtonRounded';
import { IconFont } from '../../icons/IconFont';
import { Colors } from '../../theme/Colors';
import { Fonts } from '../../theme/Fonts';
import { Card } from '../Card';

type Props = { testID?: string; onPress: () => void; disableBoundingBox?: boolean };

/** Offers to have a photo of an identity document looked at by people. */
export const CardManualUpload = ({ testID = 'cardManualUpload', onPress, disableBoundingBox }: Props) => (
  <Card testID={testID} disableBoundingBox={disableBoundingBox} style={styles.card}>
    <Text style={styles.text}>{AppTexts.CIDT_UploadText}</Text>
    <ButtonRounded variant="outlined" disableBoundingBox onPress={onPress} style={styles.button}>
      <IconFont iconRef="upload" size={20} style={styles.glyph} />
      {AppTexts.CIDT_UploadButton}
    </ButtonRounded>
  </Card>
);

const styles = StyleSheet.create({
  card: { marginBottom: 20, padding: 20, paddingVertical: 20, borderRadius: 15, alignItems: 'center' },
  text: { marginBottom: 20, fontFamily: Fonts.Euclid_Regular, fontSize: 14, lineHeight: 20, color: Colors.BLACK },
  button: { width: 200, paddingHorizontal: 10 },
  // Words stand on the line, a glyph beside them hangs a little lower.
  glyph: { marginRight: 10, transform: [{ translateY: 3 }] },
});
