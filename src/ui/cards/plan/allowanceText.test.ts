/*
 * Checks that figures round to one decimal, a missing side is left out, "unlimited" hides the
 * figures and words count as 0.
 */
import { allowanceText } from './allowanceText';

test.each([
  [{ data: '2.5', total: '10.0', unit: 'GB' }, '2.5/10GB'],
  [{ data: 95.25, total: 100, unit: '' }, '95.3/100'],
  [{ data: 0, total: null }, '0'],
  [{ total: 100 }, '/100'],
  [{ data: '0.0', total: '0.0', unit: 'GB', unlimited: true }, 'Unlimited'],
  [{ data: 'plenty', total: 5, unit: 'GB' }, '0/5GB'],
])('%j reads %s', (allowance, expected) => {
  expect(allowanceText(allowance)).toBe(expected);
});
