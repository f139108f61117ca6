/*
 * Checks how raw rows of the back end become what the app shows or sends: request bodies for
 * network services, and signed amounts and times for payments and the wallet. The tables hold only
 * the fields that matter to a case, and small helpers or shared rows add the rest.
 */
import { makeBillingRecord } from './makeBillingRecord';
import { makeWalletHistoryRecord } from './makeWalletHistoryRecord';
import { type NetworkServiceRecord, NetworkServiceState } from './NetworkServiceState';

/**
 * The rest is spread last, so a case can switch isEnabled off. The cast allows records that lack
 * fields or hold a number as a JSON number.
 */
const service = (serviceName: string, rest: object = {}) =>
  NetworkServiceState.Construct({ serviceName, isEnabled: true, ...rest } as NetworkServiceRecord);

describe('a network service', () => {
  // Each row holds a service, its attributes and the exact attributes expected in the request.
  // CF_BUSY loses its timer of 20, while CF_NO_ANSWER gets 10 if it has none or 0.
  test.each([
    ['a national number', 'CF_BUSY', { fmsisdn: '0400111222' }, { fmsisdn: '61400111222' }],
    ['a number with its country', 'CF_BUSY', { fmsisdn: '+61400111222' }, { fmsisdn: '+61400111222' }],
    ['a JSON number', 'CF_BUSY', { fmsisdn: 61400111222 }, { fmsisdn: '61400111222' }],
    ['a timer that the service has not', 'CF_BUSY', { noReplyConditionTimer: 20 }, {}],
    ['no attributes', 'CF_NO_ANSWER', undefined, { noReplyConditionTimer: 10 }],
    ['a timer of 0', 'CF_NO_ANSWER', { noReplyConditionTimer: 0 }, { noReplyConditionTimer: 10 }],
  ])('is changed with %s', (_, name, attributes, sent) => {
    expect(NetworkServiceState.ToRequestBodyMap(service(name, { attributes })).attributes).toEqual(sent);
  });

  test('forwards to voicemail or to a number only while it is on', () => {
    const targets = (rest: object) => {
      // Destructuring calls both getters, so each case checks the pair together.
      const { toVoicemail, toAnotherNumber } = service('CF_BUSY', rest);
      return { toVoicemail, toAnotherNumber };
    };
    expect(targets({ cfToVoicemail: true })).toEqual({ toVoicemail: true, toAnotherNumber: false });
    expect(targets({})).toEqual({ toVoicemail: false, toAnotherNumber: true });
    expect(targets({ isEnabled: false, cfToVoicemail: true })).toEqual({ toVoicemail: false, toAnotherNumber: false });
  });
});

// The wallet's part appears with its sign turned: 5 gives -$5.00, -5 gives $5.00, and 0 adds no
// line. The second row also brings a time written with spaces, which must be read like the ISO
// one.
test.each([
  [{ totalPrice: 20, cashWalletContribution: 0 }, '$20.00', []],
  [
    { totalPrice: -20, cashWalletContribution: 5, tstamp: '2026-03-05 23:30:00 +1100' },
    '-$20.00',
    [{ title: 'Credit', value: '-$5.00' }],
  ],
  [{ totalPrice: 20, cashWalletContribution: -5 }, '$20.00', [{ title: 'Credit', value: '$5.00' }]],
])('a payment of %j', (amounts, value, credit) => {
  const items = [{ productName: 'Refund', discountPrice: -3 }];
  const row = { paymentId: 1, paymentType: 'PAYPAL_ACCOUNT', tstamp: '2026-03-05T23:30:00+11:00', items };
  // The amounts come last so that a case can replace the shared time.
  const record = makeBillingRecord({ ...row, ...amounts });
  expect(record).toMatchObject({ value, subitems: [{ title: 'Refund', value: '-$3.00' }, ...credit] });
  // The offset of the text is kept: 23:30 at +11:00 would show as 12:30 on a machine set to UTC.
  expect(record.timestamp.toFormat('dd/MM HH:mm')).toBe('05/03 23:30'); // as written, not as on this phone
});

test('the wallet shows what came in and what went out', () => {
  // The amount is 5 both times, so the sign can come from entryType alone.
  const entry = { tstamp: '2026-03-05T10:00:00Z', description: 'Friend', amount: 5 };
  expect(makeWalletHistoryRecord({ ...entry, entryType: 'credit' }).value).toBe('+ $5.00');
  expect(makeWalletHistoryRecord({ ...entry, entryType: 'debit' }).value).toBe('- $5.00');
});
