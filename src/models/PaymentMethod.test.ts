import { DateTime } from 'luxon';
import { PaymentMethod } from './PaymentMethod';

afterEach(() => jest.useRealTimers());

test.each([
  ['03/26', '2026-03-31T23:59:59.999', false],
  ['03/26', '2026-04-01T00:00:00.000', true],
  ['02/68', '2026-04-01T00:00:00.000', false],
  ['13/25', '2026-04-01T00:00:00.000', false],
  ['', '2026-04-01T00:00:00.000', false],
])('a card that expires %s, looked at on %s', (expiry, now, isExpired) => {
  jest.useFakeTimers({ now: DateTime.fromISO(now).toMillis() });
  expect(PaymentMethod.Construct({ expiry }).isExpired).toBe(isExpired);
});

test('shows the end of the card number', () => {
  const last = (mask?: string) => PaymentMethod.Construct({ mask }).last4Digits;
  expect([last('411111******1234'), last('1234'), last('12'), last(''), last()]).toEqual([
    '1234',
    '1234',
    '12',
    null,
    null,
  ]);
});

test.each([
  { payment_type: 'PayPal', paymentType: 'PAYPAL_ACCOUNT' },
  { payment_type: 'PAYPAL_ACCOUNT' },
  { payment_type: '', paymentType: 'PAYPAL_ACCOUNT' },
])('reads the kind of payment from %o', (record) => {
  expect(PaymentMethod.Construct(record).paymentType).toBe('PAYPAL_ACCOUNT');
});
