import { useEffect, useState } from 'react';
import { backEndNow } from '../../../models/backEndNow';
import { onAppStateChange } from '../../../native/appState';
import { ActivateContext } from '../../../stores/activate/ActivateContext';

/**
 * Keeps the activation up to date while something is in view; with null there is nothing to wait for. Gives the back
 * end's time, which moves on with each reload.
 */
export function useReloadEvery(milliseconds: number | null) {
  const [now, setNow] = useState(backEndNow);
  useEffect(() => {
    if (milliseconds === null) return;
    const { refresh, hydrate } = ActivateContext.getState();
    const reload = async (read = refresh) => {
      await read();
      setNow(backEndNow());
    };
    const timer = setInterval(reload, milliseconds);
    // Customers come back from answering our SMS: a reload that still runs may have asked before.
    const returns = onAppStateChange((state) => state === 'active' && void reload(hydrate));
    return () => {
      clearInterval(timer);
      returns.remove();
    };
  }, [milliseconds]);
  return now;
}
