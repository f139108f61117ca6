import { useState } from 'react';

/** Runs the check of a name page, one at a time, and holds what it found wrong. */
export function useNameCheck(defaultMessage: string) {
  const [isChecking, setIsChecking] = useState(false);
  const [problem, setProblem] = useState<string | null>(null);

  /** `check` gives what is wrong with the name, or null. */
  async function run(check: () => Promise<string | null>) {
    if (isChecking) return false;
    setProblem(null);
    setIsChecking(true);
    const found = await check();
    setIsChecking(false);
    setProblem(found);
    return found === null;
  }

  return { run, isLoading: isChecking, forceError: problem !== null, invalidMessage: problem ?? defaultMessage };
}
