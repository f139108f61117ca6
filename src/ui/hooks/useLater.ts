import { useCallback, useEffect, useRef } from 'react';

/** Runs something after a pause, unless the page has closed by then. */
export function useLater() {
  const timers = useRef(new Set<ReturnType<typeof setTimeout>>()).current;
  useEffect(() => () => timers.forEach(clearTimeout), [timers]);
  return useCallback(
    (work: () => unknown, milliseconds: number) => {
      const timer = setTimeout(() => {
        timers.delete(timer);
        work();
      }, milliseconds);
      timers.add(timer);
    },
    [timers],
  );
}
