/*
 * Pins down the card rules through their results: validity and mask of a number, the order in
 * which gaps are found, and the exact messages. The texts are compared literally, so a changed
 * wording or fill-in fails here.
 */
import { maskText } from '../../../models/formatters/maskText';
import { firstGap, numberMessage, submitMessage, validator } from './cardRules';

/**
 * Counted from today, so the expiry never runs out: in 2031 it is "12/32".
 */
const nextYear = `12/${String(new Date().getFullYear() + 1).slice(-2)}`;

// The fourth number is sound but of a brand that isn't accepted: invalid, yet masked in its own
// 4-6-5 groups. "99" fits no brand, so its mask stops at two digits.
test.each([
  ['4111 1111 1111 1111', true, '%d%d%d%d %d%d%d%d %d%d%d%d %d%d%d%d'],
  ['5555555555554444', true, '%d%d%d%d %d%d%d%d %d%d%d%d %d%d%d%d'],
  ['4111 1111 1111 1112', false, '%d%d%d%d %d%d%d%d %d%d%d%d %d%d%d%d'],
  ['3782 822463 10005', false, '%d%d%d%d %d%d%d%d%d%d %d%d%d%d%d'],
  ['', false, null],
  ['99', false, '%d%d'],
])('judges the card number "%s"', (number, isValid, mask) => {
  expect(validator.isValid(number)).toBe(isValid);
  expect(validator.getMask(number)).toBe(mask);
  // Blanks in the input must make no difference to the masked text.
  if (mask && isValid) expect(maskText(mask, number.replaceAll(' ', ''))).toBe(maskText(mask, number));
});

test.each([
  ['', '123', 'Please enter the expiry date'],
  ['13/40', '', 'Expiry must be a valid future date'],
  ['01/20', '123', 'Expiry must be a valid future date'],
  [nextYear, '', 'Please enter a valid CVV'],
  [nextYear, '12', 'CVV must be three digits'],
  [nextYear, '123', ''],
])('says what is wrong with the expiry "%s" and the code "%s"', (expiry, cvv, message) => {
  expect(submitMessage({ name: 'A', number: '4111 1111 1111 1111', expiry, cvv })).toBe(message);
});

// Each row spoils a complete card. Where two parts are missing, the earlier field has to win.
test.each([
  [{ name: '', number: '', expiry: '', cvv: '' }, 'name'],
  [{ number: '4111', expiry: '' }, 'number'],
  [{ expiry: '13/40', cvv: '' }, 'expiry'],
  [{ cvv: '12' }, 'cvv'],
  [{}, undefined],
])('leads from a card that lacks %j to the first gap', (lacking, gap) => {
  const card = { name: 'A', number: '4111 1111 1111 1111', expiry: nextYear, cvv: '123' };
  expect(firstGap({ ...card, ...lacking })).toBe(gap);
});

test('names the code and length of the brand, and brands that are not taken', () => {
  const amex = '3782 822463 10005';
  expect(submitMessage({ name: 'A', number: amex, expiry: nextYear, cvv: '123' })).toBe('CID must be four digits');
  expect(numberMessage(amex)).toBe('This card type is currently not accepted');
  expect(numberMessage('99')).toBe('Please enter a valid card number');
});
