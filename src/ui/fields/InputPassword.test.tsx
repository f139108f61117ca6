/*
 * Types a password step by step and compares all announcements with the rules still open after
 * each step.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { InputPassword } from './InputPassword';

test('iPhones are told to say which rules a new password still has to meet', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockImplementation(() => {});
  await render(<InputPassword testID="field" />);
  for (const typed of ['s', 'se', 'S', 'Se', 'Secret1', 'Secret12']) {
    await fireEvent.changeText(screen.getByTestId('field'), typed);
  }
  // Six entries give five announcements: "se" leaves the same rules open as "s", so nothing is
  // said again. "Secret1" has seven characters, one too few.
  expect(announce.mock.calls.map(([text]) => text)).toEqual([
    '8-16 characters, a number, an uppercase character,',
    '8-16 characters, a number, a lower case character.',
    '8-16 characters, a number,',
    '8-16 characters,',
    'Password is valid',
  ]);
});
