/*
 * Tests the mobile number form against a client whose answers wait until the test gives them. That
 * leaves room to type, submit again or cover the page between a request and its answer. The form
 * is rendered anew before each test with validation on, and a number may reach onSubmit only after
 * a successful answer about that same number.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { NavigationService } from '../../base/NavigationService';
import { SDKContext } from '../../client/SDKContext';
import { Failure, type Result, Success } from '../../models/SDKModels';
import { MobileNumberComponent } from './MobileNumberComponent';

const onSubmit = jest.fn();
/**
 * One entry for each request still without an answer, the oldest first. Its length also shows
 * whether a new request was sent.
 */
let replies: ((result: Result<true>) => void)[];

beforeEach(async () => {
  replies = [];
  // The mock is shared by all tests, so its calls must be cleared.
  onSubmit.mockClear();
  const verifyPhoneNumber = () => new Promise((resolve) => replies.push(resolve));
  SDKContext.getState().clientRef.current = { verifyPhoneNumber } as never;
  await render(<MobileNumberComponent validate buttonLabel="Next" onSubmit={onSubmit} />);
});

const input = () => screen.getByTestId('mobile-number-input');
const type = (number: string) => fireEvent.changeText(input(), number);
const submit = () => fireEvent(input(), 'submitEditing');
/**
 * Answers the oldest request and takes it off the list. It throws when none is waiting, so a
 * request that was never sent fails the test.
 */
const reply = (result: unknown) => act(async () => replies.shift()!(result as Result<true>));

test('a number that the back end refuses goes no further, and its message goes with the next key', async () => {
  await type('0412345678');
  await fireEvent.press(screen.getByRole('button', { name: 'Next' }));
  await reply(Failure({ message: 'Not available', statusCode: 409 }));
  expect(screen.getByText('Not available')).toBeTruthy();
  await submit();
  // A refusal (409) is remembered for this number: submitting it again asks nobody.
  expect(replies).toHaveLength(0);
  expect(onSubmit).not.toHaveBeenCalled();
  await type('0412 345 67');
  expect(screen.queryByText('Not available')).toBeNull();
});

test('a number about which nothing was said can be sent again as it is', async () => {
  await type('0412345678');
  await submit();
  // Unlike a refusal, a 503 says nothing about the number, so the same one may be sent once more.
  await reply(Failure({ message: 'Network Error', statusCode: 503 }));
  expect(screen.getByText('Network Error')).toBeTruthy();
  await submit();
  // The old message goes as soon as the new request is on its way, before its answer.
  expect(screen.queryByText('Network Error')).toBeNull();
  await reply(Success());
  expect(onSubmit).toHaveBeenCalledWith('0412345678');
});

test('only the number that was checked is handed on', async () => {
  await type('0412345678');
  await submit();
  await type('0498765432');
  // This success belongs to 0412345678, while the field already holds 0498765432. Neither may be
  // handed on until the new number has its own answer.
  await reply(Success());
  expect(onSubmit).not.toHaveBeenCalled();
  await submit();
  await reply(Success());
  expect(onSubmit.mock.calls).toEqual([['0498765432']]);
});

test('an answer that comes while the page for a lost connection shows counts once that has gone', async () => {
  let uncover = () => {};
  const addListener = (_: 'state', listener: () => void) => {
    // Keeps the listener that the form adds to the navigator, so that the test can call it when
    // the covering page goes.
    uncover = listener;
  };
  jest.spyOn(NavigationService, 'getNavigator').mockReturnValue({ addListener } as never);
  const inFront = jest.spyOn(NavigationService, 'getActiveRoute').mockReturnValue({ routeName: 'NoNetworkModalPage' });
  await type('0412345678');
  await submit();
  await reply(Success());
  expect(onSubmit).not.toHaveBeenCalled();
  // The route has to change before the listener is called, as the page would otherwise still count
  // as covered.
  inFront.mockReturnValue(undefined);
  await act(async () => uncover());
  expect(onSubmit).toHaveBeenCalledWith('0412345678');
  jest.restoreAllMocks();
});
