/*
 * Draws a checklist row that is to come, active or completed, and derives its look and its
 * behaviour from those flags. A step to come is faded and disabled. An active one can be pressed
 * if it has an onPress, and shows an arrow then, or a spinner while loading. A press first reports
 * the label through Actioner and then calls onPress.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Actioner, keyDefs } from '../../base/Actioner';
import { TouchableOpacityActionWrapper } from '../buttons/TouchableOpacityActionWrapper';
import { IconFont } from '../icons/IconFont';
import { Spinner } from '../icons/Spinner';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import { cardStyles } from './cardStyles';

type Props = {
  testID?: string;
  iconRef?: string | null;
  label?: string | null;
  /** At the end of the line. It may be the customer's own data, such as a number, and is never reported. */
  extraLabel?: string | null;
  /** In a pill under the line. */
  statusBadge?: string | null;
  /**
   * Can be combined with isActive: the row then shows the tick and a plain label, but can still be
   * pressed.
   */
  isCompleted?: boolean;
  /** The step's turn has come. Only then it can be pressed. */
  isActive?: boolean;
  /** Its work is under way; a press would start it twice. */
  isLoading?: boolean;
  showSeparator?: boolean;
  onPress?: (() => void) | null;
  /**
   * Goes to the inner line, not to the touchable around it, so a caller can override the line's
   * padding.
   */
  style?: StyleProp<ViewStyle>;
};

/** A step of a checklist. */
export function CardTodoItem({
  testID = 'cardTodoItem',
  iconRef,
  label = '',
  extraLabel,
  statusBadge,
  isCompleted = false,
  isActive = false,
  isLoading = false,
  showSeparator = false,
  onPress,
  style,
}: Props) {
  // The tick replaces the step's own glyph, and appears even if there was none.
  const glyph = isCompleted ? 'tick' : iconRef;
  // An active step without an onPress isn't disabled or faded; it just has no arrow and no
  // handler.
  const isPressable = Boolean(onPress) && isActive;
  // A completed step is never to come, so it keeps its full opacity even when it isn't active.
  const isToCome = !isActive && !isCompleted;
  // An empty or null label skips the report, but onPress still runs.
  const press = () => {
    if (label) Actioner.trigger(keyDefs.CTA_CLICK, { cta_text: label });
    onPress?.();
  };
  // The ctaText is built from the label and the badge, leaving extraLabel out: "Address" with the
  // badge "New" gives "AddressNew". The testID steps in when both are empty.
  return (
    <TouchableOpacityActionWrapper
      testID={testID}
      activeOpacity={0.8}
      ctaText={`${label ?? ''}${statusBadge ?? ''}` || testID}
      aria-busy={isLoading}
      disabled={isToCome || (isPressable && isLoading)}
      onPress={isPressable ? press : undefined}
      style={styles.item}
    >
      <View style={[cardStyles.row, styles.line, isToCome && styles.faded, style]}>
        {glyph ? <IconFont iconRef={glyph} size={36} color={isCompleted ? Colors.SALMON : Colors.BLACK} /> : null}
        <Text
          style={[isActive && !isCompleted ? cardStyles.strong : cardStyles.text, styles.label, !glyph && styles.alone]}
        >
          {label}
        </Text>
        {extraLabel ? <Text style={[cardStyles.text, styles.extraLabel]}>{extraLabel}</Text> : null}
        {isPressable && !isLoading && <IconFont iconRef="forward" size={14} style={styles.arrow} />}
        {isLoading && <Spinner color={Colors.BLACK} style={styles.arrow} />}
      </View>
      {statusBadge ? (
        <View style={styles.badge}>
          <Text style={styles.status}>{statusBadge}</Text>
        </View>
      ) : null}
      {showSeparator && <View style={styles.separator} />}
    </TouchableOpacityActionWrapper>
  );
}

/**
 * A row without a glyph starts its label at 12 + 10 = 22. With one, the label starts at 12 + 36 +
 * 12 = 60, and the badge's text lines up with it through 48 of margin and 12 of padding.
 */
const styles = StyleSheet.create({
  item: { width: '100%' },
  line: { paddingLeft: 12 },
  faded: { opacity: 0.22 },
  label: { flex: 2, marginLeft: 12 },
  /** In line with the cards' other rows. */
  alone: { marginLeft: 10 },
  extraLabel: { maxWidth: '60%', textAlign: 'right' },
  arrow: { marginLeft: 5 },
  badge: {
    alignSelf: 'flex-start',
    marginLeft: 48,
    marginTop: 3,
    marginBottom: 10,
    paddingHorizontal: 12,
    paddingVertical: 3,
    borderRadius: 10,
    backgroundColor: Colors.BLACK,
  },
  status: { fontFamily: Fonts.Euclid_Medium, fontSize: 10, color: Colors.WHITE },
  separator: { height: 1, marginHorizontal: '10%', backgroundColor: Colors.BLACK, opacity: 0.05 },
});
