const suffixes: Record<number, string | undefined> = { 1: 'st', 2: 'nd', 3: 'rd' };

/** Such as "1st", "12th" and "23rd". */
export function ordinal(count: number) {
  const isTeen = Math.floor((count % 100) / 10) === 1;
  return `${count}${(!isTeen && suffixes[count % 10]) || 'th'}`;
}
