import { maskText } from '../../models/formatters/maskText';

/** In each script the digits stand in a row that begins with the nought. */
function plainDigit(digit: string) {
  const code = digit.codePointAt(0)!;
  let nought = code;
  while (/\p{Nd}/u.test(String.fromCodePoint(nought - 1))) nought -= 1;
  return String((code - nought) % 10);
}

/** Phones write digits in the customer's own script, and copied texts bring signs along that nobody sees. */
export const plainDigits = (text: string) => withoutUnseen(text).replace(/\p{Nd}/gu, plainDigit);

export const withoutUnseen = (text: string) => text.replace(/\p{Cf}/gu, '');

/** An address that was copied from the end of a sentence. */
export const withoutFullStop = (email: string) => email.replace(/[.-]+$/, '');

/** Letters that aren't a plain one with marks. */
const others: Record<string, string> = {
  ...{ đ: 'd', Đ: 'D', Ð: 'D', ħ: 'h', Ħ: 'H', ı: 'i', ə: 'a', Ə: 'A', ŋ: 'ng', Ŋ: 'Ng' },
  ...{ æ: 'ae', œ: 'oe', þ: 'th', Þ: 'Th', ẞ: 'SS' },
};

const plainLetter = (letter: string) =>
  maskText('%o', letter) || others[letter] || letter.normalize('NFKD').replace(/\p{M}/gu, '');

/**
 * Masks would drop the letters that they don't know. They become plain ones, as people write them on forms here.
 * Clipboards and keyboards also write some signs of names in a finer way than the masks.
 */
export const plainText = (text: string) =>
  text
    .normalize('NFC')
    .replace(/\p{L}/gu, plainLetter)
    .replace(/\p{M}/gu, '')
    .replace(/[‘’ʻʼ´`]/g, "'")
    .replace(/[‐‑–]/g, '-');
