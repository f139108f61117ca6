import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { TouchableOpacityActionWrapper } from '../buttons/TouchableOpacityActionWrapper';
import { IconFont } from '../icons/IconFont';
import { Colors } from '../theme/Colors';
import { cardStyles } from './cardStyles';

type Props = {
  testID?: string;
  iconRef?: string | null;
  label?: string | null;
  /** Shown as it is. */
  amount?: string | null;
  /** Leads to an explanation rather than on. */
  withInfo?: boolean;
  onPress?: (() => void) | null;
  style?: StyleProp<ViewStyle>;
};

/** The grey strip that closes a card, usually with what the customer can do next. */
export const CardFooter = ({
  testID = 'cardFooter',
  iconRef,
  label,
  amount,
  withInfo = false,
  onPress,
  style,
}: Props) => (
  <TouchableOpacityActionWrapper
    testID={testID}
    activeOpacity={0.7}
    onPress={onPress ?? undefined}
    style={[cardStyles.row, styles.strip, style]}
  >
    {iconRef ? <IconFont iconRef={iconRef} size={36} style={cardStyles.glyph} /> : null}
    <Text style={[cardStyles.strong, styles.label]}>{label}</Text>
    {amount ? <Text style={cardStyles.amount}>{amount}</Text> : null}
    {onPress &&
      (withInfo ? (
        <IconFont iconRef="info" size={36} style={styles.info} />
      ) : (
        <IconFont iconRef="forward" size={14} style={styles.arrow} />
      ))}
  </TouchableOpacityActionWrapper>
);

const styles = StyleSheet.create({
  /** Cancels the card's own space, so that the strip fills its bottom edge. */
  strip: {
    marginBottom: -10,
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
    backgroundColor: Colors.GREY_LIGHT,
  },
  label: { flex: 1 },
  info: { marginRight: -7 },
  arrow: { marginLeft: 5 },
});
