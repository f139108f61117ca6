/*
 * Pins both conditions of mayDonate: the balance boundary, where '30.0' passes and '29.9' does
 * not, and the plan state, where a scheduled pause still counts as running.
 */
import { PlanStateEnum } from '../../../models/SDKModels';
import { mayDonate } from './mayDonate';

test.each<[string, keyof typeof PlanStateEnum, boolean]>([
  ['35.2', 'ACTIVE', true],
  ['30.0', 'SCHEDULED_PAUSE', true],
  ['29.9', 'ACTIVE', false],
  ['100.0', 'ACTIVE', true],
  ['40.0', 'SUSPENDED', false],
  ['40.0', 'SUSPENDED_PAUSE', false],
  ['40.0', 'SUSPENDED_PAYMENT', false],
])('with %s GB and a plan that is %s a donation is offered: %s', (balance, planState, expected) => {
  expect(mayDonate(balance, PlanStateEnum[planState])).toBe(expected);
});
