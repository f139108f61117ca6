import { sandboxForTests } from '../../../../sandbox/forTests';
import { untilState } from '../../../base/untilState';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import { replaceMethod } from './replaceMethod';

const sandbox = sandboxForTests();
afterEach(() => ServiceContext.getState().resetState());

it('shows no old payment method as the one that pays while the new one can’t be read', async () => {
  await sandbox.signIn('ada');
  await ServiceContext.getState().hydrate();
  sandbox.goWrong('GET service/payment/method');
  expect(await replaceMethod({ nonce: 'paypal-nonce' })).toBe('done');
  expect(ServiceContext.getState().paymentMethodLoad).toBe('loading');
  await untilState(ServiceContext, ({ paymentMethodLoad }) => paymentMethodLoad === 'failed');
});
