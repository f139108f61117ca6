/*
 * Fixes what each pressable control reports and whether the report comes before or after the
 * action. The actions and a listener for `CTA_CLICK` write into one shared `log`, so comparing
 * that array checks content, order and absence at once. Further tests cover an area without an
 * action and the time a button stays busy.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Text } from 'react-native';
import { Actioner, keyDefs } from '../../base/Actioner';
import { ButtonAction } from './ButtonAction';
import { ButtonIcon } from './ButtonIcon';
import { ButtonRounded } from './ButtonRounded';
import { ButtonSmall } from './ButtonSmall';
import { IconLink } from './IconLink';
import { TouchableIcon } from './TouchableIcon';
import { TouchableOpacityActionWrapper } from './TouchableOpacityActionWrapper';

let log: string[];
const act1 = () => log.push('action');

// The listener looks up `log` when it is called, not when it is added. One left over from an
// earlier test would write into the new array too, hence the clean-up after each test.
beforeEach(() => {
  log = [];
  Actioner.addListener(keyDefs.CTA_CLICK, ({ cta_text }) => log.push(`report ${cta_text}`));
});
afterEach(Actioner.removeAllListener);

// `ButtonRounded` and `ButtonAction` report first; controls built on
// `TouchableOpacityActionWrapper` act first. `ButtonSmall` and `TouchableIcon` leave the report to
// whoever places them, so only the action is logged. The icon button has no text and reports its
// test ID, and when disabled it still reports but does not act.
test.each<[string, ReactElement, string[]]>([
  [
    'a button',
    <ButtonRounded key="" onPress={act1}>
      Next
    </ButtonRounded>,
    ['report Next', 'action'],
  ],
  [
    'a button with a text of its own',
    <ButtonRounded key="" ctaText="Buy" onPress={act1}>
      Next
    </ButtonRounded>,
    ['report Buy', 'action'],
  ],
  [
    'a button that is off',
    <ButtonRounded key="" disabled onPress={act1}>
      Next
    </ButtonRounded>,
    [],
  ],
  [
    'a frozen button',
    <ButtonRounded key="" isFrozen onPress={act1}>
      Next
    </ButtonRounded>,
    [],
  ],
  [
    'a busy button',
    <ButtonRounded key="" isLoading onPress={act1}>
      Next
    </ButtonRounded>,
    [],
  ],
  [
    'a row',
    <ButtonAction key="" onPress={act1}>
      Terms
    </ButtonAction>,
    ['report Terms', 'action'],
  ],
  [
    'a link',
    <IconLink key="" iconRef="chevron_left" onPress={act1}>
      Back
    </IconLink>,
    ['action', 'report Back'],
  ],
  ['an icon button', <ButtonIcon key="" iconRef="back" testID="go" onPress={act1} />, ['action', 'report go']],
  ['a disabled icon button', <ButtonIcon key="" iconRef="back" testID="go" isDisabled onPress={act1} />, ['report go']],
  [
    'a pill',
    <ButtonSmall key="" onPress={act1}>
      Track
    </ButtonSmall>,
    ['action'],
  ],
  ['a bare glyph', <TouchableIcon key="" iconRef="back" onPress={act1} />, ['action']],
  [
    "the customer's own data",
    <TouchableOpacityActionWrapper key="" ctaText="Address" onPress={act1}>
      <Text>12 Harbour Street</Text>
    </TouchableOpacityActionWrapper>,
    ['action', 'report Address'],
  ],
])('%s reports its press', async (_, control, expected) => {
  await render(control);
  // Finding by role demands exactly one button in each case, so this also checks that the control
  // announces itself as a button.
  await fireEvent.press(screen.getByRole('button'));
  expect(log).toEqual(expected);
});

test('an area without an action takes no press', async () => {
  await render(
    <TouchableOpacityActionWrapper>
      <Text>Nothing to do</Text>
    </TouchableOpacityActionWrapper>,
  );
  // Found by its text, because without `onPress` the area has no button role.
  await fireEvent.press(screen.getByText('Nothing to do'));
  expect(log).toEqual([]);
});

test('a button stays busy for a moment after its work is done', async () => {
  // With fake timers the 200 ms limit can be tested to the millisecond.
  jest.useFakeTimers();
  const button = (isLoading: boolean) => (
    <ButtonRounded isLoading={isLoading} onPress={act1}>
      Next
    </ButtonRounded>
  );
  // It must be loading first: the delay under test begins when loading ends.
  await render(button(true));
  await screen.rerender(button(false));
  // At 199 ms the button is still off, so the press leaves no trace. One more millisecond
  // completes the 200 and the next press goes through.
  await act(() => jest.advanceTimersByTime(199));
  await fireEvent.press(screen.getByRole('button'));
  expect(log).toEqual([]);
  await act(() => jest.advanceTimersByTime(1));
  await fireEvent.press(screen.getByRole('button'));
  expect(log).toEqual(['report Next', 'action']);
  jest.useRealTimers();
});
