/*
 * Checks how phone and card numbers are grouped, shortened or masked, and how small counts become
 * words. Empty and absent values are part of each table or list, because the formatters differ in
 * what they give back for them.
 */
import { CCLast4Digits } from './CCLast4Digits';
import { CCMasked } from './CCMasked';
import { FormatMobile } from './FormatMobile';
import { IntToWord } from './IntToWord';
import { MobileLast3Digits } from './MobileLast3Digits';
import { removeSpaces } from './removeSpaces';

// "1234" first becomes "1 234", then the lone leading digit is joined on again. The plus sign
// fails the digits-only check, so that number stays as it is.
test.each([
  ['0412345678', '0412 345 678'],
  ['61412345678', '61 412 345 678'],
  ['412345678', '412 345 678'],
  ['1234', '1234'],
  ['12', '12'],
  ['+61412345678', '+61412345678'],
  [61412345678 as unknown as string, '61 412 345 678'], // as JSON may hold it
  ['Voicemail', 'Voicemail'],
  ['', ''],
  [undefined, undefined],
])('shows the number %s as %s', (number, shown) => {
  expect(FormatMobile(number)).toBe(shown);
});

test('shows only the end of card and mobile numbers', () => {
  expect(removeSpaces(' 4111 1111\t1111 1234 ')).toBe('4111111111111234');
  expect(CCLast4Digits('4111 1111 1111 12 34')).toBe('1234');
  expect(CCMasked('411111******1234')).toBe('•••• •••• •••• 1234');
  expect(MobileLast3Digits('0412 345 6 78')).toBe('678');
  // `removeSpaces` turns an empty text into null, and the callers then fall back to the value they
  // were given.
  expect([removeSpaces(''), CCLast4Digits(''), CCMasked(''), CCMasked(null), MobileLast3Digits(undefined)]).toEqual([
    null,
    '',
    '',
    null,
    undefined,
  ]);
});

test.each([
  [1, 'one'],
  [4, 'four'],
  [9, 'nine'],
  [0, null],
  [undefined, null],
  [12, 12],
  ['4', '4'],
])('counts %s as %s', (value, word) => {
  expect(IntToWord(value)).toBe(word);
});
