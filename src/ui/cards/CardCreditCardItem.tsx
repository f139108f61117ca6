/*
 * Shows a saved payment card as a row with its masked number and expiry, and below it a separator
 * and a note when there is one. Expiry drives the look: it turns the number, the date and the note
 * red and replaces the caller's message. The note lies outside the pressable row, so touching it
 * does not trigger `onPress`.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { AppTexts } from '../../base/AppTexts';
import { CCMasked } from '../../models/formatters/CCMasked';
import type { PaymentMethod } from '../../models/SDKModels';
import { TouchableOpacityActionWrapper } from '../buttons/TouchableOpacityActionWrapper';
import { IconFont } from '../icons/IconFont';
import { CardSeparator } from './CardSeparator';
import { CardTextItem } from './CardTextItem';
import { cardStyles } from './cardStyles';

type Props = {
  testID?: string;
  paymentMethod: PaymentMethod;
  /** Stands under the card, unless it has expired. */
  noteMessage?: string | null;
  /**
   * Null and undefined mean the same: no forward glyph and a row that takes no press.
   */
  onPress?: (() => void) | null;
  style?: StyleProp<ViewStyle>;
};

/**
 * For an expired card the message's wording is dropped, and only its presence picks the text: with
 * a message `CCCI_ExpiredProductNote`, without one `CCCI_ExpiredNote`. A valid card passes the
 * message through, so null or an empty string gives no note.
 */
function noteOf({ isExpired }: PaymentMethod, message?: string | null) {
  if (!isExpired) return message;
  return message ? AppTexts.CCCI_ExpiredProductNote : AppTexts.CCCI_ExpiredNote;
}

/** A saved credit or debit card. */
export function CardCreditCardItem({
  testID = 'cardCreditCardItem',
  paymentMethod,
  noteMessage,
  onPress,
  style,
}: Props) {
  const { mask, expiry, isExpired } = paymentMethod;
  const note = noteOf(paymentMethod, noteMessage);
  const red = isExpired && cardStyles.red;
  // The fixed `ctaText` matters: without it the wrapper would report the row's text, which
  // includes the masked number and the expiry date.
  return (
    <>
      <TouchableOpacityActionWrapper
        testID={testID}
        ctaText={AppTexts.CCCI_SectionTitle}
        onPress={onPress ?? undefined}
        style={[cardStyles.row, style]}
      >
        <IconFont iconRef="card" size={36} style={cardStyles.glyph} />
        <View style={styles.words}>
          <Text style={[cardStyles.strong, red]}>{CCMasked(mask)}</Text>
          {expiry && <Text style={[cardStyles.small, red]}>Exp. {expiry}</Text>}
        </View>
        {onPress && <IconFont iconRef="forward" size={14} />}
      </TouchableOpacityActionWrapper>
      {note && (
        <>
          <CardSeparator style={styles.separator} />
          <CardTextItem text={note} isRed={isExpired} />
        </>
      )}
    </>
  );
}

/**
 * `flex: 1` lets the words take the free width, which keeps the forward glyph at the right edge.
 */
const styles = StyleSheet.create({
  words: { flex: 1, gap: 2 },
  separator: { alignSelf: 'stretch', marginLeft: 22 },
});
