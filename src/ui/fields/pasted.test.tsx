/*
 * Renders the real inputs, puts a whole text in at once, submits, and compares what `onSubmit`
 * receives. The last test skips the edit and submits a number given as `value`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { InputEmail } from './InputEmail';
import { InputMobile } from './InputMobile';
import type { OwnTextProps } from './OwnTextProps';

const InputPhone = (props: OwnTextProps) => <InputMobile {...props} usePhoneValidation />;

// The owner declares each field valid, so a row with `null` shows that the input itself holds the
// text back.
test.each([
  [InputMobile, '+61 (0)412 345 678', '0412345678'],
  [InputMobile, '61412345678', '0412345678'],
  [InputMobile, '0461 234 567', '0461234567'],
  [InputPhone, '0061 412 345 678', '0412345678'],
  [InputPhone, '0011 61 2 9876 5432', '0298765432'],
  [InputPhone, '+61-0412-345-678', '0412345678'],
  [InputPhone, '07911 123456', null],
  [InputMobile, '\u202a+61 412 345 678\u202c', '0412345678'],
  [InputEmail, 'Ada@demo\u200b.example ', 'ada@demo.example'],
  [InputEmail, 'ada lovelace@demo.example', null],
])('%p takes "%s" for %s', async (Field, pasted, submitted) => {
  const onSubmit = jest.fn();
  await render(<Field testID="field" isValid onSubmit={onSubmit} />);
  await fireEvent.changeText(screen.getByTestId('field'), pasted);
  await fireEvent(screen.getByTestId('field'), 'submitEditing');
  // Comparing the whole list of calls also catches a second submit; `null` expects an empty list.
  expect(onSubmit.mock.calls).toEqual(submitted ? [[submitted]] : []);
});

// The cast lets a real number through the prop's string type, to show that both forms end as the
// same ten digits.
test.each(['61412345678', 61412345678 as unknown as string])(
  'a number given as %p loses its country',
  async (value) => {
    const onSubmit = jest.fn();
    await render(<InputMobile testID="field" value={value} onSubmit={onSubmit} />);
    await fireEvent(screen.getByTestId('field'), 'submitEditing');
    expect(onSubmit).toHaveBeenCalledWith('0412345678');
  },
);
