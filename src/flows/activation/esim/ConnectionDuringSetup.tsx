import type { ReactElement, ReactNode } from 'react';
import { useEffect } from 'react';
import { RootContext } from '../../../client/RootContext';

type Props = { state: { routes: { name: string }[] }; children: ReactNode };

/**
 * An installation interrupts the connection. From its start until the stack closes, in whatever way, that must not open
 * the page for a lost one.
 */
export function ConnectionDuringSetup({ state, children }: Props) {
  const isSettingUp = state.routes.some(({ name }) => name === 'ESIMProcessingPage');
  useEffect(() => {
    if (!isSettingUp) return;
    const { setNetworkListenerEnabled } = RootContext.getState();
    setNetworkListenerEnabled(false);
    return () => setNetworkListenerEnabled(true);
  }, [isSettingUp]);
  return children as ReactElement;
}
