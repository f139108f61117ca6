const twoDigits = (count: number) => String(Math.floor(count)).padStart(2, '0');

/** Seconds as "HH:mm:ss". The hours run on after a day: a month's calls can take longer. */
export function formatDuration(seconds: number) {
  return [seconds / 3600, (seconds / 60) % 60, seconds % 60].map(twoDigits).join(':');
}
