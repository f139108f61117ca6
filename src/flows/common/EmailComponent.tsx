import { useEffect, useState } from 'react';
import { AppTexts } from '../../base/AppTexts';
import { newestOnly } from '../../base/newestOnly';
import { currentClient } from '../../client/currentClient';
import { InputEmail } from '../../ui/fields/InputEmail';
import type { InputTextProps } from '../../ui/fields/InputText';
import { type FieldFailure, verdictOf } from '../../ui/fields/verdictOf';
import { ComponentLayout, type ComponentLayoutProps } from '../../ui/frames/ComponentLayout';
import { useFrontCheck } from '../../ui/hooks/useFrontCheck';
import { useOnChange } from '../../ui/hooks/useOnChange';

type Props = Pick<ComponentLayoutProps, 'title' | 'subtitle' | 'buttonLabel' | 'isLoading' | 'style'> &
  Pick<InputTextProps, 'value' | 'infoMessage'> & {
    prefixTestID?: string;
    /** Why the owner didn't get on with the address, until it is edited. */
    failure?: FieldFailure | null;
    /** Accepts an address without asking the back end whether it has an account. */
    avoidValidation?: boolean;
    /** Whether an address that has an account is the customer's own. Then it is accepted, also after a failure. */
    isOwnEmail?: (email: string) => Promise<boolean>;
    /** The form counts as loading until its work is done. */
    onSubmit?: (email: string) => unknown;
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
  failure: ownerFailure = null,
  avoidValidation = false,
  isOwnEmail,
  onSubmit,
  onChange,
  onLoading,
  ...layout
}: Props) {
  const [failure, setFailure] = useState(ownerFailure);
  const [isWarned, setIsWarned] = useState(false);
  const [step, setStep] = useState<'idle' | 'checking' | 'handingOver'>('idle');
  const [checks] = useState(newestOnly);
  const isInFront = useFrontCheck();
  const isLoading = isOwnerLoading || step !== 'idle';
  useEffect(() => setFailure(ownerFailure), [ownerFailure]);
  useOnChange(isLoading, onLoading);
  useEffect(() => checks.drop, [checks]);

  /** A reply about an address that was edited meanwhile counts for nothing. */
  function forgetCheck() {
    checks.drop();
    setStep((now) => (now === 'checking' ? 'idle' : now));
    setFailure(null);
    setIsWarned(false);
    onChange?.();
  }

  async function submit(email: string) {
    if (isLoading) return;
    if (!isValidEmailFormat(email) && !isWarned) return setIsWarned(true);
    setFailure(null);
    if (avoidValidation) return void onSubmit?.(email);
    const isNewest = checks.start();
    setStep('checking');
    const refusal = (await currentClient().verifyEmail(email)).getFailure();
    const isRefused = refusal && !(await isOwnEmail?.(email));
    if (!isNewest()) return;
    if (!isInFront()) return setStep('idle'); // the customer has gone back
    if (isRefused) {
      setStep('idle');
      return setFailure(refusal);
    }
    setStep('handingOver');
    await onSubmit?.(email);
    setStep('idle');
  }

  const verdict = verdictOf(failure);
  return (
    <ComponentLayout {...layout} testID={prefixTestID} isLoading={isLoading}>
      <InputEmail
        testID={`${prefixTestID}-email-input`}
        value={value}
        infoMessage={infoMessage}
        forcedMessage={verdict.forcedMessage ?? (isWarned ? conWarning(layout.buttonLabel) : null)}
        hasFailedValidation={verdict.hasFailedValidation}
        isValid={verdict.isValid || isOwnEmail !== undefined}
        onChange={forgetCheck}
        onSubmit={submit}
      />
    </ComponentLayout>
  );
}
