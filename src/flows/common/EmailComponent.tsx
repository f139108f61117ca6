import { useEffect, useState } from 'react';
import { AppTexts } from '../../base/AppTexts';
import { newestOnly } from '../../base/newestOnly';
import { currentClient } from '../../client/currentClient';
import { InputEmail } from '../../ui/fields/InputEmail';
import type { InputTextProps } from '../../ui/fields/InputText';
import { ComponentLayout, type ComponentLayoutProps } from '../../ui/frames/ComponentLayout';
import { useFrontCheck } from '../../ui/hooks/useFrontCheck';
import { useOnChange } from '../../ui/hooks/useOnChange';

type Props = Pick<ComponentLayoutProps, 'title' | 'subtitle' | 'buttonLabel' | 'isLoading' | 'style'> &
  Pick<InputTextProps, 'value' | 'infoMessage' | 'forcedMessage'> & {
    prefixTestID?: string;
    /** Accepts an address without asking the back end whether it has an account. */
    avoidValidation?: boolean;
    /** Whether an address that has an account is the customer's own. Then it is accepted, also after a failure. */
    isOwnEmail?: (email: string) => Promise<boolean>;
    /** The form counts as loading until its work is done. */
    onSubmit?: (email: string) => unknown;
    onChange?: () => void;
    onLoading?: (isLoading: boolean) => void;
  };

const CON_WARNING = AppTexts.IE_InvalidMessage_With_CON;
const isValidEmailFormat = (email: string) => !email.endsWith('.con');

/** The form that asks for an e-mail address. */
export function EmailComponent({
  prefixTestID = 'form',
  isLoading: isOwnerLoading = false,
  value,
  infoMessage,
  forcedMessage = null,
  avoidValidation = false,
  isOwnEmail,
  onSubmit,
  onChange,
  onLoading,
  ...layout
}: Props) {
  const [message, setMessage] = useState(forcedMessage);
  const [step, setStep] = useState<'idle' | 'checking' | 'handingOver'>('idle');
  const [checks] = useState(newestOnly);
  const isInFront = useFrontCheck();
  const isLoading = isOwnerLoading || step !== 'idle';
  useEffect(() => setMessage(forcedMessage), [forcedMessage]);
  useOnChange(isLoading, onLoading);
  useEffect(() => checks.drop, [checks]);

  /** A reply about an address that was edited meanwhile counts for nothing. */
  function forgetCheck() {
    checks.drop();
    setStep((now) => (now === 'checking' ? 'idle' : now));
    setMessage(null);
    onChange?.();
  }

  async function submit(email: string) {
    if (isLoading) return;
    if (!isValidEmailFormat(email) && message !== CON_WARNING) return setMessage(CON_WARNING);
    if (avoidValidation) return void onSubmit?.(email);
    const isNewest = checks.start();
    setStep('checking');
    const failure = (await currentClient().verifyEmail(email)).getFailure();
    const isRefused = failure && !(await isOwnEmail?.(email));
    if (!isNewest()) return;
    if (!isInFront()) return setStep('idle'); // the customer has gone back
    if (isRefused) {
      setStep('idle');
      return setMessage(failure.message);
    }
    setStep('handingOver');
    await onSubmit?.(email);
    setStep('idle');
  }

  return (
    <ComponentLayout {...layout} testID={prefixTestID} isLoading={isLoading}>
      <InputEmail
        testID={`${prefixTestID}-email-input`}
        value={value}
        infoMessage={infoMessage}
        forcedMessage={message}
        isValid={!message || message === CON_WARNING || isOwnEmail !== undefined}
        onChange={forgetCheck}
        onSubmit={submit}
      />
    </ComponentLayout>
  );
}
