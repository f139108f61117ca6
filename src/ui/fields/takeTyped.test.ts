/*
 * Runs edits through `takeTyped` without rendering a field. `type` plays single keys and moves a
 * cursor as a phone would, while the tests of pasted texts hand over the whole new text in one
 * call. Each result goes into the next call, since the content also remembers refused keys and
 * where the last edit was. Some tests check the held `text`, others what is `shown` meanwhile.
 */
import { validator } from '../../flows/common/card/cardRules';
import { contentOf, type FieldForm, takeTyped } from './takeTyped';

/**
 * Four year slots, so a whole year stays. The two expiry masks end in "/%Y%Y", for which "2030" is
 * cut to "30".
 */
const birth = '%D%D/%M%M/%Y%Y%Y%Y';
const cardExpiry = '%M%M/%Y%Y';
const medicareExpiry = '%D%D/%M%M/%Y%Y';
const mobile = '%d%d%d%d %d%d%d %d%d%d';
/**
 * Twelve slots, which is why a longer name is cut in the results.
 */
const name = '%g'.repeat(12);

type Phone = 'iPhone' | 'Android';

/**
 * Types key by key where the cursor stands, "|". "<" deletes what is in front of it. When a field changes its text,
 * iPhones keep what is behind the cursor, and Android keeps its share of the length.
 */
function type(form: FieldForm, held: string, keys: string, phone: Phone = 'iPhone') {
  let content = contentOf(held.replace('|', ''));
  // Without "|" the cursor starts at the end.
  let place = held.includes('|') ? held.indexOf('|') : held.length;
  for (const key of keys) {
    const { shown } = content;
    // At the very start "<" deletes nothing, as the slice is empty already.
    const before = key === '<' ? shown.slice(0, place).slice(0, -1) : shown.slice(0, place) + key;
    const entered = before + shown.slice(place);
    // The whole content is kept between keys, not just its text: a key after a refused one is
    // treated differently.
    content = takeTyped(form, content, entered);
    const { length } = content.shown;
    place = before.length;
    // A text that the field left alone leaves the cursor right behind the key.
    if (content.shown === entered) continue;
    // With the cursor at 2 and a text that grows from 5 to 6 characters, an iPhone moves to 2 + 1
    // = 3, while Android stays at floor(2 * 6 / 5) = 2.
    if (phone === 'iPhone') place += length - entered.length;
    else place = Math.floor((place * length) / entered.length);
  }
  return content;
}

// In "32-05-1990" the 2 is refused, the dash turns that into a refused separator, and all later
// keys are ignored, leaving "3". In "3905/1990" a digit follows the refused 9 directly, so the 0
// still completes "30". A deletion ends the ignoring, as in "32-<31-05-1990".
test.each([
  ['a date', birth, '', '15051990', '15/05/1990'],
  ['a date with its separators', birth, '', '15/05/1990', '15/05/1990'],
  ['a date without noughts', birth, '', '5/7/1990', '05/07/1990'],
  ['a date with full stops', birth, '', '17.5.1990', '17/05/1990'],
  ['no separator without a number', birth, '', '/', ''],
  ['no day after the 31st', birth, '', '39', '3'],
  ['no other day for one that does not exist', birth, '', '32-05-1990', '3'],
  ['no other month for one that does not exist', birth, '', '02/13/1990', '02/1'],
  ['no other month of expiry for one that does not exist', cardExpiry, '', '13/30', '1'],
  ['a day that was mistyped', birth, '', '3905/1990', '30/05/1990'],
  ['a day that was mistyped and deleted', birth, '', '32-<31-05-1990', '31/05/1990'],
  ['another day', birth, '15|/05/1990', '<<25', '25/05/1990'],
  ['another day without its nought', birth, '15|/10/1990', '<<1', '01/10/1990'],
  ['another day without its nought, with its slash', birth, '15|/10/1990', '<<1/', '01/10/1990'],
  ['another day while the date is begun', birth, '15|/10', '<<17', '17/10'],
  ['another day whose slash was deleted, too', birth, '15/|05/1990', '<<<25', '25/05/1990'],
  ['another month', birth, '15/05|/1990', '<<12', '15/12/1990'],
  ['no third digit of a day', birth, '2|5/05/1990', '1', '25/05/1990'],
  ['nothing more behind a date', birth, '15/05/1990', '1/', '15/05/1990'],
  ['an expiry', cardExpiry, '', '1230', '12/30'],
  ['an expiry without its nought', cardExpiry, '', '1/30', '01/30'],
  ['an expiry with its whole year', cardExpiry, '', '12/2030', '12/30'],
  ['a day of expiry with its whole year', medicareExpiry, '', '1/2/2030', '01/02/30'],
  ['a month of expiry', '%M%M/%Y%Y%Y%Y', '', '2/2030', '02/2030'],
  ['digits of other scripts', mobile, '', '٠٤१२३４', '0412 34'],
  ['a name with its finer signs', name, '', '  O’Brien–Li', "O'Brien-Li"],
  ['a name whose letters all stay', name, '', 'Łukasz Zoë', 'Łukasz Zoë'],
  ['a name with marks that not all forms know', name, '', 'Trần Hōne', 'Tran Hone'],
  ['a name with a mark that has no letter of its own', name, '', 'Ọ́lá', 'Olá'],
  ['a name with other letters', name, '', 'Þór Kjærg', 'Thór Kjaerg'],
  ['a name with another apostrophe', name, '', 'Laʻauli', "La'auli"],
  ['a name between two others', name, 'Vera| Li', ' J', 'Vera J Li'],
  ['another letter of a passport', '%o%c%d%d%d%d%d%d%d', 'N|1234567', '<P', 'P1234567'],
])('takes %s, key by key', (_, mask, held, keys, text) => {
  expect(type({ mask }, held, keys).text).toBe(text);
});

