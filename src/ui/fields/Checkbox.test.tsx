/*
 * Checks that `demand` moves the screen reader's focus to the box itself.
 */
import { render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { AccessibilityInfo } from 'react-native';
import { Checkbox, type CheckboxHandle } from './Checkbox';

test('a phone’s screen reader is led to a box that must be ticked first', async () => {
  const lead = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation(() => {});
  const box = createRef<CheckboxHandle>();
  await render(<Checkbox ref={box}>I agree</Checkbox>);
  box.current?.demand();
  // Comparing props with those of the element found by role proves that the box got the focus, not
  // the row around it.
  expect(lead.mock.calls).toEqual([[expect.objectContaining({ props: screen.getByRole('checkbox').props }), 'focus']]);
});
