/*
 * Checks how themes invert, and that an unknown name throws in `fromType` but falls back in
 * `knownTheme`.
 */
import { availableThemes, fromType, knownTheme } from './Themes';

test('a theme swaps its colours when inverted, and keeps its companion colour', () => {
  const { backgroundColor, secondaryColor, foregroundColor } = fromType('black', true);
  expect([backgroundColor, secondaryColor, foregroundColor]).toEqual(['#FFFFFF', '#121252', '#121252']);
});

test('an unknown name is a fault in the code, but not in a remote record', () => {
  // The cast gets a name past the compiler, so that the constructor's own check is what runs.
  expect(() => fromType('purple' as never)).toThrow('Invalid theme: purple');
  expect(availableThemes).not.toContain('purple');
  expect([knownTheme('purple'), knownTheme(undefined, 'white'), knownTheme('green')]).toEqual([
    'blue',
    'white',
    'green',
  ]);
});
