import { useEffect, useEffectEvent } from 'react';

/** Tells somebody a value: once when the page opens, and then whenever it is another one. */
export function useOnOpenOrChange<Value>(value: Value, tell?: (value: Value) => unknown) {
  const run = useEffectEvent((next: Value) => void tell?.(next));
  useEffect(() => run(value), [value]);
}
