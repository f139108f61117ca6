/*
 * Follows one animated value on fake timers through a rest, a move and a reversal halfway.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { Animated } from 'react-native';
import { useMovingValue } from './useMovingValue';

/**
 * An animated value serialises to its current number, which spares the test a private getter.
 */
const now = (value: Animated.Value) => Number(JSON.stringify(value));

test('a value starts at its target, and each new one takes it over from where it is', async () => {
  jest.useFakeTimers();
  const after = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  const move = { duration: 1000, useNativeDriver: false };
  const { result, rerender } = await renderHook((target: number) => useMovingValue(target, move), { initialProps: 5 });
  const places: number[] = [];
  result.current.addListener(({ value }) => places.push(value));
  await after(2000);
  expect([now(result.current), places]).toEqual([5, []]);

  await rerender(105);
  await after(500);
  const half = now(result.current);
  expect(half).toBeGreaterThan(30);
  expect(half).toBeLessThan(80);

  // Cleared so that `places[0]` is the first step of the way back: a jump to 105 or 5 before
  // moving would show there.
  places.length = 0;
  await rerender(5);
  await after(900);
  expect(Math.abs(places[0] - half)).toBeLessThan(5);
  // After 900 of 1000 ms it must still be on its way.
  expect(now(result.current)).toBeGreaterThan(5);
  await after(200);
  expect(now(result.current)).toBe(5);
  jest.useRealTimers();
});
