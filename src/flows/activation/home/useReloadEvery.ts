import { useEffect, useState } from 'react';
import { backEndNow } from '../../../models/backEndNow';
import { ActivateContext } from '../../../stores/activate/ActivateContext';

/**
 * Keeps the activation up to date while something is in view; with null there is nothing to wait for. Gives the back
 * end's time, which moves on with each reload.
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
    return () => clearInterval(timer);
  }, [milliseconds]);
  return now;
}
