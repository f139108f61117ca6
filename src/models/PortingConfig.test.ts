import { DateTime } from 'luxon';
import { PortingConfig } from './PortingConfig';

/** The phone is in Los Angeles; all times are Sydney's. */
const inSydney = (time: string) => DateTime.fromISO(time, { zone: 'Australia/Sydney' }).toLocal();

const MONDAY = '2026-06-01T';
const FRIDAY = '2026-06-05T';
const SATURDAY = '2026-06-06T';
const SUNDAY = '2026-06-07T';

const hours = PortingConfig.Construct([
  { day: 1, startTime: '08:00:00', endtime: '20:00:00' },
  { day: 2, startTime: '08:00', endtime: '09:29' },
  { day: 3, startTime: '08:00' },
  { day: 4, startTime: '9', endtime: '20:00' },
  { day: 5, startTime: '12:00', endtime: '24:00' },
  { day: 7, startTime: '10:00', endtime: '16:30' },
]);

test.each([
  ['before the start', `${MONDAY}07:59`, false],
  ['at the start', `${MONDAY}08:00`, true],
  ['90 minutes before the end', `${MONDAY}18:30:59`, true],
  ['later', `${MONDAY}18:31`, false],
  ['a day with fewer than 90 minutes', '2026-06-02T08:00', false],
  ['a day without an end', '2026-06-03T12:00', false],
  ['a day with an unreadable start', '2026-06-04T12:00', false],
  ['a day that ends at midnight', `${FRIDAY}22:30`, true],
  ['a day that ends at midnight, too late', `${FRIDAY}22:31`, false],
  ['a day without an entry', `${SATURDAY}12:00`, false],
  ['Sunday, which is still Saturday on the phone', `${SUNDAY}10:00`, true],
])('%s', (_, time, isOpen) => {
  expect(hours.isInPortingHours(inSydney(time))).toBe(isOpen);
});

test('is never open before the hours are known', () => {
  expect(PortingConfig.ConstructEmpty().isInPortingHours(inSydney(`${MONDAY}12:00`))).toBe(false);
});
