/*
 * Checks the two fields in which one chooses instead of typing: InputSelect, which hands the press
 * to its owner, and RadioButtonGroup, which reports the choice itself.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Actioner, keyDefs } from '../../base/Actioner';
import { InputSelect } from './InputSelect';
import { RadioButtonGroup } from './RadioButtonGroup';

test('a picker opens by a press, which reports its name and not what was chosen', async () => {
  const reports: string[] = [];
  // Collects the text of each reported press, so that the test can show that the chosen country
  // isn't in it.
  Actioner.addListener(keyDefs.CTA_CLICK, ({ cta_text }) => reports.push(cta_text));
  const onPress = jest.fn();
  await render(<InputSelect placeholder="Country of issue" value="New Zealand" onPress={onPress} />);
  // The accessible name joins label and value. The label is the placeholder here, as none is
  // given.
  await fireEvent.press(screen.getByRole('button', { name: 'Country of issue, New Zealand' }));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(reports).toEqual(['Country of issue']);
  Actioner.removeAllListener();
});

test('a group reports a new choice, and nothing when the chosen one is pressed', async () => {
  const onSelect = jest.fn();
  await render(<RadioButtonGroup options={['one', 'two']} selectedOptionKey="one" onSelect={onSelect} />);
  await fireEvent.press(screen.getByText('one'));
  await fireEvent.press(screen.getByText('two'));
  // Comparing all calls also proves that pressing "one", the chosen option, gave none.
  expect(onSelect.mock.calls).toEqual([['two']]);
});
