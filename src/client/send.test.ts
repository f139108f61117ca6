import { turn } from '../native/appState/forTests';
import * as native from '../native/http';
import { HttpError } from '../native/http';
import { send } from './send';

jest.mock('../native/appState', () => require('../native/appState/forTests'));
const sentOnce = jest.spyOn(native, 'send');

beforeEach(() => {
  turn('active');
  sentOnce.mockReset().mockResolvedValue({ status: 200, headers: {}, data: null });
});

const url = 'http://localhost';

test.each([
  ['a GET', 'ERR_NETWORK', { url }, 2],
  ['a GET that sends an SMS', 'ERR_NETWORK', { url, isRepeatable: false }, 1],
  ['a POST', 'ERR_NETWORK', { url, method: 'POST' }, 1],
  ['a DELETE', 'ERR_NETWORK', { url, method: 'DELETE' }, 1],
  ['a POST that may be repeated', 'ERR_NETWORK', { url, method: 'POST', isRepeatable: true }, 2],
  ['a GET that timed out in front of the customer', 'ERR_TIMEOUT', { url }, 1],
  ['a GET that was refused', 'ERR_REFUSED', { url }, 1],
] as const)('%s that ends with %s', async (_, code, request, times) => {
  sentOnce.mockRejectedValueOnce(new HttpError('', code));
  await send(request).catch(() => {});
  expect(sentOnce).toHaveBeenCalledTimes(times);
});

test('what breaks while the app is left is sent again on each return', async () => {
  for (const code of ['ERR_TIMEOUT', 'ERR_NETWORK'] as const)
    sentOnce.mockImplementationOnce(async () => {
      turn('background');
      throw new HttpError('', code);
    });
  const reply = send({ url });
  for (const times of [1, 2]) {
    await new Promise(setImmediate);
    expect(sentOnce).toHaveBeenCalledTimes(times);
    turn('active');
  }
  expect(await reply).toMatchObject({ status: 200 });
});
