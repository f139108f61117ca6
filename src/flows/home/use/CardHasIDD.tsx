/*
 * Draws a pressable card with a globe icon, an optional text and an optional chip, for customers
 * with an active IDD add-on. It asks the service store itself, so a parent may list it
 * unconditionally and gets nothing drawn while there is no such add-on.
 */
import { StyleSheet, View } from 'react-native';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { TouchableOpacityActionWrapper } from '../../../ui/buttons/TouchableOpacityActionWrapper';
import { Card } from '../../../ui/cards/Card';
import { IconFont } from '../../../ui/icons/IconFont';
import { StyledText } from '../../../ui/text/StyledText';
import { Colors } from '../../../ui/theme/Colors';
import { TextStyles } from '../../../ui/theme/TextStyles';

type Props = {
  /**
   * Given to both the card and the touchable row inside it.
   */
  testID?: string;
  /**
   * Null, undefined and an empty string all leave the text out; label follows the same rule, and
   * its black chip goes with it.
   */
  text?: string | null;
  label?: string | null;
  /**
   * Left out, it becomes an empty function, so the row still takes a press but nothing happens.
   */
  onPress?: () => void;
  disableBoundingBox?: boolean;
};

/** Says that calls to other countries are included. */
export function CardHasIDD({ testID = 'cardHasIDD', text, label, onPress = () => {}, disableBoundingBox }: Props) {
  const hasActiveIDDAddon = useServiceContext((store) => store.hasActiveIDDAddon);
  if (!hasActiveIDDAddon) return null;
  return (
    <Card testID={testID} disableBoundingBox={disableBoundingBox} paddingVertical={0} style={styles.card}>
      <TouchableOpacityActionWrapper testID={testID} activeOpacity={0.8} onPress={onPress} style={styles.row}>
        <IconFont iconRef="sphere" size={36} />
        {text ? <StyledText style={styles.text}>{text}</StyledText> : null}
        {label ? (
          <View style={styles.chip}>
            <StyledText style={styles.label}>{label}</StyledText>
          </View>
        ) : null}
      </TouchableOpacityActionWrapper>
    </Card>
  );
}

/**
 * The negative margin pulls whatever follows up by 20 points, so the bottom padding of 14 has to
 * be changed together with it.
 */
const styles = StyleSheet.create({
  /** The next card lies over its foot. */
  card: { marginBottom: -20, paddingTop: 4, paddingBottom: 14, backgroundColor: Colors.PINK },
  row: {
    width: '100%',
    minHeight: 48,
    paddingLeft: 12,
    paddingRight: 22,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
  text: { ...TextStyles.smallStrong, flex: 1 },
  chip: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 4, backgroundColor: Colors.BLACK },
  label: { ...TextStyles.fine, color: Colors.WHITE },
});
