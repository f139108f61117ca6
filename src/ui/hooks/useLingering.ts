import { useEffect, useState } from 'react';

/** Stays true for a moment after the condition ended. */
export function useLingering(condition: boolean, milliseconds: number) {
  const [lingers, setLingers] = useState(condition);
  useEffect(() => {
    if (condition) {
      setLingers(true);
      return;
    }
    const timer = setTimeout(() => setLingers(false), milliseconds);
    return () => clearTimeout(timer);
  }, [condition, milliseconds]);
  return condition || lingers;
}
