/*
 * Joins a name form to a check that runs on submitting. useFieldCheck gets the check and the step
 * that follows acceptance, and its problem and busy state feed BuyNameInput. Any edit calls
 * forget, so a complaint about the former text can go.
 */
import { useFieldCheck } from '../../../ui/fields/useFieldCheck';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';
import type { NameProblem } from '../common/checkNames';
import { BuyNameInput } from './BuyNameInput';

type Props = {
  testID: string;
  texts: { title: string; subtitle: string; buttonLabel: string; placeholder: string; emptyMessage: string };
  value: string | null;
  /**
   * Null means that the name is accepted; a problem brings a message and says whether the name
   * counts as refused.
   */
  check(name: string): Promise<NameProblem | null>;
  onAccepted(name: string): void;
};

/** Asks for a name, and goes on with one that the back end accepts. */
export function BuyNamePage({ testID, texts, value, check, onAccepted }: Props) {
  const { problem, isBusy, forget, submit } = useFieldCheck(check, onAccepted);
  return (
    <NavBarLayout testID={testID} insetForFixedNavBar>
      <BuyNameInput
        {...texts}
        prefixTestID={testID}
        autoCapitalize="words"
        value={value}
        isLoading={isBusy}
        forceError={problem?.isRefused}
        forcedMessage={problem?.message}
        onChange={forget}
        onSubmit={submit}
      />
    </NavBarLayout>
  );
}
