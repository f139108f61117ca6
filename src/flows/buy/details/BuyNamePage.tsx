import { useState } from 'react';
import { isStillOn } from '../../../base/isStillOn';
import { newestOnly } from '../../../base/newestOnly';
import { useAppNavigation } from '../../../base/routeParams';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';
import type { NameProblem } from '../common/checkNames';
import { BuyNameInput } from './BuyNameInput';

type Props = {
  testID: string;
  texts: { title: string; subtitle: string; buttonLabel: string; placeholder: string; emptyMessage: string };
  value: string | null;
  check(name: string): Promise<NameProblem | null>;
  onAccepted(name: string): void;
};

/** Asks for a name, and goes on with one that the back end accepts. */
export function BuyNamePage({ testID, texts, value, check, onAccepted }: Props) {
  const navigation = useAppNavigation();
  const [checks] = useState(newestOnly);
  const [isChecking, setIsChecking] = useState(false);
  const [problem, setProblem] = useState<NameProblem | null>(null);

  /** A reply about a name that was edited meanwhile counts for nothing. */
  function forgetCheck() {
    checks.drop();
    setIsChecking(false);
    setProblem(null);
  }

  async function submit(name: string) {
    if (isChecking) return;
    const isNewest = checks.start();
    setProblem(null);
    setIsChecking(true);
    const found = await check(name);
    if (!isNewest()) return;
    setIsChecking(false);
    if (!(await isStillOn(navigation))) return; // the customer has gone back
    setProblem(found);
    if (!found) onAccepted(name);
  }

  return (
    <NavBarLayout testID={testID} insetForFixedNavBar>
      <BuyNameInput
        {...texts}
        prefixTestID={testID}
        autoCapitalize="words"
        value={value}
        isLoading={isChecking}
        forceError={problem?.isRefused}
        forcedMessage={problem?.message}
        onChange={forgetCheck}
        onSubmit={submit}
      />
    </NavBarLayout>
  );
}
