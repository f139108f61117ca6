/*
 * Holds the rules that the card form and the number field share. They rest on one `validator` and
 * one list of accepted brands, so validity and messages agree. Expiry and code are judged in the
 * same order by `firstGap` and `submitMessage`: focus and message fit together only while that
 * stays so.
 */
import { AppTexts } from '../../../base/AppTexts';
import { fillText } from '../../../models/formatters/fillText';
import { IntToWord } from '../../../models/formatters/IntToWord';
import { CreditCardValidator } from './CreditCardValidator';

export type CardDetails = { name: string; number: string; expiry: string; cvv: string };

const accepted = ['visa', 'mastercard'];
export const validator = new CreditCardValidator({ validTypes: accepted });

/** Name and length of the security code on a card of this brand. */
export const securityCodeOf = (number: string) => validator.getCard(number)?.code ?? { name: 'CVV', size: 3 };

export const fillCodeText = (text: string, number: string) => {
  const { name, size } = securityCodeOf(number);
  return fillText(text, { ccv: name, size: IntToWord(size) });
};

export function numberMessage(number: string) {
  // An American Express number is told that its brand isn't accepted. "99" has no brand and is
  // called invalid instead.
  const brand = validator.getCard(number);
  return brand && !accepted.includes(brand.type) ? AppTexts.ICC_NotAcceptedMessage : AppTexts.ICC_NumberInvalidMessage;
}

/** The first field that is missing something. */
export function firstGap({ name, number, expiry, cvv }: CardDetails): keyof CardDetails | undefined {
  if (!name) return 'name';
  if (!validator.isValid(number)) return 'number';
  if (!validator.validExpiry(expiry)) return 'expiry';
  // A full card falls through and gives undefined, which the form takes as leave to submit.
  if (cvv.length !== securityCodeOf(number).size) return 'cvv';
}

/** What is wrong with expiry and security code: the first thing only. */
export function submitMessage({ number, expiry, cvv }: CardDetails) {
  if (!expiry) return AppTexts.ICC_ExpiryMissingMessage;
  if (!validator.validExpiry(expiry)) return AppTexts.ICC_ExpiryInvalidMessage;
  if (!cvv) return fillCodeText(AppTexts.ICC_CCVMissingMessage, number);
  if (cvv.length !== securityCodeOf(number).size) return fillCodeText(AppTexts.ICC_CCVInvalidMessage, number);
  // The empty text means that nothing is wrong with these two; number and name may still be.
  return '';
}
