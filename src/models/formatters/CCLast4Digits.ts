import { removeSpaces } from './removeSpaces';

/** The last four digits of a card number. */
export function CCLast4Digits<Text extends string | null | undefined>(cardNumber: Text) {
  return removeSpaces(cardNumber)?.slice(-4) ?? cardNumber;
}
