import { useEffect, useEffectEvent } from 'react';

/** Runs something once, when the page opens, with the values that it has then. */
export function useOnOpen(work: () => unknown) {
  const run = useEffectEvent(work);
  useEffect(() => void run(), []);
}
