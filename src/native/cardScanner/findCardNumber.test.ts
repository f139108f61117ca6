/*
 * Checks that card numbers are found within a line and across lines, and that other digits are
 * passed over.
 */
import { findCardNumber } from './findCardNumber';

// The wrong last digit breaks the number's check sum.
test.each([
  ['beside its date', ['DEMO BANK', '4111 1111 1111 1111 12/30', 'A CUSTOMER'], '4111111111111111'],
  ['between other numbers', ['Call 13 22 21', '5555 5555 5555 4444', '08/29', '123'], '5555555555554444'],
  ['in four lines', ['4111', '1111', '1111', '1111', 'EXP 12/30'], '4111111111111111'],
  ['read with a wrong digit', ['4111 1111 1111 1112'], undefined],
  ['not there', ['0412 345 678'], undefined],
])('finds a card number %s', (_, lines, number) => expect(findCardNumber(lines)).toBe(number));
