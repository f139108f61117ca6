import { CCLast4Digits } from './CCLast4Digits';

/** A card number as it is shown: "•••• •••• •••• 1234". */
export function CCMasked<Text extends string | null | undefined>(cardNumber: Text) {
  return cardNumber ? `•••• •••• •••• ${CCLast4Digits(cardNumber)}` : cardNumber;
}
