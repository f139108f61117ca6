/*
 * Runs the camera permission hook with a faked system: the mocks decide what a check and a
 * question answer, and the test itself plays the return to the app by calling the listener that
 * the hook has registered.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useEffect as mockEffect } from 'react';
import * as appState from '../../../native/appState';
import * as permissions from '../../../native/permissions';
import { useCameraPermission } from './useCameraPermission';

// Stands in for the focus with a plain effect, so mounting counts as coming to the front. Jest
// lifts this call above the imports and accepts an outside variable here only if its name starts
// with "mock".
jest.mock('@react-navigation/native', () => ({
  useFocusEffect: (effect: () => () => void) => mockEffect(effect, [effect]),
}));
jest.mock('../../../native/appState', () => ({ onAppStateChange: jest.fn(() => ({ remove() {} })) }));
jest.mock('../../../native/permissions', () => ({ checkPermission: jest.fn(), requestPermission: jest.fn() }));

test('whoever allows the camera in the phone’s settings comes back to it, and nobody is asked for coming back', async () => {
  const check = jest.mocked(permissions.checkPermission).mockResolvedValue('denied');
  const ask = jest.mocked(permissions.requestPermission).mockResolvedValue('blocked');
  const { result } = await renderHook(useCameraPermission);
  // The first registered listener stays the right one, because the hook's effect never changes and
  // so subscribes once.
  const comeBack = () => act(async () => jest.mocked(appState.onAppStateChange).mock.calls[0][0]('active'));
  // Still denied, and this time asking isn't allowed, so the hook leaves the earlier answer
  // "blocked" as it is.
  await comeBack();
  expect(result.current).toBe('blocked');
  check.mockResolvedValue('granted');
  await comeBack();
  expect(result.current).toBe('granted');
  // The one question is that of the opening; neither return added another.
  expect(ask).toHaveBeenCalledTimes(1);
});
