import { useState } from 'react';
import { ComponentLayoutVariant } from '../../../ui/frames/ComponentLayout';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';
import { BuyNameInput } from '../../shared/BuyNameInput';
import { useFocusedField } from '../../shared/useFocusedField';

type Props = {
  testID: string;
  texts: { title: string; subtitle: string; buttonLabel: string; placeholder: string; emptyMessage: string };
  value: string | null;
  /** Gives what is wrong with the name, or null. */
  check(name: string): Promise<string | null>;
  onAccepted(name: string): void;
};

/** Asks for a name, and goes on with one that the back end accepts. */
export function BuyNamePage({ testID, texts, value, check, onAccepted }: Props) {
  const field = useFocusedField();
  const [isChecking, setIsChecking] = useState(false);
  const [problem, setProblem] = useState<string | null>(null);

  async function submit(name: string) {
    if (isChecking) return;
    setProblem(null);
    setIsChecking(true);
    const found = await check(name);
    setIsChecking(false);
    setProblem(found);
    if (!found) onAccepted(name);
  }

  return (
    <NavBarLayout testID={testID} insetForFixedNavBar>
      <BuyNameInput
        {...texts}
        ref={field}
        prefixTestID={testID}
        layoutVariant={ComponentLayoutVariant.BUY_FLOW}
        autoCapitalize="words"
        value={value}
        isLoading={isChecking}
        forceError={problem !== null}
        invalidMessage={problem}
        onSubmit={submit}
      />
    </NavBarLayout>
  );
}
