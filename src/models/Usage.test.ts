/*
 * Checks the texts shown for single lines of the usage history and for totals over a period. The
 * tables vary one kind of event or one amount at a time, including a kind that the models don't
 * know, which must give neutral values instead of an error.
 */
import { UsageEvent, UsageRecord } from './UsageRecord';
import { UsageTotal } from './UsageTotal';

const record = {
  eventType: 'CALLS',
  usageDuration: 65,
  unitType: 'MB',
  destinationNumber: '61412345678',
  usageTstamp: '2026-03-01T00:30:00Z',
  isRoaming: false,
};

// The same 65 is an amount of data in one row and seconds in another: 65 seconds are 00:01:05.
// Roaming changes the title alone.
test.each([
  ['DATA', false, 'Data', '65MB', null],
  ['DATA', true, 'Roaming Data', '65MB', null],
  ['SMS', false, 'SMS', '61 412 345 678', null],
  ['SMS', true, 'Roaming SMS', '61 412 345 678', null],
  ['CALLS', false, 'Call', '61 412 345 678', '00:01:05'],
  ['CALLS', true, 'International Call', '61 412 345 678', '00:01:05'],
  ['FAX', true, 'none', null, null],
])('shows a line of %s, roaming %s', (eventType, isRoaming, title, value, info) => {
  const line = UsageRecord.Construct({ ...record, eventType, isRoaming });
  expect([line.title, line.value, line.info]).toEqual([title, value, info]);
});

test("reads the time of use in the phone's time zone", () => {
  // Half past midnight UTC becomes 16:30 of the day before, so this expects a time zone eight
  // hours behind UTC.
  expect(UsageRecord.Construct(record).date.toFormat('yyyy-MM-dd HH:mm')).toBe('2026-02-28 16:30');
});

const total = (type: string, value: number) => UsageTotal.Construct({ type, unit: '', value });

// 1048576 is 1024 times 1024, the kilobytes in a gigabyte. Hours run on past a day: 26 stays 26.
test.each([
  ['data', 1.5 * 1048576, UsageEvent.DATA, 'Data', '1.5 GB'],
  ['calls', 3725, UsageEvent.CALLS, 'Calls', '01:02:05'],
  ['calls', 26 * 3600 + 59, UsageEvent.CALLS, 'Calls', '26:00:59'],
  ['messages', 12, UsageEvent.SMS, 'Text', '12 SMS'],
  ['fax', 12, null, '', '0'],
])('shows a total of %s, %d', (type, value, event, label, shown) => {
  expect(total(type, value)).toMatchObject({ type: event, label, value: shown });
});

// From 8 to 9 is 12.5 percent, which rounds to 13. A period before of 0 gives 0 rather than a
// division by zero.
test.each([
  [100, 150, 50],
  [3, 2, -33],
  [8, 9, 13],
  [0, 5, 0],
])('compares %d with %d', (before, after, change) => {
  expect(total('data', after).getPercentageChange(total('data', before))).toBe(change);
});

test('finds the total of a kind, or an empty one', () => {
  // Two totals of the same kind: the first one is taken, they are not added up.
  const totals = [total('calls', 60), total('calls', 90)];
  expect(UsageTotal.GetCalls(totals).rawValue).toBe(60);
  expect([UsageTotal.GetData(totals).value, UsageTotal.GetText(undefined).value]).toEqual(['0.0 GB', '0 SMS']);
});
