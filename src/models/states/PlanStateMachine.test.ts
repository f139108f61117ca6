/*
 * Checks the plan states against sample subscriptions, then the small tests and the table matcher
 * on which they are built.
 */
import { PlanStateMachine } from './PlanStateMachine';
import { getState, not, or, Predicate } from './Predicate';

type Flag = boolean | undefined;

// The last two rows fit no state. An enabled subscription without a core plan has no row, and an
// undefined `isEnabled` is neither strictly true nor strictly false, which each row requires.
test.each<[string, Flag, Flag, boolean, boolean, boolean, string | undefined]>([
  // What               paused enabled plan   retries debt
  ['renews', false, true, true, false, false, 'ACTIVE'],
  ['was paid at the second try', false, true, true, true, false, 'ACTIVE'],
  ['will pause', true, true, true, false, false, 'SCHEDULED_PAUSE'],
  ['will pause with a debt', true, true, true, false, true, 'SCHEDULED_PAUSE_PAYMENT_HOLIDAY '],
  ['is cancelled', false, false, true, true, true, 'SCHEDULED_SUSPEND'],
  ['is cancelled after a pause was asked for', true, false, true, false, false, 'SCHEDULED_SUSPEND'],
  ['could not be paid', false, true, true, true, true, 'PAYMENT_HOLIDAY'],
  ['is paused', true, false, false, true, true, 'SUSPENDED_PAUSE'],
  ['has ended', false, false, false, false, true, 'SUSPENDED'],
  ['has ended unpaid', false, false, false, true, false, 'SUSPENDED_PAYMENT'],
  ['renews without a plan', false, true, false, false, false, undefined],
  ['has an unreadable schedule', undefined, undefined, true, false, false, undefined],
])(
  'knows a subscription that %s',
  (_, isPaused, isEnabled, hasCorePlan, hasPaymentRetries, hasDebtOutstanding, state) => {
    const records = { isPaused, isEnabled, hasCorePlan, hasPaymentRetries, hasDebtOutstanding };
    expect(PlanStateMachine.getState(records)).toBe(state);
  },
);

test('tells absent fields from false ones, and takes the first state that fits', () => {
  const { False, Falsy, Defined, Undefined, Equals, Gt } = Predicate;
  // Returns the samples that a test accepts, so the lists below show exactly where the tests
  // differ.
  const fits = (test: (value: unknown) => boolean) => [undefined, null, false, 0, '0', 2, 3].filter(test);
  expect(fits(False)).toEqual([false]);
  // The text '0' isn't falsy, as it is not empty.
  expect(fits(Falsy)).toEqual([undefined, null, false, 0]);
  expect(fits(Undefined)).toEqual([undefined]);
  expect(fits(not(Defined))).toEqual([undefined]);
  expect(fits(Equals(0))).toEqual([0]);
  expect(fits(or([Equals(2), Gt(2)]))).toEqual([2, 3]);
  // With no tests to accept a value, `or` refuses everything.
  expect(fits(or([]))).toEqual([]);

  // `{}` fits both rows and gets the first. With `b: 1` only the second is left, and `a: 1` rules
  // out both.
  const match = getState({ FIRST: { a: not(Equals(1)), b: Falsy }, SECOND: { a: not(Equals(1)) } });
  expect([match({}), match({ b: 1 }), match({ a: 1 })]).toEqual(['FIRST', 'SECOND', undefined]);
});
