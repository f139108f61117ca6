/*
 * Checks how fateOf turns the result of a request and a later read of the changed state into done,
 * refused or open. The table gives each case its own read callback, and the last test changes the
 * connection in RootContext while fateOf is waiting.
 */
import { Failure, Success } from '../models/SDKModels';
import { type Fate, fateOf } from './fateOf';
import { RootContext } from './RootContext';

const failed = (statusCode: number) => Failure({ statusCode, message: '' } as never);
const unreadable = () => Promise.reject(new Error('offline'));

test.each<[string, Parameters<typeof fateOf>[0], () => Promise<boolean>, Fate]>([
  ['an answer is believed', Success(), unreadable, 'done'],
  ['a refusal stands', failed(400), async () => false, 'refused'],
  ['a refusal that an earlier try has caused', failed(400), async () => true, 'done'],
  ['a lost answer to what was done', failed(0), async () => true, 'done'],
  ['a lost answer to what may still be done', failed(504), async () => false, 'open'],
  ['a lost answer, and nothing can be read', failed(502), unreadable, 'open'],
  ['a service that is closed for repairs has done nothing', failed(503), async () => false, 'refused'],
])('%s', async (_, result, holdsNow, fate) => {
  expect(await fateOf(result, holdsNow)).toBe(fate);
});

test('an answer lost with the connection is looked for again once it is back', async () => {
  RootContext.setState({ isConnected: false });
  const fate = fateOf(failed(0), async () => RootContext.getState().isConnected);
  // The first read gives false because the connection is still off. This timer ends the wait, and
  // the second read gives true.
  setTimeout(() => RootContext.setState({ isConnected: true }), 10);
  expect(await fate).toBe('done');
});
