/*
 * Checks that the first character and the domain survive, and that a second "@" cuts the rest.
 */
import { maskEmail } from './maskEmail';

test.each([
  ['ada@demo.example', 'a**@demo.example'],
  ['a@demo.example', 'a@demo.example'],
  ['ada@demo.example@other', 'a**@demo.example'],
  ['', ''],
])('%p is shown as %p', (email, expected) => {
  expect(maskEmail(email)).toBe(expected);
});
