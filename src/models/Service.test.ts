/*
 * Checks which states `Service` derives from a record. A table pairs each record with the getters
 * that matter for that case, and one shared body builds the service and compares just those. A
 * second test pins down how the start of a port is read with and without a UTC offset.
 */
import { Service, type ServiceRecord } from './Service';

const active = { serviceId: 7, simType: 'PHYSICAL', hasProducts: true, isScheduled: true };
/**
 * The completion stamp is there but null, which counts as reached: `Service` compares such stamps
 * with undefined.
 */
const port = { msisdn: '0411111111', portCompletedTstamp: null };

test.each<[string, ServiceRecord, Partial<Service>]>([
  ['no service', Service.EmptyConstructorParams, { isActive: false, isActivationInProgress: false, msisdn: null }],
  ['an active service', active, { isActive: true, isActivationCompleted: true, isActivationInProgress: false }],
  ['a renewal without products', { ...active, hasProducts: false }, { isActive: false, isActivationInProgress: true }],
  ['a service that has ended', { serviceId: 7, hasProducts: false, isScheduled: false }, { isActive: true }],
  [
    'an eSIM that is not installed',
    { ...active, simType: 'ESIM', portin: port },
    { isActive: true, isActivationCompleted: false, isActivationInProgress: true, isPortingCompleted: true },
  ],
  ['a failure', { ...active, activationFailed: true }, { isActivationFailed: true, isActivationInProgress: true }],
  ['a failed record without an id', { serviceId: null, activationFailed: true }, { isActivationFailed: false }],
  [
    'a port whose steps are marked by null',
    {
      ...active,
      activationInProgress: true,
      portin: { ...port, prePortSuccessTstamp: null, portInitiatedTstamp: null },
    },
    { isPrePortCompleted: true, isPortingInProgress: true, isPortingTimedOut: false, isPortingCompleted: false },
  ],
  [
    'the number that is being ported',
    { ...active, msisdn: '0499999999', portin: port },
    { msisdn: '0411111111', portFailureCount: 0, portingFailureCode: '', isInEmbargo: undefined },
  ],
])('reads %s', (_, record, values) => {
  const service = Service.Construct(record);
  // The values are getters on the prototype, not own properties, so the ones a row names are read
  // one by one into a plain object.
  const names = Object.keys(values) as (keyof Service)[];
  expect(Object.fromEntries(names.map((name) => [name, service[name]]))).toEqual(values);
});

test('reads the porting time as the time in Sydney, unless it says otherwise', () => {
  const initiated = (portInitiatedTstamp: string) =>
    Service.Construct({ ...active, portin: { portInitiatedTstamp } }).portInitiatedTstamp;
  // Sydney is eleven hours ahead of UTC in January, so 10:00 there is 23:00 UTC of the day before.
  expect(initiated('2026-01-05T10:00:00')).toBe(Date.parse('2026-01-04T23:00:00Z'));
  expect(initiated('2026-01-05T10:00:00+02:00')).toBe(Date.parse('2026-01-05T08:00:00Z'));
});
