/**
 * Counts a password's digits, letters and special characters, compares its length with two bounds,
 * and gives one flag for each rule plus `valid`, which needs them all.
 */
type Options = {
  length?: { min: number; max: number };
  /** The least number of characters of each kind. */
  number?: number;
  uppercase?: number;
  lowercase?: number;
  special?: number;
};

/**
 * `pattern` needs the `g` flag, or `match` stops at the first hit. No match and no text both count
 * 0.
 */
export const countMatches = (text: string | null | undefined, pattern: RegExp) => text?.match(pattern)?.length ?? 0;

/** Which rules a password meets. */
export function passwordRequirements(text: string, options: Options = {}) {
  const { length = { min: 8, max: 16 }, number = 1, uppercase = 1, lowercase = 1, special = 1 } = options;
  const met = {
    number: countMatches(text, /\d/g) >= number,
    uppercase: countMatches(text, /[A-Z]/g) >= uppercase,
    lowercase: countMatches(text, /[a-z]/g) >= lowercase,
    special: countMatches(text, /[!@#$%^&*()_-]/g) >= special,
  };
  const fits = { min: text.length >= length.min, max: text.length <= length.max };
  // "Abcdef1!" just passes the defaults with 8 characters; "Abcdef1" fails `min` and `special`.
  return { ...met, length: fits, valid: [...Object.values(met), ...Object.values(fits)].every(Boolean) };
}
