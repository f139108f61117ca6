/*
 * Checks the percentage and the label at chosen minutes after a fixed start.
 */
import { portingCountdown } from './portingCountdown';

const start = Date.UTC(2026, 0, 5, 9);

// After 61 of 120 minutes, 121 - 61 = 60 are left, hence '1h 0m', and 59 / 120 gives 49.2 percent.
// The last two rows show the clamping.
test.each([
  ['as it begins', 0, 100, '2h 1m'],
  ['after half an hour', 30, 75, '1h 31m'],
  ['with one hour left', 61, 49.2, '1h 0m'],
  ['below an hour', 62, 48.3, '59m'],
  ['at the end', 120, 0, '1m'],
  ['after the end', 500, 0, '1m'],
  ['on a phone whose clock is slow', -30, 100, '2h 1m'],
])('%s', (_, minutes, progress, label) => {
  const countdown = portingCountdown(start, start + minutes * 60_000)!;
  expect(countdown.progress).toBeCloseTo(progress, 1);
  expect(countdown.label).toBe(label);
});

test('nothing to count without a start', () => expect(portingCountdown(null, start)).toBeNull());
