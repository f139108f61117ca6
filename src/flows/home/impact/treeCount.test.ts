/*
 * Pins the comma grouping, the words left alone and the empty results.
 */
import { treeCount } from './treeCount';

test.each([
  [1234, '1,234'],
  ['999', '999'],
  ['1234567', '1,234,567'],
  ['1m+', '1m+'],
  [0, ''],
  [null, ''],
])('%s trees read "%s"', (count, text) => expect(treeCount(count)).toBe(text));
