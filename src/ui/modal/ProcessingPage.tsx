import { useState } from 'react';
import { NavigationService } from '../../base/NavigationService';
import * as errorReporter from '../../native/errorReporter';
import { inDoubt } from '../../stores/inDoubt';
import { ErrorBoundary } from '../frames/ErrorBoundary';
import { useBackButton } from '../hooks/useBackButton';
import { useOnOpen } from '../hooks/useOnOpen';
import { ModalPage, type ModalPageProps } from './ModalPage';

type Props = ModalPageProps & {
  /**
   * Runs once, when the page opens, and gives what the page shows then: one of its answers. With nothing it stays as it
   * is, for instance because another page has opened. The answer's buttons can start it once more through `again`, and
   * then `isRepeated` is true.
   */
  work: (again: () => Promise<void>, isRepeated: boolean) => Promise<ModalPageProps | null | undefined>;
  /** While it runs once more, the last answer stays and its button shows that. */
  keepsAnswer?: boolean;
};

/** For an answer that can't be read or drawn. The app starts anew, and shows what has become of the request. */
const unreadable = {
  ...inDoubt,
  primaryButton: 'Ok',
  onPrimaryAction: () => NavigationService.navigate('IntroPage'),
};

/** Runs something that must not be left or sent twice, and then shows its answer. What it is given shows meanwhile. */
export function ProcessingPage({ work, iconRef = 'loading', title, subtitle, keepsAnswer, ...page }: Props) {
  const [answer, setAnswer] = useState<ModalPageProps | null>(null);
  useBackButton(() => {}); // only while it is in front: pages that lie over it can be left

  async function run(isRepeated: boolean) {
    if (!keepsAnswer) setAnswer(null);
    const next = await work(() => run(true), isRepeated).catch((error) => {
      errorReporter.captureException(error);
      return unreadable;
    });
    setAnswer(next ?? null);
  }
  useOnOpen(() => run(false));

  return (
    <ErrorBoundary instead={<ModalPage {...unreadable} />}>
      <ModalPage {...page} {...(answer ?? { iconRef, title, subtitle })} />
    </ErrorBoundary>
  );
}
