/*
 * Tests InputText inside an owner that keeps the typed text in state and passes it back, so each
 * entry goes the whole way round. Entries are given as the complete new text, as a phone reports
 * them, and not as single keys. A listener gathers the validation errors that the field reports,
 * fresh for every test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useState } from 'react';
import { Actioner, keyDefs } from '../../base/Actioner';
import { type InputHandle, InputText, type InputTextProps } from './InputText';

/**
 * Ten digits in groups of four, three and three, with a blank between them.
 */
const MOBILE = '%d%d%d%d %d%d%d %d%d%d';
const texts = { emptyMessage: 'empty', validMessage: 'valid', invalidMessage: 'invalid', infoMessage: 'info' };
/**
 * Looks the field up again on each call, so that its props are those of the last render.
 */
const input = () => screen.getByTestId('field');
const type = (text: string) => fireEvent.changeText(input(), text);
const submit = () => fireEvent(input(), 'submitEditing');

let errors: object[];
beforeEach(() => {
  errors = [];
  // Leaves out actionKey, so that tests compare just the name of the field and its message.
  Actioner.addListener(keyDefs.FORM_FIELD_VALIDATE_ERROR, ({ actionKey, ...error }) => errors.push(error));
});
// Without this, the listeners of earlier tests would go on collecting, and one error would be
// counted several times.
afterEach(Actioner.removeAllListener);

/** Keeps what is typed, as pages do. Only "good" is valid. */
function Owner({ value: first = '', ...props }: InputTextProps) {
  // The value prop is only the start; afterwards the field shows what was typed.
  const [value, setValue] = useState(first);
  return (
    <InputText testID="field" {...texts} isValid={value === 'good'} {...props} value={value} onChange={setValue} />
  );
}

// Each row gives the state, the props, whether the field is submitted, and the one message
// expected. Together they show the order: a notice comes before everything, then an error, then
// the valid message, then the info. A missing text falls through to the info.
test.each<[string, InputTextProps, 'submitted' | null, string]>([
  ['untouched', {}, null, 'info'],
  ['submitted empty', {}, 'submitted', 'empty'],
  ['submitted empty, with no word for it', { emptyMessage: null }, 'submitted', 'info'],
  ['wrong, and not submitted yet', { value: 'bad' }, null, 'info'],
  ['submitted wrong', { value: 'bad' }, 'submitted', 'invalid'],
  ['right', { value: 'good' }, null, 'valid'],
  ['right, with no word for it', { value: 'good', validMessage: null }, null, 'info'],
  ['refused by the owner', { value: 'bad', hasFailedValidation: true }, null, 'invalid'],
  ['right, with a notice', { value: 'good', forcedMessage: 'notice' }, null, 'notice'],
  ['submitted wrong, with a notice', { value: 'bad', forcedMessage: 'notice' }, 'submitted', 'notice'],
  ['neither right nor wrong, and submitted empty', { isValid: null }, 'submitted', 'invalid'],
])('a field that is %s shows one message', async (_, props, action, expected) => {
  await render(<Owner {...props} />);
  if (action) await submit();
  // Gathers every known message on the screen, so a second one showing beside the expected one
  // fails the test as well.
  const shown = [...Object.values(texts), 'notice'].filter((text) => screen.queryByText(text));
  expect(shown).toEqual([expected]);
});

// The second submit finds the error already there and reports nothing. Typing removes it, so the
// third submit makes it appear anew: three submits, two reports.
test('an error goes with the next key, and is reported once each time it appears', async () => {
  await render(<Owner label="Name" />);
  await type('ba');
  await submit();
  await submit();
  await type('bad');
  expect(screen.queryByText('invalid')).toBeNull();
  await submit();
  const error = { form_field: 'Name', error_message: 'invalid' };
  expect(errors).toEqual([error, error]);
});

// With hasFailedValidation the error never goes away between keys, so there is no new appearance
// to report.
test('an error that the owner insists on outlasts every key, and is reported once', async () => {
  await render(<Owner hasFailedValidation />);
  await type('ba');
  await type('bad');
  expect(screen.getByText('invalid')).toBeTruthy();
  expect(errors).toHaveLength(1);
});

test('only valid content is submitted, by the return key and by the owner', async () => {
  const onSubmit = jest.fn();
  const ref = createRef<InputHandle>();
  await render(<Owner ref={ref} onSubmit={onSubmit} />);
  await type('bad');
  await submit();
  await type('good');
  await submit();
  // The owner's submit must take the same path as the return key, so this gives the second "good".
  await act(async () => ref.current!.submit());
  expect(onSubmit.mock.calls).toEqual([['good'], ['good']]);
});

