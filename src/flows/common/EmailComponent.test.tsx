/*
 * Drives the e-mail form through its rendered input and plays the back end itself: a check of an
 * address parks its resolver in a queue, and the test answers it when it likes. That lets a test
 * look at the form, or type again, while an answer is still out. The queue and the mock that
 * records accepted addresses are shared by the tests, so both are emptied before each one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SDKContext, SDKContextProvider } from '../../client/SDKContext';
import { Failure, type Result, Success } from '../../models/SDKModels';
import { EmailComponent } from './EmailComponent';

const accepted = jest.fn();
let replies: ((result: Result<true>) => void)[];

beforeEach(async () => {
  replies = [];
  accepted.mockClear();
  const verifyEmail = () => new Promise((resolve) => replies.push(resolve));
  SDKContext.getState().clientRef.current = { verifyEmail } as never;
  await render(
    <SDKContextProvider>
      <EmailComponent buttonLabel="Next" onSubmit={(email) => accepted(email)} />
    </SDKContextProvider>,
  );
});

const input = () => screen.getByTestId('form-email-input');
const type = (email: string) => fireEvent.changeText(input(), email);
const submit = () => fireEvent(input(), 'submitEditing');
/**
 * Takes the oldest check off the queue and resolves it inside act, so the state updates that
 * follow are applied before the test looks again.
 */
const reply = (result: unknown) => act(async () => replies.shift()!(result as Result<true>));
const warning = /ended with .con - please edit or hit Next/;

test('an address that ends in ".con" is warned about once, and again after an edit', async () => {
  await type('ada@demo.con');
  await submit();
  expect(screen.getByText(warning)).toBeTruthy();
  expect(replies).toHaveLength(0);
  await type('ad@demo.con');
  expect(screen.queryByText(warning)).toBeNull();
  await submit();
  // The first submit after the edit only warns anew; this second one asks the back end.
  await submit();
  expect(screen.queryByText(warning)).toBeTruthy();
  await reply(Success(true));
  expect(accepted.mock.calls).toEqual([['ad@demo.con']]);
});

test.each([
  ['a refused address is not sent again before it was edited', 400, 0],
  ['an address of which nothing was said is sent again', 503, 1],
])('%s', async (_, statusCode, questions) => {
  await type('Ada@demo.example');
  await submit();
  await reply(Failure({ message: 'That failed', statusCode }));
  expect(screen.getByText('That failed')).toBeTruthy();
  await submit();
  // The reply took the first question off the queue, so 0 means the second submit asked nothing
  // and 1 that it asked again.
  expect(replies).toHaveLength(questions);
  expect(accepted).not.toHaveBeenCalled();
});

test('only the address that was checked is handed on', async () => {
  await type('ada@demo.example');
  await submit();
  await type('bea@demo.example');
  await reply(Success(true));
  // The answer was for ada, but the field holds bea by now.
  expect(accepted).not.toHaveBeenCalled();
  await submit();
  await reply(Success(true));
  expect(accepted.mock.calls).toEqual([['bea@demo.example']]);
});

test('a full stop that was pasted behind an address doesn’t become part of the account', async () => {
  await type('ada@demo.example.');
  await submit();
  await reply(Success(true));
  expect(accepted.mock.calls).toEqual([['ada@demo.example']]);
});
