import { useCallback, useEffect, useRef } from 'react';

/** Runs something after a pause, unless the page has closed by then. */
export function useLater() {
  const page = useRef({ isOpen: true, timers: new Set<ReturnType<typeof setTimeout>>() }).current;
  useEffect(() => {
    page.isOpen = true;
    return () => {
      page.isOpen = false;
      page.timers.forEach(clearTimeout);
    };
  }, [page]);
  return useCallback(
    (work: () => unknown, milliseconds: number) => {
      if (!page.isOpen) return; // asked for by a reply that came too late
      const timer = setTimeout(() => {
        page.timers.delete(timer);
        work();
      }, milliseconds);
      page.timers.add(timer);
    },
    [page],
  );
}
