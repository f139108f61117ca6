/*
 * Checks the titles, the order and the contents of the sections in one comparison.
 */
import { groupByFirstCharacter } from './groupByFirstCharacter';

test('digits, capitals, small letters and accents each have a section, in the order of their codes', () => {
  // 'asp' comes before 'ape' here and must stay so: only sections are sorted, not the items in
  // them.
  const items = ['bee', 'Ant', 'asp', 'élan', '4 owls', 'ape', 'zebra'];
  const sections = groupByFirstCharacter(items).map(({ title, data }) => [title, ...data]);
  expect(sections).toEqual([
    ['4', '4 owls'],
    ['A', 'Ant'],
    ['a', 'asp', 'ape'],
    ['b', 'bee'],
    ['z', 'zebra'],
    ['é', 'élan'],
  ]);
});
