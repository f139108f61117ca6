/*
 * Runs `chooseHome` over the states a service can be in, twice for each row.
 */
import { DateTime } from 'luxon';
import { chooseHome } from './chooseHome';

// The columns after the name are: activation completed, date of the failed payment, greeting seen,
// whether that could be read (null is not asked yet), and the home expected.
test.each([
  ['before the activation', false, null, false, true, 'activate'],
  ['a service that works since a moment ago', true, null, false, true, 'activated'],
  ['the same before anybody knows whether that was said', true, null, false, null, 'activate'],
  ['a renewal that was refused before that was said', true, DateTime.now(), false, true, 'use'],
  ['after "Done"', true, null, true, true, 'use'],
  ['when the preferences can’t be read', true, null, false, false, 'use'],
])('%s', (_, isActivationCompleted, failure, hasCompletedActivationFlow, isActivationFlowKnown, home) => {
  const service = { isActivationCompleted, lastScheduledPaymentFailureDate: failure };
  const known = { service, hasCompletedActivationFlow, isActivationFlowKnown };
  expect(chooseHome({ ...known, isSwappingESIM: false })).toBe(home);
  // A swap goes before everything else, so each row must end in the same home once it is on.
  expect(chooseHome({ ...known, isSwappingESIM: true })).toBe('swap');
});
