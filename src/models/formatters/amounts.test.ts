/*
 * Holds the formatters of money, data volumes, dates and texts to worked examples. The expected
 * hours fit a run whose local time is eight hours behind UTC in December. The day count takes
 * today from a faked clock, while new time zones are fed in through `Intl`.
 */
import { DateTime } from 'luxon';
import { collDiff } from './collDiff';
import { convertKbToGb } from './convertKbToGb';
import { currency } from './currency';
import { followTimeZone, formatDate, parseDate } from './dates';
import { fillText } from './fillText';
import { getDaysLeft } from './getDaysLeft';
import { addPrices, getFormattedAmount, subtractPrices } from './money';

// The day count freezes the clock; without this, later tests would run at that moment too.
afterEach(() => jest.useRealTimers());

test('counts prices in cents', () => {
  expect(addPrices(0.1, 0.2, 9.8)).toBe(10.1);
  expect(subtractPrices(40, 29.9)).toBe(10.1);
  // Floating point would leave a tiny remainder here; in cents it is 110 - 110.
  expect(subtractPrices(1.1, 1, 0.1)).toBe(0);
});

// An empty text must come back before the conversion, since `Number('')` would turn it into "0".
test.each([
  [40, '40'],
  [12.5, '12.50'],
  ['0', '0'],
  ['12.5', '12.50'],
  [10.100000000000001, '10.10'],
  ['$0', '$0'],
  ['-$10', '-$10'],
  ['$40/mth', '$40/mth'],
  ['', ''],
])('shows the amount %s as %s', (amount, shown) => {
  expect(getFormattedAmount(amount)).toBe(shown);
});

test('shows sums of the histories without a sign', () => {
  expect([0, 12.5, -12.5].map(currency)).toEqual(['$0.00', '$12.50', '$12.50']);
});

test('rounds half a tenth of a gigabyte up', () => {
  expect([0, 1048576 / 4, 30 * 1048576 - 1].map(convertKbToGb)).toEqual(['0.0', '0.3', '30.0']);
});

// Midnights are compared, not hours: half an hour ahead is "in 1 day", and 24 hours and 31 minutes
// are "in 2 days".
test.each([
  ['2026-10-03', 'today'],
  ['2026-10-02', 'today'],
  ['2026-10-04', 'in 1 day'],
  ['2026-10-05T00:01', 'in 2 days'],
  ['2026-11-03', 'in 31 days'], // an hour longer than 31 times 24: the clocks go back
])('counts the days until %s: %s', (date, phrase) => {
  jest.useFakeTimers({ now: DateTime.fromISO('2026-10-03T23:30').toJSDate() });
  expect(getDaysLeft(DateTime.fromISO(date))).toBe(phrase);
});

test('reads and writes dates in English, whatever the phone speaks', () => {
  expect(formatDate(parseDate('2026-09-01'), 'dd MMM')).toBe('01 Sep');
  expect([parseDate('68', 'yy').year, parseDate('69', 'yy').year]).toEqual([2068, 1969]);
});

// Midnight without a zone stays the local day, whereas 10:00 in Sydney is 23:00 UTC the day
// before, so 15:00 here. Midnight with an offset is a moment like others and does shift.
test.each([
  ['2026-12-25', '25/12 00:00'],
  ['2026-12-25T00:00:00', '25/12 00:00'], // a day, as many back ends write it
  ['2026-12-25 00:00', '25/12 00:00'],
  ['2026-12-25T10:00:00', '24/12 15:00'],
  ['2026-12-25 10:00:00.5', '24/12 15:00'],
  ['2026-12-25 10:00:00Z', '25/12 02:00'],
  ['2026-12-25 00:00:00 +1000', '24/12 06:00'],
  ['2026-12-25T00:00:00 +10:00', '24/12 06:00'],
  ['2026-12-25T10:00:00Z[UTC]', '25/12 02:00'],
  ['tomorrow', 'Invalid DateTime'],
  [null as unknown as string, 'Invalid DateTime'],
])('reads "%s", in Sydney where it names no zone, as %s on this phone', (text, shown) => {
  expect(formatDate(parseDate(text), 'dd/MM HH:mm')).toBe(shown);
});

test('dates follow the phone to another time zone, and back', () => {
  const date = parseDate('2026-12-25T07:30:00Z');
  const zone = jest.spyOn(Intl.DateTimeFormat.prototype, 'resolvedOptions');
  const shown = ['Europe/London', 'Nowhere', 'Asia/Tokyo', 'Pacific/Pitcairn'].map((timeZone) => {
    // Only the call inside `followTimeZone` gets this answer; later ones reach the real method.
    zone.mockReturnValueOnce({ timeZone } as Intl.ResolvedDateTimeFormatOptions);
    followTimeZone();
    return formatDate(date.toLocal(), 'dd/MM HH:mm');
  });
  // The unknown zone falls back to the phone's own; Pitcairn is eight hours behind UTC as well,
  // hence the same hour.
  expect(shown).toEqual(['25/12 07:30', '24/12 23:30', '25/12 16:30', '24/12 23:30']);
});

test('fills names in as they are', () => {
  expect(fillText('<b>{{name}}</b>, {{{name}}}{{missing}}', { name: "O'Brien & <Co>" })).toBe(
    "<b>O'Brien & <Co></b>, O'Brien & <Co>",
  );
});

// Mustache throws both at an unclosed tag and at a template that isn't a string.
test.each([['Get {{price} for every friend'], [undefined as unknown as string]])('leaves out the text %p', (text) => {
  expect(fillText(text, { price: '$10' })).toBe('');
});

test('keeps a number that is filled in on one line', () => {
  expect(fillText('Sent to {{to}} today', { to: '0412 345 678' })).toBe('Sent to 0412\u00A0345\u00A0678 today');
});

test('finds the records that changed', () => {
  const before = [
    { id: 1, on: true },
    { id: 2, on: true },
  ];
  const after = [
    { id: 3, on: false },
    { id: 2, on: false },
    { id: 1, on: true },
  ];
  // Record 1 has moved but is equal, so it drops out; the others keep the order of `after`.
  expect(collDiff(before)(after)('id')).toEqual([
    { id: 3, on: false },
    { id: 2, on: false },
  ]);
});
