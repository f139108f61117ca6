import { useEffect, useState } from 'react';
import { ActivateContext } from '../../../stores/activate/ActivateContext';

/**
 * Keeps the activation up to date while something is in view; with null there is nothing to wait for. Gives the time,
 * which moves on with each reload.
 */
export function useReloadEvery(milliseconds: number | null) {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    if (milliseconds === null) return;
    const reload = async () => {
      await ActivateContext.getState().refresh();
      setNow(Date.now());
    };
    const timer = setInterval(reload, milliseconds);
    return () => clearInterval(timer);
  }, [milliseconds]);
  return now;
}