// For "0416 6300474 383 590 181" over "0416 630 181", 8 characters agree in front and 5 behind, so
// the first parts tried start at 7 and 8. The one at 8, "0474 383 590", is already written like
// the mask and wins. Two keys behind a full number leave only "92" to try, which is too short to
// replace it. A month 13 stays here, unlike when typed, because pasting relaxes the day and month
// slots.
test.each([
  ['a date without noughts', birth, '', '5/7/1990', '05/07/1990'],
  ['a date over another', birth, '15/05/1990', '5-7-1991', '05/07/1991'],
  ['a date behind another', birth, '15/05/1990', '15/05/199017/07/1991', '17/07/1991'],
  ['a date in front of another', birth, '27/08/2003', '20/04/194327/08/2003', '20/04/1943'],
  ['a date behind a begun one', birth, '15/', '15/17/07/1991', '17/07/1991'],
  ['a date whose month does not exist', birth, '', '02/13/1990', '02/13/1990'],
  ['a date that begins with the year', birth, '', '2001-2-03', '03/02/2001'],
  ['a date that begins with the year over another', birth, '15/05/1990', ' 1991-12-31 ', '31/12/1991'],
  ['a day of expiry that begins with the year', medicareExpiry, '', '2030/01/02', '02/01/30'],
  ['an expiry without separator', cardExpiry, '', '122030', '12/30'],
  ['a number behind a group of another', mobile, '0416 630 181', '0416 6300474 383 590 181', '0474 383 590'],
  ['a number behind the first group of another', mobile, '0498 475 150', '04980406 098 398 475 150', '0406 098 398'],
  ['a number inside a group of another', mobile, '0495 740 568', '0495 740424 239 0530 568', '0424 239 053'],
  ['a number over a group of another', mobile, '0491 570 611', '0491 0412 345 678 611', '0412 345 678'],
  ['a number over a group that begins and ends alike', mobile, '0438 043 030', '0476871738 043 030', '0476 871 738'],
  ['a number over parts of two groups', mobile, '0451 112 908', '040412 274 5942 908', '0412 274 594'],
  ['a number over all but the first digit of another', mobile, '0451 112 908', '00412 274 598', '0412 274 598'],
  ['a number without blanks inside another', mobile, '0451 112 908', '04041227459451 112 908', '0412 274 594'],
  ['a date over a day that begins alike', birth, '26/10/1963', '24/11/1974/10/1963', '24/11/1974'],
  ['a date inside another', birth, '14/02/1973', '14/021/12/19792/1973', '21/12/1979'],
  ['a code behind another that ends alike', '%d%d%d%d%d%d', '135796', '135796864106', '864106'],
  ['nothing of two keys behind a full number', mobile, '0412 345 678', '0412 345 67892', '0412 345 678'],
  ['nothing of two keys behind a full code', '%d%d%d%d%d%d', '630760', '63076092', '630760'],
  ['a number with unseen signs', mobile, '', '\u202a0412 345 678\u202c', '0412 345 678'],
  ['a name whose marks are signs of their own', name, '', 'Đặng Nguyễn'.normalize('NFD'), 'Dang Nguyen'],
  ['a name with a digit behind another', name, 'Vera ', 'Vera Li 2', 'Vera Li'],
  ['an account number with blanks around it', '%i'.repeat(12), '', ' 12 AB34 ', '12 AB34'],
  ['a name with blanks around it', name, '', '\u00a0 Siobhán –  Mary', 'Siobhán - Ma'],
])('takes %s at once', (_, mask, held, entered, text) => {
  expect(takeTyped({ mask }, contentOf(held), entered).text).toBe(text);
});

