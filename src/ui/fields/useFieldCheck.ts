import { useEffect, useState } from 'react';
import { isStillOn } from '../../base/isStillOn';
import { newestOnly } from '../../base/newestOnly';
import { useFrontCheck } from '../hooks/useFrontCheck';

/**
 * Goes on with a field's content once the back end has found no problem in it. Stale responses are dropped: those to
 * content that was edited since, or after the customer has gone back.
 */
export function useFieldCheck<Problem>(
  findProblem: (text: string) => Promise<Problem | null | undefined>,
  goOn: (text: string, isUnedited: () => boolean) => unknown,
) {
  const [step, setStep] = useState<'idle' | 'checking' | 'goingOn'>('idle');
  const [problem, setProblem] = useState<Problem | null>(null);
  const [checks] = useState(newestOnly);
  const isFocused = useFrontCheck();
  useEffect(() => checks.drop, [checks]);

  /** For every edit. */
  function forget() {
    checks.drop();
    setStep((now) => (now === 'checking' ? 'idle' : now));
    setProblem(null);
  }

  async function submit(text: string) {
    if (step !== 'idle') return;
    const isNewest = checks.start();
    setProblem(null);
    setStep('checking');
    const found = await findProblem(text);
    const isWanted = await isStillOn({ isFocused });
    if (!isNewest()) return;
    if (isWanted && !found) {
      setStep('goingOn');
      await goOn(text, isNewest);
    }
    setStep('idle');
    if (isWanted) setProblem(found ?? null);
  }

  return { problem, isBusy: step !== 'idle', forget, submit };
}
