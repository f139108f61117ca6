/*
 * Signs a customer out while their dashboard is loading, and checks that the late answers fill
 * neither the service store nor the security code's status.
 */
import { sandboxForTests } from '../../sandbox/forTests';
import { SDKContext } from '../client/SDKContext';
import { ServiceContext } from '../stores/service/ServiceContext';
import { dashboardHydration } from './dashboardHydration';
import { resetAppState } from './resetAppState';

const sandbox = sandboxForTests({ delay: 100 });

test('what was asked for a customer who has left reaches nobody', async () => {
  sandbox.customer('ada').otpExpiry = new Date(Date.now() + 900_000).toISOString();
  await sandbox.signIn('ada');
  // Not awaited, so that the reset falls into the middle of the requests.
  const loading = dashboardHydration();
  await resetAppState();
  expect((await loading).isOk()).toBe(false);
  expect(ServiceContext.getState().service.id).toBeNull();
  expect(SDKContext.getState().otpAuthenticatorRef.current.isAuthenticated()).toBe(false);
});
