/*
 * Runs the field validators and the password rules against example texts. The first table pairs a
 * validator with texts it must accept and texts it must refuse; the second pairs a password and
 * its options with the part of the verdict that matters.
 */
import { passwordRequirements } from './passwordRequirements';
import { isValidAccountId, isValidEmail, isValidMobile, isValidPhone } from './validators';

test.each([
  [
    isValidEmail,
    ['a@b.c', 'Jo.An+tag-1_x@my-host.com.au'],
    ['a@b', 'a@.b', 'a b@c.d', 'a@b.c ', ' a@b.c', 'a@b@c.d', 'é@b.c', ''],
  ],
  [isValidAccountId, ['12ab', 'Z'], ['', 'a b', 'a-b', 'a.b', 'a ', 'a\n']],
  [isValidMobile, ['0412345678', '0412 345 678'], ['0212 345 678', '0412 345 67', '412 345 678']],
  [isValidPhone, ['0212 345 678', '0412345678'], ['1212 345 678', '0212 345 67', '0041 441 234', '0791 112 3456']],
])('%p accepts and refuses', (isValid, good, bad) => {
  // Filtering leaves the wrongly judged texts, so a failure names them instead of only saying
  // false.
  expect(good.filter((text) => !isValid(text))).toEqual([]);
  expect(bad.filter((text) => isValid(text))).toEqual([]);
});

// With the special character waived, 8 characters pass, 7 miss the minimum and 17 exceed the
// maximum. "É" doesn't count as uppercase.
test.each([
  ['Abcdefg1!', undefined, { valid: true }],
  ['Abcdefg1', undefined, { valid: false, special: false }],
  ['Abcdefg1', { special: 0 }, { valid: true }],
  ['Abcdef1', { special: 0 }, { valid: false, length: { min: false, max: true } }],
  ['Abcdefghijklmnop1', { special: 0 }, { valid: false, length: { min: true, max: false } }],
  ['Éßåbcdefg1', { special: 0 }, { valid: false, uppercase: false, lowercase: true }],
  ['', { special: 0 }, { valid: false, number: false }],
])('the password "%s" meets its rules', (text, options, expected) => {
  // Compares only the listed keys, so a row may leave out rules it isn't about.
  expect(passwordRequirements(text, options)).toMatchObject(expected);
});
