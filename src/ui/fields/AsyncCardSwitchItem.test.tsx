/*
 * Plays a slow back end against the switch: `kept` is what a read returns, and `answer` is what a
 * change returns. Fake timers move the reads along, and each test looks at the switch or at the
 * spinner that stands in for it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { ErrorResponse, Failure, type Result, Success } from '../../models/SDKModels';
import { AsyncCardSwitchItem } from './AsyncCardSwitchItem';

/** The back end's copy of the setting; null while it can't be read. */
let kept: boolean | null;
let answer: Result<unknown>;
const confirmed = jest.fn();

/**
 * Holds the owner's copy of the setting, as a page would. With `owned` it starts on, whatever the
 * back end says.
 */
function Row({ owned = false }) {
  const [isOn, setIsOn] = useState(owned);
  return (
    <AsyncCardSwitchItem
      label="Emails"
      initialValue={isOn}
      setInitialValue={setIsOn}
      fetchFn={async () => kept}
      toggleFn={async () => answer}
      setFn={confirmed}
    />
  );
}

/**
 * The async form also lets promises settle, so `after(0)` is enough for the first read to arrive.
 */
const after = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
/**
 * The spinner takes the place of the switch while waiting, so a missing switch means that the row
 * waits.
 */
const position = () => screen.queryByRole('switch')?.props.value ?? 'waiting';
const flip = () => fireEvent(screen.getByRole('switch'), 'valueChange', true);

beforeEach(() => {
  jest.useFakeTimers();
  kept = false;
  answer = Success();
  confirmed.mockClear();
});
afterEach(() => jest.useRealTimers());

test('a change counts once it reads back, and then nothing is read any more', async () => {
  await render(<Row />);
  await after(0);
  expect(position()).toBe(false);
  await flip();
  await after(5);
  expect(position()).toBe('waiting');
  kept = true;
  await after(5);
  expect(position()).toBe(true);
  // A further read would now bring false; the switch staying on shows that the reads have ended.
  kept = false;
  await after(20);
  expect(position()).toBe(true);
  // Reported once, after the change has read back, and not at the flip.
  expect(confirmed.mock.calls).toEqual([[true]]);
});

test('a setting that could not be read is not off: it waits until it can be', async () => {
  kept = null;
  await render(<Row />);
  await after(4);
  expect(position()).toBe('waiting');
  kept = false;
  await after(1);
  expect(position()).toBe(false);
});

test('a change made before the page was opened is waited for', async () => {
  // The owner says on while the back end still says off, so the row waits for the two to agree.
  await render(<Row owned />);
  await after(5);
  expect(position()).toBe('waiting');
  kept = true;
  await after(5);
  expect(position()).toBe(true);
});

test('a change that was refused goes back and says so', async () => {
  // The cast is needed because a failure has another type than the success `answer` was declared
  // for.
  answer = Failure(new ErrorResponse('Not now, sorry', 500)) as typeof answer;
  await render(<Row />);
  await after(0);
  await flip();
  await after(0);
  expect(position()).toBe(false);
  expect(screen.getByText('Not now, sorry')).toBeTruthy();
});
