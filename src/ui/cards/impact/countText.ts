const withOneDecimal = (value: number, unit: number) => (Math.abs(value) / unit).toFixed(1);

/** A count as a large figure shows it: "999", "1.5k", "2.0m". A text stays as it is. */
export function countText(count: number | string) {
  if (typeof count === 'string') return count;
  const sign = count < 0 ? '-' : '';
  if (Math.abs(count) > 999999) return `${sign}${withOneDecimal(count, 1000000)}m`;
  if (Math.abs(count) > 999) return `${sign}${Number(withOneDecimal(count, 1000))}k`;
  return String(count);
}
