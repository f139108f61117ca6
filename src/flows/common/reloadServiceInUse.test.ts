/*
 * Checks that two reloads under one sign-in lead to a single request, and that a new sign-in
 * starts its own.
 */
import { SDKContext } from '../../client/SDKContext';
import { authenticateApp } from '../../start/appAuthentication';
import { reloadServiceInUse } from './reloadServiceInUse';

test('a reload is shared, but never with the next customer', async () => {
  // Never settles, so the first reload is still running when the later calls come.
  const getService = jest.fn(() => new Promise<never>(() => {}));
  const signIn = async (token: string) => {
    await authenticateApp({ token, refreshToken: token });
    SDKContext.getState().clientRef.current = { getService } as never;
  };
  await signIn('ada');
  void reloadServiceInUse();
  void reloadServiceInUse();
  expect(getService).toHaveBeenCalledTimes(1);
  await signIn('lola');
  void reloadServiceInUse();
  expect(getService).toHaveBeenCalledTimes(2);
});
