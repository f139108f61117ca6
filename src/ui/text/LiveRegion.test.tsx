/*
 * Checks what iPhones are told to announce as a live region's text changes, by recording the calls
 * instead of making them.
 */
import { NavigationContext } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import { AccessibilityInfo, Text } from 'react-native';
import { LiveRegion } from './LiveRegion';

const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockImplementation(() => {});
/**
 * Empties the record as it reads it, so each expectation sees just what was said since the one
 * before.
 */
const said = () => announce.mock.calls.splice(0).map(([text]) => text);

// An alert starts from an empty last text, so its first text already counts as new; other regions
// start from the text they appear with.
test.each([
  { role: undefined, atFirst: [] },
  { role: 'alert' as const, atFirst: ['$45 today then $50'] },
])('iPhones are told to say what is new: $role', async ({ role, atFirst }) => {
  const region = (...texts: string[]) => (
    <LiveRegion role={role}>
      {texts.map((text) => (
        <Text key={text}>{text}</Text>
      ))}
    </LiveRegion>
  );
  const { rerender } = await render(region('$45 today', 'then $50'));
  expect(said()).toEqual(atFirst);
  await rerender(region('$45 today', 'then $50'));
  await rerender(region('<b>Refused</b>'));
  // The empty region resets the last text. Without this step the second "Refused" would equal the
  // first and stay unsaid.
  await rerender(region());
  await rerender(region('Refused')); // once more, after another try
  expect(said()).toEqual(['Refused', 'Refused']);
});

test('a page beneath says nothing', async () => {
  const page = (isFocused: boolean, price: string) => (
    <NavigationContext.Provider value={{ isFocused: () => isFocused } as never}>
      <LiveRegion>
        <Text>{price}</Text>
      </LiveRegion>
    </NavigationContext.Provider>
  );
  const { rerender } = await render(page(true, '$45'));
  await rerender(page(true, '$50'));
  // The price changes here as well, so only the lost focus can explain the silence.
  await rerender(page(false, '$55'));
  expect(said()).toEqual(['$50']);
});
