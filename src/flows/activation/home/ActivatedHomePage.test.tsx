/*
 * Presses "Done" on the page for a service that works, and checks whether the store then marks the
 * activation flow as completed. The second run logs out while the page still waits, and there the
 * mark must stay off.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { SDKContext } from '../../../client/SDKContext';
import { Success } from '../../../models/SDKModels';
import { resetAppState } from '../../../start/resetAppState';
import { AccountContextProvider } from '../../../stores/account/AccountContext';
import { ActivateContextProvider } from '../../../stores/activate/ActivateContext';
import { AnalyticsContextProvider } from '../../../stores/analytics/AnalyticsContext';
import { ServiceContext, ServiceContextProvider } from '../../../stores/service/ServiceContext';
import { reloadServiceInUse } from '../../common/reloadServiceInUse';
import { ActivatedHomePage } from './ActivatedHomePage';

// The mock stands in for the real reload, so the test only checks that it was asked for.
jest.mock('../../common/reloadServiceInUse');
jest.useFakeTimers();

const Stores = ({ children }: { children: ReactNode }) => (
  <ServiceContextProvider>
    <AccountContextProvider>
      <AnalyticsContextProvider>
        <ActivateContextProvider>{children}</ActivateContextProvider>
      </AnalyticsContextProvider>
    </AccountContextProvider>
  </ServiceContextProvider>
);

test.each([
  ['the service in use', false],
  ['nothing for the next customer, after a logout meanwhile', true],
])('"Done" opens %s', async (_, isLoggedOut) => {
  await resetAppState();
  // The client has just the one method that the page calls, and it succeeds at once. The cast lets
  // such a partial object pass the type.
  SDKContext.getState().clientRef.current = { setHasCompletedActivationFlow: async () => Success(true) } as never;
  await render(<ActivatedHomePage />, { wrapper: Stores });
  await fireEvent.press(screen.getByText('Done'));
  expect(reloadServiceInUse).toHaveBeenCalled();
  // The logout comes after the press and before the clock moves, so `finish` has already made its
  // check of the sign-in and finds it changed.
  if (isLoggedOut) await act(() => resetAppState());
  // Moves the clock by the 2000 that `finish` gives to `block`, and lets promises settle on the
  // way.
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(ServiceContext.getState().hasCompletedActivationFlow).toBe(!isLoggedOut);
});
