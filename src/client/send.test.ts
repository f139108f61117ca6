/*
 * Checks how often and when send passes a request on, with the native call replaced by a spy, the
 * app state turned by hand and the clock faked. What send remembers about the line and the last
 * return lives in its module and outlasts a test. Tests that depend on it therefore turn the app
 * to the background and back first.
 */
import { turn } from '../native/appState/forTests';
import * as native from '../native/http';
import { HttpError } from '../native/http';
import { RootContext } from './RootContext';
import { send } from './send';

jest.mock('../native/appState', () => require('../native/appState/forTests'));
const sentOnce = jest.spyOn(native, 'send');

// The reset also drops one-time answers that an earlier test left unused; after it, a request
// succeeds unless the test says otherwise.
beforeEach(() => {
  jest.useFakeTimers();
  turn('active');
  sentOnce.mockReset().mockResolvedValue({ status: 200, headers: {}, data: null });
});

const url = 'http://localhost';

// The last column counts the calls. Only the first one fails, so 2 means a repeat that got the
// 200, and 1 means that the error went straight to the caller.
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

// Each of the first two tries leaves the app before it breaks, so even the timeout counts as a
// broken connection. The next try must wait for the return: one call before the first return, two
// before the second, and the third gets the 200.
test('what breaks while the app is left is sent again on each return', async () => {
  for (const code of ['ERR_TIMEOUT', 'ERR_NETWORK'] as const)
    sentOnce.mockImplementationOnce(async () => {
      turn('background');
      throw new HttpError('', code);
    });
  const reply = send({ url });
  for (const times of [1, 2]) {
    // Moves no time, but lets the promises that are pending run on.
    await jest.advanceTimersByTimeAsync(0);
    expect(sentOnce).toHaveBeenCalledTimes(times);
    turn('active');
  }
  expect(await reply).toMatchObject({ status: 200 });
});

describe('without a line', () => {
  // The return makes the line unknown again, which allows a third try. From here on each call
  // fails until a test changes the answer.
  beforeEach(() => {
    turn('background');
    turn('active');
    sentOnce.mockRejectedValue(new HttpError('', 'ERR_NETWORK'));
  });
  // Gives the code of a failure, or the reply itself if there is one. It handles the rejection
  // from the start, while the test is still moving the clock.
  const failureOf = (reply: Promise<unknown>) => reply.catch(({ code }) => code);

  // Tries one and two go out at 0 ms and the third at 2000 ms. Its failure marks the line as
  // known, so the next GET stops after two tries without a wait: 3 + 2 = 5 calls.
  test('a GET is sent a third time two seconds later, and others don’t wait for that again', async () => {
    const reply = failureOf(send({ url }));
    await jest.advanceTimersByTimeAsync(1900);
    expect(sentOnce).toHaveBeenCalledTimes(2);
    await jest.advanceTimersByTimeAsync(100);
    expect(await reply).toBe('ERR_NETWORK');
    expect(sentOnce).toHaveBeenCalledTimes(3);
    expect(await failureOf(send({ url }))).toBe('ERR_NETWORK');
    expect(sentOnce).toHaveBeenCalledTimes(5);
  });

  // The refusal takes one call and the broken GET two, and no timer has to move for either.
  test('once a reply has come, if only a refusal, a GET whose own server can’t be reached waits for nothing', async () => {
    sentOnce.mockRejectedValueOnce(new HttpError('', 'ERR_REFUSED'));
    expect(await failureOf(send({ url }))).toBe('ERR_REFUSED');
    expect(await failureOf(send({ url }))).toBe('ERR_NETWORK');
    expect(sentOnce).toHaveBeenCalledTimes(3);
  });

  test('a GET that breaks just as another has its reply is sent a third time, too', async () => {
    const reply = failureOf(send({ url }));
    // The first try has already gone out when this is set, so it answers the second. The inner
    // request makes the line known meanwhile, but send settles whether a try is the last before
    // sending it, so the third still follows.
    sentOnce.mockImplementationOnce(async () => {
      sentOnce.mockResolvedValue({ status: 200, headers: {}, data: null });
      await send({ url });
      throw new HttpError('', 'ERR_NETWORK');
    });
    await jest.advanceTimersByTimeAsync(2000);
    expect(await reply).toMatchObject({ status: 200 });
  });

  test.each([
    [
      'no connection',
      () => RootContext.setState({ isConnected: false }),
      () => RootContext.setState({ isConnected: true }),
    ],
    ['the app left', () => turn('background'), () => turn('active')],
  ])('with %s meanwhile, the tries begin anew', async (_, before, after) => {
    const reply = failureOf(send({ url }));
    await jest.advanceTimersByTimeAsync(1000);
    // One second into the wait before the third try. However long the interruption lasts, no call
    // may be added to the first two.
    before();
    await jest.advanceTimersByTimeAsync(60_000);
    expect(sentOnce).toHaveBeenCalledTimes(2);
    after();
    // The next try goes out and still fails. Counted as the third it would end in ERR_NETWORK;
    // counted as the second, it is followed two seconds later by one that gets the 200.
    await jest.advanceTimersByTimeAsync(300);
    sentOnce.mockResolvedValue({ status: 200, headers: {}, data: null });
    await jest.advanceTimersByTimeAsync(2000);
    expect(await reply).toMatchObject({ status: 200 });
  });
});

// Only a state list that includes background starts the wait; inactive alone doesn't.
test.each([
  ['a glance at the phone’s notices', ['inactive', 'active'], 0],
  ['a return', ['background', 'inactive', 'active'], 1000],
] as const)('after %s, a POST waits for as long as phones may have no line', async (_, states, waits) => {
  states.map(turn);
  void send({ url, method: 'POST' });
  await jest.advanceTimersByTimeAsync(0);
  expect(sentOnce).toHaveBeenCalledTimes(waits ? 0 : 1);
  await jest.advanceTimersByTimeAsync(waits);
  expect(sentOnce).toHaveBeenCalledTimes(1);
});

// The counts include the other request: its GET and the POST make 2, while leaving the app adds
// none.
test.each([
  ['another request has a reply', () => send({ url }), 2],
  ['the customer leaves again, since timers may stand still then', () => turn('background'), 1],
])('a POST waits no longer once %s', async (_, happen, times) => {
  turn('background');
  turn('active');
  void send({ url, method: 'POST' });
  await happen();
  // The clock stands still, so it can't be the one-second timer that lets the POST go.
  await jest.advanceTimersByTimeAsync(0);
  expect(sentOnce).toHaveBeenCalledTimes(times);
});
