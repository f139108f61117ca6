/*
 * Checks InputDate with dates that are there from the start and with keys typed one by one. The
 * clock stands still at a known moment, so that limits given as ages fall on fixed days. Each date
 * in the table is submitted as it is and must show its message or reach onSubmit, never both.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { AppTexts } from '../../base/AppTexts';
import { InputDate } from './InputDate';

// Months count from 0 here: this is 1 March 2025, 15:00.
beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 2, 1, 15), doNotFake: ['nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

// The limits fall on 01/03/1905 and 01/03/2012, both at 15:00. The first of these days is refused
// and the last is accepted, while 02/03/2012 is one day too young. A null message means that the
// date is valid.
test.each([
  ['', 'empty'],
  ['01/02', AppTexts.ID_InvalidFormat],
  ['31/04/1990', 'no such day'],
  ['29/02/1990', 'no such day'],
  ['29/02/1992', null],
  ['02/03/2025', AppTexts.ID_FutureMessage],
  ['01/03/2025', AppTexts.ID_MaxMessage],
  ['02/03/2012', AppTexts.ID_MaxMessage],
  ['01/03/2012', null],
  ['02/03/1905', null],
  ['01/03/1905', AppTexts.ID_MinMessage],
])('the date of birth "%s" gives the message %s', async (date, message) => {
  const onSubmit = jest.fn();
  await render(
    <InputDate
      value={date}
      minimumDate={DateTime.now().minus({ years: 120 })}
      maximumDate={DateTime.now().minus({ years: 13 })}
      emptyMessage="empty"
      invalidMessage="no such day"
      onSubmit={onSubmit}
    />,
  );
  await fireEvent(screen.getByTestId('input-date'), 'submitEditing');
  expect(onSubmit).toHaveBeenCalledTimes(message ? 0 : 1);
  if (message) expect(screen.getByText(message)).toBeTruthy();
});

test('a month that doesn’t exist becomes no other one while it is typed, and can be gone on with after its error', async () => {
  const onSubmit = jest.fn();
  await render(<InputDate onSubmit={onSubmit} />);
  const field = screen.getByTestId('input-date');
  // Each key is added to what the field shows by then, not to the plain string, since the mask may
  // have written a slash or refused a key.
  for (const key of '02/13/1990') await fireEvent.changeText(field, field.props.value + key);
  expect(field.props.value).toBe('02/1');
  await fireEvent(field, 'submitEditing');
  expect(onSubmit).not.toHaveBeenCalled();
  await fireEvent.changeText(field, '02/12');
  expect(field.props.value).toBe('02/12/');
});

test('a date that takes no more keys until one is deleted says that it is wrong', async () => {
  await render(<InputDate />);
  const field = () => screen.getByTestId('input-date');
  for (const key of '00/') await fireEvent.changeText(field(), field().props.value + key);
  expect(screen.getByText(AppTexts.ID_InvalidFormat)).toBeTruthy();
});
