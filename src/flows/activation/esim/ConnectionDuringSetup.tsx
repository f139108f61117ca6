import type { ReactElement, ReactNode } from 'react';
import { useEffect } from 'react';
import { RootContext } from '../../../client/RootContext';

type Props = { state: { routes: { name: string }[] }; children: ReactNode };

/** Installing an eSIM drops the connection: until the stack closes, that must not open “No network”. */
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
