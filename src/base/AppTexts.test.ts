/*
 * Checks the merged table of texts as plain data, without showing a page. `texts` holds the
 * top-level entries, and `allWords` flattens the tables and lists inside them into pairs of key
 * and string. The tests on kinds, placeholders and markup read the merged table through these two.
 * The test on keys reads the separate parts instead, because merging them hides a key that two
 * parts share.
 */
import { AppTexts } from './AppTexts';
import { account } from './texts/account';
import { activation } from './texts/activation';
import { buy } from './texts/buy';
import { cards } from './texts/cards';
import { home } from './texts/home';
import { service } from './texts/service';
import { shell } from './texts/shell';
import { ui } from './texts/ui';
import { unshown } from './texts/unshown';
import { verifyId } from './texts/verifyId';

/**
 * A value may nest to any depth: a list or a table can hold strings, nulls and further lists or
 * tables.
 */
type Text = string | null | readonly Text[] | { [key: string]: Text };
const texts = Object.entries(AppTexts as unknown as Record<string, Text>);

/**
 * The order of the checks matters: `typeof null` is "object", so null would end up as a table if
 * it weren't caught first, and the empty string has to be told apart before the general test for
 * strings.
 */
const kindOf = (text: Text) => {
  if (text === null) return 'null';
  if (text === '') return 'empty';
  if (typeof text === 'string') return 'text';
  return Array.isArray(text) ? 'list' : 'table';
};

/** All words of the table, with the key that they stand under. */
const words = (key: string, text: Text): [string, string][] =>
  typeof text === 'string' ? [[key, text]] : Object.values(text ?? {}).flatMap((inner) => words(key, inner));
/**
 * A nested string stands under its top-level key, not under its inner name, so a failure below
 * points to the entry of the table. A null adds no pair, while an empty string does.
 */
const allWords = texts.flatMap(([key, text]) => words(key, text));

test('no text is missing, and none is of another kind than its readers expect', () => {
  const counts: Record<string, number> = {};
  // Only top-level entries are counted: a table counts once, however many strings it holds. A kind
  // that never occurs stays undefined, and the comparisons below then fail.
  for (const [, text] of texts) counts[kindOf(text)] = (counts[kindOf(text)] ?? 0) + 1;
  // Nulls and lists are counted exactly, so adding or removing one means changing the number here.
  // The other kinds have only a lower bound: new texts pass, but losing enough of them fails.
  expect(counts).toMatchObject({ null: 16, list: 1 });
  expect(counts.empty).toBeGreaterThanOrEqual(11);
  expect(counts.text).toBeGreaterThanOrEqual(1058);
  expect(counts.table).toBeGreaterThanOrEqual(77);
});

test('every text is named after a screen, and no flow replaces a text of another', () => {
  // `Object.assign` lets the later part win without a word, so a shared key can be found only in
  // the parts themselves.
  const keys = [ui, cards, shell, buy, activation, verifyId, home, service, account, unshown].flatMap((flow) =>
    Object.keys(flow),
  );
  // `indexOf` gives the first position of a key, so what remains is the second and later
  // occurrences. With the keys A, B, A the last one has index 2 but first position 0, and the
  // failure shows A.
  expect(keys.filter((key, index) => keys.indexOf(key) !== index)).toEqual([]);
  // A key needs a capital letter, further letters, an underscore and a name that begins with a
  // letter, as in `LP_Title`. The one exception has no underscore. Because the list is compared
  // exactly, the test also fails when that exception goes away.
  expect(keys.filter((key) => !/^[A-Z][A-Za-z]*_[A-Za-z][\w-]*$/.test(key))).toEqual(['TermsAndConditionsText']);
});

test('only names that the pages fill in stand between braces', () => {
  // Takes what follows two or three opening braces, up to the first closing one: both `{{email}}`
  // and `{{{email}}}` give "email". The set then keeps one of each name.
  const names = new Set(allWords.flatMap(([, text]) => [...text.matchAll(/\{\{\{?(.*?)\}/g)].map((match) => match[1])));
  // The default sort compares character codes, so capitals come before the underscore and
  // lower-case letters: "CTA" stands first, and "daysLeft" before "days_from_now". A new name has
  // to be put in at that place.
  expect([...names].sort()).toEqual(
    'CTA availableData ccv dataInclusion date days daysLeft days_from_now email eta localityName msisdn name number percentage price provider referralCode side size'.split(
      ' ',
    ),
  );
});

test('every bold run and every pair of braces is closed', () => {
  // Whole placeholders are removed first, then whole bold runs, and any tag or brace left over
  // marks the text. `<b>{{email}}</b>` shrinks to `<b></b>` and then to nothing. A bold run inside
  // another leaves the outer pair behind and is reported too.
  const open = allWords.filter(([, text]) =>
    /<\/?b>|[{}]/.test(text.replace(/\{\{\{\w+\}\}\}|\{\{\w+\}\}/g, '').replace(/<b>[^<]*<\/b>/g, '')),
  );
  // Comparing with an empty list, rather than counting, makes a failure print the key and text
  // concerned.
  expect(open).toEqual([]);
});
