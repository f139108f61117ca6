/*
 * Checks that only an address with neither a query nor a .gif ending, in capitals or not, gets the
 * settings appended.
 */
import { inDrawnSize } from './inDrawnSize';

test.each([
  ['a picture', 'https://images.test/tree.png', 'https://images.test/tree.png?w=1200&fm=webp&q=75'],
  ['one that may move', 'https://images.test/tree.GIF', 'https://images.test/tree.GIF'],
  ['one with settings of its own', 'https://images.test/tree.png?w=300', 'https://images.test/tree.png?w=300'],
])('%s', (_, url, expected) => expect(inDrawnSize(url)).toBe(expected));
