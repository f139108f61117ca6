import { number as validateNumber } from 'card-validator';

const LONGEST = 19;

/** The first valid card number in what was read from a picture. Cards print it in groups, and some below each other. */
export function findCardNumber(lines: string[]): string | undefined {
  const groups = lines.join(' ').match(/\d+/g) ?? [];
  for (const start of groups.keys()) {
    let digits = '';
    for (const group of groups.slice(start)) {
      digits += group;
      if (digits.length > LONGEST) break;
      if (validateNumber(digits).isValid) return digits;
    }
  }
  return undefined;
}
