/*
 * Checks, on a simulated clock, that a shield lies over a page for its first moments in front and
 * returns whenever another page covers it.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Covered } from './index';

test('on phones a page takes touches while nothing covers it, but not at once', async () => {
  jest.useFakeTimers();
  const after = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  const isShielded = () => screen.queryByTestId('shield') !== null;
  const { rerender } = await render(<Covered isCovered={false}>{null}</Covered>);
  // The second visit proves that covering the page starts the wait anew. With a wait of 300 ms,
  // the shield is still there after 200 ms and gone after 400.
  for (let visits = 0; visits < 2; visits += 1) {
    await after(200);
    expect(isShielded()).toBe(true);
    await after(200);
    expect(isShielded()).toBe(false);
    await rerender(<Covered isCovered>{null}</Covered>);
    await after(1000);
    expect(isShielded()).toBe(true);
    await rerender(<Covered isCovered={false}>{null}</Covered>);
  }
  jest.useRealTimers();
});
