/*
 * Runs the card against a fake network module whose news and whose answer to the first question
 * are both released by hand, so that the test sets their order.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { Connection } from '../../../native/network/types';
import { WifiTracker } from './WifiTracker';

let tell: (connection: Connection) => void;
let answer: (connection: Connection) => void;
jest.mock('../../../native/network', () => ({
  // Stays pending until the test calls `answer`, as with a phone that is slow to reply.
  getConnection: () => new Promise((resolve) => (answer = resolve)),
  listen(listener: typeof tell) {
    tell = listener;
    return () => {};
  },
}));

const connection = (type: string, isConnected: boolean | null = true) => ({
  type,
  isConnected,
  isInternetReachable: isConnected,
});

test('the card follows the connection, and says nothing before the phone knows it', async () => {
  await render(<WifiTracker />);
  await act(async () => tell(connection('unknown', null)));
  // An unknown connection leaves the spinner in place, which has no text.
  expect(screen.queryAllByText(/./)).toEqual([]);
  await act(async () => tell(connection('cellular')));
  expect(screen.getByText('You’re offline!')).toBeTruthy();
  await act(async () => tell(connection('wifi')));
  await act(async () => answer(connection('cellular'))); // asked before, answered late
  // The late cellular answer must not replace the Wi-Fi news that came before it.
  expect(screen.getByText('Stay online!')).toBeTruthy();
  await act(async () => tell(connection('wifi', false)));
  expect(screen.getByText('You’re offline!')).toBeTruthy();
});