test('a month that does not exist becomes no other one when it is typed over the old one', () => {
  // The diff sees one key, "3", replacing "1/1990" at the end. That counts as typing, so the month
  // refuses it and the content remembers the refusal.
  const begun = takeTyped({ mask: birth }, contentOf('02/11/1990'), '02/13');
  // Keys are added to what is shown, and the slash after the refused 3 makes the rest ignored.
  expect([...'/1990'].reduce((held, key) => takeTyped({ mask: birth }, held, held.shown + key), begun).text).toBe(
    '02/1',
  );
});

/**
 * Has no fixed mask: it is chosen anew from the digits of each edit, so deleting the first ones
 * can change it.
 */
const card = { maskFor: (typed: string) => validator.getMask(typed) };

describe.each<Phone>(['iPhone', 'Android'])('on %s', (phone) => {
  // Runs of equal digits, as in "0400 000 001", are the hard rows: the diff can't tell which of
  // the noughts was deleted or typed.
  test.each<[string, FieldForm]>([
    ['0412 345 678', { mask: mobile }],
    ['0400 000 001', { mask: mobile }],
    ['16/01/1995', { mask: birth }],
    ['20/02/2002', { mask: birth }],
    ['10/31', { mask: cardExpiry }],
    ['4111 1111 1111 1111', card],
    ['5105 1051 0510 5100', card],
  ])('any part of %s can be deleted and typed again, with or without its separators', (number, form) => {
    // Goes through every part that isn't empty: 78 for a text of 12 characters, each typed in two
    // ways.
    for (let end = 1; end <= number.length; end += 1) {
      for (let start = 0; start < end; start += 1) {
        const part = number.slice(start, end);
        // The cursor stands right behind the part, where the deletions begin.
        const held = `${number.slice(0, end)}|${number.slice(end)}`;
        // A part that is just a separator leaves no keys in the second way: it is only deleted,
        // and the mask has to bring it back.
        for (const keys of [part, part.replace(/\D/g, '')]) {
          // `part` stands on both sides so that a failure names it.
          expect([part, type(form, held, '<'.repeat(part.length) + keys, phone).text.trim()]).toEqual([part, number]);
        }
      }
    }
  });
});

// These rows are about moments when the shown text may differ from the held one. "Ada@" is held as
// "ada@" but shown as typed, and a number keeps its gap after two deletions instead of being
// grouped anew under the cursor.
test.each([
  ['a number that is corrected', { mask: mobile }, '0412 345| 678', '<<', '0412 3 678'],
  ['a word between two others', { mask: name }, 'Vera| Li', ' ', 'Vera  Li'],
  ['a name that is gone on with', { mask: name }, 'Vera', ' ', 'Vera '],
  ['letters that are composed', { mask: name }, '', 'Trầ', 'Trầ'],
  ['capitals where small letters count', { isLowercase: true }, '', 'Ada@', 'Ada@'],
  ['small letters where capitals count', { isUppercase: true }, '', 'welc', 'welc'],
  ['a number that is gone on with', { mask: mobile }, '041', '23', '0412 3'],
  ['a number that is typed with its blanks', { mask: mobile }, '', '0412 345 6', '0412 345 6'],
])('shows %s', (_, form, held, keys, shown) => {
  expect(type(form, held, keys).shown).toBe(shown);
});
