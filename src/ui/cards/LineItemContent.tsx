/*
 * Draws the inside of a row from left to right: glyph or picture, label with an optional subtext,
 * amount, and remove button. It returns a fragment, so the parent has to lay the parts out in a
 * row. Parts without a value are left out and the words take up the remaining width.
 */
import { StyleSheet, Text, View } from 'react-native';
import { getFormattedAmount } from '../../models/formatters/money';
import { TouchableOpacityActionWrapper } from '../buttons/TouchableOpacityActionWrapper';
import { IconFont } from '../icons/IconFont';
import type { PictureName } from '../pictures/drawings';
import { Picture } from '../pictures/Picture';
import { StyledText } from '../text/StyledText';
import { cardStyles } from './cardStyles';
import { InfoGlyph } from './InfoGlyph';

export type LineItemContentProps = {
  /**
   * Used here just as the beginning of the remove button's id: "idd" gives "idd-remove-container".
   */
  testID?: string;
  iconRef?: string | null;
  /**
   * Independent of iconRef: if both are set, both are drawn.
   */
  iconImage?: PictureName | null;
  /**
   * Also names the info glyph and the remove button for screen readers.
   */
  label?: string | null;
  subtext?: string | null;
  /**
   * Null and undefined leave the amount out; 0 is drawn, which a plain truthiness check would
   * prevent.
   */
  amount?: number | string | null;
  /** Else the amount is shown as it is. */
  isAmountFormatted?: boolean;
  isRedAmount?: boolean;
  isBold?: boolean;
  /** Adds an info glyph after the label. */
  onSeeMorePress?: (() => void) | null;
  /**
   * Not enough alone: the button also needs onRemovePress.
   */
  isRemovable?: boolean;
  onRemovePress?: (() => void) | null;
};

/** A row's glyph, label and amount. */
export function LineItemContent({
  testID,
  iconRef,
  iconImage,
  label,
  subtext,
  amount,
  isAmountFormatted = true,
  isRedAmount = false,
  isBold = false,
  onSeeMorePress,
  isRemovable = false,
  onRemovePress,
}: LineItemContentProps) {
  return (
    <>
      {iconRef ? <IconFont iconRef={iconRef} size={36} style={cardStyles.glyph} /> : null}
      {iconImage ? <Picture name={iconImage} size={24} style={styles.picture} /> : null}
      <View style={styles.words}>
        <View style={styles.line}>
          <StyledText style={[isBold ? cardStyles.strong : cardStyles.text, styles.label]}>{label}</StyledText>
          {onSeeMorePress && <InfoGlyph topic={label} onPress={onSeeMorePress} />}
        </View>
        {subtext ? <StyledText style={cardStyles.small}>{subtext}</StyledText> : null}
      </View>
      {amount === null || amount === undefined ? null : (
        <Text style={[cardStyles.amount, styles.amount, isRedAmount && cardStyles.red]}>
          {isAmountFormatted ? getFormattedAmount(amount) : amount}
        </Text>
      )}
      {isRemovable && onRemovePress && (
        <TouchableOpacityActionWrapper
          testID={`${testID}-remove-container`}
          aria-label={`Remove ${label}`}
          activeOpacity={0.8}
          onPress={onRemovePress}
        >
          <Picture name="remove" size={36} />
        </TouchableOpacityActionWrapper>
      )}
    </>
  );
}

/**
 * The words' minimum height and the amount's line height equal the 36 of the icon, so a single
 * line of text sits level with it. The label may shrink, so a long one wraps and leaves room for
 * the info glyph.
 */
const styles = StyleSheet.create({
  picture: { marginLeft: -3, marginRight: 19, marginTop: 6 },
  words: { flex: 1, minHeight: 36, justifyContent: 'center' },
  line: { flexDirection: 'row', alignItems: 'center' },
  label: { flexShrink: 1, minWidth: 0, lineHeight: 24 },
  amount: { lineHeight: 36 },
});
