/*
 * Checks the names that a phone's screen reader gets for the switch and for the spinner in its
 * place, and how the switch lies in its row.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { CardSwitchItem } from './CardSwitchItem';

test('on a phone the switch and its spinner have a name, and the switch lies beside its label', async () => {
  const { rerender } = await render(<CardSwitchItem label="Emails" value />);
  const { accessibilityLabel, style } = screen.getByRole('switch').props;
  expect(accessibilityLabel).toBe('Emails');
  // Flattened first, since the style may be a nested array.
  expect(StyleSheet.flatten(style)).toMatchObject({ alignSelf: 'center' });
  await rerender(<CardSwitchItem label="Emails" value isLoading />);
  expect(screen.getByLabelText('Loading').props.accessibilityLabel).toBe('Loading');
});
