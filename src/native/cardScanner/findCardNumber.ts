import { number as validateNumber } from 'card-validator';

/** The first valid card number in what was read from a picture. */
export function findCardNumber(lines: string[]) {
  const candidates = lines.join(' ').match(/(?:\d[ -]?){12,18}\d/g) ?? [];
  return candidates.map((text) => text.replace(/\D/g, '')).find((digits) => validateNumber(digits).isValid);
}
