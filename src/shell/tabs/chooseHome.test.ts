import { chooseHome } from './chooseHome';

test.each([
  ['before the activation', false, false, true, 'activate'],
  ['a service that works since a moment ago', true, false, true, 'activated'],
  ['the same before anybody knows whether that was said', true, false, null, 'activate'],
  ['after "Done"', true, true, true, 'use'],
  ['when the preferences can’t be read', true, false, false, 'use'],
])('%s', (_, isActivationCompleted, hasCompletedActivationFlow, isActivationFlowKnown, home) => {
  const known = { service: { isActivationCompleted }, hasCompletedActivationFlow, isActivationFlowKnown };
  expect(chooseHome({ ...known, isSwappingESIM: false })).toBe(home);
  expect(chooseHome({ ...known, isSwappingESIM: true })).toBe('swap');
});
