/*
 * Checks the referral text before and after activation, with and without an amount. Without an
 * amount the title takes the offer's place, and its first letter becomes small since it continues
 * a sentence: "Grow" turns into "grow".
 */
import { referralText } from './referralText';

const title = 'Grow your tarvel wallet';
const template = 'Get {{price}} for every friend who joins.';

test.each([
  ['$10', true, 'Get $10 for every friend who joins.'],
  ['$10', false, 'Once your tarvel SIM is activated, Get $10 for every friend who joins.'],
  ['', false, 'Once your tarvel SIM is activated, grow your tarvel wallet'],
])('a friend is worth %p, activated %p', (value, isActivationCompleted, text) => {
  expect(referralText({ title, template, value, isActivationCompleted })).toBe(text);
});

test('says nothing when the content service has neither an offer nor a title', () => {
  expect(referralText({ title: '', template: '', value: '$10', isActivationCompleted: false })).toBe('');
});
