/*
 * Runs the payment steps against a gateway that refuses set-up or never answers. Both steps must
 * then settle with an empty result, so that the caller can carry on without an exception or an
 * endless wait.
 */
import { Actioner } from '../base/Actioner';
import { braintreeBridge, braintreeDataProvider } from './braintree';
import { createHttpClient } from './http';

test('a gateway that could not be set up is asked for nothing, and the step fails', async () => {
  const reported = jest.fn();
  Actioner.addListenerToErrorKeys(reported);
  const clientToken = btoa(
    JSON.stringify({ clientApiUrl: 'https://elsewhere.example/', authorizationFingerprint: 'x' }),
  );
  const { getNonce, getDeviceData } = braintreeDataProvider(createHttpClient({}));
  const card = { number: '4111111111111111', cvv: '123', expirationDate: '09/29', cardholderName: 'Ada Active' };
  expect(await getNonce(clientToken, card)).toEqual([null, expect.any(Error)]);
  expect(await getDeviceData(clientToken)).toBeNull();
  // Each step sets the gateway up for itself, so the one bad token fails twice and is reported
  // twice.
  expect(reported).toHaveBeenCalledTimes(2);
});

test('a charge waits ten seconds for the data about the phone', async () => {
  jest.useFakeTimers();
  jest.spyOn(braintreeBridge, 'setup').mockResolvedValue(undefined);
  jest.spyOn(braintreeBridge, 'getDeviceData').mockReturnValue(new Promise(() => {}));
  const deviceData = braintreeDataProvider(createHttpClient({})).getDeviceData('token');
  // The async variant also lets pending promises run: the time limit only starts once the awaited
  // set-up has resolved.
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await deviceData).toBeNull();
});