test('keys that reach a busy app together all count, and the return key behind them submits once', async () => {
  const onSubmit = jest.fn();
  await render(<Owner mask={MOBILE} isValid value="0477 013 789" onSubmit={onSubmit} />);
  // Taken once and called several times, these handlers all belong to the same render. They stand
  // for events that arrive before React has rendered again, so the field can't rely on the value
  // of its last render.
  const { onChangeText, onSubmitEditing } = input().props;
  await act(async () => {
    // The middle group 013 is deleted, then 8, 2 and 2 are typed in its place. Were one entry lost
    // or measured against the old text, the number would come out different.
    for (const typed of ['0477 789', '0477 7889', '0477 78289', '0477 782289']) onChangeText(typed);
    onSubmitEditing();
    onSubmitEditing();
  });
  expect(onSubmit.mock.calls).toEqual([['0477 782 289']]);
});

test('a masked field writes separators, lets them be deleted and shows its error as soon as it is full', async () => {
  await render(<Owner mask={MOBILE} isMasked value="041" />);
  // Each pair is the entry and what must be shown for it. "0412" comes twice: after "041" it gets
  // its blank, but after "0412 " it means that the blank was deleted, and writing it again would
  // make deleting impossible.
  const steps = [
    ['0412', '0412 '],
    ['0412', '0412'],
    ['04123', '0412 3'],
    ['0412 345 678', '0412 345 678'],
    ['0412 35 678', '0412 35 678'], // a digit deleted in the middle: nothing moves under the cursor
    ['0498765432', '0498 765 432'], // pasted over it all
  ];
  for (const [typed, shown] of steps) {
    await type(typed);
    expect(input().props.value).toBe(shown);
  }
  // Nothing was submitted here. The full mask alone brings the error out.
  expect(screen.getByText('invalid')).toBeTruthy();
});

test('letters stay as the keyboard composes them until the field is left; the owner has the plain ones', async () => {
  const onSubmit = jest.fn();
  await render(<Owner mask={'%s'.repeat(10)} isValid onSubmit={onSubmit} />);
  // A keyboard builds one letter out of several entries and also takes letters back. Replacing "ầ"
  // by "a" on the way would disturb it, so the field has to show exactly what came in.
  for (const typed of ['Tr', 'Trâ', 'Trầ', 'Trầm', 'Trầ', 'Trần']) {
    await type(typed);
    expect(input().props.value).toBe(typed);
  }
  await submit();
  expect(onSubmit.mock.calls).toEqual([['Tran']]);
  // Leaving the field ends the composing, and only then does it show the plain text that the owner
  // already has.
  await fireEvent(input(), 'blur');
  expect(input().props.value).toBe('Tran');
});

// Each row gives what the field held, the whole text after pasting, and what must remain. "123123
// 456 787" is the held 123 with the full number behind it, so the first 123 goes. In "123456 787"
// only the rest was pasted, so the 123 has to stay.
test.each([
  ['as it is printed', '', '123 456 787', '123456787'],
  ['over another one', '987654321', '123-456-787', '123456787'],
  ['behind the beginning of one', '123', '123123 456 787', '123456787'],
  ['behind another one', '98765432', '98765432123 456 787', '123456787'],
  ['in front of another one', '98765432', '123 456 78798765432', '123456787'],
  ['in part, behind the first part', '123', '123456 787', '123456787'],
])('a number can be pasted %s', async (_, held, entered, shown) => {
  await render(<Owner mask={'%c'.repeat(10)} value={held} />);
  await type(entered);
  expect(input().props.value).toBe(shown);
});

test('a full field takes no more, wherever it is typed, but another number with a blank behind it', async () => {
  await render(<Owner mask={MOBILE} isMasked value="0412345678" />);
  // Both entries have eleven digits, with the 9 in the middle or at the end. Cutting the first to
  // ten would push out the 8 and leave another number.
  for (const typed of ['0412 9345 678', '0412 345 6789']) {
    await type(typed);
    expect(input().props.value).toBe('0412 345 678');
  }
  await type('0498 765 432 ');
  expect(input().props.value).toBe('0498 765 432');
});

test('what is pasted gets the mask that belongs to it, not that of the old content', async () => {
  const maskFor = (typed: string) => (typed.startsWith('4') ? '%d%d%d%d %d%d%d%d' : '%d%d%d %d%d%d');
  // The field starts with the mask for six digits. Under that one "41112222" would lose its last
  // two, so maskFor has to be asked about the new text before it is cut.
  await render(<Owner value="123 456" mask={maskFor('1')} maskFor={maskFor} />);
  await type('41112222');
  expect(input().props.value).toBe('4111 2222');
});
