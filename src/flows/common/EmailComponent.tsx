import { useState } from 'react';
import { AppTexts } from '../../base/AppTexts';
import { currentClient } from '../../client/currentClient';
import { InputEmail } from '../../ui/fields/InputEmail';
import type { InputTextProps } from '../../ui/fields/InputText';
import { withoutFullStop } from '../../ui/fields/plainText';
import { useFieldCheck } from '../../ui/fields/useFieldCheck';
import { type FieldFailure, verdictOf } from '../../ui/fields/verdictOf';
import { ComponentLayout, type ComponentLayoutProps } from '../../ui/frames/ComponentLayout';
import { useOnOpenOrChange } from '../../ui/hooks/useOnOpenOrChange';

type Props = Pick<ComponentLayoutProps, 'title' | 'subtitle' | 'buttonLabel' | 'isLoading' | 'style'> &
  Pick<InputTextProps, 'value' | 'infoMessage'> & {
    prefixTestID?: string;
    /** Why the owner's request failed. `onChange` clears it. */
    failure?: FieldFailure | null;
    /** Accepts an address without asking the back end whether it has an account. */
    avoidValidation?: boolean;
    /** Whether an address that has an account is the customer's own. Then it is accepted, also after a failure. */
    isOwnEmail?: (email: string) => Promise<boolean>;
    /** The form counts as loading until its work is done. The address can still be edited meanwhile. */
    onSubmit?: (email: string, isUnedited: () => boolean) => unknown;
    onChange?: () => void;
    onLoading?: (isLoading: boolean) => void;
  };

const isValidEmailFormat = (email: string) => !email.endsWith('.con');

/** The text names the button of the buy flow; other forms have their own. */
const conWarning = (buttonLabel: string = AppTexts.BEP_NextButton) =>
  AppTexts.IE_InvalidMessage_With_CON.replace(AppTexts.BEP_NextButton, buttonLabel);

/** The form that asks for an e-mail address. */
export function EmailComponent({
  prefixTestID = 'form',
  isLoading: isOwnerLoading = false,
  value,
  infoMessage,
  failure = null,
  avoidValidation = false,
  isOwnEmail,
  onSubmit,
  onChange,
  onLoading,
  ...layout
}: Props) {
  const [isWarned, setIsWarned] = useState(false);
  const check = useFieldCheck(findProblem, (...accepted) => onSubmit?.(...accepted));
  const isLoading = isOwnerLoading || check.isBusy;
  useOnOpenOrChange(isLoading, onLoading);

  async function findProblem(email: string) {
    if (avoidValidation) return null;
    const refusal = (await currentClient().verifyEmail(email)).getFailure();
    return refusal && (await isOwnEmail?.(email)) ? null : refusal;
  }

  function forget() {
    check.forget();
    setIsWarned(false);
    onChange?.();
  }

  function submit(typed: string) {
    if (isLoading) return;
    // Old accounts may have a trailing full stop in their address. New ones get none.
    const email = avoidValidation ? typed : withoutFullStop(typed);
    if (!isValidEmailFormat(email) && !isWarned) return setIsWarned(true);
    onChange?.(); // the owner's failure belongs to the last try
    void check.submit(email);
  }

  const verdict = verdictOf(check.problem ?? failure);
  return (
    <ComponentLayout {...layout} testID={prefixTestID} isLoading={isLoading}>
      <InputEmail
        testID={`${prefixTestID}-email-input`}
        value={value}
        infoMessage={infoMessage}
        forcedMessage={verdict.forcedMessage ?? (isWarned ? conWarning(layout.buttonLabel) : null)}
        hasFailedValidation={verdict.hasFailedValidation}
        isValid={verdict.isValid || isOwnEmail !== undefined}
        onChange={forget}
        onSubmit={submit}
      />
    </ComponentLayout>
  );
}
