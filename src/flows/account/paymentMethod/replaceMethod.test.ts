/*
 * Checks that a successful change of payment method marks the dependent data in the service store
 * as loading at once, and as failed when it can't be read again. Each case breaks one request and
 * watches the load state that belongs to it.
 */
import { sandboxForTests } from '../../../../sandbox/forTests';
import { untilState } from '../../../base/untilState';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import { replaceMethod } from './replaceMethod';

const sandbox = sandboxForTests();
afterEach(() => ServiceContext.getState().resetState());

it.each([
  ['payment method as the one that pays', 'GET service/payment/method', 'paymentMethodLoad'],
  ['renewal as unpaid', 'GET service/schedule', 'planLoad'],
] as const)('shows no old %s while the new one can’t be read', async (_, request, load) => {
  await sandbox.signIn('dan');
  await ServiceContext.getState().hydrate();
  // Broken only after `hydrate`, so the store already holds old values that could wrongly stay on
  // show.
  sandbox.goWrong(request);
  expect(await replaceMethod({ nonce: 'paypal-nonce' })).toBe('done');
  expect(ServiceContext.getState()[load]).toBe('loading');
  await untilState(ServiceContext, (service) => service[load] === 'failed');
});
