/*
 * Checks how wide the plan half is filled for numbers, numeric texts, shares above 100 and values
 * that are no number.
 */
import { act, render, screen } from '@testing-library/react-native';
import { DataProgressBar } from './DataProgressBar';

jest.useFakeTimers();

test.each([
  [40, '40%'],
  ['12.5', '12.5%'],
  [130, '100%'],
  [Number.NaN, '0%'],
  ['unlimited', '0%'],
])('a used share of %p fills %s of the plan half', async (progress, width) => {
  await render(<DataProgressBar progress={progress} dbProgress={50} />);
  // Past the plan half's 1000 ms, while the data bank half is still on its way to 50%, so its
  // width matches no expected one.
  await act(() => jest.advanceTimersByTime(1500));
  expect(JSON.stringify(screen.toJSON())).toContain(`"width":"${width}","backgroundColor":"#FFF2EF"`);
});
