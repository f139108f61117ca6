import { useEffect, useState } from 'react';
import { backEndNow } from '../../../models/backEndNow';
import { onAppStateChange } from '../../../native/appState';
import { ActivateContext } from '../../../stores/activate/ActivateContext';

/**
 * Keeps the activation up to date while something is in view, also for customers who come back from answering an SMS;
 * with null there is nothing to wait for. Gives the back end's time, which moves on with each reload.
 */
export function useReloadEvery(milliseconds: number | null) {
  const [now, setNow] = useState(backEndNow);
  useEffect(() => {
    if (milliseconds === null) return;
    const reload = async () => {
      await ActivateContext.getState().refresh();
      setNow(backEndNow());
    };
    const timer = setInterval(reload, milliseconds);
    const returns = onAppStateChange((state) => state === 'active' && void reload());
    return () => {
      clearInterval(timer);
      returns.remove();
    };
  }, [milliseconds]);
  return now;
}
