/*
 * Checks the short form of tree counts, and how many plain and donated trees get drawn.
 */
import { countText } from './countText';
import { forest } from './forest';

test.each([
  ['1m+', '1m+'],
  [999, '999'],
  [1000, '1k'],
  [1250, '1.3k'],
  [-1500, '-1.5k'],
  [999999, '1000k'],
  [1000000, '1.0m'],
  [1150000, '1.1m'], // just under a tie
  [1250000, '1.3m'],
  [-2000000, '-2.0m'],
])('%p trees are shown as %s', (count, expected) => {
  expect(countText(count)).toBe(expected);
});

// Donated trees are part of the total: 20 with 3 donated leave 17 plain, cut to 11 by the 14
// places.
test.each([
  [20, 3, 11, 3],
  [5, 0, 5, 0],
  [2, 30, 0, 14],
  [null, null, 0, 0],
])('%p trees, of which %p donated, show %i plain and %i donated ones', (points, donated, plain, pixels) => {
  const names = forest(points, donated).map(({ name }) => name);
  const drawn = names.filter((name) => name.startsWith('pixel')).length;
  expect([names.length - drawn, drawn]).toEqual([plain, pixels]);
});
