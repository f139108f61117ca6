/*
 * Feeds typed texts through masks and compares the whole result, separators included. The rows
 * type forwards, where a separator follows a full group at once; the last test covers deleting.
 */
import { maskText } from './maskText';

const mobile = '%d%d%d%d %d%d%d %d%d%d';
/**
 * A first digit is taken unchecked, and the second must complete a number in range. So "351" keeps
 * 3, drops 5 as 35 is over 31, and takes 1.
 */
const birthDate = '%D%D/%M%M/%Y%Y%Y%Y';
const cardExpiry = '%M%M/%Y%Y';

// A refused character is skipped, not the end of the input: in "31131999" the month takes 1,
// passes over 3 and takes the next 1, which leaves 999 for the year.
test.each([
  ['writes the separator ahead', mobile, '0412', '0412 '],
  ['does not double typed separators', mobile, '0412 345 678', '0412 345 678'],
  ['drops what does not fit', mobile, '04x12', '0412 '],
  ['drops what is too long', mobile, '04123456789', '0412 345 678'],
  ['refuses a 39th day', birthDate, '39', '3'],
  ['takes the next digit that makes a day', birthDate, '351', '31/'],
  ['refuses day 0', birthDate, '00', '0'],
  ['refuses a 13th month', birthDate, '31131999', '31/11/999'],
  ['takes a date typed with slashes', birthDate, '07/03/1985', '07/03/1985'],
  ['refuses a 13th month of expiry', cardExpiry, '13', '1'],
  ['takes an expiry', cardExpiry, '1225', '12/25'],
  ['tidies blanks, each of which used up a place', '%s'.repeat(8), ' ann  lee', 'ann le'],
  ['keeps blanks of the other name class', '%g'.repeat(8), ' ann  lee', ' ann  le'],
  ['refuses a full stop in a name', '%g'.repeat(8), 'Jo.e', 'Joe'],
  ['takes a full stop in a text', '%s'.repeat(8), "St. D'O-", "St. D'O-"],
  ['knows the letter set', '%i'.repeat(8), 'Æ4æ1', 'Æ41'],
  ['has no digits and blanks among letters', '%o%o%c%c', '1 é∂9×z', 'é∂9z'],
  ['takes a range with a hyphen', '%n%n/%n%n%n%n', '1-2025', '1-/2025'],
  ['takes one whole character at a time', '%a%a', '👍🏽x', '👍🏽'],
  ['accepts nothing for an unknown class', '%d%?%d', '12', '1'],
  ['leaves an empty text', mobile, '', ''],
  ['leaves an absent text', mobile, undefined, undefined],
])('%s', (_, mask, text, masked) => {
  expect(maskText(mask, text)).toBe(masked);
});

test('writes no separator at the end while deleting', () => {
  // The input is used up when the blank is due, so it isn't written; in the next case digits still
  // follow it.
  expect(maskText(mobile, '0412', true)).toBe('0412');
  expect(maskText(mobile, '0412345', true)).toBe('0412 345');
});
