/*
 * Checks the rules of the four documents without drawing a page. The first test builds a page from
 * a partly filled form, finds one field and runs its texts through `isGood` at a fixed time. The
 * second builds each page from the empty form and looks up its picture among the drawings.
 */
import { DateTime } from 'luxon';
import { emptyForms } from '../../../stores/greenId/forms';
import { drawings } from '../../../ui/pictures/drawings';
import type { DocumentForm, Step } from '../form/DocumentForm';
import { foreignPassport } from './foreignPassport';
import { licence } from './licence';
import { medicare } from './medicare';
import { passport } from './passport';

/**
 * The keys name the rows of the table; the store's own name for a form is in `form`. The forms
 * differ in type, hence `any`.
 */
const documents: Record<string, DocumentForm<any>> = { licence, medicare, passport, foreignPassport };
/**
 * Half an hour before both a day and a month end, so "28/02/27" and "02/2027" must still pass. For
 * births, "28/02/2014" is exactly 13 years back and passes, the next day doesn't; "28/02/1907" is
 * 120 years back and is refused, the next day passes.
 */
const now = DateTime.fromISO('2027-02-28T23:30');

/** Document, page, what was chosen before, field; then texts that may be sent, and texts that would waste an attempt. */
test.each<[string, Step, object, string, good: string[], bad: string[]]>([
  ['licence', 'LicenceNumberPage', { state: 'NSW' }, 'licenceNumber', ['1', '1234567890'], ['']],
  ['licence', 'CardNumberPage', { state: 'NT' }, 'cardNumber', ['123456', '12345678'], ['', '12345', '123456789']],
  ['licence', 'CardNumberPage', { state: 'WA' }, 'cardNumber', ['12345678', '1234567890'], ['1234567']],
  ['licence', 'CardNumberPage', { state: 'VIC' }, 'cardNumber', ['P2045678'], ['P204567', 'P204567890']],
  ['licence', 'NamePage', { state: 'VIC' }, 'lastName', ['Lee'], ['']],
  ['licence', 'NamePage', { state: 'VIC' }, 'middleName', ['', 'Ann'], []],
  [
    'licence',
    'DOBPage',
    { state: 'VIC' },
    'dateOfBirth',
    ['28/02/2014', '01/03/1907'],
    ['', '1/1/1990', '01/03/2014', '28/02/1907', '29/02/1990'],
  ],
  ['medicare', 'CardNumberPage', { cardType: 'Green' }, 'cardNumber', ['2345678901'], ['', '234567890']],
  [
    'medicare',
    'CardNumberPage',
    { cardType: 'Green' },
    'cardExpiry',
    ['02/2027', '01/2030'],
    ['', '01/2027', '02/202', '28/02/27'],
  ],
  [
    'medicare',
    'CardNumberPage',
    { cardType: 'Blue' },
    'cardExpiry',
    ['28/02/27', '31/12/68'],
    ['27/02/27', '31/02/28', '31/12/70', '02/2027'],
  ],
  ['medicare', 'NamePage', { cardType: 'Blue' }, 'referenceNumber', ['1'], ['', '-']],
  [
    'passport',
    'DocumentNumberPage',
    {},
    'documentNumber',
    ['P1234567', 'PA1234567'],
    ['', 'P', 'P12345678', 'PA123456', 'P123456'],
  ],
  ['foreignPassport', 'DocumentDetailsPage', {}, 'documentNumber', ['1', 'AB345678901234'], ['']],
])('%s, %s %j: %s', (document, page, chosen, field, good, bad) => {
  const { form: name, pages } = documents[document];
  const form = { ...emptyForms[name as 'medicareCard'], ...chosen };
  // A wrong page or field name in a row throws here and so fails the test.
  const { isGood } = pages[page]!(form).fields.find((one) => one.name === field)!;
  // One comparison covers both lists: a refused good text would be absent from the result, an
  // accepted bad one would be extra.
  expect([...good, ...bad].filter((text) => isGood(text, form, now))).toEqual(good);
});

// Page builders have to cope with a form in which nothing is chosen. Having no picture is fine,
// but a named one must exist.
test.each(Object.entries(documents))('a logout may empty the %s under each of its pages', (_, { form, pages }) => {
  const pictures = Object.values(pages).map((page) => page!(emptyForms[form as 'medicareCard']).picture);
  expect(pictures.filter((name) => name && !(name in drawings))).toEqual([]);
});
