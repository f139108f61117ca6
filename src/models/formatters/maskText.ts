// Written as ranges. Small "æ" and "œ" and capital "Ð" are not among them, though their other case is.
const letters =
  'A-Za-z\\u00C0-\\u00CF\\u00D1-\\u00D6\\u00D8-\\u00DD\\u00DF-\\u00E5\\u00E7-\\u00F6\\u00F8-\\u00FD\\u00FF' +
  '\\u0104-\\u0107\\u010C\\u010D\\u0116-\\u0119\\u012E\\u012F\\u0141-\\u0144\\u0152\\u0160\\u0161\\u016A\\u016B' +
  '\\u0172\\u0173\\u0178-\\u017E\\u2202';

const digit = /\d/;

/** What each class code of a mask accepts. */
const classes: Record<string, RegExp | undefined> = {
  d: digit,
  s: new RegExp(`[${letters} '.-]`),
  i: new RegExp(`[${letters}\\d '.-]`),
  c: new RegExp(`[${letters}\\d]`),
  n: /[\d-]/,
  o: new RegExp(`[${letters}]`),
  g: new RegExp(`[${letters} '-]`),
  a: /./su,
  D: digit,
  M: digit,
  Y: digit,
};

/** The highest number that two adjacent digits of these codes may form; the lowest is 1. */
const highest: Record<string, number | undefined> = { D: 31, M: 12 };

/** These codes keep the text free of leading and double blanks. */
const tidied = 'sic';

const tidy = (text: string) => text.replace(/ {2,}/g, ' ').trimStart();

/**
 * Brings what the customer typed into the form of a mask: "%" and a class code take one character of that class, and
 * everything else in the mask is written as it is. Characters that don't fit are dropped. A separator is written as soon
 * as the group before it is full, unless the customer is `deleting`: it could then never be deleted.
 */
export function maskText<Text extends string | null | undefined>(mask: string, text: Text, deleting = false) {
  if (!text) return text;
  const input = Array.from(text);
  let output = '';
  let before: { code?: string; character?: string } = {};

  const fits = (code: string, character: string) => {
    if (!classes[code]?.test(character)) return false;
    const limit = highest[code];
    if (!limit || before.code !== code) return true;
    const number = Number(`${before.character}${character}`);
    return number >= 1 && number <= limit;
  };

  for (const [part, code] of mask.matchAll(/%(.)|[^%]/gsu)) {
    if (code === undefined) {
      if (deleting && input.length === 0) break;
      if (input[0] === part) input.shift();
      output += part;
      continue;
    }
    const at = input.findIndex((character) => fits(code, character));
    if (at < 0) break;
    const character = input[at];
    input.splice(0, at + 1);
    output = tidied.includes(code) ? tidy(output + character) : output + character;
    before = { code, character };
  }
  return output;
}
